import {
  debounceTime,
  distinctUntilChanged,
  filter,
  map,
  merge,
  mergeMap,
  type Observable,
  of,
  switchMap,
} from 'rxjs';
import type { LoadsClient } from '@/network/clients/loadsClient';
import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { ApiResult, ApiResult$ } from '@/network/http/types';
import { type ActionResponse, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction } from '@/store/core/types';
import { SearchMetadataType } from '@/util/domain/searchRequest';
import type { LoadSearchActionTypes, SentBy } from './actions';
import {
  addLoadSearchFields,
  forNextPage,
  isValidSearch,
  nextPageOf,
  shouldFetchSimilarLoadsOnShow,
} from './requests';
import type { LoadSearchState } from './types';

/** The user has stopped changing the search. */
const COUNT_QUIET_TIME = 300;

const nothing: ActionResponse<undefined> = { success: true, payload: undefined };

/** Everything that one list of found loads asks the service. */
export const createLoadSearchEffects = (
  types: LoadSearchActionTypes,
  client: LoadsClient,
  action$: Observable<AppAction>,
  getState: () => LoadSearchState,
): Observable<AppAction> => {
  /** Names the search that was on when the question was asked. */
  const answered = <T>(result$: ApiResult$<T>, type: string, more?: object): Observable<AppAction> => {
    const { searchNumber } = getState();
    return result$.pipe(
      map((result: ApiResult<T>) => ({
        type,
        response: toActionResponse(result),
        flowID: getFlowIDFrom(result),
        searchNumber,
        ...more,
      })),
    );
  };

  const search$ = action$.pipe(
    ofType<SentBy<'searchLoads'>>(types.FETCH_LOADS),
    switchMap(({ cancelGroup, originatedAppLocation }) => {
      const { listSearchRequest, archivingFlowID } = getState();
      return answered(
        client.searchLoads$(
          addLoadSearchFields(listSearchRequest),
          false,
          archivingFlowID,
          cancelGroup,
          originatedAppLocation,
        ),
        types.LOADS_FETCHED,
      );
    }),
  );

  const searchById$ = action$.pipe(
    ofType<SentBy<'searchLoadsById'>>(types.FETCH_LOADS_BY_ID),
    mergeMap(({ id }) =>
      answered(
        client.searchLoadsById$(id, addLoadSearchFields(getState().listSearchRequest)),
        types.LOADS_FETCHED,
      ),
    ),
  );

  const nextPage$ = action$.pipe(
    distinctUntilChanged((before, { type }) => type === before.type && type === types.GET_NEXT_SEARCH_LOADS),
    ofType(types.GET_NEXT_SEARCH_LOADS),
    mergeMap(() => {
      const { listSearchRequest, archivingFlowID, ...state } = getState();
      const page = nextPageOf(state);
      if (!page) return of({ type: types.LAST_RESULT });
      return page === 'similar'
        ? answered(
            client.searchSimilarLoads$(
              forNextPage(listSearchRequest, state.nextTokenSimilarLoads),
              archivingFlowID,
            ),
            types.SIMILAR_LOADS_FETCHED,
          )
        : answered(
            client.searchLoads$(
              addLoadSearchFields(forNextPage(listSearchRequest, state.nextToken)),
              false,
              archivingFlowID,
            ),
            types.LOADS_FETCHED,
            { isNextPage: true },
          );
    }),
  );

  const similarLoads$ = action$.pipe(
    ofType<SentBy<'showSimilarLoads'>>(types.SHOW_SIMILAR_LOADS),
    filter(({ show }) => shouldFetchSimilarLoadsOnShow(show, getState().similarLoads)),
    mergeMap(() => {
      const { listSearchRequest, archivingFlowID } = getState();
      const request = addLoadSearchFields(listSearchRequest);
      return answered(client.searchSimilarLoads$(request, archivingFlowID), types.SIMILAR_LOADS_FETCHED);
    }),
  );

  const count$ = action$.pipe(
    ofType<SentBy<'fetchLoadCount'>>(types.FETCH_LOAD_COUNT),
    filter(({ request }) => isValidSearch(request)),
    debounceTime(COUNT_QUIET_TIME),
    switchMap(({ request }) => answered(client.fetchLoadCount$(request), types.LOAD_COUNT_FETCHED)),
  );

  const recount$ = action$.pipe(
    ofType<SentBy<'refreshLoadCount'>>(types.REFRESH_LOAD_COUNT),
    filter(({ request }) => isValidSearch(request)),
    switchMap(({ request }) => answered(client.fetchLoadCount$(request), types.LOAD_COUNT_REFRESHED)),
  );

  const autoRefresh$ = action$.pipe(
    ofType(types.AUTO_REFRESH_LOADS),
    mergeMap(() => {
      const { listSearchRequest, nextToken, selectedSearch, archivingFlowID, ...state } = getState();
      // There is no list to refresh, but a refresh that starts has to end.
      if (!state.isAutoRefreshing) return of({ type: types.AUTO_REFRESH_LOADS_COMPLETE, response: nothing });
      const { limit: _, ...metadata } = listSearchRequest.metadata;
      const request = addLoadSearchFields({
        ...listSearchRequest,
        metadata: { ...metadata, type: SearchMetadataType.Refresh, nextToken },
      });
      const isStored = selectedSearch && selectedSearch.id !== -1 && request.saveAsRecentSearch !== false;
      return answered(
        isStored
          ? client.searchLoadsById$(selectedSearch.id, request, true, archivingFlowID)
          : client.searchLoads$(request, true, archivingFlowID),
        types.AUTO_REFRESH_LOADS_COMPLETE,
      );
    }),
  );

  return merge(search$, searchById$, nextPage$, similarLoads$, count$, recount$, autoRefresh$);
};
