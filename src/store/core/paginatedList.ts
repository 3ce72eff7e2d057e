import { distinctUntilChanged, filter, map, merge, mergeMap } from 'rxjs';
import type { ApiResult$ } from '@/network/http/types';
import { action, type ActionOf, type ActionResponse, toActionResponse } from './actions';
import { withFailure } from './missing';
import { ofType } from './streams';
import type { AppAction, Epic, RootState } from './types';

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

type PagingConstants = { limit: { default: number; appending: number }; offsetIncrement: number };

/** Pages of 0-19, 20-29, 30-39 and so on. */
export const defaultRequestConstants: PagingConstants = {
  limit: { default: 20, appending: 10 },
  offsetIncrement: 10,
};

type Configuration<Entry, Request extends PagingRequest, Payload> = {
  reducerKey: string;
  /** Where the list lies; the slice named like the key when left out. */
  getPaginatedListStateFromStoreState?: (state: RootState) => PaginatedListState<Entry, Request>;
  /** What the list starts with, before anybody opens it. */
  firstRequest: Request;
  requestConstants?: PagingConstants;
  getEntriesFromResponse: (payload: Payload) => readonly Entry[];
  /** What tells an entry from all others. A list can be long: comparing each with each would take too long. */
  keyOf: (entry: Entry) => unknown;
  transformFetchedEntries?: (entries: readonly Entry[]) => readonly Entry[];
  /** Shown while new criteria load. */
  defaultEntries?: readonly Entry[];
};

const idle = { isLoading: false, isRefreshing: false, isLoadingMore: false };

/** State, actions, reducer and effect of a list that arrives page by page. */
export const createPaginatedListReducer = <Entry, Request extends PagingRequest, Payload>({
  reducerKey,
  getPaginatedListStateFromStoreState: listOf = state =>
    (state as unknown as Record<string, PaginatedListState<Entry, Request>>)[reducerKey],
  firstRequest,
  requestConstants: { limit, offsetIncrement } = defaultRequestConstants,
  getEntriesFromResponse,
  keyOf,
  transformFetchedEntries = entries => entries,
  defaultEntries,
}: Configuration<Entry, Request, Payload>) => {
  type List = PaginatedListState<Entry, Request>;
  /** Also empties a list that it is laid over. */
  const initialState: List = {
    ...idle,
    entries: undefined,
    arrivedRequest: undefined,
    isLastResult: false,
    didLoadingFail: false,
    fetchRequest: firstRequest,
  };
  const prefix = `${reducerKey.toUpperCase()}_`;
  const actions = {
    /** Without a request the list is refreshed. */
    fetchEntries: action(`${prefix}FETCH_ENTRIES`, (request?: Request) => ({ request })),
    fetchMoreEntries: action(`${prefix}FETCH_MORE_ENTRIES`),
    fetchEntriesResponse: action(
      `${prefix}ENTRIES_FETCHED`,
      (response: ActionResponse<Payload>, fetchData: Request) => ({ response, fetchData }),
    ),
    lastResultReached: action(`${prefix}LAST_RESULT_REACHED`),
  };
  type FetchEntries = ActionOf<typeof actions.fetchEntries>;
  type EntriesFetched = ActionOf<typeof actions.fetchEntriesResponse>;

  const startFirstPage = (state: List, { request }: FetchEntries): List => ({
    ...state,
    isLoading: true,
    isRefreshing: !request,
    isLoadingMore: false,
    didLoadingFail: false,
    ...(request
      ? { entries: defaultEntries, fetchRequest: request, arrivedRequest: undefined, isLastResult: false }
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
    const received = getEntriesFromResponse(response.payload);
    const page = transformFetchedEntries(received);
    return {
      ...state,
      ...idle,
      entries: state.isRefreshing ? page : withoutRepeats(state.entries ?? [], page),
      didLoadingFail: false,
      isLastResult: received.length < fetchData.limit,
      arrivedRequest: fetchData,
    };
  };

  const reducer = (state: List = initialState, sent: AppAction): List => {
    switch (sent.type) {
      case actions.fetchEntries.type:
        return startFirstPage(state, sent as FetchEntries);
      case actions.fetchMoreEntries.type:
        return startNextPage(state);
      case actions.fetchEntriesResponse.type:
        return takePage(state, sent as EntriesFetched);
      case actions.lastResultReached.type:
        return { ...state, isLastResult: true };
      default:
        return state;
    }
  };

  /** The list's own effect: `call` fetches one page. */
  const fetchPages =
    (call: (request: Request) => ApiResult$<Payload>): Epic =>
    (action$, state$) => {
      const list = () => listOf(state$.value);
      const fetchPage = (request: Request, asked: AppAction) =>
        call(request).pipe(
          map(result =>
            withFailure(asked, result, actions.fetchEntriesResponse(toActionResponse(result), request)),
          ),
        );
      const more$ = action$.pipe(ofType(actions.fetchMoreEntries));
      return merge(
        action$.pipe(
          ofType(actions.fetchEntries),
          mergeMap(asked => fetchPage(asked.request ?? list().fetchRequest, asked)),
        ),
        more$.pipe(
          filter(() => list().isLastResult),
          map(() => actions.lastResultReached()),
        ),
        more$.pipe(
          filter(() => list().isLoadingMore),
          map(() => list().fetchRequest),
          // A request for more that the reducer ignored leaves the one under way in its place.
          distinctUntilChanged(),
          mergeMap(request => fetchPage(request, actions.fetchMoreEntries())),
        ),
      );
    };

  return { initialState, actions, reducer, fetchPages };
};
