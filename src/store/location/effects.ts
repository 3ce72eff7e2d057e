/*
 * Gets the device's position through the location manager and, where asked, its city from the
 * geocoding client. Both kinds of fetch ask for the permission first, then take a position; the
 * reverse one goes on to look up the place. A failure at any of these steps becomes a response
 * with success false, so that each request still ends in its own answer. Watching is a separate
 * stream that the stop action ends.
 */
import { concatMap, map, mergeMap, type Observable, of, switchMap, timer } from 'rxjs';
import { ApiError } from '@/network/http/types';
import type { Services } from '@/network/services';
import { Device } from '@/platform/device';
import { type PermissionAnswer, PositionErrorCode, type PositionResult } from '@/platform/position.types';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { follow } from '@/store/core/effects';
import type { AppAction, Epic } from '@/store/core/types';
import type { Geolocation } from '@/util/domain/region';
import { loadGeolocationFrom } from '@/util/location/convert';
import type { LoadLocation } from '@/util/location/types';
import {
  fetchLocation,
  fetchReverseGeolocation,
  locationFetched,
  locationUpdated,
  reverseGeolocationFetched,
  stopWatchLocation,
  watchLocation,
} from './actions';
import { LocationManager } from './locationManager';
import type { LocationResponse } from './types';

/**
 * Milliseconds between an attempt that timed out and the second one. That one is made outside iOS
 * only, and its result counts whatever it is.
 */
const PAUSE_BEFORE_RETRY = 1_500;

/** The service knows no place near the position. */
const NO_PLACE = 4000999;

/**
 * The platform's error goes along as the last argument, since its code tells a time-out from
 * services that are off.
 */
const responseOf = (result: PositionResult): LocationResponse<Geolocation> => {
  if (result.success) return { success: true, payload: result.position };
  const { code, message } = result.error;
  return { success: false, error: new ApiError(0, code, message, '', result.error) };
};

/**
 * Keeps the answer itself as the cause: 'denied' and 'never_ask_again' lead to different
 * permission states.
 */
const refusal = (answer: PermissionAnswer): LocationResponse<never> => ({
  success: false,
  error: new ApiError(0, -1, 'permission denied.', '', answer),
});

/**
 * A zero in either coordinate counts as no position, as NaN does.
 */
const isUsable = ({ latitude, longitude }: Geolocation) => Boolean(latitude && longitude);

const warn = (text: string, metadata: object) =>
  reportError(new Error(text), metadata, ErrorReportSeverity.Warning);

/**
 * The manager is a parameter so that tests can put their own in place of the device's.
 */
export const locationEffects = (
  { clients: { geocoding } }: Services,
  manager: typeof LocationManager = LocationManager,
): readonly Epic[] => {
  /** A receiver that has just woken up often needs longer than one attempt. */
  const takeFix$ = () =>
    manager
      .getCurrentPosition$()
      .pipe(
        mergeMap(result =>
          !Device.isiOS && !result.success && result.error.code === PositionErrorCode.Timeout
            ? timer(PAUSE_BEFORE_RETRY).pipe(mergeMap(() => manager.getCurrentPosition$()))
            : of(result),
        ),
      );

  // With an answer other than 'granted' no position is asked for.
  const locate$ = (): Observable<LocationResponse<Geolocation>> =>
    manager
      .requestAuthorization$()
      .pipe(
        mergeMap(answer => (answer === 'granted' ? takeFix$().pipe(map(responseOf)) : of(refusal(answer)))),
      );

  const placeAt$ = (position: Geolocation): Observable<LocationResponse<LoadLocation>> => {
    if (!isUsable(position)) {
      warn('Invalid geolocation', { geolocationSent: position });
      return of({ success: false });
    }
    return geocoding.locationFor$(position).pipe(
      map(result => {
        if (result.success) return { success: true, payload: loadGeolocationFrom(position, result.data) };
        // This one code is reported; other failures of the service are just passed on.
        if (result.code === NO_PLACE) warn('Blank geolocation', { geolocationSent: position, error: result });
        return { success: false, error: result };
      }),
    );
  };

  // A position that could not be taken skips the lookup, and its failure travels on unchanged
  // inside reverseGeolocationFetched.
  const fetch$ = ({ type }: AppAction): Observable<AppAction> =>
    type === fetchLocation.type
      ? locate$().pipe(map(locationFetched))
      : locate$().pipe(
          mergeMap(located => (located.success ? placeAt$(located.payload) : of(located))),
          map(reverseGeolocationFetched),
        );

  // Start and stop share one switchMap: the stop yields no new stream but still unsubscribes from
  // the running watch. In separate entries the stop would not reach it.
  return [
    // One at a time: the user is asked once, and each answer belongs to its own request.
    follow([fetchLocation, fetchReverseGeolocation], fetch$, concatMap),
    follow(
      [watchLocation, stopWatchLocation],
      ({ type }) =>
        type === watchLocation.type
          ? manager.watchPosition$().pipe(map(result => locationUpdated(responseOf(result))))
          : undefined,
      switchMap,
    ),
  ];
};
