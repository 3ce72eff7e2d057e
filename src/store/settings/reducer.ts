import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiError } from '@/network/http/types';
import type { ActionOf } from '@/store/core/actions';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { createMergedReducer } from '@/store/core/reducer';
import { ToggleableSystem } from '@/util/domain/application';
import {
  type alertSettingsFetched,
  type rateCheckSettingsFetched,
  type rateCheckSettingsUpdated,
  type routesSettingsFetched,
  SettingsAction as Action,
  systemStatusAction,
  TL_SETTINGS_FETCHED,
  type truckLocatorSettingsFetched,
  type updateWizardSettings,
  type userSettingsFetched,
} from './actions';
import type { SettingsState, UserSettings } from './types';

export const initialState: SettingsState = {
  isLoading: false,
  isLoadingUserSettings: false,
  isLoadingAlertSettings: false,
  systemStatus: {
    [ToggleableSystem.BiddingDisabled]: true,
    [ToggleableSystem.ParadeBiddingDisabled]: true,
  },
  routesUpdate: { isLoading: false },
};

const settingsOfNewUser: UserSettings = { hasCompany: false, hasTruck: false, liveLoadRefreshInterval: 30 };

const unverifiedEmailCodes: readonly (number | undefined)[] = [
  ApiErrorCode.EMAIL_NOT_VERIFIED,
  ApiErrorCode.ACTION_PERMISSION_DENIED,
];
export const saysEmailIsUnverified = ({ code }: ApiError) => unverifiedEmailCodes.includes(code);

const startLoading = (state: SettingsState) => {
  state.isLoading = true;
};

export const settingsReducer = createMergedReducer<SettingsState>(initialState, [
  {
    [Action.FetchUserSettings]: state => {
      state.isLoadingUserSettings = true;
    },
    [Action.UserSettingsFetched]: (state, { response }: ActionOf<typeof userSettingsFetched>) => {
      state.isLoadingUserSettings = false;
      state.userSettingsError = response.success ? undefined : response.error;
      if (response.success) {
        state.userSettings = response.payload ?? settingsOfNewUser;
        state.isEmailVerified = true;
      } else if (saysEmailIsUnverified(response.error)) {
        state.userSettings = undefined;
        state.isEmailVerified = false;
      }
    },
    [Action.UpdateUserSettings]: (state, { settings }: ActionOf<typeof updateWizardSettings>) => {
      state.userSettings = { ...state.userSettings, ...settings };
    },
    [Action.FetchAlertSettings]: state => {
      state.isLoadingAlertSettings = true;
    },
    [Action.AlertSettingsFetched]: (state, { response }: ActionOf<typeof alertSettingsFetched>) => {
      state.isLoadingAlertSettings = false;
      if (response.success) state.alertSettings = response.payload;
    },
    [Action.FetchRoutesSettings]: startLoading,
    [Action.UpdateRoutesSettings]: state => {
      state.isLoading = true;
      state.routesUpdate = { isLoading: true };
    },
    [Action.RoutesSettingsFetched]: (
      state,
      { settings, isUpdate }: ActionOf<typeof routesSettingsFetched>,
    ) => {
      state.isLoading = false;
      state.routesSettings = keepLastAnswer(settings, state.routesSettings);
      if (isUpdate) {
        state.routesUpdate = {
          isLoading: false,
          updatedSuccessfully: settings.success,
          updateTime: Date.now(),
        };
      }
    },
    [Action.FetchRateCheckSettings]: state => {
      state.isLoading = true;
      state.ratecheckSettings = undefined;
    },
    [Action.RateCheckSettingsFetched]: (state, { settings }: ActionOf<typeof rateCheckSettingsFetched>) => {
      state.isLoading = false;
      state.ratecheckSettings = settings;
    },
    [Action.UpdateRateCheckSettings]: state => {
      state.isLoading = true;
      state.ratecheckUpdatedSettings = undefined;
    },
    [Action.RateCheckSettingsUpdated]: (state, { settings }: ActionOf<typeof rateCheckSettingsUpdated>) => {
      state.isLoading = false;
      state.ratecheckUpdatedSettings = settings;
    },
    [Action.FetchTruckLocatorSettings]: startLoading,
    [Action.UpdateTruckLocatorSettings]: startLoading,
    [TL_SETTINGS_FETCHED]: (state, { settings }: ActionOf<typeof truckLocatorSettingsFetched>) => {
      state.isLoading = false;
      state.truckLocatorSettings = settings;
    },
  },
  systemStatusAction.completeCase((state, { response, fetchData }) => {
    const value = response.success ? response.payload?.value : undefined;
    if (typeof value === 'boolean') state.systemStatus[fetchData] = value;
  }),
]);
