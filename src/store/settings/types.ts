import type { AlertSettingsAnswer, UserSettingsAnswer } from '@/network/clients/settingsClient';
import type { ApiError } from '@/network/http/types';
import type { ActionResponse } from '@/store/core/actions';
import type { LastAnswer } from '@/store/core/lastAnswer';
import type { Outcome } from '@/store/core/outcome';
import type { ToggleableSystem } from '@/util/domain/application';
import type { LoadSortCategory } from '@/util/domain/searchRequest';

export type UserSettings = UserSettingsAnswer;

export type AlertSettings = AlertSettingsAnswer;

/** Miles per gallon; the service may add more. */
export type RoutesSettingsRecord = { mpg?: number };

export type RoutesSettings = LastAnswer<RoutesSettingsRecord>;

export type TruckLocatorRecord = {
  loadSortBy: LoadSortCategory;
  loadSortAsc: boolean;
  mapView: boolean;
  loadAlertMessage: string;
  loadWizardStep: number;
  loadWizardCompleted: boolean;
  truckWizardStep: number;
  truckWizardCompleted: boolean;
  radius: number;
  favorite: boolean;
  gpsVerified: boolean;
  onboarded: boolean;
  commonAuthority: boolean;
  contractAuthority: boolean;
};

/** `recordOnServer`: the service holds a record, so changes are merged into it. */
export type TruckLocatorSettings = LastAnswer<Partial<TruckLocatorRecord>> & { recordOnServer: boolean };

export type SettingsState = {
  /** Routes, rate-check or truck-locator settings are on their way. */
  isLoading: boolean;
  isLoadingUserSettings: boolean;
  isLoadingAlertSettings: boolean;
  /** True: the system is switched off. */
  systemStatus: Partial<Record<ToggleableSystem, boolean>>;
  /** Absent until the service has answered; a failed refresh keeps the last answer. */
  userSettings?: UserSettings;
  /** Why the last request of the user settings brought none. It says nothing about the user. */
  userSettingsError?: ApiError;
  /** Absent until the service has decided. */
  isEmailVerified?: boolean;
  alertSettings?: AlertSettings;
  routesSettings?: RoutesSettings;
  /** The last change of the routes settings. */
  routesSaved?: Outcome;
  ratecheckSettings?: ActionResponse;
  ratecheckUpdatedSettings?: ActionResponse;
  truckLocatorSettings?: TruckLocatorSettings;
};

declare module '@/store/core/types' {
  interface RootState {
    settings: SettingsState;
  }
}
