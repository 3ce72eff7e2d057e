import { map, merge, type Observable, switchMap } from 'rxjs';
import type { GeoSearchAnswer } from '@/network/clients/loadAnswers';
import { type GeoSearchRequest, LoadsClient } from '@/network/clients/loadsClient';
import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { type CompleteAction, toActionResponse } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { createLoadSearch } from '@/store/loadSearch/core/createLoadSearch';
import { initialState } from '@/store/loadSearch/core/initialState';
import { LocationType } from '@/util/domain/region';
import {
  type LoadSearchRequest,
  type MapSearchBounds,
  SearchMetadataType,
} from '@/util/domain/searchRequest';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '@/util/location/types';
import type { GeoSearchCentre, MapSearchState } from './types';

export const initialMapSearchState: MapSearchState = {
  ...initialState,
  pins: [],
  isNewSearch: false,
  isLoadingPins: false,
  didPinsFail: false,
};

export const updatedMapSearchWith = (
  { id: _, ...request }: LoadSearchRequest,
  centre?: GeoSearchCentre,
): GeoSearchRequest => ({
  ...request,
  metadata: { type: centre ? SearchMetadataType.GeoPanning : SearchMetadataType.Geo },
  ...(centre && {
    origin: {
      type: LocationType.GEOLOCATION,
      latitude: centre.geolocation?.latitude ?? 0,
      longitude: centre.geolocation?.longitude ?? 0,
      radius: centre.radius || request.origin?.radius || DEFAULT_LOAD_SEARCH_RADIUS,
    },
  }),
});

type GeoLoadsFetched = CompleteAction<GeoSearchAnswer>;

/** The pins on a results map, and the list of the loads behind a tapped one. */
export const createMapSearch = (key: 'mapSearch' | 'companyMapSearch') => {
  const instance = createLoadSearch(key);
  const actionKeys = {
    CLEAR_LOADS: `${key}_CLEAR_LOADS`,
    SET_MAP_SEARCH_BOUNDS: `${key}_SET_MAP_SEARCH_BOUNDS`,
    FETCH_GEO_LOADS: `${key}_FETCH_GEO_LOADS`,
    FETCH_GEO_LOADS_ID: `${key}_FETCH_GEO_LOADS_ID`,
    GEO_LOADS_FETCHED: `${key}_GEO_LOADS_FETCHED`,
    NEW_GEO_LOADS_FETCHED: `${key}_NEW_GEO_LOADS_FETCHED`,
  };

  const fetchGeoLoads = (
    lastSearch: LoadSearchRequest,
    origin?: GeoSearchCentre,
    shouldResetFlowID = false,
  ) => ({ type: actionKeys.FETCH_GEO_LOADS, lastSearch, origin, shouldResetFlowID });
  const fetchGeoLoadsById = (
    id: number,
    metadata: GeoSearchRequest['metadata'],
    shouldResetFlowID = false,
  ) => ({ type: actionKeys.FETCH_GEO_LOADS_ID, id, metadata, shouldResetFlowID });
  type FetchGeoLoads = ReturnType<typeof fetchGeoLoads>;
  type FetchGeoLoadsById = ReturnType<typeof fetchGeoLoadsById>;

  const setMapSearchBounds = (mapSearchBounds: MapSearchBounds) => ({
    type: actionKeys.SET_MAP_SEARCH_BOUNDS,
    mapSearchBounds,
  });

  const actions = {
    clearLoads: () => ({ type: actionKeys.CLEAR_LOADS }),
    setMapSearchBounds,
    fetchGeoLoads,
    fetchGeoLoadsById,
    searchLoads: instance.actions.searchLoads,
    nextSearchLoads: instance.actions.getNextSearchLoads,
    updateMapSearchLoads: instance.actions.updateLoads,
    refreshMapSearchLoadCount: instance.actions.refreshLoadCount,
    removeBlockedLoad: instance.actions.removeBlockedLoad,
    toggleCountingSearches: instance.actions.toggleCountingSearches,
    updateOriginLocation: instance.actions.updateOriginLocation,
  };

  const startGeoSearch = (state: MapSearchState, { shouldResetFlowID }: { shouldResetFlowID: boolean }) => {
    state.isPerformingSearch = true;
    state.isLoadingPins = true;
    state.didPinsFail = false;
    if (shouldResetFlowID) state.mapArchivingFlowID = undefined;
  };

  const takePins = (state: MapSearchState, { type, response, flowID }: GeoLoadsFetched) => {
    state.isPerformingSearch = false;
    state.isLoadingPins = false;
    state.mapArchivingFlowID = flowID;
    state.archivingFlowID = flowID;
    state.isNewSearch = type === actionKeys.NEW_GEO_LOADS_FETCHED;
    state.didPinsFail = !response.success;
    if (!response.success) return;
    const { id, groups = [], metadata = {} } = response.payload;
    const { center, radius, requestParams = state.lastSearchRequest } = metadata;
    state.pins = groups;
    state.lastMapSearchID = id;
    state.center = center;
    state.radius = radius || requestParams.origin?.radius || state.radius;
    state.lastSearchRequest = requestParams;
  };

  const reducer = createReducer<MapSearchState>(
    initialMapSearchState,
    {
      [actionKeys.FETCH_GEO_LOADS]: (state, action: FetchGeoLoads) => {
        startGeoSearch(state, action);
        state.isNewSearch = Boolean(action.origin);
        state.radius ??= action.lastSearch.origin?.radius ?? DEFAULT_LOAD_SEARCH_RADIUS;
      },
      [actionKeys.FETCH_GEO_LOADS_ID]: (state, action: FetchGeoLoadsById) => startGeoSearch(state, action),
      [actionKeys.GEO_LOADS_FETCHED]: takePins,
      [actionKeys.NEW_GEO_LOADS_FETCHED]: takePins,
      [actionKeys.CLEAR_LOADS]: state => {
        state.loads = [];
        state.totalLoadsCount = 0;
        // The next pin's list has not been searched yet.
        state.loadSearchState = undefined;
        state.didLoadFetchFail = false;
        // What is still under way belongs to the list that closes.
        state.searchNumber += 1;
        state.isPerformingSearch = state.isLoadingPins;
        state.isRefreshingLoads = false;
      },
      [actionKeys.SET_MAP_SEARCH_BOUNDS]: (
        state,
        { mapSearchBounds }: ReturnType<typeof setMapSearchBounds>,
      ) => {
        state.mapSearchBounds = mapSearchBounds;
      },
    },
    instance.reducer,
  );

  const createEpic = ({ standardApiService, isLiveOrBeta }: Services): Epic => {
    const client = new LoadsClient(standardApiService, isLiveOrBeta);
    return (action$, state$) => {
      const ask = (action: FetchGeoLoads | FetchGeoLoadsById): ApiResult$<GeoSearchAnswer> => {
        const { mapArchivingFlowID } = state$.value[key];
        return 'id' in action
          ? client.searchGeoLoadsById$(action.id, action, mapArchivingFlowID)
          : client.searchGeoLoads$(
              updatedMapSearchWith(action.lastSearch, action.origin),
              mapArchivingFlowID,
            );
      };
      // The map shows one area: pins of an earlier one would only jump in.
      const pins$: Observable<AppAction> = action$.pipe(
        ofType<FetchGeoLoads | FetchGeoLoadsById>(actionKeys.FETCH_GEO_LOADS, actionKeys.FETCH_GEO_LOADS_ID),
        switchMap(action =>
          ask(action).pipe(
            map(result => ({
              type:
                result.success && 'origin' in action && action.origin
                  ? actionKeys.NEW_GEO_LOADS_FETCHED
                  : actionKeys.GEO_LOADS_FETCHED,
              response: toActionResponse(result),
              flowID: getFlowIDFrom(result),
            })),
          ),
        ),
      );
      return merge(instance.createMergedEpic$(client, action$, state$), pins$);
    };
  };

  return { actionKeys, actions, reducer, createEpic };
};
