import type { ApiError } from '@/network/http/types';
import type { RootState } from '@/store/core/types';
import type { Load } from '@/util/domain/load';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadMatch } from '@/util/load/match';
import type { KeysSortByOption } from '@/util/search/sortOptions';

/** Where each list of found loads lies in the store. */
export enum SearchReducerKey {
  LOAD_SEARCH = 'loadSearch',
  BACKHAULS = 'backhauls',
  MAP_SEARCH = 'mapSearch',
  LOAD_AVAILABILITY = 'loadAvailability',
  COMPANY_SEARCH = 'companySearch',
}

export enum SearchState {
  Loading = 'Loading',
  Loaded = 'Loaded',
  Failed = 'Failed',
}

/** A search that the service keeps for the user: a recent or a saved one. */
export type PersistentSearch = {
  /** -1 when the service gave none. */
  id: number;
  search: LoadSearchRequest;
  isSaved: boolean;
  isAlert: boolean;
  /** As the service wrote it. */
  modifiedOn?: string;
  /** It is being saved or deleted. */
  isLoading?: boolean;
};

export type NormalizedPersistentSearches = {
  entities: Record<number, PersistentSearch>;
  /** Ids in the service's order. */
  ui: number[];
  isLoading: boolean;
  /** Of the next page. */
  offset: number;
  limit: number;
  isLastResult: boolean;
  /** How the last request for a page ended; absent until the first one has. */
  lastFetch?: 'done' | 'failed';
};

/** No `count` yet means that the alert was just switched on; 0 is a count. */
type LoadSearchAlert = { count?: number; isLoading: boolean };

export type LoadSearchAlerts = {
  totalCount: number;
  /** By search id. */
  entities: Record<number, LoadSearchAlert>;
  isLoading: boolean;
  isPolling: boolean;
  alertError?: ApiError;
};

/** One list of found loads with everything around it. */
export type LoadSearchState = {
  loads: Load[];
  similarLoads: LoadMatch[];
  newLoadIds: string[];
  totalLoadsCount: number;
  /** Of the request that is being edited. */
  totalLoadsCountSearchForm?: number;
  /** Absent until the first search. */
  loadSearchState?: SearchState;
  fetchingError?: ApiError;
  /** The last search failed and there is nothing to show. */
  didLoadFetchFail: boolean;
  /** The loads shown go on, but their next page did not arrive: asking for it again is all it takes. */
  didNextPageFail: boolean;
  isPerformingSearch: boolean;
  /** The shown criteria are searched again. */
  isRefreshingLoads: boolean;
  isAutoRefreshing: boolean;
  isFetchingCount: boolean;
  isLastResult: boolean;
  isLastSimilarResult: boolean;
  showSimilarLoads: boolean;
  nextToken: string;
  nextTokenSimilarLoads: string;
  /** The criteria last entered or chosen; the search form starts from them. */
  lastSearchRequest: LoadSearchRequest;
  /** What the shown list was asked with. */
  listSearchRequest: LoadSearchRequest;
  /** What was shown before the user chose another order: it comes back when that cannot be had. */
  shownBefore?: ShownLoads;
  sortBy: KeysSortByOption;
  /** The stored search whose results are shown. */
  selectedSearch?: PersistentSearch;
  /** Ties the requests of one search together in the service's logs. */
  archivingFlowID?: string;
  /** Grows with each search: an answer that was asked for under an older number is for a list that is gone. */
  searchNumber: number;
  isCountingSearches: boolean;
  searchCount: number;
  recentSearches: NormalizedPersistentSearches;
  savedSearches: NormalizedPersistentSearches;
  loadSearchAlerts: LoadSearchAlerts;
  /** What the filter screens are changing. */
  searchFilterDraft: Partial<LoadSearchRequest>;
};

/** The slices that hold a list of found loads. */
export type ListKey = {
  [K in keyof RootState]: RootState[K] extends LoadSearchState ? K : never;
}[keyof RootState];

export type ShownLoads = Pick<
  LoadSearchState,
  'loads' | 'newLoadIds' | 'totalLoadsCount' | 'nextToken' | 'isLastResult' | 'listSearchRequest' | 'sortBy'
>;
