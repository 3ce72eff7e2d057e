import type { LoadSearchAnswer, SimilarLoadsPage } from '@/network/clients/loadAnswers';
import { type ActionResponse, type CompleteAction, createApiAction } from '@/store/core/actions';
import type { LoadSearchMetadata, LoadSearchRequest } from '@/util/domain/searchRequest';
import type { Truck } from '@/util/domain/truck';
import type { LoadUpdate } from '@/util/load/update';
import type { LoadLocation } from '@/util/location/types';
import type { KeysSortByOption } from '@/util/search/sortOptions';
import type { PersistentSearch } from './types';

const actionNames = [
  'SET_SORT_BY',
  'UPDATE_ORIGIN_LOCATION',
  'FETCH_LOADS',
  'LOADS_FETCHED',
  'FETCH_LOADS_BY_ID',
  'SHOW_SIMILAR_LOADS',
  'SIMILAR_LOADS_FETCHED',
  'GET_NEXT_SEARCH_LOADS',
  'LAST_RESULT',
  'FETCH_LOAD_COUNT',
  'LOAD_COUNT_FETCHED',
  'UPDATE_TRUCK',
  'UPDATE_LOAD',
  'REFRESH_LOAD_COUNT',
  'LOAD_COUNT_REFRESHED',
  'REMOVE_PENDING_BLOCKED',
  'TOGGLE_COUNTING_SEARCHES',
  'SET_SELECTED_SEARCH',
  'SET_SEARCH_FILTER_DRAFT',
] as const;

/** Says which search an answer is for; without it the answer is for whatever is shown. */
type ForSearch = { searchNumber?: number };

export type LoadsFetched = CompleteAction<LoadSearchAnswer | undefined> &
  ForSearch & { searchRequest?: LoadSearchRequest; isNextPage?: boolean };
export type LoadsRefreshed = CompleteAction<LoadSearchAnswer | undefined> & ForSearch;
export type SimilarLoadsFetched = CompleteAction<SimilarLoadsPage | undefined> & ForSearch;
export type LoadCountFetched = CompleteAction<{ totalResultCount?: number } | undefined> & ForSearch;

/** The actions of one list of found loads; their types begin with the list's key. */
export const createLoadSearchActions = (key: string) => {
  const prefix = key.toUpperCase();
  const autoRefresh = createApiAction<LoadSearchAnswer>(`${prefix}.AUTOREFRESH`);
  const actionTypes = {
    ...(Object.fromEntries(actionNames.map(name => [name, `${prefix}.${name}`])) as Record<
      (typeof actionNames)[number],
      string
    >),
    AUTO_REFRESH_LOADS: autoRefresh.fetchType,
    AUTO_REFRESH_LOADS_COMPLETE: autoRefresh.responseType,
  };

  const actions = {
    /** Without a request the shown list is searched again. */
    searchLoads: (
      searchData?: LoadSearchRequest,
      cancelGroup?: string,
      resetFlowID = false,
      originatedAppLocation = '',
    ) => ({ type: actionTypes.FETCH_LOADS, searchData, cancelGroup, resetFlowID, originatedAppLocation }),
    searchLoadsById: (id: number, metadata: LoadSearchMetadata) => ({
      type: actionTypes.FETCH_LOADS_BY_ID,
      id,
      metadata,
      resetFlowID: true,
      originatedAppLocation: '',
    }),
    getNextSearchLoads: () => ({ type: actionTypes.GET_NEXT_SEARCH_LOADS }),
    showSimilarLoads: (show: boolean) => ({ type: actionTypes.SHOW_SIMILAR_LOADS, show }),
    performAutoRefresh: () => autoRefresh.fetchAction(),
    /** Only for a valid search: nothing answers another, and the list's next request would wait for that answer. */
    fetchLoadCount: (request: LoadSearchRequest) => ({ type: actionTypes.FETCH_LOAD_COUNT, request }),
    refreshLoadCount: (request: LoadSearchRequest) => ({ type: actionTypes.REFRESH_LOAD_COUNT, request }),
    setSortBy: (sortBy: KeysSortByOption) => ({ type: actionTypes.SET_SORT_BY, sortBy }),
    setSelectedSearch: (search: PersistentSearch) => ({ type: actionTypes.SET_SELECTED_SEARCH, search }),
    setSearchFilterDraft: (searchFilter: Partial<LoadSearchRequest>) => ({
      type: actionTypes.SET_SEARCH_FILTER_DRAFT,
      searchFilter,
    }),
    updateOriginLocation: (location: LoadLocation) => ({
      type: actionTypes.UPDATE_ORIGIN_LOCATION,
      location,
    }),
    updateLoadSearchTruck: (truck: Truck) => ({ type: actionTypes.UPDATE_TRUCK, truck }),
    updateLoads: (update: LoadUpdate) => ({ type: actionTypes.UPDATE_LOAD, update }),
    removeBlockedLoad: (loadID: string) => ({ type: actionTypes.REMOVE_PENDING_BLOCKED, loadID }),
    toggleCountingSearches: () => ({ type: actionTypes.TOGGLE_COUNTING_SEARCHES }),
    loadsSearchResponse: (
      response: ActionResponse<LoadSearchAnswer | undefined>,
      flowID?: string,
      searchRequest?: LoadSearchRequest,
    ): LoadsFetched => ({ type: actionTypes.LOADS_FETCHED, response, searchRequest, flowID }),
    similarLoadsResponse: (
      response: ActionResponse<SimilarLoadsPage | undefined>,
      flowID?: string,
    ): SimilarLoadsFetched => ({ type: actionTypes.SIMILAR_LOADS_FETCHED, response, flowID }),
  };

  return { actions, actionTypes };
};

type Family = ReturnType<typeof createLoadSearchActions>;
export type LoadSearchActions = Family['actions'];
export type LoadSearchActionTypes = Family['actionTypes'];

/** What a case for the action of this creator receives. */
export type SentBy<Name extends keyof LoadSearchActions> = ReturnType<LoadSearchActions[Name]>;
