/*
 * Holds what is known of the signed-in user: profile, roles, alerts, the state of the last save
 * and the maintenance notice. Requests set a running state and their answers settle it. A failed
 * profile or alerts answer leaves the earlier payload in place, so screens can go on showing it
 * beside the error. A successful save is merged into the loaded profile rather than replacing it.
 */
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { UserProfile } from '@/util/domain/application';
import {
  fetchMaintenancePopupSettings,
  fetchUser,
  fetchUserAlertsFulfilled,
  fetchUserFulfilled,
  fetchUserInboxMessageUpdated,
  maintenancePopupSettingsUpdated,
  updateLastId,
  updateUserInfo,
  userUpdated,
} from './actions';
import type { UserState } from './types';

export const initialUserState: UserState = {
  isLoading: false,
  maintenanceSetting: { isLoading: false },
  lastMaintenanceIdVersion: 0,
};

/**
 * `primaryPhone` is taken over from an answer although it is not among the fields that the user
 * can send.
 */
const updatableFields = [
  'firstName',
  'lastName',
  'email',
  'phone',
  'phoneExt',
  'mobile',
  'primaryPhone',
] as const;

/** A member that the answer leaves out is not an emptied one. */
const changesIn = (answer: Partial<UserProfile>): Partial<UserProfile> =>
  Object.fromEntries(
    updatableFields.filter(field => answer[field] !== undefined).map(field => [field, answer[field]]),
  );

export const userReducer = createReducer<UserState>(initialUserState, on => {
  on(fetchUser, state => {
    state.isLoading = true;
  });
  on(fetchUserFulfilled, (state, { profile }) => {
    state.isLoading = false;
    state.profile = keepLastAnswer(profile, state.profile);
    // After a failure the roles stay as they were, in step with the profile that is kept.
    if (profile.success) state.roles = new Set(profile.payload.roles);
  });
  on(fetchUserAlertsFulfilled, (state, { userAlerts }) => {
    state.userAlerts = keepLastAnswer(userAlerts, state.userAlerts);
  });
  on(fetchUserInboxMessageUpdated, (state, { inboxUnreadCount }) => {
    const information = state.userAlerts?.payload;
    // A count alone does not make up alerts, so it is dropped until they have been loaded.
    if (!information) return;
    information.messagesInfo = { ...information.messagesInfo, unreadMessagesCount: inboxUnreadCount };
  });
  on(updateUserInfo, (state, { key }) => {
    state.updated = running(key);
  });
  on(userUpdated, (state, { response, outcome }) => {
    const profile = state.profile?.payload;
    // An answer of `{ lastName: 'Lee' }` changes the last name and leaves the rest. Without a
    // loaded profile there is nothing to merge into, and the outcome below is still recorded.
    if (profile && response.success && response.payload) Object.assign(profile, changesIn(response.payload));
    // If screen A saves and then screen B, the answer to A finds the id of B here and must not end
    // B's running state.
    if (state.updated?.id === outcome.id) state.updated = outcome;
  });
  on(fetchMaintenancePopupSettings, state => {
    // Replaces the whole setting, so an earlier message is gone while the new one loads.
    state.maintenanceSetting = { isLoading: true };
  });
  on(maintenancePopupSettingsUpdated, (state, { response }) => {
    // A failed request ends with no message, unlike the profile, which keeps its last payload.
    state.maintenanceSetting = {
      isLoading: false,
      maintenanceMessage: response.success ? response.payload?.value : undefined,
    };
  });
  on(updateLastId, (state, { lastMaintenanceIdVersion }) => {
    state.lastMaintenanceIdVersion = lastMaintenanceIdVersion;
  });
});
