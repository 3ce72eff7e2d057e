/*
 * Defines the actions through which screens, effects and reducers of the document store talk to
 * each other. Most work comes as a pair: a request action, and an answer action whose creator
 * takes the response together with the payload of the request. That way an answer can name the
 * record, load or screen it belongs to, even when the response is an error and names nothing.
 */
import type { DocumentsPage } from '@/network/clients/documentsClient';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { Document, DocumentFolder, DocumentType, FolderForm } from '@/util/domain/document';
import type { CreateDocumentConfig, SendDocumentsForm, ViewType } from './types';

/**
 * The least a request must carry for `about`, which files the outcome under this id.
 */
type OfDocument = { id: string };

/** Says which record an answer is about. */
const about =
  <T, Asked extends OfDocument>() =>
  (response: ActionResponse<T>, asked: { data: Asked }) => ({
    response,
    data: asked.data,
    outcome: outcomeOf(response, asked.data.id),
  });

/**
 * `key` comes back as the id of the outcome in `documentsSent`, so that a screen can tell its own
 * sending from another.
 */
export const sendDocuments = action('SEND_DOCUMENTS', (infoToSend: SendDocumentsForm, key: string) => ({
  infoToSend,
  key,
}));
export const documentsSent = action(
  'DOCUMENTS_SENT',
  (response: ActionResponse, { key, infoToSend }: { key: string; infoToSend: SendDocumentsForm }) => ({
    sent: infoToSend.documents,
    outcome: outcomeOf(response, key),
  }),
);
/**
 * Takes only the fields that change: the recipient can be set in one call and the documents in the
 * next.
 */
export const updateSendDocumentsForm = action(
  'UPDATE_SEND_DOCUMENTS_FORM',
  (info: Partial<SendDocumentsForm>) => ({ info }),
);
export const resetSendForm = action('RESET_SEND_DOCUMENT_FORM');
export const setShowBrokerAsPossibleRecipient = action(
  'SET_SHOW_BROKER_AS_POSSIBLE_RECIPIENT',
  (shouldShow: boolean) => ({ shouldShow }),
);

/**
 * The `data` wrapper is what `about` reads from the request, so the payload cannot be flattened
 * without changing the answer too.
 */
export const changeDocName = action('CHANGE_DOCUMENT_NAME', (id: string, newName: string) => ({
  data: { id, newName },
}));
export const docNameChanged = action(
  'CHANGE_DOCUMENT_NAME_FULFILLED',
  about<Document, { id: string; newName: string }>(),
);

export const updateDocType = action('UPDATE_DOCUMENT_TYPE', (id: string, newType: string) => ({
  data: { id, newType },
}));
export const docTypeUpdated = action(
  'DOCUMENT_TYPE_UPDATED',
  about<Document, { id: string; newType: string }>(),
);

/** `from` is where it lies now: both folders change. */
export const updateDocFolder = action(
  'UPDATE_DOCUMENT_FOLDER',
  (id: string, newFolder: FolderForm, from?: FolderForm) => ({ data: { id, newFolder, from } }),
);
/**
 * `from` travels on with the answer, because the updated document names only its new folder and
 * the old one has to be recounted as well.
 */
export const docFolderUpdated = action(
  'DOCUMENT_FOLDER_UPDATED',
  about<Document, { id: string; newFolder: FolderForm; from?: FolderForm }>(),
);

export const deleteDocument = action('DELETE_DOCUMENT', (id: string, from?: FolderForm) => ({
  data: { id, from },
}));
/**
 * The body of the response is of no interest here; `from` tells which custom folder to bring up to
 * date.
 */
export const documentDeleted = action(
  'DOCUMENT_DELETED',
  about<unknown, { id: string; from?: FolderForm }>(),
);

export const fetchDocumentTypes = apiAction<{ types?: DocumentType[] }>('DOCUMENT_TYPES');
export const getTotalDocumentCount = apiAction<DocumentsPage>('TOTAL_DOCUMENT_COUNT');
/** Counts by month and by type. */
export const fetchDocumentsCount = apiAction<DocumentsPage>('DOCUMENTS_COUNT');

/**
 * The id has to come back beside the response: a load without a folder is answered with an empty
 * object, which could not say whose answer it is.
 */
export const getFolderByLoad = action('FETCH_FOLDER_BY_ID', (loadID: string) => ({ loadID }));
export const folderByLoadFetched = action(
  'FOLDER_BY_ID_FETCHED',
  (response: ActionResponse<Partial<DocumentFolder>>, { loadID }: { loadID: string }) => ({
    response,
    loadID,
  }),
);
/** The load is available again: the service has dropped its folder. */
export const resetCurrentFolder = action('RESET_CURRENT_FOLDER', (loadID: string) => ({ loadID }));

/** The message that an attachment came with. */
export type AttachedTo = { conversationID: string; messageID: string };
/**
 * Enough to fetch a file and to name it: document 7 with the extension pdf is cached as `7.pdf`.
 */
export type DocumentFile = Pick<Document, 'id' | 'displayName' | 'extension'>;

/** Brings the file of a document, or of an attachment, into the file cache. */
export const fetchDocumentFile = action(
  'FETCH_DOCUMENT_FILE',
  (file: DocumentFile, attachedTo?: AttachedTo) => ({ file, attachedTo }),
);
/** Carries no bytes: whoever shows the file reads it from the cache. */
export const documentFileFetched = action(
  'DOCUMENT_FILE_FETCHED',
  (response: ActionResponse, { file }: { file: DocumentFile }) => ({
    outcome: outcomeOf(response, file.id),
  }),
);

/** Hands a document to the phone; the store tells how it went. */
export const startDocumentExport = action(
  'START_DOCUMENT_EXPORT',
  (file: DocumentFile, attachedTo?: AttachedTo) => ({ file, attachedTo }),
);
/**
 * Follows a failed export as well as a successful one, so it marks the end and not the success.
 */
export const documentExported = action('DOCUMENT_EXPORTED');

export const setCreateDocumentConfig = action(
  'SET_CREATE_DOCUMENT_CONFIG',
  (config: CreateDocumentConfig) => ({ config }),
);
export const defaultCreateDocumentConfig: CreateDocumentConfig = {
  shouldDisableFolderSelect: false,
  shouldPushToAttachDocument: false,
};
/**
 * Sends the same action as `setCreateDocumentConfig`, with the defaults as its config, so there is
 * no separate reset action to handle.
 */
export const resetCreateDocumentConfig = () => setCreateDocumentConfig(defaultCreateDocumentConfig);

export const setViewType = action('SET_VIEW_TYPE', (viewType: ViewType) => ({ viewType }));
