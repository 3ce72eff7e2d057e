import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { LocationPermissionStatus } from '@/util/domain/region';
import {
  LocationAction as Action,
  type locationFetched,
  type locationUpdated,
  type reverseGeolocationFetched,
  type updateLocationPermissionStatus,
} from './actions';
import { areServicesDisabledAfter, permissionAfter } from './permission';
import { type LocationResponse, type LocationState, WatchStatus } from './types';

const initialState: LocationState = {
  permissionStatus: LocationPermissionStatus.WAITING_FOR_USER,
  watchStatus: WatchStatus.Stoped,
  isFetching: false,
  isLocationServicesDisabled: false,
  reverseGeolocation: { isFetching: false, shouldDisplayError: false },
};

const learnFrom = (response: LocationResponse, state: LocationState) => {
  state.permissionStatus = permissionAfter(response, state.permissionStatus);
  state.isLocationServicesDisabled = areServicesDisabledAfter(response, state.isLocationServicesDisabled);
};

export const locationReducer = createReducer<LocationState>(initialState, {
  [Action.Fetch]: state => {
    state.isFetching = true;
  },
  [Action.Fetched]: (state, { response }: ActionOf<typeof locationFetched>) => {
    state.isFetching = false;
    learnFrom(response, state);
    state.location = response.success ? response.payload : undefined;
  },
  [Action.FetchReverse]: state => {
    state.isFetching = true;
    state.reverseGeolocation.isFetching = true;
    state.reverseGeolocation.shouldDisplayError = false;
  },
  [Action.ReverseFetched]: (state, { response }: ActionOf<typeof reverseGeolocationFetched>) => {
    state.isFetching = false;
    learnFrom(response, state);
    const location = response.success ? response.payload : undefined;
    state.reverseGeolocation = { isFetching: false, shouldDisplayError: !response.success, location };
    if (location?.latitude !== undefined && location.longitude !== undefined)
      state.location = { latitude: location.latitude, longitude: location.longitude };
  },
  [Action.UpdatePermission]: (
    state,
    { permissionStatus, isLocationServicesDisabled }: ActionOf<typeof updateLocationPermissionStatus>,
  ) => {
    state.permissionStatus = permissionStatus;
    state.isLocationServicesDisabled = isLocationServicesDisabled;
  },
  [Action.Watch]: state => {
    state.watchStatus = WatchStatus.InProgress;
  },
  [Action.StopWatch]: state => {
    state.watchStatus = WatchStatus.Stoped;
  },
  [Action.Updated]: (state, { response }: ActionOf<typeof locationUpdated>) => {
    state.watchStatus = response.success ? WatchStatus.Watching : WatchStatus.Stoped;
    learnFrom(response, state);
    state.location = response.success ? response.payload : undefined;
  },
});
