/*
 * Defines the actions through which settings are read, changed and reported back. Most come in
 * pairs: one asks, and the effects answer it with another that carries the response to the
 * reducer. Responses travel whole, failures included, so that the reducer decides what a failure
 * does to the values it holds.
 */
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { ToggleableSystem } from '@/util/domain/application';
import type {
  AlertSettings,
  RoutesSettingsRecord,
  TruckLocatorRecord,
  TruckLocatorSettings,
  UserSettings,
} from './types';

/** With `forceRefresh` under a new token, which knows of changes to the account. */
export const fetchUserSettings = action('FETCH_USER_SETTINGS', (forceRefresh = false) => ({
  forceRefresh,
}));
/**
 * A success may come without a payload; the reducer then takes the settings of a new user.
 */
export const userSettingsFetched = action(
  'USER_SETTINGS_FETCHED',
  (response: ActionResponse<UserSettings | undefined>) => ({ response }),
);

/** What the onboarding has just brought about; nothing is sent. */
export const updateWizardSettings = action('UPDATE_USER_SETTINGS', (settings: UserSettings) => ({
  settings,
}));

export const fetchAlertSettings = action('FETCH_ALERT_SETTINGS', (forceRefresh = false) => ({
  forceRefresh,
}));
/**
 * The payload may be missing here too, and a success without one clears the alert settings held so
 * far.
 */
export const alertSettingsFetched = action(
  'ALERT_SETTINGS_FETCHED',
  (response: ActionResponse<AlertSettings | undefined>) => ({ response }),
);

export const fetchRoutesSettings = action('FETCH_ROUTES_SETTINGS');
/** `key` names the screen that saves. */
export const updateRoutesSettings = action(
  'UPDATE_ROUTES_SETTINGS',
  (settings: RoutesSettingsRecord, key?: string) => ({ settings, key }),
);
/** Settings that were sent and came back have an outcome too. */
export const routesSettingsFetched = action(
  'ROUTES_SETTINGS_FETCHED',
  (
    settings: ActionResponse<RoutesSettingsRecord>,
    asked: { settings?: RoutesSettingsRecord; key?: string },
  ) => ({ settings, outcome: asked.settings && outcomeOf(settings, asked.key) }),
);

/** Is this system switched off? */
export const getSystemStatus = apiAction<{ value?: boolean } | undefined, ToggleableSystem>(
  'GET_SYSTEM_STATUS',
);

export const fetchRateCheckSettings = action('FETCH_RC_SETTINGS');
/**
 * The payload has no type of its own, so code that reads it must check its shape first.
 */
export const rateCheckSettingsFetched = action('RC_SETTINGS_FETCHED', (settings: ActionResponse) => ({
  settings,
}));

export const updateRateCheckSettings = action('UPDATE_RC_SETTINGS', (settings: object) => ({ settings }));
export const rateCheckSettingsUpdated = action('RC_SETTINGS_UPDATED', (settings: ActionResponse) => ({
  settings,
}));

export const fetchTruckLocatorSettings = action('FETCH_TL_SETTINGS');
/**
 * Takes just the fields that change. The effect adds the rest when the service holds no record
 * yet.
 */
export const updateTruckLocatorSettings = action(
  'UPDATE_TL_SETTINGS',
  (settings: Partial<TruckLocatorRecord>) => ({ settings }),
);
/**
 * Takes finished settings instead of a raw response, because the effect has already merged in the
 * defaults and noted whether a record exists. Reading and updating both end here.
 */
export const truckLocatorSettingsFetched = action(
  'TL_SETTINGS_FETCHED',
  (settings: TruckLocatorSettings) => ({
    settings,
  }),
);
