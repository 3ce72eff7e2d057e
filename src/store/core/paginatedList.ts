import { distinctUntilChanged, filter, map, merge, mergeMap, type Observable } from 'rxjs';
import type { ApiResult$ } from '@/network/http/types';
import { createResponseAction, type FetchDataAction, toActionResponse } from './actions';
import { ofType } from './streams';
import type { AppAction, RootState, StateStream } from './types';

export type PagingRequest = { offset: number; limit: number };

export type PaginatedListState<Entry, Request extends PagingRequest = PagingRequest> = {
  /** Absent until a first page arrived. */
  entries?: readonly Entry[];
  isLoading: boolean;
  /** The first page is fetched again while the entries stay on screen. */
  isRefreshing: boolean;
  isLoadingMore: boolean;
  isLastResult: boolean;
  /** The last fetch failed and there is nothing to show. */
  didLoadingFail: boolean;
  /** The list waits for the answer to this very object, or got it last; any other answer is stale. */
  fetchRequest: Request;
  /** The last page that arrived: the next one follows it, whatever failed in between. */
  arrivedRequest?: Request;
};

export type PagingConstants = { limit: { default: number; appending: number }; offsetIncrement: number };

/** Pages of 0-19, 20-29, 30-39 and so on. */
export const defaultRequestConstants: PagingConstants = {
  limit: { default: 20, appending: 10 },
  offsetIncrement: 10,
};

type Configuration<Entry, Request extends PagingRequest, Payload> = {
  reducerKey: string;
  /** Where the list lies; the slice named like the key when left out. */
  getPaginatedListStateFromStoreState?: (state: RootState) => PaginatedListState<Entry, Request>;
  requestConstants?: PagingConstants;
  getEntriesFromResponse: (payload: Payload) => readonly Entry[];
  /** What tells an entry from all others. A list can be long: comparing each with each would take too long. */
  keyOf: (entry: Entry) => unknown;
  transformFetchedEntries?: (entries: readonly Entry[]) => readonly Entry[];
  /** Shown while new criteria load. */
  defaultEntries?: readonly Entry[];
};

export const createActionKey = (reducerKey: string) => `${reducerKey.toUpperCase()}_`;
export const createEntriesFetchedActionType = (prefix: string) => `${prefix}ENTRIES_FETCHED`;

const idle = { isLoading: false, isRefreshing: false, isLoadingMore: false };

/** Actions, reducer and effect of a list that arrives page by page. */
export const createPaginatedListReducer = <Entry, Request extends PagingRequest, Payload>({
  reducerKey,
  getPaginatedListStateFromStoreState: listOf = state =>
    (state as unknown as Record<string, PaginatedListState<Entry, Request>>)[reducerKey],
  requestConstants: { limit, offsetIncrement } = defaultRequestConstants,
  getEntriesFromResponse,
  keyOf,
  transformFetchedEntries = entries => entries,
  defaultEntries,
}: Configuration<Entry, Request, Payload>) => {
  type List = PaginatedListState<Entry, Request>;
  type FetchEntries = { type: string; request?: Request };
  type EntriesFetched = FetchDataAction<Payload, Request>;

  const prefix = createActionKey(reducerKey);
  const actionTypes = {
    FETCH_ENTRIES: `${prefix}FETCH_ENTRIES`,
    FETCH_MORE_ENTRIES: `${prefix}FETCH_MORE_ENTRIES`,
    ENTRIES_FETCHED: createEntriesFetchedActionType(prefix),
    LAST_RESULT_REACHED: `${prefix}LAST_RESULT_REACHED`,
  };
  const actions = {
    /** Without a request the list is refreshed. */
    fetchEntries: (request?: Request): FetchEntries => ({ type: actionTypes.FETCH_ENTRIES, request }),
    fetchMoreEntries: () => ({ type: actionTypes.FETCH_MORE_ENTRIES }),
    fetchEntriesResponse: createResponseAction<Payload, Request>(actionTypes.ENTRIES_FETCHED),
  };

  const startFirstPage = (state: List, { request }: FetchEntries): List => ({
    ...state,
    isLoading: true,
    isRefreshing: !request,
    isLoadingMore: false,
    isLastResult: false,
    didLoadingFail: false,
    ...(request
      ? { entries: defaultEntries, fetchRequest: request, arrivedRequest: undefined }
      : { fetchRequest: { ...state.fetchRequest, limit: limit.default, offset: 0 } }),
  });

  const requestAfter = (arrived: Request): Request => {
    const offset = arrived.offset + (arrived.limit === limit.default ? limit.default : offsetIncrement);
    return { ...arrived, limit: limit.appending, offset: Math.max(offset, 0) };
  };

  const startNextPage = (state: List): List => {
    if (state.isLoading || state.isLoadingMore || state.isLastResult) return state;
    const { arrivedRequest, fetchRequest } = state;
    return {
      ...state,
      isLoadingMore: true,
      fetchRequest: arrivedRequest ? requestAfter(arrivedRequest) : { ...fetchRequest },
    };
  };

  const withoutRepeats = (known: readonly Entry[], page: readonly Entry[]) => {
    const keys = new Set(known.map(keyOf));
    const isNew = (entry: Entry) => {
      const key = keyOf(entry);
      return !keys.has(key) && keys.add(key);
    };
    return [...known, ...page.filter(isNew)];
  };

  const takePage = (state: List, { response, fetchData }: EntriesFetched): List => {
    if (fetchData !== state.fetchRequest) return state;
    if (!response.success || response.payload == null)
      return { ...state, ...idle, didLoadingFail: !state.entries };
    const page = transformFetchedEntries(getEntriesFromResponse(response.payload));
    return {
      ...state,
      ...idle,
      entries: state.isRefreshing ? page : withoutRepeats(state.entries ?? [], page),
      didLoadingFail: false,
      isLastResult: page.length < fetchData.limit,
      arrivedRequest: fetchData,
    };
  };

  const reducer = (state: List, action: AppAction): List => {
    switch (action.type) {
      case actionTypes.FETCH_ENTRIES:
        return startFirstPage(state, action as FetchEntries);
      case actionTypes.FETCH_MORE_ENTRIES:
        return startNextPage(state);
      case actionTypes.ENTRIES_FETCHED:
        return takePage(state, action as EntriesFetched);
      case actionTypes.LAST_RESULT_REACHED:
        return { ...state, ...idle, isLastResult: true };
      default:
        return state;
    }
  };

  const createMergedEpic$ = (
    call: (request: Request) => ApiResult$<Payload>,
    action$: Observable<AppAction>,
    state$: StateStream,
  ): Observable<AppAction> => {
    const list = () => listOf(state$.value);
    const fetchPage = (request: Request) =>
      call(request).pipe(map(result => actions.fetchEntriesResponse(toActionResponse(result), request)));
    const more$ = action$.pipe(ofType(actionTypes.FETCH_MORE_ENTRIES));
    return merge(
      action$.pipe(
        ofType<FetchEntries>(actionTypes.FETCH_ENTRIES),
        mergeMap(({ request }) => fetchPage(request ?? list().fetchRequest)),
      ),
      more$.pipe(
        filter(() => list().isLastResult),
        map(() => ({ type: actionTypes.LAST_RESULT_REACHED })),
      ),
      more$.pipe(
        filter(() => list().isLoadingMore),
        map(() => list().fetchRequest),
        // A request for more that the reducer ignored leaves the one under way in its place.
        distinctUntilChanged(),
        mergeMap(fetchPage),
      ),
    );
  };

  return { actionTypes, actions, reducer, createMergedEpic$ };
};
