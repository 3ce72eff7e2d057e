/*
 * Builds the actions that one list of found loads runs on, from the key of that list. Requests
 * carry what was asked; answers carry the response together with the flow ID and the request, so
 * that a reducer can relate the two. The key is upper-cased into every type, so two lists in one
 * store need keys that differ in more than case. The types at the end are derived from the factory
 * and follow its creators when these change.
 */
import type { LoadSearchAnswer, SimilarLoadsPage } from '@/network/clients/loadAnswers';
import { action, type ActionResponse } from '@/store/core/actions';
import type { LoadSearchMetadata, LoadSearchRequest } from '@/util/domain/searchRequest';
import type { Truck } from '@/util/domain/truck';
import type { LoadUpdate } from '@/util/load/update';
import type { LoadLocation } from '@/util/location/types';
import type { KeysSortByOption } from '@/util/search/sortOptions';
import type { PersistentSearch } from './types';

/**
 * The payload may be undefined even on success, so check it before use. The creators below fill
 * only `response`, `flowID` and `searchRequest`.
 */
export type Answered<T> = {
  response: ActionResponse<T | undefined>;
  flowID?: string;
  searchRequest?: LoadSearchRequest;
  /** Says which search the answer is for; without it the answer is for whatever is shown. */
  searchNumber?: number;
  isNextPage?: boolean;
};

type LoadCount = { totalResultCount?: number };

/** The actions of one list of found loads; their types begin with the list's key. */
export const createLoadSearchActions = (key: string) => {
  const prefix = key.toUpperCase();
  // The key `loadSearch` turns `FETCH_LOADS` into `LOADSEARCH.FETCH_LOADS`. The two auto refresh
  // types put a word before that, as in `INITIATE.LOADSEARCH.AUTOREFRESH`, so the key is not at
  // their start.
  const named = (name: string) => `${prefix}.${name}`;

  // The declared return type matters: it lets a case read `searchNumber` and `isNextPage`, which
  // the object built here does not have.
  const answered = <T>(type: string) =>
    action(
      type,
      (
        response: ActionResponse<T | undefined>,
        flowID?: string,
        searchRequest?: LoadSearchRequest,
      ): Answered<T> => ({ response, flowID, searchRequest }),
    );

  // `searchLoads` keeps the flow unless told otherwise, while `searchLoadsById` has no such
  // parameter and always asks for a reset.
  return {
    /** Without a request the shown list is searched again. */
    searchLoads: action(
      named('FETCH_LOADS'),
      (
        searchData?: LoadSearchRequest,
        cancelGroup?: string,
        resetFlowID: boolean = false,
        originatedAppLocation: string = '',
      ) => ({ searchData, cancelGroup, resetFlowID, originatedAppLocation }),
    ),
    searchLoadsById: action(named('FETCH_LOADS_BY_ID'), (id: number, metadata: LoadSearchMetadata) => ({
      id,
      metadata,
      resetFlowID: true,
      originatedAppLocation: '',
    })),
    getNextSearchLoads: action(named('GET_NEXT_SEARCH_LOADS')),
    showSimilarLoads: action(named('SHOW_SIMILAR_LOADS'), (show: boolean) => ({ show })),
    performAutoRefresh: action(`INITIATE.${named('AUTOREFRESH')}`),
    /** Only for a valid search: nothing answers another, and the list's next count would wait for that answer. */
    fetchLoadCount: action(named('FETCH_LOAD_COUNT'), (request: LoadSearchRequest) => ({ request })),
    refreshLoadCount: action(named('REFRESH_LOAD_COUNT'), (request: LoadSearchRequest) => ({ request })),
    setSortBy: action(named('SET_SORT_BY'), (sortBy: KeysSortByOption) => ({ sortBy })),
    setSelectedSearch: action(named('SET_SELECTED_SEARCH'), (search: PersistentSearch) => ({ search })),
    setSearchFilterDraft: action(
      named('SET_SEARCH_FILTER_DRAFT'),
      (searchFilter: Partial<LoadSearchRequest>) => ({ searchFilter }),
    ),
    updateOriginLocation: action(named('UPDATE_ORIGIN_LOCATION'), (location: LoadLocation) => ({ location })),
    updateLoadSearchTruck: action(named('UPDATE_TRUCK'), (truck: Truck) => ({ truck })),
    updateLoads: action(named('UPDATE_LOAD'), (update: LoadUpdate) => ({ update })),
    removeBlockedLoad: action(named('REMOVE_PENDING_BLOCKED'), (loadID: string) => ({ loadID })),
    toggleCountingSearches: action(named('TOGGLE_COUNTING_SEARCHES')),

    loadsSearchResponse: answered<LoadSearchAnswer>(named('LOADS_FETCHED')),
    similarLoadsResponse: answered<SimilarLoadsPage>(named('SIMILAR_LOADS_FETCHED')),
    lastResult: action(named('LAST_RESULT')),
    autoRefreshed: answered<LoadSearchAnswer>(`COMPLETE.${named('AUTOREFRESH')}`),
    loadCountFetched: answered<LoadCount>(named('LOAD_COUNT_FETCHED')),
    loadCountRefreshed: answered<LoadCount>(named('LOAD_COUNT_REFRESHED')),
  };
};

export type LoadSearchActions = ReturnType<typeof createLoadSearchActions>;

/** What a case for the action of this creator receives. */
export type SentBy<Name extends keyof LoadSearchActions> = ReturnType<LoadSearchActions[Name]>;
