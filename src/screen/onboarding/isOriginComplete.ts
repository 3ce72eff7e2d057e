/*
 * Decides by the type of an origin whether the fields that type needs are filled: a city needs a
 * state with it, and a missing or unknown type is incomplete.
 */
import { LocationType } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';

/** Whether a search can start from there. */
export const isOriginComplete = (origin?: LoadLocation): boolean => {
  switch (origin?.type) {
    case LocationType.CITY:
      return !!origin.city && !!origin.states?.length;
    case LocationType.STATE:
      return !!origin.states?.length;
    case LocationType.ZIP:
      return !!origin.zipCode;
    case LocationType.GEOLOCATION:
      return !!origin.latitude && !!origin.longitude;
    default:
      return false;
  }
};
