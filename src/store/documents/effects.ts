/*
 * Connects document actions to the service, the file cache and the phone. A request action leads
 * to a service call, whose response comes back as an answer action; the `follow` handlers react to
 * those answers with toasts, fresh counts and reloads of lists that may be stale. The helpers
 * before `documentEffects` decide which folders and lists a change touches, and the handlers
 * combine them. Fetching and exporting a file share one function, which reports success only once
 * the file is in the cache, so an export can work with a path instead of bytes.
 */
import { exhaustMap, from, map, type Observable, of, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { AppErrorCode } from '@/network/http/errorCodes';
import { ApiError, type ApiResult, type ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { fileCache } from '@/platform/fileCache';
import { answer, follow } from '@/store/core/effects';
import type { FinishedOutcome } from '@/store/core/outcome';
import { ofType } from '@/store/core/streams';
import type { Epic, RootState } from '@/store/core/types';
import { updateAttachDocumentsForm } from '@/store/messages/actions';
import { displayToast } from '@/store/toast/actions';
import {
  areSameFolder,
  cachedFileName,
  exportedName,
  folderOfDocument,
  withChanged,
} from '@/util/documents/records';
import {
  type Document,
  DocumentSendType,
  DownloadState,
  FOLDER_TYPE_CUSTOM,
  type FolderForm,
} from '@/util/domain/document';
import { getMimeType } from '@/util/misc/mimeType';
import * as actions from './actions';
import { fetchCustomFolders, fetchDefaultFolders, folderDeleted, updateFolder } from './folders';
import { handOver, tellDownload } from './handOver';
import { createDefaultDocumentFilters, documentContexts, documentLists, fetchDocuments } from './lists';
import { type DocumentList, RecipientType, type SendDocumentsForm } from './types';
import { documentUploaded } from './upload';

/**
 * Reduces the form to what the service needs: documents go as ids, and the way of sending follows
 * from the addresses that are filled in.
 */
const requestOf = (form: SendDocumentsForm) => {
  const { recipientName, recipientCompanyName, recipientEmail, recipientFax, selectedRecipient } = form;
  // Used unless both addresses are given. A fax number alone gives fax; no address at all gives
  // email, which is the case when the chosen recipient needs none.
  const withoutEmail = recipientFax ? DocumentSendType.fax : DocumentSendType.email;
  return {
    recipientName,
    recipientCompanyName,
    documents: form.documents.map(({ id }) => id),
    recipientEmail,
    recipientFax,
    sendToVavoravFunding: selectedRecipient === RecipientType.VavoravFunding,
    sendBy: recipientEmail && recipientFax ? DocumentSendType.both : withoutEmail,
  };
};

/** Counts have changed in these folders, and in those that no list shows. */
const recount = (...folders: (Omit<FolderForm, 'name'> | undefined)[]) => [
  fetchDefaultFolders(true),
  fetchCustomFolders(),
  actions.fetchDocumentsCount(),
  ...folders.flatMap(folder =>
    folder?.type === FOLDER_TYPE_CUSTOM && folder.id !== undefined ? updateFolder(folder.id) : [],
  ),
];

/**
 * Builds one fetch for each list that `isStale` picks, so a caller can join several reasons in one
 * test without fetching a list twice.
 */
const reloadLists = ({ documents }: RootState, isStale: (list: DocumentList) => boolean) =>
  documentContexts
    .filter(context => isStale(documents.documentLists[context]))
    .map(context => fetchDocuments(context));

/**
 * A list that has no entries yet is left out: it shows nothing that could be out of date.
 */
const listsFolder =
  (folder: Omit<FolderForm, 'name'>) =>
  ({ entries, fetchRequest }: DocumentList) =>
    entries !== undefined && areSameFolder(fetchRequest.folder, folder);

/** A page under way was cut where the rest has moved up since. */
const isInBetween = ({ isLoadingMore }: DocumentList) => isLoadingMore;

type TextKey = Parameters<typeof t>[0];

/**
 * Passes on the time of the outcome, so the toast is tied to the operation and not to the moment
 * of display.
 */
const tell = ({ isSuccess, time }: FinishedOutcome, success: TextKey, failure: TextKey) =>
  displayToast(t(isSuccess ? success : failure), time);

/** What the user has chosen for a message follows his changes, as the send form does. */
const changeAttached = (
  { communication }: RootState,
  change: (documents: readonly Document[]) => Document[],
) =>
  updateAttachDocumentsForm({ selectedDocuments: change(communication.attachDocuments.selectedDocuments) });

/**
 * `changed` is the document as the service returned it, so call this only after a successful
 * answer.
 */
const renewAttached = (changed: Document, state: RootState) =>
  changeAttached(state, documents => withChanged(documents, changed));

/**
 * Stands both for a file that cannot be given a cache name and for one that could not be written.
 */
const notSaved = new ApiError(-1, AppErrorCode.CLIENT_ERROR, 'The file cannot be kept');

/**
 * A failed fetch passes through unchanged. After a good one the result waits for the write, and a
 * failed write turns it into a failure. The result still holds the bytes; `documentFileFetched`
 * takes only the outcome from it.
 */
const keepFile = (name: string, result: ApiResult<string>): Observable<ApiResult> => {
  if (!result.success) return of(result);
  return from(fileCache.cacheFile(name, result.data)).pipe(map(isKept => (isKept ? result : notSaved)));
};

const createFetchFile =
  ({ clients: { documents } }: Services) =>
  (file: actions.DocumentFile, attachedTo?: actions.AttachedTo): ApiResult$ => {
    const name = cachedFileName(file);
    // Checked before the request: without a name there is nowhere to keep the file, so fetching it
    // would be wasted.
    if (!name) return of(notSaved);
    const file$ = attachedTo
      ? documents.fetchConversationDocumentFile$(attachedTo.conversationID, attachedTo.messageID, file.id)
      : documents.fetchDocumentFile$(file.id);
    return file$.pipe(switchMap(result => keepFile(name, result)));
  };

/**
 * The empty fallback only satisfies the type. This runs after the file was found or fetched, and
 * both need a cache name.
 */
const exportOf = (file: actions.DocumentFile) => ({
  cachedFilePath: fileCache.getCachedPath(cachedFileName(file) ?? ''),
  fileName: exportedName(file),
  mime: getMimeType(file.extension),
});

/**
 * A check that fails counts as "not there", which leads to a new fetch instead of a broken export.
 */
const isCached = async (file: actions.DocumentFile) => {
  const name = cachedFileName(file);
  return name !== undefined && fileCache.fileExists(fileCache.getCachedPath(name)).catch(() => false);
};

/**
 * Uses the cached file if there is one and fetches it otherwise. `exhaustMap` drops further
 * requests while an export is under way, so a double tap does not hand the document over twice. A
 * failed fetch skips the hand-over but still ends in `documentExported`.
 */
const exportDocuments =
  (fetchFile$: ReturnType<typeof createFetchFile>): Epic =>
  action$ =>
    action$.pipe(
      ofType(actions.startDocumentExport),
      exhaustMap(({ file, attachedTo }) =>
        from(isCached(file)).pipe(
          switchMap(isThere =>
            isThere ? of(true) : fetchFile$(file, attachedTo).pipe(map(({ success }) => success)),
          ),
          switchMap(isThere => (isThere ? handOver(exportOf(file)) : of(DownloadState.failure))),
          switchMap(state => [...tellDownload(state), actions.documentExported()]),
        ),
      ),
    );

export const documentEffects = (services: Services) => {
  const { documents } = services.clients;
  const fetchFile$ = createFetchFile(services);
  // `updateFolder` is renamed because the imported action of that name is used by `recount`.
  const { toast, renameDoc, sendDocuments, updateFolder: moving } = T.common.myDocuments;
  return [
    ...documentContexts.map(context =>
      documentLists[context].fetchPages(request => documents.fetchDocuments$(request)),
    ),
    answer(
      actions.sendDocuments,
      ({ infoToSend }) => documents.sendDocuments$(requestOf(infoToSend)),
      actions.documentsSent,
    ),
    answer(
      actions.changeDocName,
      ({ data }) => documents.setDocName$(data.id, data.newName),
      actions.docNameChanged,
    ),
    answer(
      actions.updateDocType,
      ({ data }) => documents.changeDocType$(data.id, data.newType),
      actions.docTypeUpdated,
    ),
    answer(
      actions.updateDocFolder,
      ({ data }) => documents.changeDocFolder$(data.id, data.newFolder),
      actions.docFolderUpdated,
    ),
    answer(actions.deleteDocument, ({ data }) => documents.deleteDocument$(data.id), actions.documentDeleted),
    answer(
      actions.fetchDocumentTypes,
      () => documents.fetchTypes$(),
      actions.fetchDocumentTypes.done,
      switchMap,
    ),
    answer(
      actions.getTotalDocumentCount,
      () => documents.fetchDocumentTotal$(),
      actions.getTotalDocumentCount.done,
    ),
    answer(
      actions.fetchDocumentsCount,
      () => documents.fetchDocuments$({ ...createDefaultDocumentFilters(), fields: 'metadata' }),
      actions.fetchDocumentsCount.done,
      switchMap,
    ),
    answer(
      actions.getFolderByLoad,
      ({ loadID }) => documents.fetchFolderByLoad$(loadID),
      actions.folderByLoadFetched,
    ),
    answer(
      actions.fetchDocumentFile,
      ({ file, attachedTo }) => fetchFile$(file, attachedTo),
      actions.documentFileFetched,
    ),
    exportDocuments(fetchFile$),

    // The user may have closed the form by now.
    follow(
      actions.documentsSent,
      ({ outcome }) => !outcome.isSuccess && displayToast(t(sendDocuments.toast.updateError), outcome.time),
    ),
    // Also after a failure: the service may have it without being heard.
    follow(documentUploaded, ({ folder, key }, state) => {
      // A cancelled upload has lost its entry by the time its answer comes, and its end is to pass
      // unnoticed.
      if (!state.uploadFile.uploads[key]) return undefined;
      // Those of a type or a time may have got it too.
      const mayListIt = (list: DocumentList) =>
        listsFolder(folder)(list) || (list.entries !== undefined && !list.fetchRequest.folder);
      return [...recount(folder), ...reloadLists(state, mayListIt)];
    }),
    follow(actions.docNameChanged, ({ response, outcome }, state) => [
      tell(outcome, renameDoc.toast.success, renameDoc.toast.error),
      ...(response.success ? [renewAttached(response.payload, state)] : []),
    ]),
    follow(actions.docTypeUpdated, ({ response }, state) => [
      actions.fetchDocumentsCount(),
      ...(response.success ? [renewAttached(response.payload, state)] : []),
    ]),
    follow(actions.docFolderUpdated, ({ response, outcome, data }, state) => {
      const told = tell(outcome, moving.success, moving.fail);
      // After a refusal nothing has moved, so the toast is all there is to do.
      if (!response.success) return told;
      // Taken from the returned document and not from the request, so lists are matched with the
      // folder it really lies in.
      const folder = folderOfDocument(response.payload);
      // A move from custom folder `a` to `b` refreshes the default folders, the custom list and
      // the counts, and then `b` and `a` one by one. From Unsorted to `b`, only `b` is fetched
      // singly.
      return [
        told,
        renewAttached(response.payload, state),
        ...recount(folder, data.from),
        ...reloadLists(state, list => listsFolder(folder)(list) || isInBetween(list)),
      ];
    }),
    follow(folderDeleted, ({ outcome }, state) => {
      if (!outcome.isSuccess) return undefined;
      // Picks lists that show documents of the deleted folder among others, such as one without a
      // folder filter. A list filtered by the deleted folder itself is not fetched, as that folder
      // no longer exists.
      const listsItsDocuments = ({ entries, fetchRequest }: DocumentList) =>
        fetchRequest.folder?.id !== outcome.id && !!entries?.some(({ folderId }) => folderId === outcome.id);
      // The custom folders are not fetched again: their reducer takes the deleted one out by
      // itself.
      return [
        fetchDefaultFolders(true),
        actions.fetchDocumentsCount(),
        ...reloadLists(state, listsItsDocuments),
      ];
    }),
    follow(actions.documentDeleted, ({ outcome, data }, state) => {
      const told = tell(outcome, toast.deleteSuccess, toast.deleteError);
      if (!outcome.isSuccess) return told;
      // Only lists with a page under way are reloaded, since that page was cut before the
      // deletion. For the others a new fetch is not needed.
      return [
        told,
        changeAttached(state, chosen => chosen.filter(({ id }) => id !== data.id)),
        ...recount(data.from),
        ...reloadLists(state, isInBetween),
      ];
    }),
  ];
};
