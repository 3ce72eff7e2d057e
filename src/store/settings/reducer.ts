/*
 * Holds the settings fetched from the service, along with loading flags and the outcome of saves.
 * User and alert settings have a loading flag each, while routes, rate check and truck locator
 * share isLoading. Failures are treated differently from one setting to the next: some keep the
 * value held before, while the rate check responses are stored as they came, error included.
 */
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiError } from '@/network/http/types';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { ToggleableSystem } from '@/util/domain/application';
import {
  alertSettingsFetched,
  fetchAlertSettings,
  fetchRateCheckSettings,
  fetchRoutesSettings,
  fetchTruckLocatorSettings,
  fetchUserSettings,
  getSystemStatus,
  rateCheckSettingsFetched,
  rateCheckSettingsUpdated,
  routesSettingsFetched,
  truckLocatorSettingsFetched,
  updateRateCheckSettings,
  updateRoutesSettings,
  updateTruckLocatorSettings,
  updateWizardSettings,
  userSettingsFetched,
} from './actions';
import type { SettingsState, UserSettings } from './types';

/**
 * Both kinds of bidding start as disabled and stay so until the service answers with a clear
 * false.
 */
export const initialState: SettingsState = {
  isLoading: false,
  isLoadingUserSettings: false,
  isLoadingAlertSettings: false,
  systemStatus: {
    [ToggleableSystem.BiddingDisabled]: true,
    [ToggleableSystem.ParadeBiddingDisabled]: true,
  },
};

/**
 * Stands in when the service answers successfully but has no settings for the user.
 */
const settingsOfNewUser: UserSettings = { hasCompany: false, hasTruck: false, liveLoadRefreshInterval: 30 };

/**
 * The element type admits undefined because an error may have no code, and includes would not
 * accept one otherwise.
 */
const unverifiedEmailCodes: readonly (number | undefined)[] = [
  ApiErrorCode.EMAIL_NOT_VERIFIED,
  ApiErrorCode.ACTION_PERMISSION_DENIED,
];
export const saysEmailIsUnverified = ({ code }: ApiError) => unverifiedEmailCodes.includes(code);

export const settingsReducer = createReducer<SettingsState>(initialState, on => {
  on(fetchUserSettings, state => {
    state.isLoadingUserSettings = true;
  });
  // There are three outcomes. A success stores the settings and proves the email verified. An
  // error that points to an unverified email removes them. Any other error is only recorded, so
  // the settings and isEmailVerified from before stay usable.
  on(userSettingsFetched, (state, { response }) => {
    state.isLoadingUserSettings = false;
    state.userSettingsError = response.success ? undefined : response.error;
    if (response.success) {
      state.userSettings = response.payload ?? settingsOfNewUser;
      state.isEmailVerified = true;
    } else if (saysEmailIsUnverified(response.error)) {
      state.userSettings = undefined;
      state.isEmailVerified = false;
    }
  });
  on(updateWizardSettings, (state, { settings }) => {
    // Fields that the onboarding does not mention keep their values.
    state.userSettings = { ...state.userSettings, ...settings };
  });
  on(fetchAlertSettings, state => {
    state.isLoadingAlertSettings = true;
  });
  on(alertSettingsFetched, (state, { response }) => {
    state.isLoadingAlertSettings = false;
    // A failure leaves the earlier alert settings in place.
    if (response.success) state.alertSettings = response.payload;
  });
  on([fetchRoutesSettings, fetchTruckLocatorSettings, updateTruckLocatorSettings], state => {
    state.isLoading = true;
  });
  on(updateRoutesSettings, (state, { key }) => {
    state.isLoading = true;
    state.routesSaved = running(key);
  });
  on(routesSettingsFetched, (state, { settings, outcome }) => {
    state.isLoading = false;
    state.routesSettings = keepLastAnswer(settings, state.routesSettings);
    // A plain fetch has no outcome and leaves routesSaved alone. The ids must match, so that a
    // late answer to one screen's save does not overwrite the state of a save begun since by
    // another.
    if (outcome && state.routesSaved?.id === outcome.id) state.routesSaved = outcome;
  });
  on(fetchRateCheckSettings, state => {
    state.isLoading = true;
    // The old answer is removed at once, so nobody can take it for the result of the new request.
    state.ratecheckSettings = undefined;
  });
  on(rateCheckSettingsFetched, (state, { settings }) => {
    state.isLoading = false;
    state.ratecheckSettings = settings;
  });
  on(updateRateCheckSettings, state => {
    state.isLoading = true;
    state.ratecheckUpdatedSettings = undefined;
  });
  on(rateCheckSettingsUpdated, (state, { settings }) => {
    state.isLoading = false;
    state.ratecheckUpdatedSettings = settings;
  });
  on(truckLocatorSettingsFetched, (state, { settings }) => {
    state.isLoading = false;
    state.truckLocatorSettings = settings;
  });
  on(getSystemStatus.done, (state, { response, fetchData }) => {
    // Only a real boolean replaces the status. The check is on the type and not on truthiness
    // because false is a meaningful answer; a failed or empty one keeps the last known value.
    const value = response.success ? response.payload?.value : undefined;
    if (typeof value === 'boolean') state.systemStatus[fetchData] = value;
  });
});
