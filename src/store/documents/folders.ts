/*
 * Keeps the user's document folders: the default ones, a paged list of custom ones, and the latest
 * creation, renaming and deletion. A request action marks its operation as running, an effect
 * calls the service, and the answer updates the list and replaces the mark if the id still
 * matches. Two reducers share this state: `cases` handles single folders, and the reducer of the
 * paged list then works on its result. The folder of a load is deleted indirectly, by feedback
 * that the load is available; the answer to it becomes `folderDeleted`, so both ways of deleting
 * end alike.
 */
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer, follow } from '@/store/core/effects';
import { outcomeOf, running } from '@/store/core/outcome';
import { createPaginatedListReducer } from '@/store/core/paginatedList';
import { createReducer } from '@/store/core/reducer';
import type { RootState } from '@/store/core/types';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  receiveLoadFeedbackResponse,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { displayToast } from '@/store/toast/actions';
import { serverGMTRFCToLocalTZAndFormatISO } from '@/util/date/serverDates';
import {
  createDefaultCustomFoldersRequest,
  CUSTOM_FOLDERS_REQUEST_LIMIT_APPENDING,
  CUSTOM_FOLDERS_REQUEST_LIMIT_DEFAULT,
  CUSTOM_FOLDERS_REQUEST_OFFSET_INCREMENT,
  type CustomFoldersRequest,
  type DocumentFolder,
} from '@/util/domain/document';
import { LoadProgress } from '@/util/domain/load';
import type { FoldersState } from './types';

/**
 * A missing or empty date is passed through as it is; only a real value is converted.
 */
const localDate = (date?: string) => date && serverGMTRFCToLocalTZAndFormatISO(date);

/** In the user's own time, however the folder came in. */
export const folderFromService = (folder: DocumentFolder): DocumentFolder => ({
  ...folder,
  createdOn: localDate(folder.createdOn),
  modifiedOn: localDate(folder.modifiedOn),
  lastAccessedOn: localDate(folder.lastAccessedOn),
});

export const customFolders = createPaginatedListReducer<
  DocumentFolder,
  CustomFoldersRequest,
  { customFolders?: DocumentFolder[] }
>({
  reducerKey: 'documents_folders',
  firstRequest: createDefaultCustomFoldersRequest(),
  // Has to point at the place where `foldersReducer` stores the list.
  getPaginatedListStateFromStoreState: ({ documents }) => documents.folders.customFolders,
  requestConstants: {
    limit: {
      default: CUSTOM_FOLDERS_REQUEST_LIMIT_DEFAULT,
      appending: CUSTOM_FOLDERS_REQUEST_LIMIT_APPENDING,
    },
    offsetIncrement: CUSTOM_FOLDERS_REQUEST_OFFSET_INCREMENT,
  },
  // An answer without the field counts as a page with no folders.
  getEntriesFromResponse: payload => payload.customFolders ?? [],
  keyOf: ({ id }) => id,
  // Covers the fetched pages. Single folders are converted in `takeFolder` and on creation, so
  // convert each folder once and only on its way in.
  transformFetchedEntries: folders => folders.map(folderFromService),
});

export const { fetchEntries: fetchCustomFolders, fetchMoreEntries: fetchMoreCustomFolders } =
  customFolders.actions;

type FolderAnswer = ActionResponse<DocumentFolder>;
type OfFolder = { id: string };

/**
 * With `isRefreshing` the state shows a refresh instead of a first load, and a failure is not
 * flagged, because the folders already shown stay usable.
 */
export const fetchDefaultFolders = action(
  'DOCUMENTS_FOLDERS_FETCH_DEFAULT_FOLDERS',
  (isRefreshing = false) => ({
    isRefreshing,
  }),
);
const defaultFoldersFetched = action(
  'DOCUMENTS_FOLDERS_DEFAULT_FOLDERS_FETCHED',
  (response: ActionResponse<{ folders?: DocumentFolder[] }>) => ({ response }),
);

/** `key` names the screen that waits. The folder of a load needs no name. */
export const createFolder = action(
  'DOCUMENTS_FOLDERS_CREATE_FOLDER',
  (name: string, loadId: string | undefined, key: string) => ({ request: { name, loadId }, key }),
);
const folderCreated = action(
  'DOCUMENTS_FOLDERS_RECEIVED_CREATE_FOLDER_RESPONSE',
  (response: FolderAnswer, { key }: { key: string }) => ({ response, outcome: outcomeOf(response, key) }),
);

export const changeFolderName = action(
  'DOCUMENTS_FOLDERS_EDIT_FOLDER_NAME',
  (id: string, newName: string) => ({ id, newName }),
);
export const folderNameChanged = action(
  'DOCUMENTS_FOLDERS_FOLDER_NAME_EDITED',
  (response: FolderAnswer, { id, newName }: { id: string; newName: string }) => ({
    response,
    newName,
    outcome: outcomeOf(response, id),
  }),
);

export const deleteFolder = action('DOCUMENTS_FOLDERS_DELETE_FOLDER', (id: string) => ({ id }));
/** The service drops the folder of a load that is available again. */
export const deleteLoadFolder = action(
  'DOCUMENTS_FOLDERS_DELETE_LOAD_FOLDER',
  (id: string, loadId: string) => ({ id, loadId }),
);
/**
 * Ends a direct deletion and also one by load feedback. It carries only the outcome, whose id is
 * that of the folder.
 */
export const folderDeleted = action(
  'DOCUMENTS_FOLDERS_FOLDER_DELETED',
  (response: ActionResponse, { id }: OfFolder) => ({ outcome: outcomeOf(response, id) }),
);

/** Brings one folder up to date. */
export const updateFolder = action('DOCUMENTS_FOLDERS_UPDATE_FOLDER', (id: string) => ({ id }));
export const folderUpdated = action('DOCUMENTS_FOLDERS_FOLDER_UPDATED', (response: FolderAnswer) => ({
  response,
}));

/**
 * `created`, `renamed` and `deleted` are absent until the first operation of their kind starts.
 */
export const initialFoldersState = (): FoldersState => ({
  defaultFolders: { defaultFolders: [], isLoading: false, isRefreshing: false, didLoadingFail: false },
  customFolders: customFolders.initialState,
});

/** In place of the one with its id, else at the end. */
export const updateCustomFolder = (
  folder: DocumentFolder,
  entries: readonly DocumentFolder[] = [],
): DocumentFolder[] =>
  entries.some(({ id }) => id === folder.id)
    ? entries.map(entry => (entry.id === folder.id ? folder : entry))
    : [...entries, folder];

const cases = createReducer<FoldersState>(initialFoldersState(), on => {
  on(fetchDefaultFolders, ({ defaultFolders }, { isRefreshing }) => {
    Object.assign(defaultFolders, { isLoading: !isRefreshing, isRefreshing, didLoadingFail: false });
  });
  on(defaultFoldersFetched, ({ defaultFolders }, { response }) => {
    // A failure keeps the folders that are there.
    if (response.success) defaultFolders.defaultFolders = response.payload.folders ?? [];
    else defaultFolders.didLoadingFail = !defaultFolders.isRefreshing;
    // The two flags are cleared last, because the failure branch still has to read `isRefreshing`.
    defaultFolders.isLoading = false;
    defaultFolders.isRefreshing = false;
  });
  on(createFolder, (state, { key }) => {
    // Only the latest creation is tracked: a second screen that asks takes the place of the first.
    state.created = running(key);
  });
  on(folderCreated, (state, { response, outcome }) => {
    const folder = response.success ? folderFromService(response.payload) : undefined;
    if (folder) {
      // Listed already when its first answer was lost.
      const others = state.customFolders.entries?.filter(({ id }) => id !== folder.id) ?? [];
      // A new folder goes to the front, unlike in `updateCustomFolder`, which appends unknown
      // ones. If no page was fetched yet, the list starts with this folder alone.
      state.customFolders.entries = [folder, ...others];
    }
    // An answer for an earlier key still updates the list but does not overwrite the state of the
    // screen that waits now. After a failure `folder` is undefined.
    if (state.created?.id === outcome.id) state.created = { ...outcome, folder };
  });
  on(changeFolderName, (state, { id }) => {
    state.renamed = running(id);
  });
  on(folderNameChanged, (state, { response, outcome }) => {
    if (response.success) takeFolder(state, response.payload);
    if (state.renamed?.id === outcome.id) state.renamed = outcome;
  });
  on(deleteFolder, (state, { id }) => {
    state.deleted = running(id);
  });
  on(deleteLoadFolder, (state, { id, loadId }) => {
    // The load id is kept while the deletion runs, so that the feedback answer can be matched with
    // this folder even if no list holds it.
    state.deleted = { ...running(id), loadId };
  });
  on(folderDeleted, (state, { outcome }) => {
    const list = state.customFolders;
    if (outcome.isSuccess) list.entries = list.entries?.filter(({ id }) => id !== outcome.id);
    // Replaces the whole record, and the load id goes with it. `folderEffects` later compares the
    // time stored here.
    if (state.deleted?.id === outcome.id) state.deleted = outcome;
  });
  on(folderUpdated, (state, { response }) => {
    // A failed update is ignored, and the folder stays as it was last known.
    if (response.success) takeFolder(state, response.payload);
  });
});

/**
 * Adds the folder if it was not listed, so a renamed or refreshed folder can appear before its
 * page is fetched. `cases` may refer to it from above, since the handlers run only on dispatch.
 */
const takeFolder = (state: FoldersState, folder: DocumentFolder) => {
  state.customFolders.entries = updateCustomFolder(folderFromService(folder), state.customFolders.entries);
};

/**
 * Both reducers see every action, one after the other.
 */
export const foldersReducer = (state: FoldersState, sent: Parameters<typeof cases>[1]): FoldersState => {
  const next = cases(state, sent);
  // Starts from `next` and not from `state`; otherwise a folder that `cases` has just added or
  // removed would be undone.
  const list = customFolders.reducer(next.customFolders, sent);
  // Without a change to the list the object from `cases` is returned as it is, so an unrelated
  // action does not produce a new state here.
  return list === next.customFolders ? next : { ...next, customFolders: list };
};

/** Wherever it is known from: the list holds only the pages that were fetched. */
export const selectFolder =
  (id?: string) =>
  ({ documents: { folders, loadFolders } }: RootState): DocumentFolder | undefined =>
    folders.customFolders.entries?.find(folder => folder.id === id) ??
    Object.values(loadFolders).find(({ folder }) => folder !== undefined && folder.id === id)?.folder;

/**
 * Looks at the running deletion first, then at the folder fetched for the load, then at the custom
 * list. Gives undefined if none of them knows a folder for this load.
 */
const folderIdOfLoad = ({ documents: { folders, loadFolders } }: RootState, loadID: string) => {
  const { deleted, customFolders: list } = folders;
  // Must come first: a reload may have dropped the folder from the list already, and the screen
  // still waits for the end of this deletion.
  if (deleted?.isRunning && deleted.loadId === loadID) return deleted.id;
  return (loadFolders[loadID]?.folder ?? list.entries?.find(({ loadId }) => loadId === loadID))?.id;
};

export const folderEffects = ({ clients: { documents } }: Services) => [
  customFolders.fetchPages(request => documents.fetchCustomFolders$(request)),
  answer(fetchDefaultFolders, () => documents.fetchDefaultFolders$(), defaultFoldersFetched),
  answer(createFolder, ({ request }) => documents.createCustomFolder$(request), folderCreated),
  // It may be there, though nobody heard of it.
  follow(folderCreated, ({ outcome }) => !outcome.isSuccess && fetchCustomFolders()),
  answer(changeFolderName, ({ id, newName }) => documents.changeFolderName$(id, newName), folderNameChanged),
  answer(deleteFolder, ({ id }) => documents.deleteFolder$(id), folderDeleted),
  answer(updateFolder, ({ id }) => documents.getCustomFolder$(id), folderUpdated),
  follow(deleteLoadFolder, ({ loadId }) =>
    sendLoadFeedback(
      loadId,
      generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.LoadAvailable),
    ),
  ),
  follow(receiveLoadFeedbackResponse, ({ response, category, value, loadID }, state) => {
    // Other feedback on a load says nothing about its folder. Feedback that did not start from
    // `deleteLoadFolder` passes too, since the service drops the folder then as well.
    if (category !== LOAD_FEEDBACK_CATEGORY.PROGRESS || value !== LoadProgress.LoadAvailable)
      return undefined;
    const id = folderIdOfLoad(state, loadID);
    // The answer to the feedback stands in for the answer to a deletion, so refused feedback
    // becomes a failed deletion. For a load without a known folder nothing is sent.
    return id !== undefined && folderDeleted(response, { id });
  }),
  // The list that the folder was deleted from closes, or never shows: nobody else could tell.
  follow(folderDeleted, ({ outcome }, { documents: { folders } }) => {
    // The reducer has stored this outcome only if its id was that of the deletion asked for last,
    // and then the times are equal. A folder that went without such a request is not announced.
    if (folders.deleted?.time !== outcome.time) return undefined;
    const { successDelete, errorDelete } = T.common.myDocuments.editFolder.toast;
    return displayToast(t(outcome.isSuccess ? successDelete : errorDelete), outcome.time);
  }),
];
