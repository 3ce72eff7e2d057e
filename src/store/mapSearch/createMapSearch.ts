/*
 * Extends a load search with a map: the list of loads comes from `createLoadSearch`, while the
 * pins get their own actions, handlers and effect in the same slice. Pins are asked for by a
 * search request or by an id. The answer returns under one of two action types, which tell the
 * reducer whether the user had moved the map. The flow ID of an answer is kept in the state and
 * handed to the client with the next request for pins.
 */
import { switchMap } from 'rxjs';
import type { GeoSearchAnswer } from '@/network/clients/loadAnswers';
import type { GeoSearchRequest } from '@/network/clients/loadsClient';
import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer } from '@/store/core/effects';
import { createReducer } from '@/store/core/reducer';
import type { Epic } from '@/store/core/types';
import { createLoadSearch, type DetailsRoute } from '@/store/loadSearch/core/createLoadSearch';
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

/**
 * The id of the request is left out. A centre replaces the origin as a whole, and a radius of 0
 * counts as none: with 0 in the centre and 100 in the request's origin, 100 is sent.
 */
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

const createMapActions = (key: string) => {
  // Both answers have the same shape; the reducer tells them apart by type alone.
  const geoLoadsFetched = (name: string) =>
    action(`${key}_${name}`, (response: ActionResponse<GeoSearchAnswer>, flowID?: string) => ({
      response,
      flowID,
    }));
  return {
    clearLoads: action(`${key}_CLEAR_LOADS`),
    setMapSearchBounds: action(`${key}_SET_MAP_SEARCH_BOUNDS`, (mapSearchBounds: MapSearchBounds) => ({
      mapSearchBounds,
    })),
    /** With an `origin` it searches where the user has moved the map to. */
    fetchGeoLoads: action(
      `${key}_FETCH_GEO_LOADS`,
      (lastSearch: LoadSearchRequest, origin?: GeoSearchCentre, shouldResetFlowID?: boolean) => ({
        lastSearch,
        origin,
        shouldResetFlowID,
      }),
    ),
    fetchGeoLoadsById: action(
      `${key}_FETCH_GEO_LOADS_ID`,
      (id: number, metadata: GeoSearchRequest['metadata'], shouldResetFlowID?: boolean) => ({
        id,
        metadata,
        shouldResetFlowID,
      }),
    ),
    geoLoadsFetched: geoLoadsFetched('GEO_LOADS_FETCHED'),
    /** The answer for an area that the map was moved to. */
    newGeoLoadsFetched: geoLoadsFetched('NEW_GEO_LOADS_FETCHED'),
  };
};

/** The pins on a results map, and the list of the loads behind a tapped one. */
export const createMapSearch = <Key extends 'mapSearch' | 'companyMapSearch'>(
  key: Key,
  detailsRoute: DetailsRoute,
) => {
  const list = createLoadSearch(key, detailsRoute);
  const mapActions = createMapActions(key);
  const { clearLoads, setMapSearchBounds, fetchGeoLoads, fetchGeoLoadsById } = mapActions;
  const { geoLoadsFetched, newGeoLoadsFetched } = mapActions;
  // Both requests go through one handler and one effect, so a new request of either kind takes the
  // place of the one before.
  const asks = [fetchGeoLoads, fetchGeoLoadsById];

  // `list.reducer` goes in as well, so that this one slice also takes the list's actions.
  const reducer = createReducer<MapSearchState>(
    initialMapSearchState,
    on => {
      on(asks, (state, asked) => {
        state.isPerformingSearch = true;
        // `isPerformingSearch` is shared with the list, so the map needs a flag of its own to know
        // that pins are on their way.
        state.isLoadingPins = true;
        state.didPinsFail = false;
        // The effect reads this ID from the state, so clearing it detaches the search from the
        // earlier flow.
        if (asked.shouldResetFlowID) state.mapArchivingFlowID = undefined;
        // A request by id carries no search, so the radius and `isNewSearch` wait for the answer.
        if (!('lastSearch' in asked)) return;
        state.isNewSearch = Boolean(asked.origin);
        // Filled only while there is none: a radius of 75 from an earlier answer stays until the
        // next one, even if the new request says 100.
        state.radius ??= asked.lastSearch.origin?.radius ?? DEFAULT_LOAD_SEARCH_RADIUS;
      });
      on([geoLoadsFetched, newGeoLoadsFetched], (state, { type, response, flowID }) => {
        state.isPerformingSearch = false;
        state.isLoadingPins = false;
        state.mapArchivingFlowID = flowID;
        // The list takes over the flow ID of the pins, so both hold the same one after each
        // answer.
        state.archivingFlowID = flowID;
        state.isNewSearch = type === newGeoLoadsFetched.type;
        state.didPinsFail = !response.success;
        // After a failure the pins, centre, radius and last request stay as they were; only the
        // flags and flow IDs have changed.
        if (!response.success) return;
        const { id, groups = [], metadata = {} } = response.payload;
        // An answer that does not repeat its request is taken to belong to the last one known.
        const { center, radius, requestParams = state.lastSearchRequest } = metadata;
        state.pins = groups;
        state.lastMapSearchID = id;
        state.center = center;
        // `||` also passes over 0: an answer with radius 0 to a request with 100 gives 100.
        state.radius = radius || requestParams.origin?.radius || state.radius;
        state.lastSearchRequest = requestParams;
      });
      // Empties the list only; the pins and their radius stay on the map.
      on(clearLoads, state => {
        state.loads = [];
        state.totalLoadsCount = 0;
        // The next pin's list has not been searched yet.
        state.loadSearchState = undefined;
        state.didLoadFetchFail = false;
        // What is still under way belongs to the list that closes.
        state.searchNumber += 1;
        // Closing the list does not stop a request for pins, so the flag stays up while one is
        // under way.
        state.isPerformingSearch = state.isLoadingPins;
        state.isRefreshingLoads = false;
      });
      on(setMapSearchBounds, (state, { mapSearchBounds }) => {
        state.mapSearchBounds = mapSearchBounds;
      });
    },
    list.reducer,
  );

  const effects = (services: Services): readonly Epic[] => {
    const { loads } = services.clients;
    return [
      ...list.effects(services),
      answer(
        asks,
        (asked, { [key]: { mapArchivingFlowID } }) =>
          'id' in asked
            ? loads.searchGeoLoadsById$(asked.id, asked, mapArchivingFlowID)
            : loads.searchGeoLoads$(updatedMapSearchWith(asked.lastSearch, asked.origin), mapArchivingFlowID),
        (response, asked, result) => {
          // Only a successful search with an origin counts as a new area. A failed one returns as
          // `geoLoadsFetched`, which sets `isNewSearch` back to false.
          const isNewArea = response.success && 'origin' in asked && asked.origin;
          return (isNewArea ? newGeoLoadsFetched : geoLoadsFetched)(response, getFlowIDFrom(result));
        },
        // The map shows one area: pins of an earlier one would only jump in.
        switchMap,
      ),
    ];
  };

  // The last three are other names for the list's own actions, so dispatching either name does the
  // same.
  const actions = {
    ...list.actions,
    ...mapActions,
    nextSearchLoads: list.actions.getNextSearchLoads,
    updateMapSearchLoads: list.actions.updateLoads,
    refreshMapSearchLoadCount: list.actions.refreshLoadCount,
  };
  // The order matters: the extended actions, reducer and effects must replace those of the list.
  return { ...list, actions, reducer, effects };
};
