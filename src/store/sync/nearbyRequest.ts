import { EMPTY, forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { GeocodingClient } from '@/network/clients/geocodingClient';
import type { NearbyLoadsAnswer } from '@/network/clients/loadAnswers';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { CompleteAction } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { nearbyLoads, setNearbyLoadsRequest } from '@/store/loadSearch/actions';
import { reverseGeocodeLocationIfNeeded$ } from '@/store/location/reverseGeocoding';

/** The search behind the nearby loads starts at a bare position: the user reads the name of a place. */
export const createNearbyRequestEpic = (api: ApiFacade): Epic => {
  const client = new GeocodingClient(api);
  return action$ =>
    action$.pipe(
      ofType<CompleteAction<NearbyLoadsAnswer>>(nearbyLoads.responseType),
      switchMap(({ response }): Observable<AppAction> => {
        const query = response.success ? response.payload.query : undefined;
        if (!query) return EMPTY;
        return forkJoin({
          origin: query.origin ? reverseGeocodeLocationIfNeeded$(query.origin, client) : of(undefined),
          destination: reverseGeocodeLocationIfNeeded$(query.destination, client),
        }).pipe(map(places => setNearbyLoadsRequest({ ...query, ...places })));
      }),
    );
};
