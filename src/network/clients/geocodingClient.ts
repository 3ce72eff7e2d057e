/*
 * Looks up the city and state for a pair of coordinates.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { Geolocation } from '@/util/domain/region';

/**
 * Either field may be absent, so callers need a fallback label.
 */
type GeocodedPlace = { city?: string; stateShortName?: string };

export class GeocodingClient extends BaseClient {
  /** The place at a position. */
  locationFor$({ latitude, longitude }: Geolocation) {
    return this.api.post$<GeocodedPlace>('/locations/geocode/reverse', {
      location: { latitude, longitude },
      allowFallback: true,
    });
  }
}
