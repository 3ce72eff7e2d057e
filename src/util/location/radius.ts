/*
 * Gives each end of a load search the radius that suits its kind, working on copies so that the
 * request passed in stays unchanged.
 */
import { LocationType } from '@/util/domain/region';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { isLocationCountryOrAnywhere } from './convert';
import { DEFAULT_LOAD_SEARCH_RADIUS, type LoadLocation } from './types';

const isArea = (location: LoadLocation): boolean =>
  location.type === LocationType.STATE || isLocationCountryOrAnywhere(location);

export const shouldClearLoadLocationRadius = (location: LoadLocation): boolean =>
  location.radius != null && isArea(location);

const withFittingRadius = (location: LoadLocation, radius: number | undefined): LoadLocation => {
  // Compares with null, so a radius of 0 is removed from an area too.
  if (shouldClearLoadLocationRadius(location)) {
    const { radius: _, ...area } = location;
    return area;
  }
  // For single places 0 means not chosen: a city with radius 0 and a default of 75 gets 75, and
  // without a default 150.
  return location.radius || isArea(location)
    ? location
    : { ...location, radius: radius || DEFAULT_LOAD_SEARCH_RADIUS };
};

/** Gives every single place of a search a radius, and takes it from areas. */
export const addRadius = (
  request: LoadSearchRequest,
  defaults: { origRadius?: number; destRadius?: number } = {},
): LoadSearchRequest => ({
  ...request,
  ...(request.origin && { origin: withFittingRadius(request.origin, defaults.origRadius) }),
  ...(request.destination && { destination: withFittingRadius(request.destination, defaults.destRadius) }),
});
