import { map, type Observable, of } from 'rxjs';
import type { GeocodingClient } from '@/network/clients/geocodingClient';
import { LocationType } from '@/util/domain/region';
import { loadGeolocationFrom } from '@/util/location/convert';
import type { LoadLocation } from '@/util/location/types';

/** Names the city of a place that is only a position; any other place is given back as it is. */
export const reverseGeocodeLocationIfNeeded$ = (
  location: LoadLocation,
  client: GeocodingClient,
): Observable<LoadLocation> => {
  const { type, latitude, longitude } = location;
  if (type !== LocationType.GEOLOCATION || latitude === undefined || longitude === undefined)
    return of(location);
  return client
    .locationFor$({ latitude, longitude })
    .pipe(
      map(result =>
        result.success
          ? { ...location, ...loadGeolocationFrom({ latitude, longitude }, result.data) }
          : location,
      ),
    );
};
