/*
 * Creates the actions about the app's standing with the service: version check, outage, push and
 * location reports, device, sign-in link and startup notification. Requests to the service come as
 * a trigger without data and a second action that carries the response. The effects read what they
 * send from the store, so the device and the permission must be saved before a report is
 * triggered.
 */
import type { VersionAnswer } from '@/network/clients/mobileStateClient';
import { action, type ActionResponse } from '@/store/core/actions';
import type { ApplicationStatusState, StartupNotification } from './types';

export const checkApplicationVersion = action('APPLICATION_CHECK_VERSION');
/**
 * The clock is read here, so the reducer can compare times and still give the same result for the
 * same action.
 */
export const applicationVersionChecked = action(
  'APPLICATION_VERSION_CHECKED',
  (response: ActionResponse<VersionAnswer | undefined>) => ({ response, time: Date.now() }),
);

export const setServerStatusDown = action('SERVER_DOWN');

export const sendNotificationStatusToServer = action('SEND_NOTIFICATION_STATUS_TO_SERVER');
export const notificationStatusSent = action(
  'UPDATE_NOTIFICATION_STATUS_RESPONSE',
  (response: ActionResponse) => ({ response }),
);

export const sendLocationStatusToServer = action('SEND_LOCATION_STATUS_TO_SERVER');
export const getLocationsStatus = action('GET_LOCATIONS_STATUS_FROM_SERVER');
/**
 * Serves as the answer to both the sending and the fetching of the location status.
 */
export const locationStatusFetched = action('LOCATION_STATUS_FETCHED', (response: ActionResponse) => ({
  response,
}));

/**
 * Replaces the whole device record, including a token that was saved earlier; save the token
 * afterwards.
 */
export const saveDevice = action('SAVE_DEVICE', (device: ApplicationStatusState['device']) => ({ device }));
/** The address that push notifications are sent to. */
export const saveIdToken = action('SAVE_NOTIFICATION_TOKEN', (token: string | undefined) => ({ token }));
export const updateNotificationPermission = action(
  'UPDATE_NOTIFICATION_PERMISSION',
  (hasNotificationPermission: boolean) => ({ hasNotificationPermission }),
);

/**
 * The address stays in the state through a sign-out and must be cleared explicitly once it has
 * been used.
 */
export const setVerifiedLoginEmail = action('SET_VERIFIED_LOGIN_EMAIL', (email: string) => ({ email }));
export const clearVerifiedLoginEmail = action('CLEAR_VERIFIED_LOGIN_EMAIL');

export const setStartupNotification = action(
  'SET_STARTUP_NOTIFICATION',
  (startupNotification: StartupNotification) => ({ startupNotification }),
);
export const clearStartupNotification = action('CLEAR_STARTUP_NOTIFICATION');

export const clearIsNewVersionAvailable = action('CLEAR_NEW_VERSION_AVAILABLE');

export const setPostLoginTasksAsComplete = action('SET_POST_LOGIN_TASKS_COMPLETE');
