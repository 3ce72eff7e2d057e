/*
 * Supplies the state of a list before its first search: no loads, no failure, first-page tokens
 * empty and default criteria.
 */
import { createDefaultLoadSearchRequest, INITIAL_LOAD_SEARCH_LIMIT } from '@/util/domain/searchRequest';
import { KeysSortByDeadhead } from '@/util/search/sortOptions';
import type { LoadSearchState, NormalizedPersistentSearches } from './types';

/**
 * A function, so that recent and saved searches each get their own `entities` and `ui` objects
 * instead of sharing them.
 */
export const createInitialNormalizedPersistentSearches = (): NormalizedPersistentSearches => ({
  entities: {},
  ui: [],
  isLoading: false,
  offset: 0,
  limit: INITIAL_LOAD_SEARCH_LIMIT,
  isLastResult: false,
});

/**
 * Fields left out here, such as `loadSearchState`, `selectedSearch` and `shownBefore`, are
 * undefined until an action sets them. `searchNumber` counts up from 0, so the first search is
 * number 1.
 */
export const initialState: LoadSearchState = {
  loads: [],
  similarLoads: [],
  newLoadIds: [],
  totalLoadsCount: 0,
  didLoadFetchFail: false,
  didNextPageFail: false,
  isPerformingSearch: false,
  isRefreshingLoads: false,
  isAutoRefreshing: false,
  isFetchingCount: false,
  isLastResult: false,
  isLastSimilarResult: false,
  showSimilarLoads: false,
  nextToken: '',
  nextTokenSimilarLoads: '',
  lastSearchRequest: createDefaultLoadSearchRequest(),
  listSearchRequest: createDefaultLoadSearchRequest(),
  sortBy: KeysSortByDeadhead,
  searchNumber: 0,
  isCountingSearches: false,
  searchCount: 0,
  recentSearches: createInitialNormalizedPersistentSearches(),
  savedSearches: createInitialNormalizedPersistentSearches(),
  loadSearchAlerts: { totalCount: 0, entities: {}, isLoading: false, isPolling: false },
  searchFilterDraft: {},
};
