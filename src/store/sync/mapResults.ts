/*
 * Carries the criteria a map was searched with over to the list of the same search. If the user
 * has searched a new area, its centre is first given a place name, and then the form, the last
 * search and the selected search take it over too. Each of the two searches gets its own epic, and
 * switchMap drops a naming still under way when a newer map answer arrives.
 */
import { EMPTY, mergeMap, of, switchMap } from 'rxjs';
import type { GeoSearchAnswer } from '@/network/clients/loadAnswers';
import type { Services } from '@/network/services';
import type { ActionOf } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { reverseGeocodeLocationIfNeeded$ } from '@/store/location/reverseGeocoding';
import { loadSearchRequestToFormFilters } from '@/store/searchForm/converters';
import { Focus } from '@/store/searchForm/types';
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

type Answer = ActionOf<typeof mainSearch.map.actions.geoLoadsFetched>;

/**
 * Yields undefined for a failed answer or one without request parameters. minOriginRadius is
 * stripped, so it never reaches the list or the form.
 */
const searchedWith = ({ response }: Answer): LoadSearchRequest | undefined => {
  const { minOriginRadius: _, ...request } =
    (response.success && response.payload.metadata?.requestParams) || {};
  // Spreading the empty fallback leaves no keys, so a missing destination key tells that there
  // were no criteria; a key with an undefined value still counts.
  return 'destination' in request ? request : undefined;
};

/** The user has searched where he has moved the map to. */
const takeNewArea = (
  { form, list, map, updateLastSearch }: Search,
  request: LoadSearchRequest & { origin: LoadLocation },
  { id = -1, status }: GeoSearchAnswer,
): AppAction[] => [
  form.actions.updateFormFields(loadSearchRequestToFormFilters(request)),
  updateLastSearch(request),
  map.actions.updateOriginLocation(request.origin),
  form.actions.setLocation(Focus.pickup, request.origin),
  list.actions.setSelectedSearch({
    id,
    search: request,
    isSaved: status?.saved ?? false,
    isAlert: status?.alert ?? false,
  }),
];

/** The list shows what the map has searched, and the form what the user has searched by moving the map. */
export const mapResultEffects = ({ clients: { geocoding } }: Services): readonly Epic[] =>
  [mainSearch, companyLoadSearch].map((search): Epic => (action$, state$) => {
    const { geoLoadsFetched, newGeoLoadsFetched } = search.map.actions;
    return action$.pipe(
      ofType(geoLoadsFetched, newGeoLoadsFetched),
      switchMap(action => {
        const criteria = searchedWith(action);
        if (!criteria || !action.response.success) return EMPTY;
        // A map knows neither pages nor an order: those of the list stay.
        const { metadata } = state$.value[search.list.key].listSearchRequest;
        const request = { ...criteria, metadata };
        const answer = action.response.payload;
        // A plain fetch, or a new area without an origin, changes the list's request and leaves
        // the form alone.
        if (action.type === geoLoadsFetched.type || !request.origin)
          return of(search.updateListSearch(request));
        // The radius and the position stay; only the type is forced.
        const centre = { ...request.origin, type: LocationType.GEOLOCATION };
        return reverseGeocodeLocationIfNeeded$(centre, geocoding).pipe(
          mergeMap(origin => takeNewArea(search, { ...request, origin }, answer)),
        );
      }),
    );
  });
