/*
 * Keeps the documents slice: the send form, file outcomes, load folders, types, lists with their
 * filters, and the outcomes of edits. An action passes through the cases here, then the folders
 * reducer, then the paginated lists, each starting from the result before it. A document can sit
 * in several lists and in the send form at once, so a confirmed change is written to all of them.
 * An edit is marked as running under the document's id, and its outcome is stored only while that
 * id is still the current one.
 */
import { running } from '@/store/core/outcome';
import { createReducer, type SliceReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import { areSameFolder, folderOfDocument, withChanged } from '@/util/documents/records';
import {
  createDefaultDocumentsRequest,
  type Document,
  type DocumentsRequest,
  oppositeDirection,
} from '@/util/domain/document';
import {
  changeDocName,
  defaultCreateDocumentConfig,
  deleteDocument,
  docFolderUpdated,
  docNameChanged,
  docTypeUpdated,
  documentDeleted,
  documentExported,
  documentFileFetched,
  documentsSent,
  fetchDocumentFile,
  fetchDocumentsCount,
  fetchDocumentTypes,
  folderByLoadFetched,
  getFolderByLoad,
  getTotalDocumentCount,
  resetCurrentFolder,
  resetSendForm,
  sendDocuments,
  setCreateDocumentConfig,
  setShowBrokerAsPossibleRecipient,
  setViewType,
  startDocumentExport,
  updateDocFolder,
  updateDocType,
  updateSendDocumentsForm,
} from './actions';
import {
  folderDeleted,
  folderFromService,
  folderNameChanged,
  foldersReducer,
  folderUpdated,
  initialFoldersState,
  updateCustomFolder,
} from './folders';
import * as filters from './lists';
import { createDefaultDocumentFilters, createDefaultDocumentListsState, documentContexts } from './lists';
import {
  type DocumentList,
  type DocumentsState,
  RecipientType,
  type SendDocumentsForm,
  ViewType,
} from './types';

const emptySendForm: SendDocumentsForm = {
  recipientName: '',
  recipientCompanyName: '',
  recipientEmail: '',
  recipientFax: '',
  documents: [],
  selectedRecipient: RecipientType.VavoravFunding,
};

const initialState = (): DocumentsState => ({
  sendDocuments: { formInfo: emptySendForm, shouldShowBrokerAsPossibleRecipient: false },
  documentCache: {},
  loadFolders: {},
  documentTypes: { types: [], isLoading: false, didLoadingFail: false },
  createDocument: defaultCreateDocumentConfig,
  documentLists: createDefaultDocumentListsState(),
  folders: initialFoldersState(),
  viewType: ViewType.Folders,
});

const replaceEverywhere = (state: DocumentsState, changed: Document) => {
  for (const list of Object.values(state.documentLists)) {
    // A list without the document is left untouched, so it doesn't count as changed.
    if (list.entries?.some(({ id }) => id === changed.id)) list.entries = withChanged(list.entries, changed);
  }
  const { formInfo } = state.sendDocuments;
  formInfo.documents = withChanged(formInfo.documents, changed);
};

/**
 * A list that was never loaded compares undefined with undefined and returns early, as does one
 * without the document. The offset therefore falls only when an entry has really gone: 20 becomes
 * 19, and the next page doesn't skip a document.
 */
const dropFrom = (list: DocumentList, id: string) => {
  const left = list.entries?.filter(document => document.id !== id);
  if (left?.length === list.entries?.length) return;
  list.entries = left;
  // The rest has moved up.
  if (list.arrivedRequest) list.arrivedRequest.offset -= 1;
};

const cases = createReducer<DocumentsState>(initialState(), on => {
  on(updateSendDocumentsForm, ({ sendDocuments: { formInfo } }, { info }) => {
    Object.assign(formInfo, info);
  });
  on(resetSendForm, state => {
    state.sendDocuments.formInfo = emptySendForm;
  });
  on(setShowBrokerAsPossibleRecipient, ({ sendDocuments: send }, { shouldShow }) => {
    send.shouldShowBrokerAsPossibleRecipient = shouldShow;
    // The user comes from somewhere else than whoever he named before.
    send.formInfo = { ...emptySendForm, documents: send.formInfo.documents };
  });
  on(sendDocuments, (state, { key }) => {
    state.sendDocuments.sent = running(key);
  });
  on(documentsSent, ({ sendDocuments: send }, { outcome, sent }) => {
    if (outcome.isSuccess) {
      // Only what was really sent leaves the form. If A and B were sent and C was added meanwhile,
      // C stays, while the recipient is cleared. After a failure the whole form stays for another
      // try.
      const isLeft = ({ id }: Document) => !sent.some(document => document.id === id);
      send.formInfo = { ...emptySendForm, documents: send.formInfo.documents.filter(isLeft) };
    }
    // A late answer to an earlier send must not end the one that is running now.
    if (send.sent?.id === outcome.id) send.sent = outcome;
  });

  on(fetchDocumentTypes, ({ documentTypes }) => {
    Object.assign(documentTypes, { isLoading: true, didLoadingFail: false });
  });
  on(fetchDocumentTypes.done, ({ documentTypes }, { response }) => {
    const types = response.success ? (response.payload.types ?? []) : [];
    const named = types.filter(({ enumName, description }) => enumName && description);
    // Nothing can be uploaded without one: an empty list is a failure like any other.
    const didLoadingFail = named.length === 0;
    // On failure the last argument is `false`, which Object.assign ignores, so types from an
    // earlier fetch stay usable. If one of two types lacks a description, the other is kept and
    // the fetch counts as a success.
    Object.assign(documentTypes, { isLoading: false, didLoadingFail }, !didLoadingFail && { types: named });
  });
  on(getTotalDocumentCount.done, (state, { response }) => {
    const count = response.success ? response.payload.metadata?.totalResultCount : undefined;
    // A failed count keeps the last known number, and a count of 0 is taken as it is. The metadata
    // below is cleared on failure instead.
    state.totalDocumentCount = count ?? state.totalDocumentCount;
  });
  on(fetchDocumentsCount.done, (state, { response }) => {
    state.metadata = response.success ? response.payload.metadata : undefined;
  });

  on(changeDocName, (state, { data }) => {
    state.renamed = running(data.id);
  });
  on(docNameChanged, (state, { response, outcome }) => {
    if (response.success) replaceEverywhere(state, response.payload);
    // If A is renamed and then B, `renamed` belongs to B. The answer for A still changes the
    // document above, but its outcome is dropped here. The type, folder and delete cases work the
    // same way.
    if (state.renamed?.id === outcome.id) state.renamed = outcome;
  });
  on(updateDocType, (state, { data }) => {
    state.retyped = running(data.id);
  });
  on(docTypeUpdated, (state, { response, outcome }) => {
    if (response.success) replaceEverywhere(state, response.payload);
    if (state.retyped?.id === outcome.id) state.retyped = outcome;
  });
  on(updateDocFolder, (state, { data }) => {
    state.moved = running(data.id);
  });
  on(docFolderUpdated, (state, { response, outcome }) => {
    if (response.success) {
      const moved = response.payload;
      replaceEverywhere(state, moved);
      for (const list of Object.values(state.documentLists)) {
        const { folder } = list.fetchRequest;
        // A list filtered by another folder no longer matches the document and loses it. A list
        // without a folder filter keeps it, already updated by the step before.
        if (folder && !areSameFolder(folder, folderOfDocument(moved))) dropFrom(list, moved.id);
      }
    }
    if (state.moved?.id === outcome.id) state.moved = outcome;
  });
  on(deleteDocument, (state, { data }) => {
    state.deleted = running(data.id);
  });
  on(documentDeleted, (state, { data: { id }, outcome }) => {
    if (outcome.isSuccess) {
      for (const list of Object.values(state.documentLists)) dropFrom(list, id);
      const { formInfo } = state.sendDocuments;
      formInfo.documents = formInfo.documents.filter(document => document.id !== id);
    }
    if (state.deleted?.id === outcome.id) state.deleted = outcome;
  });

  on(getFolderByLoad, ({ loadFolders }, { loadID }) => {
    // The spread keeps a folder that is already known while it is fetched again; the failure case
    // below does the same.
    loadFolders[loadID] = { ...loadFolders[loadID], isLoading: true, didFail: false };
  });
  on(folderByLoadFetched, (state, { response, loadID }) => {
    if (!response.success) {
      state.loadFolders[loadID] = { ...state.loadFolders[loadID], isLoading: false, didFail: true };
      return;
    }
    const { id, name, type } = response.payload;
    // `id` and `type` need only be defined, but `name` must not be empty either. An answer that
    // lacks one of them counts as a load without a folder, not as a failure.
    const isFolder = id !== undefined && !!name && type !== undefined;
    const folder = isFolder
      ? folderFromService({ ...response.payload, loadId: loadID, id, name, type })
      : undefined;
    state.loadFolders[loadID] = { isLoading: false, folder };
    if (!folder) return;
    const { customFolders } = state.folders;
    customFolders.entries = updateCustomFolder(folder, customFolders.entries);
  });
  on(resetCurrentFolder, ({ loadFolders }, { loadID }) => {
    delete loadFolders[loadID];
  });
  on([folderUpdated, folderNameChanged], (state, { response }) => {
    if (!response.success) return;
    const folder = folderFromService(response.payload);
    for (const known of Object.values(state.loadFolders)) {
      // Fields that the new folder doesn't carry keep their known values.
      if (known.folder?.id === folder.id) known.folder = { ...known.folder, ...folder };
    }
    for (const list of Object.values(state.documentLists)) {
      list.entries?.forEach(document => {
        if (document.folderId === folder.id) document.folderName = folder.name;
      });
    }
  });
  on(folderDeleted, ({ loadFolders }, { outcome }) => {
    if (!outcome.isSuccess) return;
    for (const [loadID, { folder }] of Object.entries(loadFolders)) {
      // Object.entries has made its own array, so deleting during the loop skips nothing.
      if (folder?.id === outcome.id) delete loadFolders[loadID];
    }
  });

  on(fetchDocumentFile, ({ documentCache }, { file }) => {
    documentCache[file.id] = running(file.id);
  });
  on(documentFileFetched, ({ documentCache }, { outcome }) => {
    if (outcome.id !== undefined) documentCache[outcome.id] = outcome;
  });
  on(startDocumentExport, (state, { file }) => {
    // The first export holds the place until `documentExported` clears it: starting B while A is
    // under way leaves A here.
    state.exportedID ??= file.id;
  });
  on(documentExported, state => {
    state.exportedID = undefined;
  });
  on(setCreateDocumentConfig, (state, { config }) => {
    state.createDocument = config;
  });
  on(setViewType, (state, { viewType }) => {
    state.viewType = viewType;
  });

  // What is listed was found under the old filter.
  const change = (list: DocumentList, request: Partial<DocumentsRequest>) => {
    // Clearing the flags along with the entries keeps a list from showing as loading for a request
    // that its filters have outgrown.
    Object.assign(list, { entries: undefined, isLoading: false, isRefreshing: false, isLoadingMore: false });
    list.fetchRequest = createDefaultDocumentsRequest({ ...list.fetchRequest, ...request });
  };
  on(filters.setFetchRequest, ({ documentLists }, { context, data }) => {
    documentLists[context].fetchRequest = data;
  });
  on(filters.updateSortingOption, ({ documentLists }, { context, data }) => {
    change(documentLists[context], { sorting: data });
  });
  on(filters.updateFolderFilter, ({ documentLists }, { context, data }) => {
    change(documentLists[context], { folder: data });
  });
  on(filters.updateDateFilter, ({ documentLists }, { context, data }) => {
    change(documentLists[context], { date: data });
  });
  on(filters.updateTypeFilter, ({ documentLists }, { context, data }) => {
    change(documentLists[context], { documentType: data });
  });
  on(filters.toggleSortOrder, ({ documentLists }, { context }) => {
    const list = documentLists[context];
    change(list, { sortDirection: oppositeDirection(list.fetchRequest.sortDirection) });
  });
  on(filters.resetDocumentFilters, ({ documentLists }, { context }) => {
    // `folder` and `date` are named as undefined because `change` spreads this over the old
    // request, where a missing key would let the old value through.
    change(documentLists[context], { folder: undefined, date: undefined, ...createDefaultDocumentFilters() });
  });
  on(filters.clearDocuments, ({ documentLists }, { context }) => {
    documentLists[context].entries = undefined;
  });
});

const reduceLists = (lists: DocumentsState['documentLists'], action: AppAction) => {
  for (const context of documentContexts) {
    const list = filters.documentLists[context].reducer(lists[context], action);
    // Stops at the first list that changed, so an action can change one list at most here. Changes
    // that concern several lists are made in the cases above.
    if (list !== lists[context]) return { ...lists, [context]: list };
  }
  return lists;
};

/** One action may change a document, its folder and the lists that hold it. */
export const documentsReducer: SliceReducer<DocumentsState> = (state, action) => {
  const next = cases(state, action);
  const folders = foldersReducer(next.folders, action);
  const documentLists = reduceLists(next.documentLists, action);
  // Returning `next` itself when nothing more changed keeps the reference stable, so an action
  // that concerns nobody here causes no new state.
  return folders === next.folders && documentLists === next.documentLists
    ? next
    : { ...next, folders, documentLists };
};
