/*
 * Reads and writes the user's settings, each group under an address of its own. The load search
 * settings may not exist yet, so their writers take `hasSettings` and either create the record or
 * change it. Homes and page views are first translated into the service's fields, by `homeOf` and
 * `layoutOfPage`. Several reads share the plain settings address and differ in the fields they ask
 * for.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { AppThemeMethod, UIVersion } from '@/util/domain/application';
import { type Geolocation, LocationType } from '@/util/domain/region';
import { type ViewField, WebViewPages } from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';
import { path } from './path';
import { replace } from './replace';

type HomeAddress = { city?: string; state?: string; zipCode?: string };

/** The view of each page, as the service remembers it. */
type UiLayouts = {
  appUiLayout?: ViewField;
  webUiLayout?: ViewField;
  webMyLoadsUiLayout?: ViewField;
  webAvailabilityUiLayout?: ViewField;
  webBrokerUiLayout?: ViewField;
};

/**
 * Every field is optional, because the same type describes the stored record and a change of a
 * single field.
 */
export type LoadSearchSettings = UiLayouts & {
  homeLocationType?: LocationType;
  homeAddress?: HomeAddress;
  homeGeolocation?: Partial<Geolocation> & HomeAddress;
  uiVersion?: UIVersion;
};

export type UserSettingsAnswer = {
  hasCompany?: boolean;
  hasTruck?: boolean;
  emailIsValidated?: boolean;
  /** Seconds. */
  liveLoadRefreshInterval?: number;
};

export type AlertSettingsAnswer = { isSearchAlertsActive?: boolean; searchAlertIntervalInSeconds?: number };

/** How the service follows the truck through this phone. */
export type TruckTracking = { hash: string } & Record<string, unknown>;

export type DeviceSettingAnswer = { mq?: { truckTracking?: TruckTracking } };

/** The company search's view stays in the app: the service has no place for it. */
type StoredViewPage = Exclude<WebViewPages, WebViewPages.CompanySearch>;

/**
 * The `Record` type demands an entry for each stored page, so a new page without one fails to
 * compile. `appUiLayout` is missing here because it belongs to no page.
 */
const layoutOfPage: Record<StoredViewPage, keyof UiLayouts> = {
  [WebViewPages.FindLoads]: 'webUiLayout',
  [WebViewPages.MyLoads]: 'webMyLoadsUiLayout',
  [WebViewPages.LoadAvailability]: 'webAvailabilityUiLayout',
  [WebViewPages.BrokerLoads]: 'webBrokerUiLayout',
};

/**
 * The names have to match `UserSettingsAnswer`: a field added there arrives only once it is
 * requested here.
 */
const USER_FIELDS = 'hasCompany,hasTruck,emailIsValidated,liveLoadRefreshInterval';
const ALERT_FIELDS = 'isSearchAlertsActive,searchAlertIntervalInSeconds';

/** What a home is on the service; nothing for a place that cannot be one. */
export const homeOf = ({
  type,
  city,
  states,
  zipCode,
  latitude,
  longitude,
}: LoadLocation): LoadSearchSettings => {
  // Only the first state counts; a place without states yields undefined.
  const state = states?.[0];
  switch (type) {
    case LocationType.CITY:
      return { homeLocationType: type, homeAddress: { city, state, zipCode: '' } };
    case LocationType.ZIP:
      return { homeLocationType: type, homeAddress: { zipCode, city, state } };
    case LocationType.GEOLOCATION:
      return { homeLocationType: type, homeGeolocation: { latitude, longitude, city, state, zipCode: '' } };
    default:
      return {};
  }
};

/** The user's settings that the service keeps. */
export class SettingsClient extends BaseClient {
  fetchTruckLocatorSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/trucklocator');
  }

  /**
   * A stored record is changed by merge patch, which keeps the fields left out. Otherwise the PUT
   * writes the settings as a whole, so they should be complete.
   */
  updateTruckLocatorSettings$<T extends object>(settings: T, isStoredOnServer: boolean) {
    return isStoredOnServer
      ? this.api.mergePatch$<T>('/settings/trucklocator', settings)
      : this.api.put$<T>('/settings/trucklocator', settings);
  }

  fetchRoutesSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/routes');
  }

  updateRoutesSettings$<T extends object>(settings: T) {
    return this.api.mergePatch$<T>('/settings/routes', settings);
  }

  fetchRateCheckSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/ratecheck');
  }

  /**
   * PUT replaces the whole record, so pass all the settings, not just the changed ones as for
   * `updateRoutesSettings$`.
   */
  updateRateCheckSettings$<T extends object>(settings: T) {
    return this.api.put$<T>('/settings/ratecheck', settings);
  }

  fetchLoadSearchSettings$() {
    return this.api.get$<LoadSearchSettings>('/settings/loadsearch');
  }

  createLoadSearchSettings$(settings: LoadSearchSettings) {
    return this.api.post$<LoadSearchSettings>('/settings/loadsearch', settings);
  }

  /** A home is an address or a position: the one takes the other's place. */
  setHomeLocation$(location: LoadLocation, hasSettings: boolean) {
    const home = homeOf(location);
    // A new record has no earlier home to displace, so `home` is sent as it is, even when it is
    // empty.
    if (!hasSettings) return this.createLoadSearchSettings$(home);
    // For a city this is `homeGeolocation`, and the patch gets three operations: the type, the
    // address and an empty position in place of the old one.
    const other = home.homeAddress ? 'homeGeolocation' : 'homeAddress';
    // The check of the type protects the stored home. For a place that cannot be one, `home` is
    // empty and `other` is "homeAddress", so without the check the patch would blank the address.
    // With it, the list of operations is empty.
    const changes = home.homeLocationType ? { ...home, [other]: {} } : {};
    return this.api.patch$<LoadSearchSettings>('/settings/loadsearch', replace(changes));
  }

  setLoadSearchUiVersion$(uiVersion: UIVersion, hasSettings: boolean) {
    return this.setLoadSearchSettings$({ uiVersion }, hasSettings);
  }

  setUiLayout$(layout: ViewField, hasSettings: boolean, page?: StoredViewPage) {
    // Without a page the layout is stored as the app's own view. The computed key makes a change
    // of just one field, so the other layouts stay.
    return this.setLoadSearchSettings$({ [page ? layoutOfPage[page] : 'appUiLayout']: layout }, hasSettings);
  }

  /**
   * The answer holds what `fields` names, so `mq` is there only if the caller asked for it.
   */
  fetchDeviceSetting$(fields: string) {
    return this.api.get$<DeviceSettingAnswer>('/settings', { fields });
  }

  /**
   * A query passed in replaces the default one whole, its field list included.
   */
  fetchUserSettings(forceRefreshToken = false, query: object = { fields: USER_FIELDS }) {
    return this.api.get$<UserSettingsAnswer>('/settings', query, undefined, {
      forceRefreshToken,
      needsBody: false,
    });
  }

  fetchAlertSettings$(forceRefreshToken = false, query: object = { fields: ALERT_FIELDS }) {
    return this.api.get$<AlertSettingsAnswer>('/settings', query, undefined, { forceRefreshToken });
  }

  setAppTheme$(mainTheme: AppThemeMethod) {
    return this.api.mergePatch$('/settings/theme', { mainTheme });
  }

  fetchAppTheme$() {
    return this.api.get$<{ mainTheme?: string }>('/settings/theme');
  }

  /**
   * The name is encoded into the address, and the setting itself comes wrapped in `value`, which
   * may be absent.
   */
  getSettingByName$<T = unknown>(name: string) {
    return this.api.get$<{ value?: T }>(path`/settings/self/byname/${name}`);
  }

  getDisplayLoadCounterSetting$<T = unknown>() {
    return this.getSettingByName$<T>('client.displaysearchloadcount');
  }

  fetchLoadPostSettings$<T = unknown>() {
    return this.api.get$<T>('/settings/loadposting');
  }

  setLoadPostUiVersion$(uiVersion: UIVersion) {
    return this.api.mergePatch$('/settings/loadposting', { uiVersion });
  }

  /**
   * The caller must know whether a record exists, for instance from `fetchLoadSearchSettings$`:
   * the flag alone decides between changing it and creating it, and nothing here checks it.
   */
  private setLoadSearchSettings$(settings: LoadSearchSettings, hasSettings: boolean) {
    return hasSettings
      ? this.api.mergePatch$<LoadSearchSettings>('/settings/loadsearch', settings)
      : this.createLoadSearchSettings$(settings);
  }
}
