import { map, mergeMap, of } from 'rxjs';
import { MobileStateClient } from '@/network/clients/mobileStateClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiResult } from '@/network/http/types';
import { simpleApiEpicToAction } from '@/store/core/effects';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import { applicationVersionChecked, StatusAction as Action } from './actions';

/** The service has never heard of this device. */
const isUnknownDevice = (result: ApiResult) =>
  !result.success && result.code === ApiErrorCode.PUSH_NOTIFCATION_TOKEN_NOT_FOUND;

/** `rawService` answers the version check before anybody has signed in. */
export const createApplicationStatusEpic = (
  rawService: ApiFacade,
  standardService: ApiFacade,
): readonly Epic[] => {
  const openClient = new MobileStateClient(rawService);
  const client = new MobileStateClient(standardService);

  const checkVersion: Epic = action$ =>
    simpleApiEpicToAction(
      action$,
      Action.CheckVersion,
      () => openClient.checkAppVersion$(),
      applicationVersionChecked,
    );

  const sendNotificationStatus: Epic = (action$, state$) =>
    action$.pipe(
      ofType(Action.SendNotificationStatus),
      mergeMap(() => {
        const { device, hasNotificationPermission } = state$.value.status;
        return client
          .putNotificationStatus$(device, hasNotificationPermission)
          .pipe(
            mergeMap(result =>
              isUnknownDevice(result)
                ? client.postNotificationStatus$(device, hasNotificationPermission)
                : of(result),
            ),
          );
      }),
      map(response => ({ type: Action.NotificationStatusSent, response })),
    );

  const sendLocationStatus: Epic = (action$, state$) =>
    action$.pipe(
      ofType(Action.SendLocationStatus),
      mergeMap(() => {
        const { permissionStatus, isLocationServicesDisabled } = state$.value.location;
        return client.patchLocationsStatus$(permissionStatus, isLocationServicesDisabled);
      }),
      map(response => ({ type: Action.LocationStatusFetched, response })),
    );

  const fetchLocationStatus: Epic = action$ =>
    simpleApiEpicToAction(
      action$,
      Action.GetLocationStatus,
      () => client.getLocationsStatus$(),
      response => ({ type: Action.LocationStatusFetched, response }),
    );

  return [checkVersion, sendNotificationStatus, sendLocationStatus, fetchLocationStatus];
};
