import type { ActionResponse } from '@/store/core/actions';
import { createApiActionWithFetchData } from '@/store/core/actions';
import type { ToggleableSystem } from '@/util/domain/application';
import type {
  AlertSettings,
  RoutesSettingsRecord,
  TruckLocatorRecord,
  TruckLocatorSettings,
  UserSettings,
} from './types';

export const TL_SETTINGS_FETCHED = 'TL_SETTINGS_FETCHED';

export enum SettingsAction {
  FetchUserSettings = 'FETCH_USER_SETTINGS',
  UserSettingsFetched = 'USER_SETTINGS_FETCHED',
  UpdateUserSettings = 'UPDATE_USER_SETTINGS',
  FetchAlertSettings = 'FETCH_ALERT_SETTINGS',
  AlertSettingsFetched = 'ALERT_SETTINGS_FETCHED',
  FetchRoutesSettings = 'FETCH_ROUTES_SETTINGS',
  UpdateRoutesSettings = 'UPDATE_ROUTES_SETTINGS',
  RoutesSettingsFetched = 'ROUTES_SETTINGS_FETCHED',
  FetchRateCheckSettings = 'FETCH_RC_SETTINGS',
  RateCheckSettingsFetched = 'RC_SETTINGS_FETCHED',
  UpdateRateCheckSettings = 'UPDATE_RC_SETTINGS',
  RateCheckSettingsUpdated = 'RC_SETTINGS_UPDATED',
  FetchTruckLocatorSettings = 'FETCH_TL_SETTINGS',
  UpdateTruckLocatorSettings = 'UPDATE_TL_SETTINGS',
}

/** With `forceRefresh` under a new token, which knows of changes to the account. */
export const fetchUserSettings = (forceRefresh = false) => ({
  type: SettingsAction.FetchUserSettings,
  forceRefresh,
});

export const userSettingsFetched = (response: ActionResponse<UserSettings | undefined>) => ({
  type: SettingsAction.UserSettingsFetched,
  response,
});

/** What the onboarding has just brought about; nothing is sent. */
export const updateWizardSettings = (settings: UserSettings) => ({
  type: SettingsAction.UpdateUserSettings,
  settings,
});

export const fetchAlertSettings = (forceRefresh = false) => ({
  type: SettingsAction.FetchAlertSettings,
  forceRefresh,
});

export const alertSettingsFetched = (response: ActionResponse<AlertSettings | undefined>) => ({
  type: SettingsAction.AlertSettingsFetched,
  response,
});

export const fetchRoutesSettings = () => ({ type: SettingsAction.FetchRoutesSettings });

export const updateRoutesSettings = (settings: RoutesSettingsRecord) => ({
  type: SettingsAction.UpdateRoutesSettings,
  settings,
});

export const routesSettingsFetched = (settings: ActionResponse<RoutesSettingsRecord>, isUpdate: boolean) => ({
  type: SettingsAction.RoutesSettingsFetched,
  settings,
  isUpdate,
});

export const systemStatusAction = createApiActionWithFetchData<
  { value?: boolean } | undefined,
  ToggleableSystem
>('GET_SYSTEM_STATUS');

/** Is this system switched off? */
export const getSystemStatus = (name: ToggleableSystem) => systemStatusAction.fetchAction(name);

export const fetchRateCheckSettings = () => ({ type: SettingsAction.FetchRateCheckSettings });

export const rateCheckSettingsFetched = (settings: ActionResponse) => ({
  type: SettingsAction.RateCheckSettingsFetched,
  settings,
});

export const updateRateCheckSettings = (settings: object) => ({
  type: SettingsAction.UpdateRateCheckSettings,
  settings,
});

export const rateCheckSettingsUpdated = (settings: ActionResponse) => ({
  type: SettingsAction.RateCheckSettingsUpdated,
  settings,
});

export const fetchTruckLocatorSettings = () => ({ type: SettingsAction.FetchTruckLocatorSettings });

export const updateTruckLocatorSettings = (settings: Partial<TruckLocatorRecord>) => ({
  type: SettingsAction.UpdateTruckLocatorSettings,
  settings,
});

export const truckLocatorSettingsFetched = (settings: TruckLocatorSettings) => ({
  type: TL_SETTINGS_FETCHED,
  settings,
});
