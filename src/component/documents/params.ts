import type { ReactElement } from 'react';
import type { DocumentsContext } from '@/store/documents/types';
import { loadInfoFromFolderIdentifier } from '@/util/documents/records';
import type { Document, DocumentFolder, DocumentType, FolderForm } from '@/util/domain/document';
import type { NavigationRoutes } from '@/wiring/routes';

// Imports no screen, so that conversations and loads may open documents.

export const LOAD_ID = 'loadID';
export const LOAD_INFO = 'loadInfo';
export const SHOW_FOLDER_OPTIONS = 'showFolderOptions';
export const HIDE_DELETE_BUTTON = 'hideDeleteButton';
export const DOCUMENTS_CONTEXT = 'documentsContext';
export const DOCUMENT = 'document';
export const CHANGE_ON_PRESS = 'changeOnPress';
export const GET_TYPE = 'get_type';
export const DOCUMENT_TYPE_DESCRIPTION = 'DOCUMENT_TYPE_DESCRIPTION';
export const DOC_ID = 'doc id';
export const DOC_PREVIOUS_NAME = 'PreviousDocName';
export const ON_SELECT_FOLDER = 'ON_SELECT_FOLDER';
export const SELECTED_FOLDER_TO_EDIT = 'SELECTED_FOLDER_TO_EDIT';
export const DELETE_FOLDER = 'DELETE_FOLDER';
export const FILE_PATH = 'FILE_PATH';
export const FILE_NAME = 'FILE_NAME';
export const FILE_TYPE = 'FILE_TYPE';

/** How the documents screens name a folder to each other. */
export type FolderIdentifier = FolderForm & {
  /** Of a load's folder: where the load goes. */
  loadInfo?: string;
  loadID?: string;
};

export const folderIdentifierOf = (folder: DocumentFolder): FolderIdentifier => {
  const { id, type, name, loadId, origCity, origState, destCity, destState, createdOn } = folder;
  const isOfLoad = origCity && origState && destCity && destState && createdOn;
  if (!isOfLoad) return { id, type, name };
  return { id, type, name, loadID: loadId, loadInfo: loadInfoFromFolderIdentifier(folder) };
};

/** For the lists of documents. The opener sets the filter of the context's list first. */
type DocumentListParams = {
  [LOAD_ID]?: string;
  [LOAD_INFO]?: string;
  [SHOW_FOLDER_OPTIONS]?: boolean;
  [HIDE_DELETE_BUTTON]?: boolean;
};
export const createMyDocumentsScreenNavigationParams = (params: DocumentListParams) => params;

type SortByParams = { [DOCUMENTS_CONTEXT]: DocumentsContext };
export const createDocumentsSortByScreenNavParams = (params: SortByParams) => params;

/** Either changes the type of a stored document, or gives the chosen type back. */
type TypePickerParams = {
  [DOCUMENT]?: Document;
  [CHANGE_ON_PRESS]?: (document: Document, type: DocumentType) => () => void;
  [GET_TYPE]?: (type: DocumentType) => void;
  [DOCUMENT_TYPE_DESCRIPTION]?: DocumentType;
};

type CreateDocumentParams = { [FILE_PATH]: string; [FILE_TYPE]: string; [FILE_NAME]?: string };
export const createDocumentScreenParams = (file: {
  path: string;
  fileType: string;
  fileName?: string;
}): CreateDocumentParams => ({
  [FILE_PATH]: file.path,
  [FILE_TYPE]: file.fileType,
  [FILE_NAME]: file.fileName,
});

type SelectFolderParams = { [ON_SELECT_FOLDER]?: (folder: FolderIdentifier) => void };
type EditFolderParams = { [SELECTED_FOLDER_TO_EDIT]: FolderIdentifier; [DELETE_FOLDER]: () => void };

export enum ViewDocumentContext {
  /** One of the user's own. */
  DEFAULT = 'default',
  /** Came with a message. */
  CONVERSATION_ATTACHMENT = 'conversationAttachment',
}

export type ViewDocumentInformation = {
  context: ViewDocumentContext;
  /** Of an attachment no more is known. */
  document: Pick<Document, 'id' | 'displayName' | 'extension'> & Partial<Document>;
  conversationID?: string;
  messageID?: string;
  /** Where a document that is sent from here is gathered; `false` offers no sending. */
  showSendDocumentOptionForContext?: DocumentsContext | false;
  /** The load that the user came from: its poster may get the document. */
  loadID?: string;
};

type ViewDocumentParams = {
  documentInformation: ViewDocumentInformation;
  headerTitle: string;
  headerRight?: ReactElement;
};

export const createViewDocumentNavigationParams = (params: ViewDocumentParams) => params;

export const createConversationAttachmentsFoldersNavigationParams = (params: { conversationID: string }) =>
  params;

/** The document goes into the folder of the load and along with a message. */
export const createCreateAttachmentScreenNavigationParams = (params: {
  conversationID: string;
  loadID: string;
}) => params;

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.ViewDocument]: ViewDocumentParams;
    [NavigationRoutes.MyDocumentsFoldersConversationAttachments]: { conversationID: string };
    [NavigationRoutes.ConversationCreateAttachment]: { conversationID: string; loadID: string };
    [NavigationRoutes.MyDocumentsFilesDefault]: DocumentListParams;
    [NavigationRoutes.MyDocumentsFilesBackhaul]: DocumentListParams;
    [NavigationRoutes.MyDocumentsFilesStandalone]: DocumentListParams;
    [NavigationRoutes.MyDocumentsFilesCompanySearch]: DocumentListParams;
    [NavigationRoutes.MyDocumentsFilesConversationAttachments]: DocumentListParams;
    [NavigationRoutes.DocumentsSortByScreen]: SortByParams;
    [NavigationRoutes.DocumentTypePicker]: TypePickerParams;
    [NavigationRoutes.RenameDoc]: { [DOC_ID]: string; [DOC_PREVIOUS_NAME]: string };
    [NavigationRoutes.CreateDocument]: CreateDocumentParams;
    [NavigationRoutes.SendDocuments]: { [LOAD_ID]?: string };
    [NavigationRoutes.DocumentsSelectFolder]: SelectFolderParams;
    [NavigationRoutes.DocumentsCreateFolderStack]: SelectFolderParams;
    [NavigationRoutes.DocumentsCreateFolder]: SelectFolderParams;
    [NavigationRoutes.EditDocumentFolderStack]: EditFolderParams;
    [NavigationRoutes.EditDocumentFolder]: EditFolderParams;
  }
}
