import { EMPTY, merge, mergeMap, type Observable, of, switchMap } from 'rxjs';
import { GeocodingClient } from '@/network/clients/geocodingClient';
import type { GeoSearchAnswer } from '@/network/clients/loadAnswers';
import type { ApiFacade } from '@/network/http/apiFacade';
import * as companySearch from '@/store/companySearch/actions';
import type { CompleteAction } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import * as loadSearch from '@/store/loadSearch/actions';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import { reverseGeocodeLocationIfNeeded$ } from '@/store/location/reverseGeocoding';
import {
  companyMapSearchActionKeys,
  companyMapSearchActions,
  mapSearchActionKeys,
  mapSearchActions,
} from '@/store/mapSearch/actions';
import { companySearchFormActions, loadSearchFormActions } from '@/store/searchForm/actions';
import { loadSearchRequestToFormFilters } from '@/store/searchForm/converters';
import { Focus } from '@/store/searchForm/types';
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

type Search = {
  slice: 'loadSearch' | 'companySearch';
  list: {
    updateListSearch: (request: LoadSearchRequest) => AppAction;
    updateLastSearch: (request: LoadSearchRequest) => AppAction;
    setSelectedSearch: (search: PersistentSearch) => AppAction;
  };
  form: typeof loadSearchFormActions;
  map: typeof mapSearchActions;
  mapKeys: typeof mapSearchActionKeys;
};

const searches: readonly Search[] = [
  {
    slice: 'loadSearch',
    list: loadSearch,
    form: loadSearchFormActions,
    map: mapSearchActions,
    mapKeys: mapSearchActionKeys,
  },
  {
    slice: 'companySearch',
    list: companySearch,
    form: companySearchFormActions,
    map: companyMapSearchActions,
    mapKeys: companyMapSearchActionKeys,
  },
];

type Answer = CompleteAction<GeoSearchAnswer>;

const searchedWith = ({ response }: Answer): LoadSearchRequest | undefined => {
  const { minOriginRadius: _, ...request } =
    (response.success && response.payload.metadata?.requestParams) || {};
  return 'destination' in request ? request : undefined;
};

/** The list shows what the map has searched, and the form what the user has searched by moving the map. */
export const createMapResultsEpic = (api: ApiFacade): Epic => {
  const client = new GeocodingClient(api);

  return (action$, state$) => {
    const follow = ({ slice, list, form, map: mapActions, mapKeys }: Search): Observable<AppAction> => {
      /** A map knows neither pages nor an order: those of the list stay. */
      const requestFor = (request: LoadSearchRequest): LoadSearchRequest => ({
        ...request,
        metadata: state$.value[slice].listSearchRequest.metadata,
      });

      const takeNewArea = (
        request: LoadSearchRequest,
        origin: LoadLocation,
        { id = -1, status }: GeoSearchAnswer,
      ): AppAction[] => [
        form.updateFormFields(loadSearchRequestToFormFilters(request)),
        list.updateLastSearch(request),
        mapActions.updateOriginLocation(origin),
        form.setLocation(Focus.pickup, origin),
        list.setSelectedSearch({
          id,
          search: request,
          isSaved: status?.saved ?? false,
          isAlert: status?.alert ?? false,
        }),
      ];

      return action$.pipe(
        ofType<Answer>(mapKeys.GEO_LOADS_FETCHED, mapKeys.NEW_GEO_LOADS_FETCHED),
        switchMap(action => {
          const criteria = searchedWith(action);
          if (!criteria || !action.response.success) return EMPTY;
          const request = requestFor(criteria);
          const answer = action.response.payload;
          if (action.type === mapKeys.GEO_LOADS_FETCHED || !request.origin)
            return of(list.updateListSearch(request));
          const centre = { ...request.origin, type: LocationType.GEOLOCATION };
          return reverseGeocodeLocationIfNeeded$(centre, client).pipe(
            mergeMap(origin => takeNewArea(request, origin, answer)),
          );
        }),
      );
    };
    return merge(...searches.map(follow));
  };
};
