import { Device } from '@/platform/device';
import { PositionErrorCode } from '@/platform/position.types';
import { LocationPermissionStatus as Status } from '@/util/domain/region';
import type { LocationResponse, LocationState } from './types';

export const isLocationPermissionDenied = (status: Status) => status === Status.DENIED;
export const isLocationPermissionInAppOnly = (status: Status) => status === Status.ALLOWED_IN_APP;
export const isLocationStatusUnknown = (status: Status) => status === Status.WAITING_FOR_USER;
export const isLocationAccessible = (status: Status, areServicesDisabled: boolean) =>
  !areServicesDisabled && (status === Status.GRANTED || status === Status.ALLOWED_IN_APP);

/** After a final "no", only the phone's settings can change the answer. */
export const canAskForLocation = (status: Status, isiOS = Device.isiOS) =>
  status !== (isiOS ? Status.DENIED : Status.NEVER_ASK_AGAIN_ANDROID);

type Known = Pick<LocationState, 'permissionStatus' | 'isLocationServicesDisabled'>;

/** What brings the user closer to sharing: the system's question, the phone's settings or a word on the services. */
export const wayToShare = (
  { permissionStatus, isLocationServicesDisabled }: Known,
  isiOS = Device.isiOS,
): 'ask' | 'settings' | 'services' => {
  const isUnknown = isLocationStatusUnknown(permissionStatus);
  const wouldBeAsked = isiOS
    ? isUnknown && !isLocationServicesDisabled
    : isUnknown || isLocationPermissionDenied(permissionStatus) || isLocationServicesDisabled;
  if (wouldBeAsked && canAskForLocation(permissionStatus, isiOS)) return 'ask';
  return isiOS && (isUnknown || isLocationServicesDisabled) ? 'services' : 'settings';
};

/** Before this level every grant holds in the background too. */
const ANDROID_10 = 29;

type Phone = Pick<typeof Device, 'isiOS' | 'version'>;

const codeOf = (cause: unknown) =>
  typeof cause === 'object' && cause !== null && 'code' in cause ? cause.code : undefined;

/** What an attempt to find the position says about the permission. A service that stumbles says nothing. */
export const permissionAfter = (
  response: LocationResponse,
  status: Status,
  { isiOS, version }: Phone = Device,
): Status => {
  if (response.success) {
    const isOldAndroid = !isiOS && typeof version === 'number' && version < ANDROID_10;
    return isOldAndroid || status === Status.GRANTED ? Status.GRANTED : Status.ALLOWED_IN_APP;
  }
  const cause = response.error?.cause;
  if (isiOS) return status;
  if (cause === 'never_ask_again') return Status.NEVER_ASK_AGAIN_ANDROID;
  return cause === 'denied' || codeOf(cause) === PositionErrorCode.Refused ? Status.DENIED : status;
};

/** iOS tells by itself when the services are switched off or on. */
export const areServicesDisabledAfter = (
  response: LocationResponse,
  wereDisabled: boolean,
  { isiOS }: Pick<Phone, 'isiOS'> = Device,
): boolean => {
  if (isiOS) return wereDisabled;
  return !response.success && codeOf(response.error?.cause) === PositionErrorCode.ServicesOff;
};
