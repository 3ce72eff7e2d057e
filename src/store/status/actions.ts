import type { VersionAnswer } from '@/network/clients/mobileStateClient';
import type { ActionResponse } from '@/store/core/actions';
import type { ApplicationStatusState, StartupNotification } from './types';

export enum StatusAction {
  CheckVersion = 'APPLICATION_CHECK_VERSION',
  VersionChecked = 'APPLICATION_VERSION_CHECKED',
  ServerDown = 'SERVER_DOWN',
  SendNotificationStatus = 'SEND_NOTIFICATION_STATUS_TO_SERVER',
  NotificationStatusSent = 'UPDATE_NOTIFICATION_STATUS_RESPONSE',
  SendLocationStatus = 'SEND_LOCATION_STATUS_TO_SERVER',
  GetLocationStatus = 'GET_LOCATIONS_STATUS_FROM_SERVER',
  LocationStatusFetched = 'LOCATION_STATUS_FETCHED',
  SaveDevice = 'SAVE_DEVICE',
  SaveToken = 'SAVE_NOTIFICATION_TOKEN',
  UpdateNotificationPermission = 'UPDATE_NOTIFICATION_PERMISSION',
  SetVerifiedLoginEmail = 'SET_VERIFIED_LOGIN_EMAIL',
  ClearVerifiedLoginEmail = 'CLEAR_VERIFIED_LOGIN_EMAIL',
  SetStartupNotification = 'SET_STARTUP_NOTIFICATION',
  ClearStartupNotification = 'CLEAR_STARTUP_NOTIFICATION',
  ClearNewVersion = 'CLEAR_NEW_VERSION_AVAILABLE',
  PostLoginTasksComplete = 'SET_POST_LOGIN_TASKS_COMPLETE',
}

export const checkApplicationVersion = () => ({ type: StatusAction.CheckVersion });

export const applicationVersionChecked = (response: ActionResponse<VersionAnswer | undefined>) => ({
  type: StatusAction.VersionChecked,
  response,
});

export const setServerStatusDown = () => ({ type: StatusAction.ServerDown });

export const sendNotificationStatusToServer = () => ({ type: StatusAction.SendNotificationStatus });

export const sendLocationStatusToServer = () => ({ type: StatusAction.SendLocationStatus });

export const getLocationsStatus = () => ({ type: StatusAction.GetLocationStatus });

export const saveDevice = (device: ApplicationStatusState['device']) => ({
  type: StatusAction.SaveDevice,
  device,
});

/** The address that push notifications are sent to. */
export const saveIdToken = (token: string | undefined) => ({ type: StatusAction.SaveToken, token });

export const updateNotificationPermission = (hasNotificationPermission: boolean) => ({
  type: StatusAction.UpdateNotificationPermission,
  hasNotificationPermission,
});

export const setVerifiedLoginEmail = (email: string) => ({
  type: StatusAction.SetVerifiedLoginEmail,
  email,
});

export const clearVerifiedLoginEmail = () => ({ type: StatusAction.ClearVerifiedLoginEmail });

export const setStartupNotification = (startupNotification: StartupNotification) => ({
  type: StatusAction.SetStartupNotification,
  startupNotification,
});

export const clearStartupNotification = () => ({ type: StatusAction.ClearStartupNotification });

export const clearIsNewVersionAvailable = () => ({ type: StatusAction.ClearNewVersion });

export const setPostLoginTasksAsComplete = () => ({ type: StatusAction.PostLoginTasksComplete });
