/*
 * Defines the messages by which the app asks for the user's position and hears the outcome.
 * Requests carry no data; their answers carry a response that is either a payload or a failure.
 */
import { action } from '@/store/core/actions';
import type { Geolocation, LocationPermissionStatus } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';
import type { LocationResponse } from './types';

/** The position, once. Asks the user for his permission when he has not decided yet. */
export const fetchLocation = action('FETCH_LOCATION');
export const locationFetched = action('LOCATION_FETCHED', (response: LocationResponse<Geolocation>) => ({
  response,
}));

/** The position with its city and state. */
export const fetchReverseGeolocation = action('FETCH_REVERSE_GEOLOCATION');
/**
 * The failure may stem from the permission, the position or the search for the city, and it may
 * come without an error.
 */
export const reverseGeolocationFetched = action(
  'REVERSE_GEOLOCATION_FETCHED',
  (response: LocationResponse<LoadLocation>) => ({ response }),
);

export const updateLocationPermissionStatus = action(
  'UPDATE_LOCATION_PERMISSION_STATUS',
  (permissionStatus: LocationPermissionStatus, isLocationServicesDisabled: boolean) => ({
    permissionStatus,
    isLocationServicesDisabled,
  }),
);

/**
 * Until the stop, each result of the watch arrives as locationUpdated, failures included.
 */
export const watchLocation = action('WATCH_LOCATION');
export const stopWatchLocation = action('STOP_WATCH_LOCATION');
export const locationUpdated = action('LOCATION_UPDATED', (response: LocationResponse<Geolocation>) => ({
  response,
}));
