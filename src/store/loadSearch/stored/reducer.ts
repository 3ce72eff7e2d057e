/*
 * Keeps the recent and saved searches, their alerts and the progress of changes to them. Each list
 * holds entities by id, their order in ui, and the offset and limit that the effects read for the
 * next page. A change marks the search as loading, and its done action either applies the new
 * flags wherever the search appears or restores what was there. A first page of recent searches
 * can also replace the last search request, which is how a search made elsewhere reaches this
 * state.
 */
import type { StoredSearch } from '@/network/clients/loadAnswers';
import type { ActionResponse } from '@/store/core/actions';
import { running } from '@/store/core/outcome';
import type { Cases } from '@/store/core/reducer';
import { createInitialNormalizedPersistentSearches } from '@/store/loadSearch/core/initialState';
import {
  isStatusSaved,
  normalizeLoadSearchAlerts,
  normalizePersistentSearches,
} from '@/store/loadSearch/core/storedSearches';
import type { NormalizedPersistentSearches, PersistentSearch } from '@/store/loadSearch/core/types';
import type { MainLoadSearchState } from '@/store/loadSearch/types';
import { INITIAL_LOAD_SEARCH_LIMIT, LOAD_SEARCH_LIMIT_APPENDING } from '@/util/domain/searchRequest';
import * as actions from './actions';

type State = MainLoadSearchState;
type Page = { searches?: StoredSearch[] };
type PageAnswer = ActionResponse<Page>;

/**
 * Offset and entries stay, so the next attempt asks for the same page again.
 */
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
  // Replaces the list, including further pages read before. A page shorter than its limit is the
  // last one; a full page leaves this open, and the following request may come back empty.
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
  // Takes the page's own entries out, so that the remaining fields can be spread without
  // overwriting the merged lists.
  const { entities, ui, ...ended } = normalizePersistentSearches(searches);
  // With 1 to 20 listed and 20 to 29 arriving, the Set keeps 20 in its old place and the list ends
  // at 29. The offset still moves from 20 to 30, because it counts the rows asked for and not
  // those listed. The length is compared with list.limit, the limit this page was requested with.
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
  // An empty list has no first id; -1 then finds no entity and nothing is taken over.
  const newest = recentSearches.entities[recentSearches.ui[0] ?? -1];
  // A search is left alone if it already headed the list before this fetch, is the last request
  // itself, or is the one selected. Without the first check, each refresh would put an old search
  // back over one the user has made since, which may have no id yet to compare.
  if (newest && ![before, lastSearchRequest.id, selectedSearch?.id].includes(newest.id))
    state.lastSearchRequest = newest.search;
};

const pageCases: Cases<State> = on => {
  on([actions.fetchRecentSearches, actions.fetchMoreRecentSearches, actions.clearRecentSearches], state => {
    state.recentSearches.isLoading = true;
  });
  on([actions.fetchSavedSearches, actions.fetchMoreSavedSearches], state => {
    state.savedSearches.isLoading = true;
  });
  on(
    actions.fetchRecentSearches.done,
    (state, { response, isFormEdited }: { response: PageAnswer; isFormEdited?: boolean }) => {
      // Has to be read before the next line replaces the list.
      const [before] = state.recentSearches.ui;
      state.recentSearches = firstPage(state.recentSearches, response);
      // The form follows the last search: it must not lose what the user is entering.
      if (!isFormEdited) takeNewest(state, before);
    },
  );
  on(actions.fetchMoreRecentSearches.done, (state, { response }) => {
    state.recentSearches = nextPage(state.recentSearches, response);
  });
  on(actions.fetchSavedSearches.done, (state, { response }) => {
    state.savedSearches = firstPage(state.savedSearches, response);
  });
  on(actions.fetchMoreSavedSearches.done, (state, { response }) => {
    state.savedSearches = nextPage(state.savedSearches, response);
  });
  on(actions.clearRecentSearches.done, (state, { response }) => {
    // A refusal leaves the entries in place and just ends the loading state.
    if (response.success) state.recentSearches = createInitialNormalizedPersistentSearches();
    else state.recentSearches.isLoading = false;
  });
};

/** Wherever the search is listed or shown. */
const edit = (state: State, id: number, changes: Partial<PersistentSearch>) => {
  // The same search can be in both lists and be selected as well, so each place is checked. The id
  // comparison also skips missing entries and a selection that is another search.
  const { recentSearches, savedSearches, selectedSearch } = state;
  for (const search of [recentSearches.entities[id], savedSearches.entities[id], selectedSearch])
    if (search?.id === id) Object.assign(search, changes);
};

const removeAlert = ({ loadSearchAlerts }: State, id: number) => {
  // The count must be subtracted while the entry still exists. With a total of 5 and a count of 3,
  // 2 remain; without an entry the total is unchanged.
  loadSearchAlerts.totalCount -= loadSearchAlerts.entities[id]?.count ?? 0;
  delete loadSearchAlerts.entities[id];
};

/** A search gets its id when it is stored. */
const idOf = ({
  response,
  fetchData,
}: {
  response: ActionResponse<StoredSearch | undefined>;
  fetchData: PersistentSearch;
}) => fetchData.id || (response.success && response.payload?.id) || 0;

const saveCases: Cases<State> = on => {
  on([actions.saveSearch, actions.deleteSearch], (state, { data: { id } }) => {
    // Kept under the id that was asked for. The outcome in done uses that same id, even when the
    // service stores the search under a new one.
    state.lastSaveChange = running(String(id));
    edit(state, id, { isLoading: true });
  });
  on(actions.saveSearch.done, (state, answered) => {
    const { response, outcome } = answered;
    // If the asked id is 0 and the answer carries 13, the changes below go to 13; a refusal leaves
    // 0.
    const id = idOf(answered);
    state.lastSaveChange = outcome;
    // Comes before the success check, so that a refused change does not stay in the loading state.
    edit(state, id, { isLoading: false });
    if (!response.success) return;
    edit(state, id, { isSaved: true });
    state.lastSavedSearchID = id;
  });
  on(actions.deleteSearch.done, (state, { response, outcome, fetchData: { id } }) => {
    state.lastSaveChange = outcome;
    edit(state, id, { isLoading: false });
    if (!response.success) return;
    // A recent search stays in its list and just loses its flags, while the saved list drops the
    // entry below without waiting for the next read.
    edit(state, id, { isSaved: false, isAlert: false });
    removeAlert(state, id);
    delete state.savedSearches.entities[id];
    state.savedSearches.ui = state.savedSearches.ui.filter(listed => listed !== id);
    state.lastSavedSearchID = undefined;
  });
};

const alertCases: Cases<State> = on => {
  on(actions.saveAlert, (state, { data: { id } }) => {
    const { loadSearchAlerts } = state;
    state.lastAlertChange = running(String(id));
    loadSearchAlerts.alertError = undefined;
    // The spread keeps the count of an alert that already exists. A new entry has no count, and
    // done recognises it by that.
    loadSearchAlerts.entities[id] = { ...loadSearchAlerts.entities[id], isLoading: true };
  });
  on(actions.saveAlert.done, (state, answered) => {
    const { response, outcome, fetchData } = answered;
    const id = idOf(answered);
    const { loadSearchAlerts } = state;
    // Read before the entries are changed, as both the success and the failure branch need the
    // earlier count.
    const count = loadSearchAlerts.entities[id]?.count;
    // When the search got its id from the answer, the loading entry still sits under the asked id
    // and would otherwise stay there.
    if (id !== fetchData.id) delete loadSearchAlerts.entities[fetchData.id];
    state.lastAlertChange = outcome;
    loadSearchAlerts.isLoading = false;
    if (response.success) {
      loadSearchAlerts.entities[id] = { count: count ?? 0, isLoading: false };
      edit(state, id, { isAlert: true, isSaved: isStatusSaved(response.payload ?? {}) });
      return;
    }
    loadSearchAlerts.alertError = response.error;
    // No count means that there was no alert before, so the loading entry goes; otherwise the old
    // alert comes back with its count.
    if (count === undefined) delete loadSearchAlerts.entities[id];
    else loadSearchAlerts.entities[id] = { count, isLoading: false };
  });
  on(actions.deleteAlert, (state, { data: { id } }) => {
    state.lastAlertChange = running(String(id));
    const alert = state.loadSearchAlerts.entities[id];
    // No entry is created here, since one would look like an alert that the search does not have.
    if (alert) alert.isLoading = true;
  });
  on(actions.deleteAlert.done, (state, { response, outcome, fetchData: { id } }) => {
    const { loadSearchAlerts } = state;
    state.lastAlertChange = outcome;
    loadSearchAlerts.isLoading = false;
    if (response.success) {
      removeAlert(state, id);
      edit(state, id, { isAlert: false });
      return;
    }
    loadSearchAlerts.alertError = response.error;
    const alert = loadSearchAlerts.entities[id];
    if (alert) alert.isLoading = false;
  });
  on(actions.loadAlerts.done, (state, { response }) => {
    // The normalised answer replaces the whole slice, and these two fields do not come from the
    // service, so they are carried over. A failed answer leaves the old counts.
    const { alertError, isPolling } = state.loadSearchAlerts;
    if (response.success)
      state.loadSearchAlerts = { ...normalizeLoadSearchAlerts(response.payload), alertError, isPolling };
  });
  on(actions.startLoadAlertPolling, ({ loadSearchAlerts }) => {
    loadSearchAlerts.isPolling = true;
  });
  on(actions.stopLoadAlertPolling, ({ loadSearchAlerts }) => {
    loadSearchAlerts.isPolling = false;
  });
};

/** The searches that the service keeps for the user. */
export const storedSearchCases: Cases<State> = on => {
  pageCases(on);
  saveCases(on);
  alertCases(on);
};
