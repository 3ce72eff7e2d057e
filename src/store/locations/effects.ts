import { debounceTime, filter, map, mergeMap, switchMap } from 'rxjs';
import { LocationMatchClient } from '@/network/clients/locationMatchClient';
import { LocationsClient } from '@/network/clients/locationsClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { locationCacheKey } from '@/util/location/suggestions';
import {
  FETCH_LOCATION_MATCH,
  type fetchLocationMatch,
  fetchLocationMatchComplete,
  type fetchRecentLocations,
  recentLocations,
} from './actions';

/** Between two keys of a quick typist less time passes. */
const TYPING_PAUSE = 150;

export const createLocationMatchEpic = (api: ApiFacade): Epic => {
  const client = new LocationMatchClient(api);
  return (action$, state$) =>
    action$.pipe(
      ofType<ActionOf<typeof fetchLocationMatch>>(FETCH_LOCATION_MATCH),
      debounceTime(TYPING_PAUSE),
      filter(({ location, includeStates }) =>
        Boolean(state$.value.locationMatches.get(locationCacheKey(location, includeStates))?.isLoading),
      ),
      mergeMap(({ location, includeStates }) =>
        client
          .fetchLocationMatch$(location, includeStates)
          .pipe(map(result => fetchLocationMatchComplete(location, includeStates, toActionResponse(result)))),
      ),
    );
};

export const createRecentSearchLocationsEpic = (api: ApiFacade): Epic => {
  const client = new LocationsClient(api);
  return action$ =>
    action$.pipe(
      ofType<ActionOf<typeof fetchRecentLocations>>(recentLocations.fetchType),
      switchMap(({ data }) => client.fetchRecentLocations$(data)),
      map(recentLocations.responseAction),
    );
};
