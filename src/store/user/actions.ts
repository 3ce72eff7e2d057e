import type { UserAlertsAnswer } from '@/network/clients/userClient';
import type { ActionResponse } from '@/store/core/actions';
import type { UserProfile } from '@/util/domain/application';
import type { MaintenanceMessage, UserInfo } from './types';

export enum UserAction {
  Fetch = 'FETCH_USER',
  Fetched = 'FETCH_USER_FULFILLED',
  FetchAlerts = 'USER_ALERTS',
  AlertsFetched = 'USER_ALERTS_FULFILLED',
  InboxUpdated = 'USER_INBOX_UPDATED',
  Update = 'UPDATE_USER',
  Updated = 'USER_UPDATED',
  FetchMaintenance = 'FETCH_MAINTENANCE_SETTING',
  MaintenanceFetched = 'UPDATE_MAINTENANCE_SETTING',
  UpdateLastId = 'UPDATE_LAST_ID',
}

/** Answered from the store when the profile is known, unless a refresh is forced. */
export const fetchUser = (redirectOnAuthentication = true, forceRefresh = false) => ({
  type: UserAction.Fetch,
  redirectOnAuthentication,
  forceRefresh,
});

export const fetchUserFulfilled = (profile: ActionResponse<UserProfile>) => ({
  type: UserAction.Fetched,
  profile,
});

export const fetchUserAlerts = () => ({ type: UserAction.FetchAlerts });

export const fetchUserAlertsFulfilled = (userAlerts: ActionResponse<UserAlertsAnswer>) => ({
  type: UserAction.AlertsFetched,
  userAlerts,
});

export const fetchUserInboxMessageUpdated = (inboxUnreadCount: number) => ({
  type: UserAction.InboxUpdated,
  inboxUnreadCount,
});

export const updateUserInfo = (userInfo: UserInfo) => ({ type: UserAction.Update, userInfo });

export const userUpdated = (response: ActionResponse<Partial<UserProfile> | undefined>) => ({
  type: UserAction.Updated,
  response,
});

export const fetchMaintenancePopupSettings = () => ({ type: UserAction.FetchMaintenance });

export const maintenancePopupSettingsUpdated = (
  response: ActionResponse<{ value?: MaintenanceMessage } | undefined>,
) => ({ type: UserAction.MaintenanceFetched, response });

/** The user has seen this maintenance message. */
export const updateLastId = (lastMaintenanceIdVersion: number) => ({
  type: UserAction.UpdateLastId,
  lastMaintenanceIdVersion,
});
