import type { Geolocation, LocationPermissionStatus } from '@/util/domain/region';

/** The first three are those of browsers. */
export enum PositionErrorCode {
  Refused = 1,
  Unavailable = 2,
  Timeout = 3,
  ServicesOff = 4,
}

export type PositionError = { code: PositionErrorCode; message: string };

export type PositionResult =
  { success: true; position: Geolocation } | { success: false; error: PositionError };

export type PermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

type PositionOptions = {
  /** Meters between two updates. */
  distanceFilter: number;
  /** Milliseconds between two updates. */
  fastestInterval?: number;
};

export type PositionSource = {
  /** Never rejects. */
  getCurrent: (timeout: number) => Promise<PositionResult>;
  /** Returns the way to stop. */
  watch: (options: PositionOptions, onUpdate: (result: PositionResult) => void) => () => void;
  /** Asks the user, unless he has decided already. */
  requestPermission: () => Promise<PermissionAnswer>;
  /** What the device allows now; `fallback` where it cannot tell. */
  checkPermission: (fallback: LocationPermissionStatus) => Promise<LocationPermissionStatus>;
  /** Whether the device finds positions for any app at all. */
  areServicesOn: () => Promise<boolean>;
};
