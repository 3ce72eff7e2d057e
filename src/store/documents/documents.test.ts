/*
 * Drives the document features from a dispatched action to the state it leaves behind. `setUp`
 * builds a store from the documents, messages, toast and load slices, records requests and
 * actions, and lets a `play` function answer the service calls. Plain answers arrive within the
 * dispatch, so the state can be checked on the next line; the upload tests answer through a
 * `Subject` and choose the moment themselves. Several tests also count the requests, because a
 * needless or forgotten reload shows only there.
 */
import { of, Subject } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import type { RecordedRequest } from '@/network/recordingFacade';
import { keepBlob } from '@/platform/browserFiles';
import { fileCache } from '@/platform/fileCache';
import { loadDetails } from '@/store/loadDetails';
import { messages } from '@/store/messages';
import { updateAttachDocumentsForm } from '@/store/messages/actions';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import { type Document, FOLDER_TYPE_CUSTOM, FOLDER_TYPE_UNSORTED } from '@/util/domain/document';
import { documents } from '.';
import * as actions from './actions';
import { createFolder, deleteLoadFolder, fetchCustomFolders } from './folders';
import {
  createDefaultDocumentFilters,
  fetchDocuments,
  fetchMoreDocuments,
  updateFolderFilter,
} from './lists';
import { DocumentsContext, RecipientType } from './types';
import { cancelUpload, leaveUpload, uploadDocument } from './upload';

const { DEFAULT, COMPANY_SEARCH, CONVERSATION_ATTACHMENTS } = DocumentsContext;

/**
 * Without a folder id the document lies in Unsorted. Otherwise the folder is named like its id, so
 * a test can tell from the name where a document is.
 */
const paper = (id: string, folderId?: string): Document => ({
  id,
  displayName: `Paper ${id}`,
  extension: 'pdf',
  type: 'Other',
  folderType: folderId ? FOLDER_TYPE_CUSTOM : FOLDER_TYPE_UNSORTED,
  folderId,
  folderName: folderId ?? 'Unsorted',
});
const folder = (id: string) => ({ id, type: FOLDER_TYPE_CUSTOM, name: id });

/** `play` answers what a test is about; everything else gets an empty answer. */
const setUp = (play: (request: RecordedRequest) => unknown = () => undefined) => {
  // The recorded actions are renamed to `sent`, because `actions` is already the imported module.
  const {
    store,
    requests,
    actions: sent,
  } = createTestStore([documents, messages, toast, loadDetails], request => {
    // A request that `play` does not care about succeeds with an empty object, so side requests
    // such as recounts never fail by accident.
    const result = play(request) ?? {};
    // Handed on as it is: the request stays open until the test calls `next`.
    if (result instanceof Subject) return result;
    return of(result instanceof ApiError ? result : new ApiResponseSuccess(200, result));
  });
  return {
    store,
    requests,
    sent,
    state: () => store.getState().documents,
    // Gives undefined, and not an empty array, for a list that has no entries yet.
    idsIn: (context: DocumentsContext) =>
      store.getState().documents.documentLists[context].entries?.map(({ id }) => id),
  };
};

/**
 * Cuts a page out of `count` documents with the ids '0', '1' and so on: offset 20 and limit 10 of
 * 40 give '20' to '29'.
 */
const pageOf = ({ path, data }: RecordedRequest, count: number, folderId?: string) => {
  const {
    offset = 0,
    limit = 0,
    fields,
  } = (data ?? {}) as { offset?: number; limit?: number; fields?: string };
  // The request for the counts uses the same path but sets `fields`; it must not be answered with
  // documents.
  if (path !== '/documents' || fields) return undefined;
  const all = Array.from({ length: count }, (_, index) => paper(String(index), folderId));
  return { documents: all.slice(offset, offset + limit) };
};

test('after a deletion the next page leaves no gap; every list and form drops the document', () => {
  const { store, requests, idsIn, state } = setUp(request => pageOf(request, 40));
  store.dispatch(fetchDocuments(DEFAULT, createDefaultDocumentFilters()));
  store.dispatch(actions.updateSendDocumentsForm({ documents: [paper('3'), paper('99')] }));
  store.dispatch(updateAttachDocumentsForm({ selectedDocuments: [paper('3')] }));
  store.dispatch(actions.deleteDocument('3'));
  // The first page held 20 documents, '0' to '19', and has lost '3'.
  expect(idsIn(DEFAULT)).toHaveLength(19);
  expect(state().sendDocuments.formInfo.documents.map(({ id }) => id)).toEqual(['99']);
  expect(store.getState().communication.attachDocuments.selectedDocuments).toEqual([]);
  store.dispatch(fetchMoreDocuments(DEFAULT));
  // The service has closed the gap too, so '20' now sits at offset 19. Asking from 20 would skip
  // it.
  expect(requests.filter(({ path }) => path === '/documents').at(-1)?.data).toMatchObject({
    offset: 19,
    limit: 10,
  });
});

test('a refused deletion changes no list and no count', () => {
  const { store, idsIn, requests } = setUp(request =>
    request.path === '/documents/delete' ? new ApiError(500) : pageOf(request, 3),
  );
  store.dispatch(fetchDocuments(DEFAULT, createDefaultDocumentFilters()));
  // Empties the recorded array in place, so that only what the deletion causes is counted below.
  requests.length = 0;
  store.dispatch(actions.deleteDocument('1', folder('a')));
  expect(idsIn(DEFAULT)).toEqual(['0', '1', '2']);
  // The deletion itself and nothing else: after a refusal neither folder `a` nor the counts are
  // asked for again.
  expect(requests).toHaveLength(1);
  expect(store.getState().toast.messageToDisplay).toBe('Error in deleting document');
});

test('a moved document leaves the folder it was in and shows in the one it went to', () => {
  // The played service lists the document under `a` until the PATCH and under `b` afterwards, so
  // `b` can show it only through a new fetch.
  let isMoved = false;
  const { store, idsIn } = setUp(({ path, verb, data }) => {
    if (verb === 'PATCH') {
      isMoved = true;
      return paper('1', 'b');
    }
    if (path !== '/documents') return undefined;
    const { folderId } = data as { folderId?: string };
    return { documents: folderId === (isMoved ? 'b' : 'a') ? [paper('1', folderId)] : [] };
  });
  for (const [context, id] of [
    [DEFAULT, 'a'],
    [COMPANY_SEARCH, 'b'],
  ] as const) {
    // The filter is set first, and the request is then read from the fresh state, so that the
    // fetch carries the folder.
    store.dispatch(updateFolderFilter(context, folder(id)));
    store.dispatch(fetchDocuments(context, store.getState().documents.documentLists[context].fetchRequest));
  }
  // The empty array matters: `b` was fetched and found empty, and only a list with entries, even
  // none, is reloaded after a move.
  expect([idsIn(DEFAULT), idsIn(COMPANY_SEARCH)]).toEqual([['1'], []]);
  store.dispatch(actions.updateDocFolder('1', folder('b'), folder('a')));
  // The effect reloads only the list of `b`; the one of `a` has to lose the document without a
  // fetch.
  expect([idsIn(DEFAULT), idsIn(COMPANY_SEARCH)]).toEqual([[], ['1']]);
});

test('a document that left its folder keeps the name of the one it went to', () => {
  const { store, state } = setUp(({ path, verb, data }) => {
    // After the move the custom folder that the document left is fetched again, so this answer
    // needs the shape of a folder.
    if (path === '/documents/folders/custom/a') return folder('a');
    // Nothing in place of the folder id, as the app gets it from the service.
    if (verb === 'PATCH') return JSON.parse(JSON.stringify(paper('1')));
    // `pageOf` reads only the path and the data, hence the cast. Both documents start in `a`.
    return pageOf({ path, verb, data } as RecordedRequest, 2, 'a');
  });
  store.dispatch(fetchDocuments(DEFAULT, createDefaultDocumentFilters()));
  store.dispatch(actions.updateDocFolder('1', { type: FOLDER_TYPE_UNSORTED, name: 'Unsorted' }, folder('a')));
  // Document '0' was not touched and stays in `a`; '1' must not keep the old name just because the
  // answer lacks a folder id.
  expect(state().documentLists[DEFAULT].entries?.map(({ folderName }) => folderName)).toEqual([
    'a',
    'Unsorted',
  ]);
});

// A fax number alone gives 'Fax', both addresses give 'Both', and no address at all gives 'Email',
// as the last row shows.
test.each([
  [{ recipientFax: '8005551234' }, 'Fax', false],
  [{ recipientEmail: 'a@b.com', recipientFax: '8005551234' }, 'Both', false],
  [{ selectedRecipient: RecipientType.VavoravFunding }, 'Email', true],
])('%o is sent by %s', (form, sendBy, sendToVavoravFunding) => {
  const { store, requests, state } = setUp();
  store.dispatch(actions.updateSendDocumentsForm({ selectedRecipient: RecipientType.Other, ...form }));
  // A second update on purpose: it must leave the recipient set by the first one in place.
  store.dispatch(actions.updateSendDocumentsForm({ documents: [paper('1')] }));
  store.dispatch(actions.sendDocuments(state().sendDocuments.formInfo, 'screen'));
  expect(requests[0]?.data).toMatchObject({ documents: ['1'], sendBy, sendToVavoravFunding });
  expect(state().sendDocuments.formInfo.documents).toEqual([]);
});

test('the folder of a load belongs to that load; a failed request is not "none"', () => {
  const { store, state } = setUp(({ path }) => {
    if (path === '/loads/1/folder') return { ...folder('f'), fileCount: 2, loadId: '1' };
    // Load 2 fails, while load 3 succeeds with an empty object, which means that it has no folder.
    return path === '/loads/2/folder' ? new ApiError(500) : {};
  });
  for (const id of ['1', '2', '3']) store.dispatch(actions.getFolderByLoad(id));
  expect(state().loadFolders).toMatchObject({
    1: { isLoading: false, folder: { id: 'f', fileCount: 2 } },
    2: { isLoading: false, didFail: true },
    3: { isLoading: false, folder: undefined },
  });
  // Checked on its own, since `folder: undefined` alone would not tell a load without a folder
  // from a failed request.
  expect(state().loadFolders['3']?.didFail).toBeFalsy();
});

test('the folder of a load goes when the load is available again, and only then', () => {
  const folders = [{ ...folder('f'), loadId: '1' }, folder('g')];
  // The first attempt is refused and the second accepted, with the same store and the same folder.
  let refuses = true;
  const { store, requests, state } = setUp(({ path, verb }) => {
    if (path === '/documents/folders/custom') return { customFolders: folders };
    return verb === 'PATCH' && refuses ? new ApiError(500) : undefined;
  });
  const ids = () => state().folders.customFolders.entries?.map(({ id }) => id);
  store.dispatch(fetchCustomFolders());
  store.dispatch(deleteLoadFolder('f', '1'));
  // The refused feedback counts as a failed deletion, and the list keeps both folders.
  expect([ids(), state().folders.deleted?.isSuccess]).toEqual([['f', 'g'], false]);
  refuses = false;
  store.dispatch(deleteLoadFolder('f', '1'));
  expect([ids(), state().folders.deleted?.isSuccess]).toEqual([['g'], true]);
  // The app only reports the load as available; dropping the folder is left to the service.
  expect(requests.some(({ verb }) => verb === 'DELETE')).toBe(false);
});

test('a taken folder name is told to the screen that asked', () => {
  // Every request fails, including the fetch of the folder list that follows a failed creation.
  // That second failure must not cover the first.
  const { store, state } = setUp(() => new ApiError(400, ApiErrorCode.FOLDER_ALREADY_EXISTS));
  store.dispatch(createFolder('Taxes', undefined, 'screen'));
  expect(state().folders.created).toMatchObject({
    id: 'screen',
    isSuccess: false,
    error: { code: ApiErrorCode.FOLDER_ALREADY_EXISTS },
  });
});

test('of two uploads at once one can be stopped without a trace, and the other still tells its end', () => {
  const answers = [new Subject<ApiResult>(), new Subject<ApiResult>()];
  // The two uploads are told apart by the display name at the end of the path: 'a.b' gets the
  // first subject, 'c' the second.
  const { store, requests } = setUp(({ path }) =>
    path.startsWith('/documents?') ? answers[path.endsWith('a.b') ? 0 : 1] : undefined,
  );
  const file = { uri: keepBlob(new Blob(['%PDF'])), type: 'application/pdf' };
  const metadata = { file, folderType: 'Unsorted', type: 'Other', displayName: 'a.b', extension: 'pdf' };
  store.dispatch(uploadDocument(metadata, 'first'));
  store.dispatch(uploadDocument({ ...metadata, displayName: 'c' }, 'second'));
  expect(requests[0]).toMatchObject({
    path: '/documents?folderType=Unsorted&type=Other&displayName=a.b',
    isSentOnce: true,
  });
  // Each upload is its own cancel group, named by its key, so stopping 'first' cannot touch
  // 'second'.
  expect(requests.map(({ options }) => options?.cancelGroup)).toEqual(['first', 'second']);
  store.dispatch(cancelUpload('first'));
  // A stopped request may still answer with an error. Its entry is gone by then, so there is no
  // toast and no recount: the requests stay at two.
  answers[0]?.next(new ApiError(-1));
  expect(Object.keys(store.getState().uploadFile.uploads)).toEqual(['second']);
  expect(requests).toHaveLength(2);
  expect(store.getState().toast.messageToDisplay).toBe('');

  answers[1]?.next(new ApiError(-1));
  expect(store.getState().toast.messageToDisplay).toBe('Error uploading');
  // A lost answer does not prove that the file was lost, so folders and counts are fetched again
  // even after this error.
  expect(requests.length).toBeGreaterThan(2);
});

test('a refused file type is told by its own page, once its screen has closed by a toast', () => {
  const refused = new ApiError(400, ApiErrorCode.INVALID_UPLOAD_FILE_TYPE);
  const answer = new Subject<ApiResult>();
  const { store } = setUp(({ path }) => (path.startsWith('/documents?') ? answer : undefined));
  const file = { uri: keepBlob(new Blob(['?'])), type: 'application/pdf' };
  const metadata = { file, folderType: 'Unsorted', type: 'Other', displayName: 'a', extension: 'pdf' };
  store.dispatch(uploadDocument(metadata, 'open'));
  answer.next(refused);
  // The upload screen is still open and shows the reason itself; a toast would tell it twice.
  expect(store.getState().toast.messageToDisplay).toBe('');
  store.dispatch(uploadDocument(metadata, 'closed'));
  // Once the screen has been left, nobody is there to show the reason, and the toast takes over.
  store.dispatch(leaveUpload('closed'));
  answer.next(refused);
  expect(store.getState().toast.messageToDisplay).toBe('Error uploading');
});

test('the folder of a load is told as deleted, though the list has dropped it', () => {
  // The list comes back empty and no folder of a load was fetched, so 'f' is known only from the
  // deletion under way.
  const { store, state } = setUp(() => ({ customFolders: [] }));
  store.dispatch(fetchCustomFolders());
  store.dispatch(deleteLoadFolder('f', '1'));
  expect(state().folders.deleted).toMatchObject({ id: 'f', isSuccess: true });
  expect(store.getState().toast.messageToDisplay).toBe('Folder was deleted successfully');
});

test('bytes go to the cache and never through the store; a name from outside reaches no path', async () => {
  const { store, requests, sent, state } = setUp(() => btoa('%PDF'));
  store.dispatch(actions.fetchDocumentFile(paper('7')));
  // The file is written to the cache asynchronously, so microtasks are let through until the
  // outcome carries a time.
  while (!state().documentCache['7']?.time) await Promise.resolve();
  expect(await fileCache.getCachedFile('7.pdf')).toBe(btoa('%PDF'));
  // `sent` holds the recorded actions, so this covers the answer action as well as the request.
  expect(JSON.stringify(sent)).not.toContain(btoa('%PDF'));
  store.dispatch(
    actions.fetchDocumentFile(
      { id: '8', displayName: 'x', extension: '/../../7.pdf' },
      { conversationID: '1', messageID: '2' },
    ),
  );
  // Such an extension yields no cache name, and the fetch fails before anything is asked of the
  // service.
  expect(state().documentCache['8']?.isSuccess).toBe(false);
  // Still only the request for document 7.
  expect(requests).toHaveLength(1);
});

test('a failed first page is a failure, not an empty list', () => {
  const { store, state } = setUp(() => new ApiError(500));
  store.dispatch(fetchDocuments(CONVERSATION_ATTACHMENTS, createDefaultDocumentFilters()));
  // Without the flag a screen could take the missing entries for a conversation without
  // attachments.
  expect(state().documentLists[CONVERSATION_ATTACHMENTS]).toMatchObject({ didLoadingFail: true });
});
