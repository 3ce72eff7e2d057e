/*
 * Builds one paginated list of documents for each context and the actions that steer it. Fetching
 * goes through the actions of the list itself, whose reducer keeps the entries and the paging. The
 * filter actions only carry a context and a value; the documents reducer writes them into the
 * request of that one list, so the contexts don't disturb each other.
 */
import type { DocumentsPage } from '@/network/clients/documentsClient';
import { action } from '@/store/core/actions';
import { createPaginatedListReducer } from '@/store/core/paginatedList';
import { allDocumentTypes } from '@/util/documents/records';
import {
  createDefaultDocumentsRequest,
  type Document,
  type DocumentDateRange,
  type DocumentsRequest,
  DocumentsSortingOption,
  type DocumentType,
  type FolderForm,
  SortDirection,
} from '@/util/domain/document';
import { type DocumentList, DocumentsContext } from './types';

export const documentContexts = Object.values(DocumentsContext);

/**
 * Serves both as the first request of a list and as the target of a reset, so the two stay alike.
 * Each call builds a new request.
 */
export const createDefaultDocumentFilters = (): DocumentsRequest =>
  createDefaultDocumentsRequest({
    sorting: DocumentsSortingOption.date,
    sortDirection: SortDirection.Descending,
    documentType: allDocumentTypes(),
  });

const createList = (context: DocumentsContext) =>
  createPaginatedListReducer<Document, DocumentsRequest, DocumentsPage>({
    reducerKey: context,
    firstRequest: createDefaultDocumentFilters(),
    // The context read here has to be the one in `reducerKey`, or the list would page from another
    // list's state.
    getPaginatedListStateFromStoreState: ({ documents }) => documents.documentLists[context],
    // One that came by fax may have neither.
    getEntriesFromResponse: ({ documents = [] }) =>
      documents.map(document => ({
        ...document,
        displayName: document.displayName ?? '',
        extension: document.extension ?? '',
      })),
    keyOf: ({ id }) => id,
  });

export const documentLists = Object.fromEntries(
  documentContexts.map(context => [context, createList(context)]),
) as Record<DocumentsContext, ReturnType<typeof createList>>;

export const createDefaultDocumentListsState = () =>
  Object.fromEntries(
    documentContexts.map((context): [DocumentsContext, DocumentList] => [
      context,
      documentLists[context].initialState,
    ]),
  ) as Record<DocumentsContext, DocumentList>;

/** The first page under these filters; without filters the list is refreshed. */
export const fetchDocuments = (context: DocumentsContext, filters?: DocumentsRequest) =>
  documentLists[context].actions.fetchEntries(filters && createDefaultDocumentsRequest(filters));

export const fetchMoreDocuments = (context: DocumentsContext) =>
  documentLists[context].actions.fetchMoreEntries();

// A filter waits in its list until a screen fetches.

const filterAction = <Value>(name: string) =>
  action(`DOCUMENTS_${name}`, (context: DocumentsContext, data: Value) => ({ context, data }));

/**
 * Gets the type DOCUMENTS_SET_FETCH_REQUEST. It replaces the whole request and leaves the entries
 * standing, whereas the updates below change one part and drop the entries.
 */
export const setFetchRequest = filterAction<DocumentsRequest>('SET_FETCH_REQUEST');
export const updateSortingOption = filterAction<DocumentsSortingOption>('UPDATE_SORTING_OPTION');
/**
 * Undefined lifts the folder filter, and likewise the date filter below.
 */
export const updateFolderFilter = filterAction<FolderForm | undefined>('UPDATE_FOLDER_FILTER');
export const updateDateFilter = filterAction<DocumentDateRange | undefined>('UPDATE_DATE_FILTER');
export const updateTypeFilter = filterAction<DocumentType>('UPDATE_TYPE_FILTER');
export const toggleSortOrder = action('DOCUMENTS_TOGGLE_SORT_ORDER', (context: DocumentsContext) => ({
  context,
}));
/** Drops the folder too. */
export const resetDocumentFilters = action(
  'DOCUMENTS_RESET_DOCUMENT_FILTERS',
  (context: DocumentsContext) => ({ context }),
);
/**
 * Empties the list but keeps its filters, unlike a reset.
 */
export const clearDocuments = action('DOCUMENTS_CLEAR', (context: DocumentsContext) => ({ context }));
