import type { ActionOf } from '@/store/core/actions';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { createReducer } from '@/store/core/reducer';
import type { UserProfile } from '@/util/domain/application';
import {
  type fetchUserAlertsFulfilled,
  type fetchUserFulfilled,
  type fetchUserInboxMessageUpdated,
  type maintenancePopupSettingsUpdated,
  type updateLastId,
  UserAction as Action,
  type userUpdated,
} from './actions';
import type { UserState } from './types';

export const initialUserState: UserState = {
  isLoading: false,
  update: { isUpdatingInfo: false },
  maintenanceSetting: { isLoading: false },
  lastMaintenanceIdVersion: 0,
};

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

export const userReducer = createReducer<UserState>(initialUserState, {
  [Action.Fetch]: state => {
    state.isLoading = true;
  },
  [Action.Fetched]: (state, { profile }: ActionOf<typeof fetchUserFulfilled>) => {
    state.isLoading = false;
    state.profile = keepLastAnswer(profile, state.profile);
    if (profile.success) state.roles = new Set(profile.payload.roles);
  },
  [Action.AlertsFetched]: (state, { userAlerts }: ActionOf<typeof fetchUserAlertsFulfilled>) => {
    state.userAlerts = keepLastAnswer(userAlerts, state.userAlerts);
  },
  [Action.InboxUpdated]: (state, { inboxUnreadCount }: ActionOf<typeof fetchUserInboxMessageUpdated>) => {
    const information = state.userAlerts?.payload;
    if (!information) return;
    information.messagesInfo = { ...information.messagesInfo, unreadMessagesCount: inboxUnreadCount };
  },
  [Action.Update]: state => {
    state.update = { isUpdatingInfo: true };
  },
  [Action.Updated]: (state, { response }: ActionOf<typeof userUpdated>) => {
    const profile = state.profile?.payload;
    if (profile && response.success && response.payload) Object.assign(profile, changesIn(response.payload));
    state.update = {
      isUpdatingInfo: false,
      updatedSuccessfully: response.success,
      updateTime: Date.now(),
    };
  },
  [Action.FetchMaintenance]: state => {
    state.maintenanceSetting = { isLoading: true };
  },
  [Action.MaintenanceFetched]: (state, { response }: ActionOf<typeof maintenancePopupSettingsUpdated>) => {
    state.maintenanceSetting = {
      isLoading: false,
      maintenanceMessage: response.success ? response.payload?.value : undefined,
    };
  },
  [Action.UpdateLastId]: (state, { lastMaintenanceIdVersion }: ActionOf<typeof updateLastId>) => {
    state.lastMaintenanceIdVersion = lastMaintenanceIdVersion;
  },
});
