import { t, T } from '@/i18n/t';
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import {
  defaultScreen,
  themedScreen,
  themedScreenModal,
  themedScreenModal2,
  themedScreenNoTitle,
} from '@/navigation/presets';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import { NavigationRoutes } from '@/wiring/routes';

const MyDocumentsFilesNavigation = (): RouteTable => ({
  [NavigationRoutes.MyDocumentsFilesDefault]: themedScreen(notThereYet, t(T.common.myDocuments.title)),
  [NavigationRoutes.MyDocumentsFilesBackhaul]: themedScreen(notThereYet, t(T.common.myDocuments.title)),
  [NavigationRoutes.MyDocumentsFilesStandalone]: themedScreen(notThereYet, t(T.common.myDocuments.title)),
  [NavigationRoutes.MyDocumentsFilesConversationAttachments]: themedScreen(
    notThereYet,
    t(T.common.conversations.sendAttachments.pickerTitle),
  ),
  [NavigationRoutes.MyDocumentsFilesCompanySearch]: themedScreen(notThereYet, t(T.common.myDocuments.title)),
  [NavigationRoutes.DocumentsSortByScreen]: themedScreen(notThereYet, t(T.common.myDocuments.sortBy)),
});

export const DocumentNavigation = (): RouteTable => ({
  [NavigationRoutes.MyDocumentsFolders]: themedScreen(notThereYet, t(T.common.myDocuments.title)),
  [NavigationRoutes.MyDocumentsFoldersConversationAttachments]: themedScreen(
    notThereYet,
    t(T.common.conversations.sendAttachments.pickerTitle),
  ),
  [NavigationRoutes.DocumentsFolderSort]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.selectFolder.sort.title),
  ),
  [NavigationRoutes.DocumentsViewTypeScreen]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.documentActionSheet.view),
  ),
  ...MyDocumentsFilesNavigation(),
  [NavigationRoutes.DocumentsSelectFolder]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.selectFolder.title),
  ),
  [NavigationRoutes.DocumentsSentScreen]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.SendDocuments]: themedScreenModal(
    notThereYet,
    t(T.common.myDocuments.sendDocuments.title),
  ),
  [NavigationRoutes.ConversationSendAttachments]: themedScreen(
    notThereYet,
    t(T.common.conversations.sendAttachments.sendAttachmentsTitle),
  ),
  [NavigationRoutes.RenameDoc]: themedScreenModal(notThereYet, t(T.common.myDocuments.renameDoc.rename)),
  [NavigationRoutes.DocumentCapture]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.documentCapture.title),
  ),
  [NavigationRoutes.DocumentTypePicker]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.createDocument.types),
  ),
  [NavigationRoutes.ConversationCreateAttachment]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.CreateDocument]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.createDocument.newDocument),
  ),
  [NavigationRoutes.ViewDocument]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.DocumentUploadFailed]: themedScreen(
    notThereYet,
    t(T.common.myDocuments.createDocument.mimeTypeError.screenTitle),
  ),
  [NavigationRoutes.StandaloneLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
});

export const DocumentsCreateFolderStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.DocumentsCreateFolder]: themedScreenModal2(
        notThereYet,
        t(T.common.myDocuments.createFolder.title),
      ),
    },
    { initial: NavigationRoutes.DocumentsCreateFolder, options: defaultModalNavigationOptions },
  );

export const EditDocumentFolderStack = () =>
  createStackNavigator(
    {
      [NavigationRoutes.EditDocumentFolder]: themedScreenModal2(
        notThereYet,
        t(T.common.myDocuments.editFolder.title),
      ),
    },
    { initial: NavigationRoutes.EditDocumentFolder, options: defaultModalNavigationOptions },
  );
