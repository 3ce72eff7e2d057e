import type { Draft } from 'immer';
import { VersionStatus } from '@/network/clients/mobileStateClient';
import { Device } from '@/platform/device';
import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { now, readDate } from '@/util/date/dateTime';
import {
  type applicationVersionChecked,
  type saveDevice,
  type saveIdToken,
  type setStartupNotification,
  type setVerifiedLoginEmail,
  StatusAction as Action,
  type updateNotificationPermission,
} from './actions';
import type { ApplicationStatusState } from './types';

export const initialState: ApplicationStatusState = {
  isCurrentVersionSupported: true,
  isNewVersionAvailable: false,
  isCheckingVersion: false,
  isServerDown: false,
  device: Device,
  hasNotificationPermission: false,
  hasCompletedPostLoginTasks: false,
};

/** An update that need not be made is offered once a day. */
const offerUpdate = (state: Draft<ApplicationStatusState>, link?: string) => {
  const { dateOfPrompt } = state;
  state.isNewVersionAvailable =
    dateOfPrompt === undefined || !readDate(dateOfPrompt).add(1, 'day').isAfter(now());
  if (!state.isNewVersionAvailable) return;
  state.dateOfPrompt = Date.now();
  state.updateLink = link;
};

export const applicationStatusReducer = createReducer<ApplicationStatusState>(initialState, {
  [Action.CheckVersion]: state => {
    state.isCheckingVersion = true;
  },
  [Action.VersionChecked]: (state, { response }: ActionOf<typeof applicationVersionChecked>) => {
    state.isCheckingVersion = false;
    state.isServerDown = !response.success && response.error.httpStatus === 503;
    if (!response.success || !response.payload) return;
    const { checkStatus, updateLink } = response.payload;
    switch (checkStatus) {
      case VersionStatus.OK:
        state.isCurrentVersionSupported = true;
        state.isNewVersionAvailable = false;
        break;
      case VersionStatus.WARNING:
        offerUpdate(state, updateLink);
        break;
      case VersionStatus.UPDATE:
      case VersionStatus.UNSUPPORTED:
        state.isCurrentVersionSupported = false;
        state.updateLink = updateLink;
        break;
    }
  },
  [Action.ServerDown]: state => {
    state.isServerDown = true;
  },
  [Action.SaveDevice]: (state, { device }: ActionOf<typeof saveDevice>) => {
    state.device = device;
  },
  [Action.SaveToken]: (state, { token }: ActionOf<typeof saveIdToken>) => {
    state.device.token = token;
  },
  [Action.UpdateNotificationPermission]: (
    state,
    { hasNotificationPermission }: ActionOf<typeof updateNotificationPermission>,
  ) => {
    state.hasNotificationPermission = hasNotificationPermission;
  },
  [Action.SetVerifiedLoginEmail]: (state, { email }: ActionOf<typeof setVerifiedLoginEmail>) => {
    state.verifiedLoginEmail = email;
  },
  [Action.ClearVerifiedLoginEmail]: state => {
    delete state.verifiedLoginEmail;
  },
  [Action.SetStartupNotification]: (
    state,
    { startupNotification }: ActionOf<typeof setStartupNotification>,
  ) => {
    state.startupNotification = startupNotification;
  },
  [Action.ClearStartupNotification]: state => {
    delete state.startupNotification;
  },
  [Action.ClearNewVersion]: state => {
    state.isNewVersionAvailable = false;
  },
  [Action.PostLoginTasksComplete]: state => {
    state.hasCompletedPostLoginTasks = true;
  },
});
