import type { DocumentUploadMetadata } from '@/network/clients/documentsClient';
import { mobileCancelManager } from '@/network/http/requestCancelation';
import type { Services } from '@/network/services';
import { T, t } from '@/i18n/t';
import { displayToast } from '@/store/toast/actions';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer, follow } from '@/store/core/effects';
import { outcomeOf, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { Document } from '@/util/domain/document';
import type { UploadFileState } from './types';

export const UPLOAD_CANCEL_GROUP = 'DOCUMENT_UPLOAD_CANCEL_GROUP';

/** `key` names the screen that waits. */
export const uploadDocument = action(
  'UPLOAD_NEW_DOCUMENT',
  (documentMetadata: DocumentUploadMetadata, key: string, cancelGroup = UPLOAD_CANCEL_GROUP) => ({
    documentMetadata,
    key,
    cancelGroup,
  }),
);
export const documentUploaded = action(
  'UPLOAD_NEW_DOCUMENT_SENT',
  (response: ActionResponse<Document>, { key }: { key: string }) => ({
    response,
    outcome: outcomeOf(response, key),
  }),
);
/** Stops the transfer. Nobody waits for its outcome any more. */
export const cancelUpload = action('CANCEL_DOCUMENT_UPLOAD', (cancelGroup = UPLOAD_CANCEL_GROUP) => ({
  cancelGroup,
}));
export const resetUploadState = action('RESET_UPLOAD_STATE');
export const clearNewDocument = action('CLEAR_NEW_DOCUMENT');

export const uploadFileReducer = createReducer<UploadFileState>({}, on => {
  on(uploadDocument, (_, { key }) => ({ uploaded: running(key) }));
  on(documentUploaded, (state, { response, outcome }) => {
    // Another screen's, or one that was cancelled.
    if (state.uploaded?.id !== outcome.id) return;
    state.uploaded = outcome;
    if (response.success) state.newDocument = response.payload;
  });
  on([cancelUpload, resetUploadState], () => ({}));
  on(clearNewDocument, state => {
    delete state.newDocument;
  });
});

export const uploadEffects = ({ clients: { documents } }: Services) => [
  answer(
    uploadDocument,
    ({ documentMetadata, cancelGroup }) => documents.uploadDocument$(documentMetadata, cancelGroup),
    documentUploaded,
  ),
  follow(cancelUpload, ({ cancelGroup }) => {
    mobileCancelManager.cancelRequestsFor(cancelGroup);
  }),
  // The user may have gone to another tab. An upload that he stopped is not told.
  follow(documentUploaded, ({ outcome }, { uploadFile }) => {
    if (uploadFile.uploaded?.time !== outcome.time) return undefined;
    const { success, error } = T.common.myDocuments.createDocument.toast;
    return displayToast(t(outcome.isSuccess ? success : error), outcome.time);
  }),
];
