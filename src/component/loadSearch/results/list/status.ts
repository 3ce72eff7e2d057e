import isDeepEqual from 'fast-deep-equal';
import { type LoadSearchState, SearchState } from '@/store/loadSearch/core/types';
import type { SearchFormState } from '@/store/searchForm/types';
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

export enum LoadSearchStatus {
  LOADING = 0,
  REFRESHING = 1,
  DISPLAY_LOADS = 2,
  ERROR = 3,
}

type StatusFields = Pick<
  LoadSearchState,
  'isRefreshingLoads' | 'isAutoRefreshing' | 'loadSearchState' | 'didLoadFetchFail'
>;

/** An automatic refresh goes on behind what the user sees; a list that was never searched is about to be. */
export const getLoadSearchStatus = (state: StatusFields): LoadSearchStatus => {
  if (state.isRefreshingLoads) return LoadSearchStatus.REFRESHING;
  const { loadSearchState = SearchState.Loading, isAutoRefreshing } = state;
  if (loadSearchState === SearchState.Loading && !isAutoRefreshing) return LoadSearchStatus.LOADING;
  return state.didLoadFetchFail ? LoadSearchStatus.ERROR : LoadSearchStatus.DISPLAY_LOADS;
};

/** A position gets its names from the form, when that has them for the same position. */
const withNames = <Place extends LoadLocation | undefined>(place: Place, named?: LoadLocation): Place => {
  const isSamePoint =
    place?.type === LocationType.GEOLOCATION &&
    named?.type === LocationType.GEOLOCATION &&
    place.latitude === named.latitude &&
    place.longitude === named.longitude;
  if (!isSamePoint || (place.city && place.states?.length)) return place;
  return {
    ...place,
    city: place.city || named.city,
    states: place.states?.length ? place.states : named.states,
  };
};

type Places = Pick<LoadSearchRequest, 'origin' | 'destination'>;

/** Selectors must give the same object as long as nothing changes. */
const completed = new WeakMap<LoadSearchRequest, LoadSearchRequest>();

const withPlaces = (request: LoadSearchRequest, { origin, destination }: Places): LoadSearchRequest => {
  if (origin === request.origin && destination === request.destination) return request;
  const known = completed.get(request);
  if (known && isDeepEqual([known.origin, known.destination], [origin, destination])) return known;
  const result = { ...request, origin, destination };
  completed.set(request, result);
  return result;
};

/** What the shown list was asked with. */
export const getLoadSearchRequest = (
  { listSearchRequest: request }: Pick<LoadSearchState, 'listSearchRequest'>,
  form?: Pick<SearchFormState, 'filters'>,
): LoadSearchRequest => {
  const named = form?.filters.location;
  return withPlaces(request, {
    origin: withNames(request.origin, named?.origin),
    destination: withNames(request.destination, named?.destination),
  });
};
