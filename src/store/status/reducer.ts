/*
 * Records the outcome of the version check together with the device, the permissions and what
 * waits for the user after startup. A check sets `isCheckingVersion` and its answer clears it,
 * then updates the outage flag and, if there is a payload, the verdict on the version. The
 * remaining handlers store or remove single values.
 */
import type { Draft } from 'immer';
import { VersionStatus } from '@/network/clients/mobileStateClient';
import { Device } from '@/platform/device';
import { createReducer } from '@/store/core/reducer';
import { readDate } from '@/util/date/dateTime';
import {
  applicationVersionChecked,
  checkApplicationVersion,
  clearIsNewVersionAvailable,
  clearStartupNotification,
  clearVerifiedLoginEmail,
  saveDevice,
  saveIdToken,
  setPostLoginTasksAsComplete,
  setServerStatusDown,
  setStartupNotification,
  setVerifiedLoginEmail,
  updateNotificationPermission,
} from './actions';
import type { ApplicationStatusState } from './types';

/**
 * Also the basis of the state after a sign-out, which therefore loses the token and the date of
 * the last offer.
 */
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
const offerUpdate = (state: Draft<ApplicationStatusState>, time: number, link?: string) => {
  const { dateOfPrompt } = state;
  // A first warning is offered at once, later ones when a full day has passed since the last
  // offer. After an offer at 9:00, a check at 19:00 gives false and one at 10:00 the next day
  // gives true.
  state.isNewVersionAvailable =
    dateOfPrompt === undefined || !readDate(dateOfPrompt).add(1, 'day').isAfter(time);
  // Leaves the date alone when nothing is offered; otherwise frequent checks would keep pushing
  // the next offer back.
  if (!state.isNewVersionAvailable) return;
  state.dateOfPrompt = time;
  state.updateLink = link;
};

export const applicationStatusReducer = createReducer<ApplicationStatusState>(initialState, on => {
  on(checkApplicationVersion, state => {
    state.isCheckingVersion = true;
  });
  on(applicationVersionChecked, (state, { response, time }) => {
    state.isCheckingVersion = false;
    // Each answer decides this anew, so a flag set by `setServerStatusDown` goes away with
    // anything but a 503, even with a failed connection.
    state.isServerDown = !response.success && response.error.httpStatus === 503;
    // A failure or an empty answer says nothing about the version, so the earlier verdict stands.
    if (!response.success || !response.payload) return;
    const { checkStatus, updateLink } = response.payload;
    // There is no default case: a status word unknown to the app changes nothing.
    switch (checkStatus) {
      case VersionStatus.OK:
        state.isCurrentVersionSupported = true;
        state.isNewVersionAvailable = false;
        break;
      case VersionStatus.WARNING:
        offerUpdate(state, time, updateLink);
        break;
      case VersionStatus.UPDATE:
      case VersionStatus.UNSUPPORTED:
        // Both statuses count as unsupported. The link is overwritten even when the answer has
        // none.
        state.isCurrentVersionSupported = false;
        state.updateLink = updateLink;
        break;
    }
  });
  on(setServerStatusDown, state => {
    state.isServerDown = true;
  });
  on(saveDevice, (state, { device }) => {
    state.device = device;
  });
  on(saveIdToken, (state, { token }) => {
    state.device.token = token;
  });
  on(updateNotificationPermission, (state, { hasNotificationPermission }) => {
    state.hasNotificationPermission = hasNotificationPermission;
  });
  on(setVerifiedLoginEmail, (state, { email }) => {
    state.verifiedLoginEmail = email;
  });
  on(clearVerifiedLoginEmail, state => {
    delete state.verifiedLoginEmail;
  });
  on(setStartupNotification, (state, { startupNotification }) => {
    state.startupNotification = startupNotification;
  });
  on(clearStartupNotification, state => {
    delete state.startupNotification;
  });
  on(clearIsNewVersionAvailable, state => {
    state.isNewVersionAvailable = false;
  });
  on(setPostLoginTasksAsComplete, state => {
    state.hasCompletedPostLoginTasks = true;
  });
});
