/*
 * Turns the status actions into service calls and dispatches each result as the matching answer
 * action. The version check goes through the open clients, the others through the regular ones.
 * Device, permission and location are taken from the store rather than from the action, so a
 * report reflects the state at that time.
 */
import { mergeMap, of } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiResult } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import {
  applicationVersionChecked,
  checkApplicationVersion,
  getLocationsStatus,
  locationStatusFetched,
  notificationStatusSent,
  sendLocationStatusToServer,
  sendNotificationStatusToServer,
} from './actions';

/** The service has never heard of this device. */
const isUnknownDevice = (result: ApiResult) =>
  !result.success && result.code === ApiErrorCode.PUSH_NOTIFICATION_TOKEN_NOT_FOUND;

/**
 * The notification status is first sent as an update by PUT. If the service answers that it does
 * not know the token, the same data is sent once more by POST, and that second result is reported
 * whatever it is. Any other result of the PUT passes through unchanged.
 */
export const statusEffects = ({ clients: { mobileState: client }, openClients }: Services) => [
  // Asked before anybody has signed in.
  answer(
    checkApplicationVersion,
    () => openClients.mobileState.checkAppVersion$(),
    applicationVersionChecked,
  ),
  answer(
    sendNotificationStatusToServer,
    (_, { status: { device, hasNotificationPermission } }) =>
      client
        .putNotificationStatus$(device, hasNotificationPermission)
        .pipe(
          mergeMap(result =>
            isUnknownDevice(result)
              ? client.postNotificationStatus$(device, hasNotificationPermission)
              : of(result),
          ),
        ),
    notificationStatusSent,
  ),
  answer(
    sendLocationStatusToServer,
    (_, { location: { permissionStatus, isLocationServicesDisabled } }) =>
      client.patchLocationsStatus$(permissionStatus, isLocationServicesDisabled),
    locationStatusFetched,
  ),
  answer(getLocationsStatus, () => client.getLocationsStatus$(), locationStatusFetched),
];
