/*
 * Connects the settings actions to the settings client. Each entry names the action that asks, the
 * call to make and the action that reports the result. Plain reads mostly use switchMap, so a
 * newer read replaces one still under way, while writes use concatMap, so they run one after
 * another and none is cancelled. The truck locator entries also read the store, because what they
 * send and report depends on whether the service already holds a record.
 */
import { concatMap, switchMap } from 'rxjs';
import type { ApiResult } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer } from '@/store/core/effects';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import {
  alertSettingsFetched,
  fetchAlertSettings,
  fetchRateCheckSettings,
  fetchRoutesSettings,
  fetchTruckLocatorSettings,
  fetchUserSettings,
  getSystemStatus,
  rateCheckSettingsFetched,
  rateCheckSettingsUpdated,
  routesSettingsFetched,
  truckLocatorSettingsFetched,
  updateRateCheckSettings,
  updateRoutesSettings,
  updateTruckLocatorSettings,
  userSettingsFetched,
} from './actions';
import { defaultTruckLocatorSettings } from './truckLocator';
import type { RoutesSettingsRecord, TruckLocatorRecord, TruckLocatorSettings } from './types';

/**
 * Partial because a stored record may lack fields, and undefined because an answer may have no
 * body.
 */
type LocatorAnswer = ApiResult<Partial<TruckLocatorRecord> | undefined>;

/** Only a 404 says that the service holds no record; any other failure leaves that as it was known. */
const locatorSettingsOf = (result: LocatorAnswer, known?: TruckLocatorSettings): TruckLocatorSettings => {
  // A 404 counts as a success with the defaults as payload and recordOnServer false, which makes
  // the next update send a full record. Stored fields are spread last and so win over the
  // defaults; an answer without a body adds nothing to them.
  if (result.success || result.httpStatus === 404) {
    const stored = result.success ? result.data : undefined;
    return {
      success: true,
      recordOnServer: result.success,
      payload: { ...defaultTruckLocatorSettings, ...stored },
    };
  }
  const settings = keepLastAnswer<Partial<TruckLocatorRecord>>({ success: false, error: result }, known);
  // Before the first answer nothing is known, and the record then counts as absent.
  return { ...settings, recordOnServer: known?.recordOnServer ?? false };
};

export const settingsEffects = ({ clients: { settings: client } }: Services) => [
  answer(
    fetchUserSettings,
    ({ forceRefresh }) => client.fetchUserSettings(forceRefresh),
    userSettingsFetched,
    switchMap,
  ),
  answer(
    fetchAlertSettings,
    ({ forceRefresh }) => client.fetchAlertSettings$(forceRefresh),
    alertSettingsFetched,
    switchMap,
  ),
  answer(
    [fetchRoutesSettings, updateRoutesSettings],
    asked =>
      'settings' in asked
        ? client.updateRoutesSettings$<RoutesSettingsRecord>(asked.settings)
        : client.fetchRoutesSettings$<RoutesSettingsRecord>(),
    (response, asked) => routesSettingsFetched(response, 'settings' in asked ? asked : {}),
    // In order: a value read before a change must not take its place.
    concatMap,
  ),
  answer(getSystemStatus, ({ data }) => client.getSettingByName$<boolean>(data), getSystemStatus.done),
  answer(fetchRateCheckSettings, () => client.fetchRateCheckSettings$(), rateCheckSettingsFetched, switchMap),
  answer(
    updateRateCheckSettings,
    ({ settings }) => client.updateRateCheckSettings$(settings),
    rateCheckSettingsUpdated,
    concatMap,
  ),
  answer(
    fetchTruckLocatorSettings,
    () => client.fetchTruckLocatorSettings$<Partial<TruckLocatorRecord> | undefined>(),
    (_, _asked, result, { settings }) =>
      truckLocatorSettingsFetched(locatorSettingsOf(result, settings.truckLocatorSettings)),
    switchMap,
  ),
  answer(
    updateTruckLocatorSettings,
    ({ settings: changes }, { settings: { truckLocatorSettings: known } }) => {
      // With a record on the server only the changes are sent. Without one the known payload goes
      // along, so a change of one field still sends the others, with the change placed last to
      // win. The flag is passed on as well, so the client can tell the two cases apart.
      const isStored = known?.recordOnServer ?? false;
      const body = isStored ? changes : { ...known?.payload, ...changes };
      return client.updateTruckLocatorSettings$(body, isStored);
    },
    (_, _asked, result, { settings }) =>
      truckLocatorSettingsFetched(locatorSettingsOf(result, settings.truckLocatorSettings)),
    concatMap,
  ),
];
