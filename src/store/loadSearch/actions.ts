/*
 * Creates the `loadSearch` list and hands out its action creators by name, so that callers can
 * dispatch without going through the instance. Beside them stand actions for the last search, the
 * list's search, the referrer, the saved search and the nearby loads, which are made here and not
 * by the instance.
 */
import type { NearbyLoadsAnswer } from '@/network/clients/loadAnswers';
import { action, apiAction } from '@/store/core/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { NavigationRoutes } from '@/wiring/routes';
import { createLoadSearch } from './core/createLoadSearch';
import type { NearbyLoadsDraft } from './types';

export const loadSearchInstance = createLoadSearch('loadSearch', NavigationRoutes.LoadSearchDetails);

export const {
  searchLoads,
  searchLoadsById,
  getNextSearchLoads,
  showSimilarLoads,
  performAutoRefresh,
  fetchLoadCount,
  refreshLoadCount,
  setSortBy,
  setSelectedSearch,
  setSearchFilterDraft,
  updateOriginLocation,
  updateLoadSearchTruck,
  updateLoads,
  removeBlockedLoad,
  toggleCountingSearches,
} = loadSearchInstance.actions;

/**
 * From here on the types are fixed strings without a list's key in front, so they do not tell one
 * list from another.
 */
export const updateLastSearch = action('UPDATE_LAST_SEARCH', (lastSearch: LoadSearchRequest) => ({
  lastSearch,
}));
export const updateListSearch = action('UPDATE_LIST_SEARCH', (listSearch: LoadSearchRequest) => ({
  listSearch,
}));
/**
 * Called without an argument it still sends the field, as undefined; `setSavedSearchID` does the
 * same.
 */
export const setSearchReferrer = action('SET_SEARCH_REFERRER', (referrer?: string) => ({ referrer }));
export const setSavedSearchID = action('SET_SAVED_SEARCH_ID', (searchID?: number) => ({ searchID }));
export const setNearbyLoadsRequest = action('SET_NEARBY_LOADS_REQUEST', (data: LoadSearchRequest) => ({
  data,
}));
export const setNearbyLoadsDraft = action('SET_NEARBY_LOADS_DRAFT', (data: NearbyLoadsDraft) => ({ data }));
/** Asks for the new count too. */
export const saveNearbyLoadsSettings = action('SAVE_NEARBY_LOADS_SETTINGS', (settings: NearbyLoadsDraft) => ({
  settings,
}));

export const getNearbyLoads = apiAction<NearbyLoadsAnswer, object>('NEARBY_LOADS');
/**
 * The count is optional even in a successful answer, so readers have to allow for its absence.
 */
export const fetchNearbyLoadsCount = apiAction<{ totalResultCount?: number }, LoadSearchRequest>(
  'FETCH_NEARBY_LOADS_COUNT',
);
