import type { Store } from 'redux';
import { Device } from '@/platform/device';
import type { AppAction, RootState } from '@/store/core/types';
import { updateLocationPermissionStatus } from '@/store/location/actions';
import { checkLocationPermission, isIosLocationServicesEnabled } from '@/store/location/locationManager';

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
