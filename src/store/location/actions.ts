import type { Geolocation, LocationPermissionStatus } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';
import type { LocationResponse } from './types';

export enum LocationAction {
  Fetch = 'FETCH_LOCATION',
  Fetched = 'LOCATION_FETCHED',
  FetchReverse = 'FETCH_REVERSE_GEOLOCATION',
  ReverseFetched = 'REVERSE_GEOLOCATION_FETCHED',
  UpdatePermission = 'UPDATE_LOCATION_PERMISSION_STATUS',
  Watch = 'WATCH_LOCATION',
  StopWatch = 'STOP_WATCH_LOCATION',
  Updated = 'LOCATION_UPDATED',
}

/** The position, once. Asks the user for his permission when he has not decided yet. */
export const fetchLocation = () => ({ type: LocationAction.Fetch });

export const locationFetched = (response: LocationResponse<Geolocation>) => ({
  type: LocationAction.Fetched,
  response,
});

/** The position with its city and state. */
export const fetchReverseGeolocation = () => ({ type: LocationAction.FetchReverse });

export const reverseGeolocationFetched = (response: LocationResponse<LoadLocation>) => ({
  type: LocationAction.ReverseFetched,
  response,
});

export const updateLocationPermissionStatus = (
  permissionStatus: LocationPermissionStatus,
  isLocationServicesDisabled: boolean,
) => ({ type: LocationAction.UpdatePermission, permissionStatus, isLocationServicesDisabled });

export const watchLocation = () => ({ type: LocationAction.Watch });

export const stopWatchLocation = () => ({ type: LocationAction.StopWatch });

export const locationUpdated = (response: LocationResponse<Geolocation>) => ({
  type: LocationAction.Updated,
  response,
});
