/*
 * Defines the messages by which screens, effects and reducer deal with the user's profile, alerts,
 * own record and maintenance notice. A request goes to the effects, which answer with the matching
 * result action for the reducer; the unread count and the last seen version go to the reducer
 * without a service call.
 */
import type { UserAlertsAnswer } from '@/network/clients/userClient';
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { UserProfile } from '@/util/domain/application';
import type { MaintenanceMessage, UserInfo } from './types';

/** Answered from the store when the profile is known, unless a refresh is forced. */
export const fetchUser = action('FETCH_USER', (redirectOnAuthentication = true, forceRefresh = false) => ({
  redirectOnAuthentication,
  forceRefresh,
}));
/**
 * Also sent when the profile came from the store, so the loading flag that the request raised is
 * lowered in that case too.
 */
export const fetchUserFulfilled = action('FETCH_USER_FULFILLED', (profile: ActionResponse<UserProfile>) => ({
  profile,
}));

export const fetchUserAlerts = action('USER_ALERTS');
export const fetchUserAlertsFulfilled = action(
  'USER_ALERTS_FULFILLED',
  (userAlerts: ActionResponse<UserAlertsAnswer>) => ({ userAlerts }),
);

/**
 * Corrects the count within alerts that were loaded before; without them the reducer ignores it.
 */
export const fetchUserInboxMessageUpdated = action('USER_INBOX_UPDATED', (inboxUnreadCount: number) => ({
  inboxUnreadCount,
}));

/** `key` names the screen that saves. */
export const updateUserInfo = action('UPDATE_USER', (userInfo: UserInfo, key?: string) => ({
  userInfo,
  key,
}));
/**
 * The second argument is the `updateUserInfo` action being answered. Its `key` becomes the id of
 * the outcome, by which the reducer tells whether the answer belongs to the latest save.
 */
export const userUpdated = action(
  'USER_UPDATED',
  (response: ActionResponse<Partial<UserProfile> | undefined>, { key }: { key?: string }) => ({
    response,
    outcome: outcomeOf(response, key),
  }),
);

export const fetchMaintenancePopupSettings = action('FETCH_MAINTENANCE_SETTING');
/**
 * The answer may be empty, in which case no message is kept.
 */
export const maintenancePopupSettingsUpdated = action(
  'UPDATE_MAINTENANCE_SETTING',
  (response: ActionResponse<{ value?: MaintenanceMessage } | undefined>) => ({ response }),
);

/** The user has seen this maintenance message. */
export const updateLastId = action('UPDATE_LAST_ID', (lastMaintenanceIdVersion: number) => ({
  lastMaintenanceIdVersion,
}));
