import { AppState } from 'react-native';
import type { ActionOf } from '@/store/core/actions';
import { createMergedReducer } from '@/store/core/reducer';
import { AppTheme, AppThemeMethod } from '@/util/domain/application';
import {
  ApplicationSettingsAction as Action,
  type applicationSettingsLoadedSuccess,
  type applicationStateChanged,
  fetchTheme,
  type setIOSLocationPromptDismissSettings,
  setThemeValidity,
  type updateAppTheme,
  type updateAppThemeMethod,
  type updatePromptsState,
} from './actions';
import type { ApplicationSettingsState } from './types';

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

const themeOf: Partial<Record<string, AppTheme>> = {
  [AppThemeMethod.USER_DARK]: AppTheme.Dark,
  [AppThemeMethod.OS_DARK]: AppTheme.Dark,
  [AppThemeMethod.USER_LIGHT]: AppTheme.Light,
  [AppThemeMethod.OS_LIGHT]: AppTheme.Light,
};

const isThemeMethod = (value: unknown): value is AppThemeMethod =>
  Object.values<unknown>(AppThemeMethod).includes(value);

export const applicationSettingsReducer = createMergedReducer<ApplicationSettingsState>(initialState(), [
  {
    [Action.DisclaimerAccepted]: state => {
      state.didAcceptDisclaimer = true;
    },
    [Action.InitialLocationGiven]: state => {
      state.hasEnteredInitialLocation = true;
    },
    [Action.ShouldRefresh]: state => {
      state.didLoadSettings = false;
    },
    [Action.LoadedSuccess]: (state, { payload }: ActionOf<typeof applicationSettingsLoadedSuccess>) => {
      state.mqSettings = payload;
      state.didLoadSettings = true;
    },
    [Action.LoadedFailure]: state => {
      state.mqSettings = undefined;
      state.didLoadSettings = false;
    },
    [Action.HashUpToDate]: state => {
      state.didLoadSettings = true;
    },
    [Action.HashFailure]: state => {
      state.didLoadSettings = true;
    },
    [Action.StateChanged]: (state, { payload }: ActionOf<typeof applicationStateChanged>) => {
      state.isApplicationActive = payload === 'active';
    },
    [Action.SetTheme]: (state, { theme }: ActionOf<typeof updateAppTheme>) => {
      state.theme = theme;
    },
    [Action.SetThemeMethod]: (state, { theme }: ActionOf<typeof updateAppThemeMethod>) => {
      state.selectedThemeMethod = theme;
    },
    [Action.UpdatePrompts]: (state, { update }: ActionOf<typeof updatePromptsState>) => {
      Object.assign(state.prompts, update);
    },
    [Action.UpdateLocationPrompts]: (
      state,
      { type: _, ...fields }: ActionOf<typeof setIOSLocationPromptDismissSettings>,
    ) => {
      Object.assign(state.locationPrompt, fields);
    },
  },
  fetchTheme.initiateCase(state => {
    state.isThemeLoaded = false;
  }),
  setThemeValidity.initiateCase((state, { data }) => {
    state.isThemeLoaded = data.isThemeLoading;
  }),
  fetchTheme.completeCase((state, { response }) => {
    state.isThemeLoaded = true;
    const method = response.success && response.payload?.mainTheme;
    if (!isThemeMethod(method)) return;
    state.selectedThemeMethod = method;
    state.theme = themeOf[method] ?? state.theme;
  }),
]);
