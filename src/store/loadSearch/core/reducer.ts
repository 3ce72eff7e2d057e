/*
 * Keeps the state of one list of found loads: each handler takes the state and an action and
 * returns just the fields that change, or undefined for no change. A search raises `searchNumber`
 * and sets the loading flags, and its answer brings the loads, the token and the total, or a
 * failure. Pages, similar loads and automatic refreshes then add to that list. Answers that name
 * another search number are dropped by those handlers, so a late one cannot alter a newer list.
 * The effects rely on these handlers having run first, as they read the request and flags from
 * here.
 */
import type { LoadSearchAnswer } from '@/network/clients/loadAnswers';
import type { ApiError } from '@/network/http/types';
import { createFieldsReducer } from '@/store/core/reducer';
import { type LoadSearchRequest, type LoadSortBy, SearchMetadataType } from '@/util/domain/searchRequest';
import { MAX_LOADSEARCH_TRUCK_WEIGHT, MAX_PLUS_TRUCK_WEIGHT } from '@/util/domain/truck';
import { isLoadNew } from '@/util/load/age';
import { addFetchedTime, similarLoadsFrom } from '@/util/load/match';
import {
  removeLoadsMatchingID,
  removeSimilarLoadsMatchingID,
  updateLoadsList,
  updateSimilarLoadsList,
} from '@/util/load/update';
import { didSortByChange, keySortByToLoadSearchSort, loadSortToKeysSortBy } from '@/util/search/sortOptions';
import type { Answered, LoadSearchActions, SentBy } from './actions';
import { countChange, getMergedLoads } from './merge';
import {
  fromFirstPage,
  isOnlyOrderNew,
  isValidSearch,
  nextPageOf,
  settleSort,
  shouldFetchSimilarLoadsOnShow,
} from './requests';
import { selectedSearchFrom, withoutAlertsOf } from './storedSearches';
import { type LoadSearchState, SearchState, type ShownLoads } from './types';

/** What changes; nothing when the action changes nothing. */
type Change = Partial<LoadSearchState> | undefined;

/**
 * An answer without a number is let through, as it does not say which search it belongs to.
 */
const isForOtherSearch = ({ searchNumber }: LoadSearchState, answer: { searchNumber?: number }) =>
  answer.searchNumber !== undefined && answer.searchNumber !== searchNumber;

/**
 * Keeps the current option object unless the order really differs, and also when no option fits
 * the given sort.
 */
const sortOptionFor = (current: LoadSearchState['sortBy'], sortBy?: LoadSortBy) => {
  const option = sortBy && loadSortToKeysSortBy(sortBy);
  return option && didSortByChange(option, current) ? option : current;
};

/**
 * Marks are worked out again from the whole list, so a load that has aged since loses its mark. If
 * the ids are the same in the same order, the old array is returned and nothing counts as changed.
 */
const newLoadIdsOf = ({ newLoadIds }: LoadSearchState, loads: LoadSearchState['loads']): string[] => {
  const now = Date.now();
  const ids = loads.filter(load => isLoadNew(load, now)).map(({ id }) => id);
  const isSame = ids.length === newLoadIds.length && ids.every((id, index) => id === newLoadIds[index]);
  return isSame ? newLoadIds : ids;
};

/** Keeps the immer of the slices around a list from looking into each of its loads. */
const sealed = <List extends readonly unknown[]>(list: List): List => {
  // The freeze is shallow and acts on the given array itself: later changes have to build a new
  // array.
  Object.freeze(list);
  return list;
};

/**
 * Common to new searches, searches by id and refreshes. It leaves the loads alone; callers that
 * need an empty list add `emptyList`.
 */
const startSearch = (state: LoadSearchState, request: LoadSearchRequest, resetFlowID: boolean) => {
  const { metadata, ...criteria } = fromFirstPage(request);
  // A selection on the map stays one; every other type becomes a regular search.
  const type = metadata.type === SearchMetadataType.MapSelect ? metadata.type : SearchMetadataType.Regular;
  // Raising the number turns answers still under way into late ones. The flags of refresh and
  // count are cleared with it, since their answers will no longer be taken.
  return {
    listSearchRequest: { ...criteria, metadata: { ...metadata, type } },
    sortBy: sortOptionFor(state.sortBy, metadata.sortBy),
    searchNumber: state.searchNumber + 1,
    searchCount: state.searchCount + Number(state.isCountingSearches),
    archivingFlowID: resetFlowID ? undefined : state.archivingFlowID,
    isPerformingSearch: true,
    isAutoRefreshing: false,
    isFetchingCount: false,
    isLastResult: false,
    isLastSimilarResult: false,
    loadSearchState: SearchState.Loading,
    similarLoads: [],
    showSimilarLoads: false,
    nextTokenSimilarLoads: '',
    fetchingError: undefined,
    didNextPageFail: false,
    shownBefore: undefined,
  } satisfies Change;
};

/**
 * Not used for a refresh, which leaves the old loads readable until the answer comes.
 */
const emptyList = { isRefreshingLoads: false, loads: [], newLoadIds: [], totalLoadsCount: 0, nextToken: '' };

const withSort = (request: LoadSearchRequest, sortBy?: LoadSortBy): LoadSearchRequest => ({
  ...request,
  metadata: { ...request.metadata, sortBy },
});

/**
 * Sets the list aside while the same criteria are fetched in another order, so that a failure can
 * bring it back. Any other change of criteria gives undefined, as the old loads would not fit the
 * new search.
 */
const shownLoadsOf = (state: LoadSearchState, request: LoadSearchRequest): ShownLoads | undefined => {
  const { loads, newLoadIds, totalLoadsCount, nextToken, isLastResult, listSearchRequest } = state;
  if (loads.length === 0 || !isOnlyOrderNew(listSearchRequest, request)) return undefined;
  // The user has chosen the new order already.
  const sortBy = sortOptionFor(state.sortBy, listSearchRequest.metadata.sortBy);
  // Token, total and request go along with the loads; paging after a failure would otherwise
  // continue in the wrong order.
  return { loads, newLoadIds, totalLoadsCount, nextToken, isLastResult, listSearchRequest, sortBy };
};

const search = (state: LoadSearchState, { searchData, resetFlowID }: SentBy<'searchLoads'>): Change => {
  if (searchData) {
    // The order is settled before the request is stored, so the first page and later ones are
    // asked for in the same one.
    const request = withSort(searchData, settleSort(state, searchData));
    // The order of the spreads matters: `startSearch` clears `shownBefore`, so it has to be set
    // after it.
    return {
      ...startSearch(state, request, resetFlowID),
      ...emptyList,
      shownBefore: shownLoadsOf(state, request),
    };
  }
  // A refresh repeats the list's own request, but in the order now chosen, which may have changed
  // since.
  const request = withSort(state.listSearchRequest, keySortByToLoadSearchSort(state.sortBy));
  return { ...startSearch(state, request, resetFlowID), isRefreshingLoads: true };
};

const searchById = (
  state: LoadSearchState,
  { id, metadata, resetFlowID }: SentBy<'searchLoadsById'>,
): Change => {
  const { selectedSearch, listSearchRequest, loadSearchAlerts } = state;
  // The stored criteria are known only if this search is the selected one; otherwise those of the
  // current list serve. The metadata always comes from the action.
  const criteria = selectedSearch?.id === id ? selectedSearch.search : listSearchRequest;
  const request = { ...criteria, metadata };
  return {
    ...startSearch(state, withSort(request, settleSort(state, request)), resetFlowID),
    ...emptyList,
    loadSearchAlerts: withoutAlertsOf(loadSearchAlerts, id),
  };
};

/**
 * Brings back the loads set aside, if there are any, then marks the failure over them.
 * `didLoadFetchFail` is true only if the user is left with nothing: with a, b and c listed or set
 * aside it stays false.
 */
const takeSearchFailure = (
  { loads, shownBefore }: LoadSearchState,
  error: ApiError,
  isNextPage: boolean,
): Change => ({
  ...shownBefore,
  shownBefore: undefined,
  loadSearchState: SearchState.Failed,
  fetchingError: error,
  didLoadFetchFail: loads.length === 0 && !shownBefore,
  didNextPageFail: isNextPage,
});

const takePage = (
  state: LoadSearchState,
  answer: LoadSearchAnswer,
  { searchRequest, isNextPage }: SentBy<'loadsSearchResponse'>,
): Change => {
  const { id, status, metadata = {} } = answer;
  const asked = searchRequest ?? state.listSearchRequest;
  // If the request named no order, the first one that the service reports is taken over, so that
  // later pages ask for it.
  const sortBy = asked.metadata.sortBy ?? metadata.sortOrder?.[0];
  // Only a further page is merged; the answer to a search or a refresh replaces the list, which is
  // how loads that are gone disappear.
  const loads = isNextPage ? getMergedLoads(answer, state.loads) : addFetchedTime(answer.loads ?? []);
  const total = metadata.totalResultCount ?? state.totalLoadsCount;
  const { selectedSearch } = state;
  // Criteria already known under this id are kept in preference to the ones just asked with.
  const known = selectedSearch?.id === id ? selectedSearch?.search : undefined;
  // A missing token becomes an empty one and a missing total leaves the old number. The selected
  // search changes only if the service names an id and the request did not refuse to be saved.
  return {
    // The rows are drawn anew with another request object.
    listSearchRequest: sortBy === asked.metadata.sortBy ? asked : withSort(asked, sortBy),
    sortBy: sortOptionFor(state.sortBy, sortBy),
    loads: sealed(loads),
    newLoadIds: newLoadIdsOf(state, loads),
    isLastResult: metadata.isLastResult ?? false,
    nextToken: metadata.nextToken ?? '',
    totalLoadsCount: total,
    totalLoadsCountSearchForm: total,
    selectedSearch:
      id !== undefined && asked.saveAsRecentSearch !== false
        ? selectedSearchFrom(state, id, searchRequest ?? known ?? asked, status)
        : selectedSearch,
    fetchingError: undefined,
    shownBefore: undefined,
    didLoadFetchFail: false,
    didNextPageFail: false,
  };
};

const takeSearchAnswer = (state: LoadSearchState, action: SentBy<'loadsSearchResponse'>): Change => {
  if (isForOtherSearch(state, action)) return undefined;
  const { response, flowID, searchRequest, isNextPage = false } = action;
  const settled = {
    loadSearchState: SearchState.Loaded,
    isPerformingSearch: false,
    isRefreshingLoads: false,
  };
  // A success without content only ends the waiting; loads, token and flow ID stay.
  if (response.success && !response.payload) return settled;
  // The result is spread last, so that its request wins: the settled one from a page, or the
  // earlier one when a failure brings back the old order.
  return {
    ...settled,
    archivingFlowID: flowID,
    listSearchRequest: searchRequest ?? state.listSearchRequest,
    ...(response.success
      ? response.payload && takePage(state, response.payload, action)
      : takeSearchFailure(state, response.error, isNextPage)),
  };
};

/**
 * With no page left this changes nothing, and the effect answers with `lastResult` instead of a
 * request.
 */
const startNextPage = (state: LoadSearchState): Change =>
  nextPageOf(state) && {
    loadSearchState: SearchState.Loading,
    fetchingError: undefined,
    didNextPageFail: false,
  };

/**
 * The effect uses the same check before it asks, so loading is shown only when a request follows.
 */
const showSimilar = ({ similarLoads }: LoadSearchState, { show }: SentBy<'showSimilarLoads'>): Change => ({
  showSimilarLoads: show,
  ...(shouldFetchSimilarLoadsOnShow(show, similarLoads) && {
    loadSearchState: SearchState.Loading,
    fetchingError: undefined,
    didNextPageFail: false,
  }),
});

const takeSimilarAnswer = (state: LoadSearchState, action: SentBy<'similarLoadsResponse'>): Change => {
  if (isForOtherSearch(state, action)) return undefined;
  const { response, flowID: archivingFlowID } = action;
  // The similar loads already listed and their token stay, so the same page can be asked for
  // again.
  if (!response.success) {
    return {
      archivingFlowID,
      loadSearchState: SearchState.Failed,
      fetchingError: response.error,
      didNextPageFail: true,
    };
  }
  const { similarLoads } = state;
  const { metadata = {} } = response.payload ?? {};
  // Pages may overlap: with x and y listed, an answer of y and z adds only z.
  const known = new Set(similarLoads.map(({ load }) => load.id));
  const added = similarLoadsFrom(response.payload ?? {}).filter(({ load }) => !known.has(load.id));
  return {
    archivingFlowID,
    similarLoads: sealed([...similarLoads, ...added]),
    isLastSimilarResult: metadata.isLastResult ?? false,
    nextTokenSimilarLoads: metadata.nextToken ?? '',
    loadSearchState: SearchState.Loaded,
    isRefreshingLoads: false,
    fetchingError: undefined,
    didNextPageFail: false,
  };
};

/**
 * Leaving `isAutoRefreshing` unset tells the effect not to send anything.
 */
const startAutoRefresh = ({ isPerformingSearch, didLoadFetchFail }: LoadSearchState): Change =>
  isPerformingSearch || didLoadFetchFail
    ? undefined
    : { isAutoRefreshing: true, fetchingError: undefined, loadSearchState: SearchState.Loading };

const takeRefresh = (state: LoadSearchState, action: SentBy<'autoRefreshed'>): Change => {
  // The flag is cleared by a new search, and it also stops the answer that the effect makes up
  // when no refresh took place.
  if (!state.isAutoRefreshing || isForOtherSearch(state, action)) return undefined;
  const { response, flowID: archivingFlowID } = action;
  if (!response.success) {
    return {
      archivingFlowID,
      isAutoRefreshing: false,
      fetchingError: response.error,
      loadSearchState: SearchState.Failed,
    };
  }
  const answer = response.payload ?? {};
  const loads = getMergedLoads(answer, state.loads);
  // Compared with the list from before the merge; in the merged one the new loads would already
  // count as known. Two new loads and one gone give a change of +1.
  const change = countChange(state.loads, answer.refreshedLoads);
  const { totalLoadsCountSearchForm } = state;
  // Totals do not fall below 0, an undefined form total stays undefined, and the old token remains
  // if the answer has none.
  return {
    archivingFlowID,
    isAutoRefreshing: false,
    loads: sealed(loads),
    newLoadIds: newLoadIdsOf(state, loads),
    totalLoadsCount: Math.max(0, state.totalLoadsCount + change),
    totalLoadsCountSearchForm: totalLoadsCountSearchForm && Math.max(0, totalLoadsCountSearchForm + change),
    nextToken: answer.metadata?.nextToken ?? state.nextToken,
    fetchingError: undefined,
    loadSearchState: SearchState.Loaded,
  };
};

const takeTruck = ({ lastSearchRequest }: LoadSearchState, { truck }: SentBy<'updateLoadSearchTruck'>) => {
  const { defaultLength, defaultWeight, equipmentType } = truck;
  // A truck with a length or weight of zero, or without equipment, changes nothing, so the
  // criteria are never filled in half.
  if (!defaultLength || !defaultWeight || !equipmentType) return undefined;
  return {
    lastSearchRequest: {
      ...lastSearchRequest,
      length: defaultLength,
      weight: defaultWeight === MAX_PLUS_TRUCK_WEIGHT ? MAX_LOADSEARCH_TRUCK_WEIGHT : defaultWeight,
      equipmentTypes: [equipmentType],
    },
  };
};

/**
 * Undefined for a failure as well as for an answer without a number. The form then has no count,
 * while the total of the list keeps its old value.
 */
const countOf = ({ response }: Answered<{ totalResultCount?: number }>): number | undefined =>
  response.success ? response.payload?.totalResultCount : undefined;

/** The reducer of one list of found loads. It leaves alone what else a slice holds. */
export const createLoadSearchReducer = (actions: LoadSearchActions) =>
  createFieldsReducer<LoadSearchState>(on => {
    on(actions.searchLoads, search);
    on(actions.searchLoadsById, searchById);
    on(actions.loadsSearchResponse, takeSearchAnswer);
    on(actions.getNextSearchLoads, startNextPage);
    // During a search the loading state belongs to that search and must not be ended from here.
    on(actions.lastResult, ({ isPerformingSearch }) =>
      isPerformingSearch ? undefined : { loadSearchState: SearchState.Loaded },
    );
    on(actions.showSimilarLoads, showSimilar);
    on(actions.similarLoadsResponse, takeSimilarAnswer);
    on(actions.performAutoRefresh, startAutoRefresh);
    on(actions.autoRefreshed, takeRefresh);
    // The old count goes at once, as it belongs to other criteria. For an invalid request no
    // answer will come, so the flag stays false.
    on(actions.fetchLoadCount, (_, { request }) => ({
      isFetchingCount: isValidSearch(request),
      totalLoadsCountSearchForm: undefined,
    }));
    on(actions.loadCountFetched, (_, answer) => ({
      isFetchingCount: false,
      totalLoadsCountSearchForm: countOf(answer),
    }));
    on(actions.loadCountRefreshed, (state, answer) =>
      isForOtherSearch(state, answer)
        ? undefined
        : { totalLoadsCount: countOf(answer) ?? state.totalLoadsCount },
    );
    // Only notes the choice; the loads change order with the next search.
    on(actions.setSortBy, (_, { sortBy }) => ({ sortBy }));
    on(actions.setSelectedSearch, (_, { search: selectedSearch }) => ({ selectedSearch }));
    on(actions.setSearchFilterDraft, (_, { searchFilter }) => ({ searchFilterDraft: searchFilter }));
    // Changes the criteria of the form and not `listSearchRequest`, so pages of the shown list go
    // on unaffected.
    on(actions.updateOriginLocation, ({ lastSearchRequest }, { location }) => ({
      lastSearchRequest: { ...lastSearchRequest, origin: location },
    }));
    on(actions.updateLoadSearchTruck, takeTruck);
    // A load can be in either list, so the update is applied to both.
    on(actions.updateLoads, ({ loads, similarLoads }, { update }) => ({
      loads: sealed(updateLoadsList(loads, update)),
      similarLoads: sealed(updateSimilarLoadsList(similarLoads, update)),
    }));
    on(actions.removeBlockedLoad, ({ loads, similarLoads }, { loadID }) => ({
      loads: sealed(removeLoadsMatchingID(loads, loadID)),
      similarLoads: sealed(removeSimilarLoadsMatchingID(similarLoads, loadID)),
    }));
    // Counting is only switched on here; from then on each search, refreshes included, raises
    // `searchCount` by 1.
    on(actions.toggleCountingSearches, () => ({ isCountingSearches: true }));
  });
