/*
 * Holds the document screens and the route tables and stacks built from them. Each screen is
 * wrapped once in a shared record, and the tables pair those wrappers with a route, a header
 * preset and a translated title. The file list table is merged into the exported document table,
 * which other tables spread into their stacks. Creating and editing a folder stay outside that
 * table, in two small stacks with modal options, so a stack that spreads the document table does
 * not get those routes from it.
 */
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import {
  defaultScreen,
  themedScreen,
  themedScreenModal,
  themedScreenModal2,
  themedScreenNoTitle,
} from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * These three loaders are shared because several screens live in the same module. The import sits
 * inside the function, so defining a loader requests nothing; the module is asked for only once
 * the loader is called. The export name given to later tells the screens of one module apart.
 */
const lists = () => import('@/screen/documents/lists/MyDocumentsScreens');
const folders = () => import('@/screen/documents/folders/FolderScreens');
const folderNames = () => import('@/screen/documents/folders/FolderNameScreens');

/** Once each, however many stacks take the table in. */
const screens = {
  MyDocumentsFilesDefault: later(lists, 'MyDocumentsDefaultScreen'),
  MyDocumentsFilesBackhaul: later(lists, 'MyDocumentsBackhaulScreen'),
  MyDocumentsFilesStandalone: later(lists, 'MyDocumentsStandaloneScreen'),
  MyDocumentsFilesConversationAttachments: later(lists, 'MyDocumentsConversationAttachmentsScreen'),
  MyDocumentsFilesCompanySearch: later(lists, 'MyDocumentsCompanySearchScreen'),
  MyDocumentsFolders: later(folders, 'MyDocumentsFoldersScreen'),
  MyDocumentsFoldersConversationAttachments: later(folders, 'ConversationAttachmentsFoldersScreen'),
  DocumentsFolderSort: later(folders, 'DocumentsFolderSortScreen'),
  DocumentsViewTypeScreen: later(folders, 'DocumentsViewTypeScreen'),
  DocumentsCreateFolder: later(folderNames, 'CreateFolderScreen'),
  EditDocumentFolder: later(folderNames, 'EditFolderScreen'),
  DocumentsSortByScreen: later(
    () => import('@/screen/documents/lists/DocumentsSortByScreen'),
    'DocumentsSortByScreen',
  ),
  DocumentsSelectFolder: later(
    () => import('@/screen/documents/folders/SelectFolderScreen'),
    'SelectFolderScreen',
  ),
  DocumentsSentScreen: later(
    () => import('@/screen/documents/send/DocumentsSentScreen'),
    'DocumentsSentScreen',
  ),
  SendDocuments: later(() => import('@/screen/documents/send/SendDocumentsScreen'), 'SendDocumentsScreen'),
  ConversationSendAttachments: later(
    () => import('@/screen/documents/send/ConversationSendAttachmentsScreen'),
    'ConversationSendAttachmentsScreen',
  ),
  RenameDoc: later(() => import('@/screen/documents/RenameDocScreen'), 'RenameDocScreen'),
  DocumentCapture: later(
    () => import('@/screen/documents/capture/DocumentCaptureScreen'),
    'DocumentCaptureScreen',
  ),
  DocumentTypePicker: later(
    () => import('@/screen/documents/capture/DocumentTypePicker'),
    'DocumentTypePicker',
  ),
  ConversationCreateAttachment: later(
    () => import('@/screen/documents/send/CreateAttachmentScreen'),
    'CreateAttachmentScreen',
  ),
  CreateDocument: later(
    () => import('@/screen/documents/capture/CreateDocumentScreen'),
    'CreateDocumentScreen',
  ),
  ViewDocument: later(() => import('@/screen/documents/ViewDocumentScreen'), 'ViewDocumentScreen'),
  DocumentUploadFailed: later(
    () => import('@/screen/documents/capture/DocumentUploadFailed'),
    'DocumentUploadFailed',
  ),
};

/**
 * The file list has a separate route and screen for each flow that opens it, so a stack holding
 * several flows can tell them apart by key. Four of them show the same title. The conversation
 * attachments one takes the picker title instead, matching its folder screen in
 * DocumentNavigation. Adding a flow needs both an entry in screens and a route here, since the
 * record alone registers nothing.
 */
const MyDocumentsFilesNavigation = (): RouteTable => ({
  [NavigationRoutes.MyDocumentsFilesDefault]: themedScreen(
    screens.MyDocumentsFilesDefault,
    t(T.common.myDocuments.title),
  ),
  [NavigationRoutes.MyDocumentsFilesBackhaul]: themedScreen(
    screens.MyDocumentsFilesBackhaul,
    t(T.common.myDocuments.title),
  ),
  [NavigationRoutes.MyDocumentsFilesStandalone]: themedScreen(
    screens.MyDocumentsFilesStandalone,
    t(T.common.myDocuments.title),
  ),
  [NavigationRoutes.MyDocumentsFilesConversationAttachments]: themedScreen(
    screens.MyDocumentsFilesConversationAttachments,
    t(T.common.conversations.sendAttachments.pickerTitle),
  ),
  [NavigationRoutes.MyDocumentsFilesCompanySearch]: themedScreen(
    screens.MyDocumentsFilesCompanySearch,
    t(T.common.myDocuments.title),
  ),
  [NavigationRoutes.DocumentsSortByScreen]: themedScreen(
    screens.DocumentsSortByScreen,
    t(T.common.myDocuments.sortBy),
  ),
});

/**
 * LoadDetailsNavigation spreads this table, and so do tables that also spread
 * LoadDetailsNavigation, so one stack may receive it more than once. That leaves a single entry
 * per route: the repeated keys overwrite each other with the same screens and titles. A stack that
 * wants its own version of one of these routes must therefore set it after the last such spread.
 * StandaloneLoadDetails is included so that a load can be opened from wherever documents are
 * available, without the host stack having to register it.
 */
export const DocumentNavigation = (): RouteTable => ({
  [NavigationRoutes.MyDocumentsFolders]: themedScreen(
    screens.MyDocumentsFolders,
    t(T.common.myDocuments.title),
  ),
  [NavigationRoutes.MyDocumentsFoldersConversationAttachments]: themedScreen(
    screens.MyDocumentsFoldersConversationAttachments,
    t(T.common.conversations.sendAttachments.pickerTitle),
  ),
  [NavigationRoutes.DocumentsFolderSort]: themedScreen(
    screens.DocumentsFolderSort,
    t(T.common.myDocuments.selectFolder.sort.title),
  ),
  [NavigationRoutes.DocumentsViewTypeScreen]: themedScreen(
    screens.DocumentsViewTypeScreen,
    t(T.common.myDocuments.documentActionSheet.view),
  ),
  ...MyDocumentsFilesNavigation(),
  [NavigationRoutes.DocumentsSelectFolder]: themedScreen(
    screens.DocumentsSelectFolder,
    t(T.common.myDocuments.selectFolder.title),
  ),
  [NavigationRoutes.DocumentsSentScreen]: themedScreenNoTitle(screens.DocumentsSentScreen),
  [NavigationRoutes.SendDocuments]: themedScreenModal(
    screens.SendDocuments,
    t(T.common.myDocuments.sendDocuments.title),
  ),
  [NavigationRoutes.ConversationSendAttachments]: themedScreen(
    screens.ConversationSendAttachments,
    t(T.common.conversations.sendAttachments.sendAttachmentsTitle),
  ),
  [NavigationRoutes.RenameDoc]: themedScreenModal(
    screens.RenameDoc,
    t(T.common.myDocuments.renameDoc.rename),
  ),
  [NavigationRoutes.DocumentCapture]: themedScreen(
    screens.DocumentCapture,
    t(T.common.myDocuments.documentCapture.title),
  ),
  [NavigationRoutes.DocumentTypePicker]: themedScreen(
    screens.DocumentTypePicker,
    t(T.common.myDocuments.createDocument.types),
  ),
  [NavigationRoutes.ConversationCreateAttachment]: themedScreenNoTitle(screens.ConversationCreateAttachment),
  [NavigationRoutes.CreateDocument]: themedScreen(
    screens.CreateDocument,
    t(T.common.myDocuments.createDocument.newDocument),
  ),
  [NavigationRoutes.ViewDocument]: themedScreenNoTitle(screens.ViewDocument),
  [NavigationRoutes.DocumentUploadFailed]: themedScreen(
    screens.DocumentUploadFailed,
    t(T.common.myDocuments.createDocument.mimeTypeError.screenTitle),
  ),
  [NavigationRoutes.StandaloneLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
});

/**
 * The initial route has to be a key of the table passed beside it, so both name
 * DocumentsCreateFolder; change them together. The table and the navigator are built anew on each
 * call, while the screen wrapper comes from the shared record and stays the same.
 */
export const DocumentsCreateFolderStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.DocumentsCreateFolder]: themedScreenModal2(
        screens.DocumentsCreateFolder,
        t(T.common.myDocuments.createFolder.title),
      ),
    },
    { initial: NavigationRoutes.DocumentsCreateFolder, options: defaultModalNavigationOptions },
  );

/**
 * A stack of its own rather than a mode of the create stack, because the route, screen and title
 * all differ. Only the modal options and the preset are shared, so a change to the look of one
 * usually belongs in the other as well.
 */
export const EditDocumentFolderStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EditDocumentFolder]: themedScreenModal2(
        screens.EditDocumentFolder,
        t(T.common.myDocuments.editFolder.title),
      ),
    },
    { initial: NavigationRoutes.EditDocumentFolder, options: defaultModalNavigationOptions },
  );
