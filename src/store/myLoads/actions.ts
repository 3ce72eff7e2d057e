/*
 * Defines the actions for reading, changing and emptying the user's lists of loads, and the
 * paginated list behind them. That one list object supplies the page actions here, the effect that
 * sends their requests and the reducer that stores the rows. The totals and the saved count have
 * their own pairs of request and answer. An `apiAction` carries its answer in `done`, which the
 * effects send and the reducer reads.
 */
import type { MyLoadsAnswer } from '@/network/clients/myLoadsClient';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { createPaginatedListReducer } from '@/store/core/paginatedList';
import {
  createDefaultMyLoadsRequest,
  MY_LOADS_REQUEST_LIMIT_APPENDING,
  MY_LOADS_REQUEST_LIMIT_DEFAULT,
  MY_LOADS_REQUEST_OFFSET_INCREMENT,
  type MyLoadsRequest,
} from '@/util/domain/lists';
import type { Load } from '@/util/domain/load';
import { addFetchedTime } from '@/util/load/match';
import type { LoadUpdate } from '@/util/load/update';
import { type Filter, MYLOADS_FILTERS_LIST } from './filters';

export const MY_LOADS_REDUCER_KEY = 'myLoads';

export const myLoadsList = createPaginatedListReducer<Load, MyLoadsRequest, MyLoadsAnswer>({
  reducerKey: MY_LOADS_REDUCER_KEY,
  firstRequest: createDefaultMyLoadsRequest(),
  requestConstants: {
    limit: { default: MY_LOADS_REQUEST_LIMIT_DEFAULT, appending: MY_LOADS_REQUEST_LIMIT_APPENDING },
    offsetIncrement: MY_LOADS_REQUEST_OFFSET_INCREMENT,
  },
  // An answer without `loads` gives an empty page.
  getEntriesFromResponse: ({ loads = [] }) => loads,
  keyOf: ({ id }) => id,
  transformFetchedEntries: addFetchedTime,
});

/** A new list; without a request the open one is refreshed and keeps its rows until the answer. */
export const fetchMyLoads = myLoadsList.actions.fetchEntries;
export const fetchMoreMyLoads = myLoadsList.actions.fetchMoreEntries;
export const myLoadsFetched = myLoadsList.actions.fetchEntriesResponse;

/**
 * Does nothing before the first page, as there are no rows to change.
 */
export const updateMyLoads = action('MY_LOADS_UPDATE_LOAD', (update: LoadUpdate) => ({ update }));

/** Only if the list is still the one that was opened with this request; without one, any. */
export const clearMyLoads = action('CLEAR_MY_LOADS', (openedWith?: MyLoadsRequest) => ({ openedWith }));

export const fetchSavedLoadsCount = action('FETCH_SAVED_LOADS_COUNT');
export const fetchSavedLoadsCountResponse = action(
  'SAVED_LOADS_COUNT_FETCHED',
  (response: ActionResponse<MyLoadsAnswer>) => ({ response }),
);

/**
 * Without an argument the six lists with a shown number are counted; an empty array counts none.
 */
export const fetchMyLoadsTotalCount = action(
  'FETCH_MY_LOADS_TOTAL_COUNTS',
  (filters: readonly Filter[] = MYLOADS_FILTERS_LIST) => ({ filters }),
);
/**
 * The two arrays are paired by position, so they must keep the same order.
 */
export const myLoadsTotalCountsFetched = action(
  'MY_LOADS_TOTAL_COUNTS_FETCHED',
  (responses: readonly ActionResponse<MyLoadsAnswer>[], filters: readonly Filter[]) => ({
    responses,
    filters,
  }),
);

export const unsaveMyLoads = apiAction('PATCH_LOADS_USERDATA');
export const unhideMyLoads = apiAction('UNHIDE_MY_LOADS');
/**
 * Takes the load's id, which comes back as `fetchData` with the answer.
 */
export const unhideMyLoad = apiAction<unknown, string>('UNHIDE_MY_LOAD');
