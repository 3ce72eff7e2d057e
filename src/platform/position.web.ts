/*
 * Finds positions through the browser's geolocation and gives them the same shape as on a phone.
 * The browser's error codes 1 to 3 pass through unchanged, because PositionErrorCode uses the same
 * numbers. Permission is read from the browser's permission state; while that is undecided,
 * requestPermission wants a position to make the browser ask.
 */
import { LocationPermissionStatus } from '@/util/domain/region';
import type { PositionResult, PositionSource } from './position.types';

/** A truck moves little in a minute, and the browser answers at once. */
const MAXIMUM_AGE = 60_000;

const found = ({ coords: { latitude, longitude } }: GeolocationPosition): PositionResult => ({
  success: true,
  position: { latitude, longitude },
});

const failed = ({ code, message }: GeolocationPositionError): PositionResult => ({
  success: false,
  error: { code, message },
});

const getCurrent = (timeout: number) =>
  new Promise<PositionResult>(resolve => {
    navigator.geolocation.getCurrentPosition(
      position => resolve(found(position)),
      error => resolve(failed(error)),
      { timeout, maximumAge: MAXIMUM_AGE },
    );
  });

const permissionState = async () => {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state;
  } catch {
    // A browser that cannot answer this query counts as undecided, so requestPermission goes on to
    // try.
    return 'prompt';
  }
};

/** Browsers ask when a position is wanted, so this wants one. */
const askByTrying = async () => {
  const result = await getCurrent(15_000);
  // Only code 1 is a refusal. No position (2) or a timeout after 15 seconds (3) still gives
  // 'granted'.
  if (result.success || result.error.code !== 1) return 'granted';
  // The state is read again after the refusal: if it is not 'denied', the browser may ask another
  // time.
  return (await permissionState()) === 'denied' ? 'never_ask_again' : 'denied';
};

export const positionSource: PositionSource = {
  getCurrent,
  watch: (_options, onUpdate) => {
    const id = navigator.geolocation.watchPosition(
      position => onUpdate(found(position)),
      error => onUpdate(failed(error)),
      { maximumAge: MAXIMUM_AGE },
    );
    return () => navigator.geolocation.clearWatch(id);
  },
  requestPermission: async () => {
    const state = await permissionState();
    if (state === 'granted') return 'granted';
    return state === 'denied' ? 'never_ask_again' : askByTrying();
  },
  // ALLOWED_IN_APP is the most a page can have here; 'denied' and 'prompt' both leave the caller's
  // fallback.
  checkPermission: async fallback =>
    (await permissionState()) === 'granted' ? LocationPermissionStatus.ALLOWED_IN_APP : fallback,
  areServicesOn: async () => true,
};
