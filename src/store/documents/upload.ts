/*
 * Runs uploads side by side, each under the key of the screen that started it. `uploadDocument`
 * marks the key as running and starts the request; the answer comes back as `documentUploaded`,
 * which settles the entry and may show a toast. Cancelling removes the entry and stops the
 * request, while leaving only marks the entry. A settled entry stays until its key is cancelled or
 * used again.
 */
import { T, t } from '@/i18n/t';
import type { DocumentUploadMetadata } from '@/network/clients/documentsClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { mobileCancelManager } from '@/network/http/requestCancelation';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer, follow } from '@/store/core/effects';
import { outcomeOf, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { displayToast } from '@/store/toast/actions';
import type { Document } from '@/util/domain/document';
import type { UploadFileState } from './types';

/** `key` names the screen that waits. It also stops this transfer alone. */
export const uploadDocument = action(
  'UPLOAD_NEW_DOCUMENT',
  (documentMetadata: DocumentUploadMetadata, key: string) => ({ documentMetadata, key }),
);
export const documentUploaded = action(
  'UPLOAD_NEW_DOCUMENT_SENT',
  (response: ActionResponse<Document>, { documentMetadata, key }: ReturnType<typeof uploadDocument>) => ({
    response,
    folder: { type: documentMetadata.folderType, id: documentMetadata.folderId },
    key,
    outcome: outcomeOf(response, key),
  }),
);
/** Stops the transfer. Nobody waits for its outcome any more. */
export const cancelUpload = action('CANCEL_DOCUMENT_UPLOAD', (key: string) => ({ key }));
/** The screen has closed, and the transfer goes on. */
export const leaveUpload = action('LEAVE_DOCUMENT_UPLOAD', (key: string) => ({ key }));

export const uploadFileReducer = createReducer<UploadFileState>({ uploads: {} }, on => {
  on(uploadDocument, ({ uploads }, { key }) => {
    // Replaces whatever an earlier upload left under this key, including `isLeft` and `created`.
    uploads[key] = running(key);
  });
  on(documentUploaded, ({ uploads }, { response, key, outcome }) => {
    const upload = uploads[key];
    // No entry means that the upload was cancelled; a late answer must not bring it back.
    if (!upload) return;
    // Merging instead of replacing keeps `isLeft`, which the toast effect needs.
    Object.assign(upload, outcome);
    if (response.success) upload.created = response.payload;
  });
  on(cancelUpload, ({ uploads }, { key }) => {
    delete uploads[key];
  });
  on(leaveUpload, ({ uploads }, { key }) => {
    const upload = uploads[key];
    if (upload) upload.isLeft = true;
  });
});

export const uploadEffects = ({ clients: { documents } }: Services) => [
  answer(
    uploadDocument,
    ({ documentMetadata, key }) => documents.uploadDocument$(documentMetadata, key),
    documentUploaded,
  ),
  follow(cancelUpload, ({ key }) => {
    mobileCancelManager.cancelRequestsFor(key);
  }),
  // The user may have gone to another tab. An upload that he stopped is not told.
  follow(documentUploaded, ({ outcome, key }, { uploadFile }) => {
    const upload = uploadFile.uploads[key];
    // A refused file type shows no toast while the screen is still open. Once the user has left,
    // the same error gets the error toast, as other errors do in both cases.
    const hasOwnPage = outcome.error?.code === ApiErrorCode.INVALID_UPLOAD_FILE_TYPE && !upload?.isLeft;
    if (!upload || hasOwnPage) return undefined;
    const { success, error } = T.common.myDocuments.createDocument.toast;
    return displayToast(t(outcome.isSuccess ? success : error), outcome.time);
  }),
];
