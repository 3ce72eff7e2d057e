import type { StoredSearch } from '@/network/clients/loadAnswers';
import type { ActionResponse, CompleteAction } from '@/store/core/actions';
import type { CaseMap } from '@/store/core/reducer';
import { createInitialNormalizedPersistentSearches } from '@/store/loadSearch/core/initialState';
import {
  isStatusSaved,
  normalizeLoadSearchAlerts,
  normalizePersistentSearches,
} from '@/store/loadSearch/core/storedSearches';
import type { NormalizedPersistentSearches, PersistentSearch } from '@/store/loadSearch/core/types';
import type { MainLoadSearchState, SearchChange } from '@/store/loadSearch/types';
import { INITIAL_LOAD_SEARCH_LIMIT, LOAD_SEARCH_LIMIT_APPENDING } from '@/util/domain/searchRequest';
import * as actions from './actions';

type State = MainLoadSearchState;
type Page = { searches?: StoredSearch[] };
type PageAnswer = ActionResponse<Page>;

const withoutPage = (list: NormalizedPersistentSearches): NormalizedPersistentSearches => ({
  ...list,
  isLoading: false,
  lastFetch: 'failed',
});

const firstPage = (
  list: NormalizedPersistentSearches,
  response: PageAnswer,
): NormalizedPersistentSearches => {
  if (!response.success) return withoutPage(list);
  const { searches = [] } = response.payload;
  return {
    ...normalizePersistentSearches(searches),
    offset: INITIAL_LOAD_SEARCH_LIMIT,
    limit: LOAD_SEARCH_LIMIT_APPENDING,
    isLastResult: searches.length < INITIAL_LOAD_SEARCH_LIMIT,
  };
};

const nextPage = (list: NormalizedPersistentSearches, response: PageAnswer): NormalizedPersistentSearches => {
  if (!response.success) return withoutPage(list);
  const { searches = [] } = response.payload;
  const { entities, ui, ...ended } = normalizePersistentSearches(searches);
  return {
    ...ended,
    entities: { ...list.entities, ...entities },
    // A search that was run in the meantime has moved the others down.
    ui: [...new Set([...list.ui, ...ui])],
    offset: list.offset + list.limit,
    limit: LOAD_SEARCH_LIMIT_APPENDING,
    isLastResult: searches.length < list.limit,
  };
};

/** The newest search was run elsewhere: on another device, or before this start. */
const takeNewest = (state: State, before: number | undefined) => {
  const { recentSearches, lastSearchRequest, selectedSearch } = state;
  const newest = recentSearches.entities[recentSearches.ui[0] ?? -1];
  if (newest && ![before, lastSearchRequest.id, selectedSearch?.id].includes(newest.id))
    state.lastSearchRequest = newest.search;
};

const pageCases: CaseMap<State> = {
  ...actions.recentSearches.initiateCase(({ recentSearches }: State) => {
    recentSearches.isLoading = true;
  }),
  ...actions.recentSearches.completeCase<State>(
    (state, { response, isFormEdited }: CompleteAction<Page> & { isFormEdited?: boolean }) => {
      const [before] = state.recentSearches.ui;
      state.recentSearches = firstPage(state.recentSearches, response);
      // The form follows the last search: it must not lose what the user is entering.
      if (!isFormEdited) takeNewest(state, before);
    },
  ),
  ...actions.moreRecentSearches.initiateCase(({ recentSearches }: State) => {
    recentSearches.isLoading = true;
  }),
  ...actions.moreRecentSearches.completeCase((state: State, { response }) => {
    state.recentSearches = nextPage(state.recentSearches, response);
  }),
  ...actions.savedSearches.initiateCase(({ savedSearches }: State) => {
    savedSearches.isLoading = true;
  }),
  ...actions.savedSearches.completeCase((state: State, { response }) => {
    state.savedSearches = firstPage(state.savedSearches, response);
  }),
  ...actions.moreSavedSearches.initiateCase(({ savedSearches }: State) => {
    savedSearches.isLoading = true;
  }),
  ...actions.moreSavedSearches.completeCase((state: State, { response }) => {
    state.savedSearches = nextPage(state.savedSearches, response);
  }),
  ...actions.clearRecentSearches.initiateCase(({ recentSearches }: State) => {
    recentSearches.isLoading = true;
  }),
  ...actions.clearRecentSearches.completeCase((state: State, { response }) => {
    if (response.success) state.recentSearches = createInitialNormalizedPersistentSearches();
    else state.recentSearches.isLoading = false;
  }),
};

/** Wherever the search is listed or shown. */
const edit = (state: State, id: number, changes: Partial<PersistentSearch>) => {
  const { recentSearches, savedSearches, selectedSearch } = state;
  for (const search of [recentSearches.entities[id], savedSearches.entities[id], selectedSearch])
    if (search?.id === id) Object.assign(search, changes);
};

const removeAlert = ({ loadSearchAlerts }: State, id: number) => {
  loadSearchAlerts.totalCount -= loadSearchAlerts.entities[id]?.count ?? 0;
  delete loadSearchAlerts.entities[id];
};

type ChangeAnswer = CompleteAction<StoredSearch | undefined> & { fetchData: PersistentSearch };

const outcomeOf = ({ response, fetchData }: ChangeAnswer, isOn: boolean): SearchChange => ({
  searchID: fetchData.id,
  isOn,
  success: response.success,
});

const startSaving = (state: State, { data }: { data: PersistentSearch }) =>
  edit(state, data.id, { isLoading: true });

const saveCases: CaseMap<State> = {
  ...actions.saveSearch.initiateCase<State>(startSaving),
  ...actions.saveSearch.completeCase((state: State, action) => {
    const { id } = action.fetchData;
    state.lastSaveChange = outcomeOf(action, true);
    edit(state, id, { isLoading: false });
    if (!action.response.success) return;
    edit(state, id, { isSaved: true });
    state.lastSavedSearchID = id;
  }),
  ...actions.deleteSearch.initiateCase<State>(startSaving),
  ...actions.deleteSearch.completeCase((state: State, action) => {
    const { id } = action.fetchData;
    state.lastSaveChange = outcomeOf(action, false);
    edit(state, id, { isLoading: false });
    if (!action.response.success) return;
    edit(state, id, { isSaved: false, isAlert: false });
    removeAlert(state, id);
    delete state.savedSearches.entities[id];
    state.savedSearches.ui = state.savedSearches.ui.filter(listed => listed !== id);
    state.lastSavedSearchID = undefined;
  }),
};

const alertCases: CaseMap<State> = {
  ...actions.saveAlert.initiateCase(({ loadSearchAlerts }: State, { data: { id } }) => {
    loadSearchAlerts.alertError = undefined;
    loadSearchAlerts.entities[id] = { ...loadSearchAlerts.entities[id], isLoading: true };
  }),
  ...actions.saveAlert.completeCase((state: State, action) => {
    const { response, fetchData } = action;
    const { loadSearchAlerts } = state;
    const count = loadSearchAlerts.entities[fetchData.id]?.count;
    state.lastAlertChange = outcomeOf(action, true);
    loadSearchAlerts.isLoading = false;
    if (response.success) {
      loadSearchAlerts.entities[fetchData.id] = { count: count ?? 0, isLoading: false };
      edit(state, fetchData.id, { isAlert: true, isSaved: isStatusSaved(response.payload ?? {}) });
      return;
    }
    loadSearchAlerts.alertError = response.error;
    if (count === undefined) delete loadSearchAlerts.entities[fetchData.id];
    else loadSearchAlerts.entities[fetchData.id] = { count, isLoading: false };
  }),
  ...actions.deleteAlert.initiateCase(({ loadSearchAlerts }: State, { data: { id } }) => {
    const alert = loadSearchAlerts.entities[id];
    if (alert) alert.isLoading = true;
  }),
  ...actions.deleteAlert.completeCase((state: State, action) => {
    const { response, fetchData } = action;
    const { loadSearchAlerts } = state;
    state.lastAlertChange = outcomeOf(action, false);
    loadSearchAlerts.isLoading = false;
    if (response.success) {
      removeAlert(state, fetchData.id);
      edit(state, fetchData.id, { isAlert: false });
      return;
    }
    loadSearchAlerts.alertError = response.error;
    const alert = loadSearchAlerts.entities[fetchData.id];
    if (alert) alert.isLoading = false;
  }),
  ...actions.loadAlerts.completeCase((state: State, { response }) => {
    const { alertError, isPolling } = state.loadSearchAlerts;
    if (response.success)
      state.loadSearchAlerts = { ...normalizeLoadSearchAlerts(response.payload), alertError, isPolling };
  }),
  [actions.QUEUE_NEXT_LOAD_ALERTS_POLL]: ({ loadSearchAlerts }) => {
    loadSearchAlerts.isPolling = true;
  },
  [actions.STOP_LOAD_ALERT_POLLING]: ({ loadSearchAlerts }) => {
    loadSearchAlerts.isPolling = false;
  },
};

/** The searches that the service keeps for the user. */
export const storedSearchCases: readonly CaseMap<State>[] = [pageCases, saveCases, alertCases];
