import type { Feature } from '@/store/core/feature';
import { applicationSettingsEffects } from './effects';
import { applicationSettingsReducer, isTheme, isThemeMethod } from './reducer';

export const applicationSettings: Feature = {
  slices: { applicationSettings: applicationSettingsReducer },
  effects: applicationSettingsEffects,
  persist: [
    {
      slice: 'applicationSettings',
      // Whether the app is in front, and what this run has loaded, is known anew at every start.
      fields: [
        'didAcceptDisclaimer',
        'hasEnteredInitialLocation',
        'theme',
        'selectedThemeMethod',
        'locationPrompt',
        'prompts',
        'mqSettings',
      ],
      reconcile: ({ theme, selectedThemeMethod, ...stored }) => ({
        ...stored,
        ...(isTheme(theme) && { theme }),
        ...(isThemeMethod(selectedThemeMethod) && { selectedThemeMethod }),
      }),
    },
  ],
  afterSignOut: { applicationSettings: current => current },
};
