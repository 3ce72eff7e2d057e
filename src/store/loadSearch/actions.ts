import type { NearbyLoadsAnswer } from '@/network/clients/loadAnswers';
import { createApiAction } from '@/store/core/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { createLoadSearch } from './core/createLoadSearch';
import { SearchReducerKey } from './core/types';
import type { NearbyLoadsDraft } from './types';

export const LOAD_SEARCH_REDUCER_KEY = SearchReducerKey.LOAD_SEARCH;

export const loadSearchInstance = createLoadSearch(LOAD_SEARCH_REDUCER_KEY);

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

export const UPDATE_LAST_SEARCH = 'UPDATE_LAST_SEARCH';
export const UPDATE_LIST_SEARCH = 'UPDATE_LIST_SEARCH';
export const SET_SEARCH_REFERRER = 'SET_SEARCH_REFERRER';
export const SET_SAVED_SEARCH_ID = 'SET_SAVED_SEARCH_ID';
export const SET_NEARBY_LOADS_REQUEST = 'SET_NEARBY_LOADS_REQUEST';
export const SET_NEARBY_LOADS_DRAFT = 'SET_NEARBY_LOADS_DRAFT';

export const updateLastSearch = (lastSearch: LoadSearchRequest) => ({ type: UPDATE_LAST_SEARCH, lastSearch });
export const updateListSearch = (listSearch: LoadSearchRequest) => ({ type: UPDATE_LIST_SEARCH, listSearch });
export const setSearchReferrer = (referrer?: string) => ({ type: SET_SEARCH_REFERRER, referrer });
export const setSavedSearchID = (searchID?: number) => ({ type: SET_SAVED_SEARCH_ID, searchID });
export const setNearbyLoadsRequest = (data: LoadSearchRequest) => ({ type: SET_NEARBY_LOADS_REQUEST, data });
export const setNearbyLoadsDraft = (data: NearbyLoadsDraft) => ({ type: SET_NEARBY_LOADS_DRAFT, data });

export const nearbyLoads = createApiAction<NearbyLoadsAnswer, object>('NEARBY_LOADS');
export const getNearbyLoads = nearbyLoads.fetchAction;

export const nearbyLoadsCount = createApiAction<{ totalResultCount?: number }, LoadSearchRequest>(
  'FETCH_NEARBY_LOADS_COUNT',
);
export const fetchNearbyLoadsCount = nearbyLoadsCount.fetchAction;
