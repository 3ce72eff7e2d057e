/*
 * Holds the app's settings and changes them in answer to actions, among them those with which the
 * effects report results. For device settings, mqSettings is the data held and didLoadSettings
 * tells whether this run has settled it; for the theme, selectedThemeMethod is the choice, theme
 * the look, and isThemeLoaded whether the question is settled. The guards for theme values also
 * serve the restoring of stored state.
 */
import { AppState } from 'react-native';
import { createReducer } from '@/store/core/reducer';
import { AppTheme, AppThemeMethod } from '@/util/domain/application';
import {
  applicationSettingsCheckFailed,
  applicationSettingsLoadedFailure,
  applicationSettingsLoadedSuccess,
  applicationSettingsShouldRefresh,
  applicationSettingsUpToDate,
  applicationStateChanged,
  disclaimerAccepted,
  getTheme,
  initialLocationGiven,
  setAppThemeLoaded,
  setIOSLocationPromptDismissSettings,
  updateAppTheme,
  updateAppThemeMethod,
  updatePromptsState,
} from './actions';
import type { ApplicationSettingsState } from './types';

/**
 * currentState is read once, when the module loads; later changes come through
 * applicationStateChanged.
 */
const initialState = (): ApplicationSettingsState => ({
  didAcceptDisclaimer: false,
  didLoadSettings: false,
  hasEnteredInitialLocation: false,
  isApplicationActive: AppState.currentState === 'active',
  theme: AppTheme.Light,
  selectedThemeMethod: AppThemeMethod.USER_LIGHT,
  isThemeLoaded: false,
  locationPrompt: {
    isPrompt3DismissVisible: false,
    isPrompt3Disabled: false,
    mostRecentLocationPrompt: 0,
    wasLocationPermissionEverAllowed: false,
  },
  prompts: { afterCallPrompt: true, fuelAdvancePrompt: true },
});

/**
 * AppThemeMethod.OS has no entry, as it names neither light nor dark; the present theme is then
 * kept.
 */
const themeOf: Partial<Record<string, AppTheme>> = {
  [AppThemeMethod.USER_DARK]: AppTheme.Dark,
  [AppThemeMethod.OS_DARK]: AppTheme.Dark,
  [AppThemeMethod.USER_LIGHT]: AppTheme.Light,
  [AppThemeMethod.OS_LIGHT]: AppTheme.Light,
};

export const isTheme = (value: unknown): value is AppTheme =>
  Object.values<unknown>(AppTheme).includes(value);

export const isThemeMethod = (value: unknown): value is AppThemeMethod =>
  Object.values<unknown>(AppThemeMethod).includes(value);

export const applicationSettingsReducer = createReducer<ApplicationSettingsState>(initialState(), on => {
  on(disclaimerAccepted, state => {
    state.didAcceptDisclaimer = true;
  });
  on(initialLocationGiven, state => {
    state.hasEnteredInitialLocation = true;
  });
  on(applicationSettingsShouldRefresh, state => {
    state.didLoadSettings = false;
  });
  on(applicationSettingsLoadedSuccess, (state, { payload }) => {
    state.mqSettings = payload;
    state.didLoadSettings = true;
  });
  // With mqSettings gone, the next refresh fetches everything instead of asking for a hash.
  on(applicationSettingsLoadedFailure, state => {
    state.mqSettings = undefined;
    state.didLoadSettings = false;
  });
  // A failed check counts as loaded too, because the held settings stay in use.
  on([applicationSettingsUpToDate, applicationSettingsCheckFailed], state => {
    state.didLoadSettings = true;
  });
  on(applicationStateChanged, (state, { payload }) => {
    state.isApplicationActive = payload === 'active';
  });
  on(updateAppTheme, (state, { theme }) => {
    state.theme = theme;
  });
  // theme itself is not touched here; updateAppTheme sets it.
  on(updateAppThemeMethod, (state, { theme }) => {
    state.selectedThemeMethod = theme;
  });
  on(updatePromptsState, (state, { update }) => {
    Object.assign(state.prompts, update);
  });
  // type must be left out, or Object.assign would write it into locationPrompt.
  on(setIOSLocationPromptDismissSettings, (state, { type: _, ...fields }) => {
    Object.assign(state.locationPrompt, fields);
  });
  on(getTheme, state => {
    state.isThemeLoaded = false;
  });
  // The flag is taken over as it is: true means loaded, whatever its name says, and sign-out sends
  // false.
  on(setAppThemeLoaded, (state, { data }) => {
    state.isThemeLoaded = data.isThemeLoading;
  });
  on(getTheme.done, (state, { response }) => {
    // A failure settles the question too, and the present theme stays.
    state.isThemeLoaded = true;
    // This is false after a failure and undefined without a payload; the guard turns both away.
    const method = response.success && response.payload?.mainTheme;
    if (!isThemeMethod(method)) return;
    state.selectedThemeMethod = method;
    state.theme = themeOf[method] ?? state.theme;
  });
});
