import type { ApiError } from '@/network/http/types';
import type { Geolocation, LocationPermissionStatus } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';

export enum WatchStatus {
  /** Asked for, without a position yet. */
  InProgress = 'InProgress',
  Watching = 'Watching',
  Stopped = 'Stopped',
}

/** The cause of a failure is what the device said. */
export type LocationResponse<T = unknown> =
  { success: true; payload: T } | { success: false; error?: ApiError };

export type LocationState = {
  permissionStatus: LocationPermissionStatus;
  watchStatus: WatchStatus;
  /** A position or its place is on its way. */
  isFetching: boolean;
  /** The phone finds no position for any app. */
  isLocationServicesDisabled: boolean;
  reverseGeolocation: {
    isFetching: boolean;
    shouldDisplayError: boolean;
    /** The position with its city and state. */
    location?: LoadLocation;
  };
  location?: Geolocation;
};

declare module '@/store/core/types' {
  interface RootState {
    location: LocationState;
  }
}
