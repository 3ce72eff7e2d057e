import { from, Observable } from 'rxjs';
import { Device } from '@/platform/device';
import { positionSource } from '@/platform/position';
import type { PositionResult } from '@/platform/position.types';
import type { LocationPermissionStatus } from '@/util/domain/region';

/** Searches are around a city, so small moves do not matter. */
const DISTANCE_FILTER = 5_000;
const FASTEST_INTERVAL = 5 * 60_000;
const TIMEOUT = 15_000;

/** The device's position, asked for in the one way that suits this app. */
export const LocationManager = {
  getCurrentPosition$: () => from(positionSource.getCurrent(TIMEOUT)),

  watchPosition$: () =>
    new Observable<PositionResult>(subscriber =>
      positionSource.watch(
        { distanceFilter: DISTANCE_FILTER, fastestInterval: Device.isiOS ? undefined : FASTEST_INTERVAL },
        result => subscriber.next(result),
      ),
    ),

  requestAuthorization$: () => from(positionSource.requestPermission()),
};

/** What the device allows now; `fallback` where it cannot tell. */
export const checkLocationPermission = (fallback: LocationPermissionStatus) =>
  positionSource.checkPermission(fallback);

export const isIosLocationServicesEnabled = () => positionSource.areServicesOn();
