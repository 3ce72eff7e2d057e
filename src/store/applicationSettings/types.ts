import type { TruckTracking } from '@/network/clients/settingsClient';
import type { AppTheme, AppThemeMethod } from '@/util/domain/application';

export type LocationPromptState = {
  isPrompt3DismissVisible: boolean;
  isPrompt3Disabled: boolean;
  mostRecentLocationPrompt: number;
  lastLocationPromptDate?: string;
  wasLocationPermissionEverAllowed: boolean;
};

/** Prompts that are still to be shown once. */
export type PromptsState = { afterCallPrompt: boolean; fuelAdvancePrompt: boolean };

export type DeviceSettings = { truckTracking?: TruckTracking };

/** What the app remembers about itself on this phone, whoever is signed in. */
export type ApplicationSettingsState = {
  didAcceptDisclaimer: boolean;
  /** The device settings are known for this run. */
  didLoadSettings: boolean;
  hasEnteredInitialLocation: boolean;
  isApplicationActive: boolean;
  theme: AppTheme;
  selectedThemeMethod: AppThemeMethod;
  isThemeLoaded: boolean;
  locationPrompt: LocationPromptState;
  prompts: PromptsState;
  mqSettings?: DeviceSettings;
};

declare module '@/store/core/types' {
  interface RootState {
    applicationSettings: ApplicationSettingsState;
  }
}
