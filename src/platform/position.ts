/*
 * Finds the phone's position, once or continuously, and tells what the app may do with it.
 * Positions and failures both become a PositionResult, so getCurrent and watch report errors as
 * values instead of throwing. The permission checks translate the differing answers of Android and
 * iOS into one set of statuses.
 */
import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { LocationPermissionStatus } from '@/util/domain/region';
import {
  type PositionError,
  PositionErrorCode,
  type PositionResult,
  type PositionSource,
} from './position.types';

const { ALLOWED_IN_APP, DENIED, GRANTED, WAITING_FOR_USER } = LocationPermissionStatus;

/** The first Android that tells apart whether the app may follow the position while it is closed. */
const ANDROID_10 = 29;

const foundAt = ({ coords: { latitude, longitude } }: Location.LocationObject): PositionResult => ({
  success: true,
  position: { latitude, longitude },
});

const codeOf = async (error: unknown) => {
  const code = error instanceof Error && 'code' in error ? String(error.code) : '';
  if (code === 'ERR_LOCATION_SETTINGS_UNSATISFIED') return PositionErrorCode.ServicesOff;
  if (/UNAUTHORIZED|DENIED/.test(code)) return PositionErrorCode.Refused;
  // Other errors do not tell the cause, so the device is asked whether its location services are
  // on. If that fails too, they are taken to be on and the answer is Unavailable.
  const areOn = await Location.hasServicesEnabledAsync().catch(() => true);
  return areOn ? PositionErrorCode.Unavailable : PositionErrorCode.ServicesOff;
};

const failedWith = async (error: unknown): Promise<PositionResult> => ({
  success: false,
  error: {
    code: await codeOf(error),
    message: error instanceof Error ? error.message : String(error),
  } satisfies PositionError,
});

/**
 * The promise resolves with a failure instead of rejecting, so it fits the race in getCurrent. The
 * timer must be cleared by the caller once the race is decided.
 */
const timeoutAfter = (duration: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const over = new Promise<PositionResult>(resolve => {
    const error = { code: PositionErrorCode.Timeout, message: 'No position in time' };
    timer = setTimeout(() => resolve({ success: false, error }), duration);
  });
  return { over, clear: () => clearTimeout(timer) };
};

/** While the user narrows the permission in the system's settings, the app is closed and starts anew. */
const statusOnAndroid = async (fallback: LocationPermissionStatus) => {
  const { granted } = await Location.getForegroundPermissionsAsync();
  // Without the permission the caller's fallback stands, whether the user refused or was never
  // asked.
  if (!granted) return fallback;
  // Before Android 10 the foreground permission covers the background too: version 28 ends here
  // with GRANTED, while 29 needs the second check.
  if (Number(Platform.Version) < ANDROID_10) return GRANTED;
  // A build that does not ask for it cannot have it.
  const background = await Location.getBackgroundPermissionsAsync().catch(() => undefined);
  return background?.granted ? GRANTED : ALLOWED_IN_APP;
};

const statusOnIos = async () => {
  const { status, ios } = await Location.getForegroundPermissionsAsync();
  // Tested before the status, since this scope also comes with a granted status and would
  // otherwise end as ALLOWED_IN_APP.
  if (ios?.scope === 'always') return GRANTED;
  if (status === Location.PermissionStatus.GRANTED) return ALLOWED_IN_APP;
  return status === Location.PermissionStatus.DENIED ? DENIED : WAITING_FOR_USER;
};

export const positionSource: PositionSource = {
  getCurrent: async duration => {
    const timeout = timeoutAfter(duration);
    const fix = Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Balanced });
    // The first to settle wins. A rejection has become a result by then, so the race does not
    // reject. With a duration of 10,000, a position found after 12 seconds is dropped.
    const result = await Promise.race([fix.then(foundAt, failedWith), timeout.over]);
    timeout.clear();
    return result;
  },

  watch: ({ distanceFilter, fastestInterval }, onUpdate) => {
    let isStopped = false;
    const tellFailure = async (error: unknown) => {
      const result = await failedWith(error);
      // Finding the cause takes time, and the caller may have stopped watching meanwhile.
      if (!isStopped) onUpdate(result);
    };
    const subscription = Location.watchPositionAsync(
      {
        accuracy: Location.Accuracy.Balanced,
        distanceInterval: distanceFilter,
        timeInterval: fastestInterval,
      },
      position => onUpdate(foundAt(position)),
      tellFailure,
    );
    // The start itself can fail, and then the caller hears of it in the same way as of later
    // errors.
    subscription.catch(tellFailure);
    return () => {
      isStopped = true;
      // The caller may stop before the watch has started, so the removal waits for it. A failed
      // start leaves nothing to remove.
      subscription.then(
        started => started.remove(),
        () => undefined,
      );
    };
  },

  requestPermission: async () => {
    // A request that fails counts as a refusal that may be asked again, so it gives 'denied' and
    // not 'never_ask_again'.
    const unanswered = { granted: false, canAskAgain: true };
    const { granted, canAskAgain } = await Location.requestForegroundPermissionsAsync().catch(
      () => unanswered,
    );
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'never_ask_again';
  },

  // An error keeps the caller's fallback on iOS but gives DENIED on Android.
  checkPermission: fallback =>
    Platform.OS === 'ios'
      ? statusOnIos().catch(() => fallback)
      : statusOnAndroid(fallback).catch(() => DENIED),

  areServicesOn: () => Location.hasServicesEnabledAsync().catch(() => true),
};
