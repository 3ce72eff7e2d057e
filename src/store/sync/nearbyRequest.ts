/*
 * Replaces the places in the query of the nearby loads with named ones once that search is
 * answered. A newer answer cancels the naming of an older one.
 */
import { EMPTY, forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { getNearbyLoads, setNearbyLoadsRequest } from '@/store/loadSearch/actions';
import { reverseGeocodeLocationIfNeeded$ } from '@/store/location/reverseGeocoding';

/** The search behind the nearby loads starts at a bare position: the user reads the name of a place. */
export const nameNearbyRequest =
  ({ clients: { geocoding } }: Services): Epic =>
  action$ =>
    action$.pipe(
      ofType(getNearbyLoads.done),
      switchMap(({ response }): Observable<AppAction> => {
        const query = response.success ? response.payload.query : undefined;
        if (!query) return EMPTY;
        // forkJoin emits once, when both places are there; of(undefined) fills in for a missing
        // origin so that it can still complete. The places are spread last and thus override those
        // of the query.
        return forkJoin({
          origin: query.origin ? reverseGeocodeLocationIfNeeded$(query.origin, geocoding) : of(undefined),
          destination: reverseGeocodeLocationIfNeeded$(query.destination, geocoding),
        }).pipe(map(places => setNearbyLoadsRequest({ ...query, ...places })));
      }),
    );
