/*
 * Defines the actions through which the app's settings change: disclaimer and first location,
 * device settings, app state, theme and prompts. Besides changing state,
 * applicationSettingsShouldRefresh, updateAppThemeMethod and getTheme start requests in the
 * effects, and the loaded, failed and up-to-date actions bring back how a refresh ended.
 */
import type { DeviceSettingAnswer } from '@/network/clients/settingsClient';
import { action, apiAction } from '@/store/core/actions';
import type { AppTheme, AppThemeMethod } from '@/util/domain/application';
import type { DeviceSettings, LocationPromptState, PromptsState } from './types';

export const disclaimerAccepted = action('DISCLAIMER_ACCEPTED');
export const initialLocationGiven = action('INITIAL_LOCATION_GIVEN');

export const applicationSettingsShouldRefresh = action('APPLICATION_SHOULD_REFRESH_SETTINGS');
/**
 * Without mq the payload is still an object, so the next refresh checks the hash rather than
 * fetching everything.
 */
export const applicationSettingsLoadedSuccess = action(
  'APPLICATION_SETTING_LOADED_SUCCESS',
  ({ mq }: DeviceSettingAnswer) => ({
    payload: { truckTracking: mq?.truckTracking } satisfies DeviceSettings,
  }),
);
export const applicationSettingsLoadedFailure = action('APPLICATION_SETTING_LOADED_FAILURE');
export const applicationSettingsUpToDate = action('APPLICATION_SETTING_HASH_CHECK_UPTODATE');
/**
 * The hash could not be fetched; the held settings stay in use.
 */
export const applicationSettingsCheckFailed = action('APPLICATION_SETTING_HASH_CHECK_FAILURE');

/** Takes the phone's own word for the app's state. */
export const applicationStateChanged = action('APPLICATION_STATE_CHANGED', (payload: string) => ({
  payload,
}));

/**
 * Changes the theme in the store only; updateAppThemeMethod is sent to the service as well.
 */
export const updateAppTheme = action('SET_THEME', (theme: AppTheme) => ({ theme }));
export const updateAppThemeMethod = action('SET_THEME_METHOD', (theme: AppThemeMethod) => ({ theme }));
export const getTheme = apiAction<{ mainTheme?: string } | undefined>('FETCH_THEME');
/** Only marks whether the theme is known: nobody answers it. */
export const setAppThemeLoaded = action('INITIATE.SET_THEME_VALIDITY', (isThemeLoading: boolean) => ({
  data: { isThemeLoading },
}));

export const updatePromptsState = action('UPDATE_PROMPTS_STATE', (update: Partial<PromptsState>) => ({
  update,
}));
/**
 * The fields lie directly on the action beside type, and the reducer takes type out before merging
 * them.
 */
export const setIOSLocationPromptDismissSettings = action(
  'UPDATE_IOS_LOCATION_PROMPTS_SETTINGS',
  (fields: Partial<LocationPromptState>) => fields,
);
