import type { Store } from 'redux';
import { Device } from '@/platform/device';
import type { AppAction, RootState } from '@/store/core/types';
import { updateLocationPermissionStatus } from '@/store/location/actions';
import { checkLocationPermission, isIosLocationServicesEnabled } from '@/store/location/locationManager';
import { NotificationHelper } from '@/store/notifications/notificationHelper';
import {
  saveIdToken,
  sendNotificationStatusToServer,
  updateNotificationPermission,
} from '@/store/status/actions';

type AppStore = Pick<Store<RootState, AppAction>, 'dispatch' | 'getState'>;

/** The user may have changed his mind in the phone's settings. */
export const refreshLocationPermission = async ({ dispatch, getState }: AppStore) => {
  const { isFetching, permissionStatus, isLocationServicesDisabled } = getState().location;
  if (isFetching) return;
  const status = await checkLocationPermission(permissionStatus);
  const areServicesOff = Device.isiOS ? !(await isIosLocationServicesEnabled()) : isLocationServicesDisabled;
  // An answer of the user that came in between is newer.
  if (getState().location.permissionStatus === permissionStatus)
    dispatch(updateLocationPermissionStatus(status, areServicesOff));
};

/** Lets the service know whether notifications reach this phone, and under which address. */
export const refreshNotificationStatus = async ({ dispatch, getState }: AppStore) => {
  const isAllowed = await NotificationHelper.checkNotificationStatus();
  dispatch(updateNotificationPermission(isAllowed));
  if (isAllowed) NotificationHelper.addListenersIfUnset();
  dispatch(saveIdToken(await NotificationHelper.getIdToken()));
  if (getState().authentication.isLoggedIn) dispatch(sendNotificationStatusToServer());
};
