/*
 * Keeps what is known about the phone's position: the permission, the state of the services, the
 * watch and the latest place. A request only raises flags. Its answer lowers them and, whether it
 * succeeded or not, goes through `learnFrom`, since an attempt to find the position also says
 * something about the permission.
 */
import { createReducer } from '@/store/core/reducer';
import { LocationPermissionStatus } from '@/util/domain/region';
import {
  fetchLocation,
  fetchReverseGeolocation,
  locationFetched,
  locationUpdated,
  reverseGeolocationFetched,
  stopWatchLocation,
  updateLocationPermissionStatus,
  watchLocation,
} from './actions';
import { areServicesDisabledAfter, permissionAfter } from './permission';
import { type LocationResponse, type LocationState, WatchStatus } from './types';

const initialState: LocationState = {
  permissionStatus: LocationPermissionStatus.WAITING_FOR_USER,
  watchStatus: WatchStatus.Stopped,
  isFetching: false,
  isLocationServicesDisabled: false,
  reverseGeolocation: { isFetching: false, shouldDisplayError: false },
};

/**
 * The old values go in because some answers decide nothing: a failure on iOS leaves the permission
 * as it was, while the cause 'denied' on Android turns it into DENIED.
 */
const learnFrom = (response: LocationResponse, state: LocationState) => {
  state.permissionStatus = permissionAfter(response, state.permissionStatus);
  state.isLocationServicesDisabled = areServicesDisabledAfter(response, state.isLocationServicesDisabled);
};

export const locationReducer = createReducer<LocationState>(initialState, on => {
  on(fetchLocation, state => {
    state.isFetching = true;
  });
  on(locationFetched, (state, { response }) => {
    state.isFetching = false;
    learnFrom(response, state);
    // A failure also drops the position found earlier.
    state.location = response.success ? response.payload : undefined;
  });
  on(fetchReverseGeolocation, state => {
    state.isFetching = true;
    state.reverseGeolocation.isFetching = true;
    state.reverseGeolocation.shouldDisplayError = false;
  });
  on(reverseGeolocationFetched, (state, { response }) => {
    state.isFetching = false;
    learnFrom(response, state);
    const location = response.success ? response.payload : undefined;
    state.reverseGeolocation = { isFetching: false, shouldDisplayError: !response.success, location };
    // Zero is a valid coordinate, hence the comparison with undefined. Without both numbers the
    // earlier position stays, even after a failure, unlike in `locationFetched`.
    if (location?.latitude !== undefined && location.longitude !== undefined)
      state.location = { latitude: location.latitude, longitude: location.longitude };
  });
  on(updateLocationPermissionStatus, (state, { permissionStatus, isLocationServicesDisabled }) => {
    state.permissionStatus = permissionStatus;
    state.isLocationServicesDisabled = isLocationServicesDisabled;
  });
  on(watchLocation, state => {
    state.watchStatus = WatchStatus.InProgress;
  });
  on(stopWatchLocation, state => {
    state.watchStatus = WatchStatus.Stopped;
  });
  on(locationUpdated, (state, { response }) => {
    // One failed update counts as the end of the watch, even after good ones.
    state.watchStatus = response.success ? WatchStatus.Watching : WatchStatus.Stopped;
    learnFrom(response, state);
    state.location = response.success ? response.payload : undefined;
  });
});
