import type { DeviceSettingAnswer } from '@/network/clients/settingsClient';
import { createApiAction } from '@/store/core/actions';
import type { AppTheme, AppThemeMethod } from '@/util/domain/application';
import type { DeviceSettings, LocationPromptState, PromptsState } from './types';

export enum ApplicationSettingsAction {
  DisclaimerAccepted = 'DISCLAIMER_ACCEPTED',
  InitialLocationGiven = 'INITIAL_LOCATION_GIVEN',
  ShouldRefresh = 'APPLICATION_SHOULD_REFRESH_SETTINGS',
  LoadedSuccess = 'APPLICATION_SETTING_LOADED_SUCCESS',
  LoadedFailure = 'APPLICATION_SETTING_LOADED_FAILURE',
  HashUpToDate = 'APPLICATION_SETTING_HASH_CHECK_UPTODATE',
  HashFailure = 'APPLICATION_SETTING_HASH_CHECK_FAILURE',
  StateChanged = 'APPLICATION_STATE_CHANGED',
  SetTheme = 'SET_THEME',
  SetThemeMethod = 'SET_THEME_METHOD',
  UpdatePrompts = 'UPDATE_PROMPTS_STATE',
  UpdateLocationPrompts = 'UPDATE_IOS_LOCATION_PROMPTS_SETTINGS',
}

export const disclaimerAccepted = () => ({ type: ApplicationSettingsAction.DisclaimerAccepted });

export const initialLocationGiven = () => ({ type: ApplicationSettingsAction.InitialLocationGiven });

export const applicationSettingsShouldRefresh = () => ({ type: ApplicationSettingsAction.ShouldRefresh });

export const applicationSettingsLoadedSuccess = ({ mq }: DeviceSettingAnswer) => ({
  type: ApplicationSettingsAction.LoadedSuccess,
  payload: { truckTracking: mq?.truckTracking } satisfies DeviceSettings,
});

/** Takes the phone's own word for the app's state. */
export const applicationStateChanged = (payload: string) => ({
  type: ApplicationSettingsAction.StateChanged,
  payload,
});

export const updateAppTheme = (theme: AppTheme) => ({ type: ApplicationSettingsAction.SetTheme, theme });

export const updateAppThemeMethod = (theme: AppThemeMethod) => ({
  type: ApplicationSettingsAction.SetThemeMethod,
  theme,
});

export const updatePromptsState = (update: Partial<PromptsState>) => ({
  type: ApplicationSettingsAction.UpdatePrompts,
  update,
});

export const setIOSLocationPromptDismissSettings = (fields: Partial<LocationPromptState>) => ({
  ...fields,
  type: ApplicationSettingsAction.UpdateLocationPrompts,
});

export const fetchTheme = createApiAction<{ mainTheme?: string }>('FETCH_THEME');
export const getTheme = () => fetchTheme.fetchAction();

/** Only marks whether the theme is known: nobody answers it. */
export const setThemeValidity = createApiAction<never, { isThemeLoading: boolean }>('SET_THEME_VALIDITY');
export const setAppThemeLoaded = (isThemeLoading: boolean) =>
  setThemeValidity.fetchAction({ isThemeLoading });
