import { concatMap, map, merge, switchMap } from 'rxjs';
import { SettingsClient } from '@/network/clients/settingsClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { ApiResult } from '@/network/http/types';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { keepLastAnswer } from '@/store/core/lastAnswer';
import { ofType } from '@/store/core/streams';
import type { Epic } from '@/store/core/types';
import {
  alertSettingsFetched,
  type fetchAlertSettings,
  type fetchUserSettings,
  rateCheckSettingsFetched,
  rateCheckSettingsUpdated,
  routesSettingsFetched,
  SettingsAction as Action,
  systemStatusAction,
  truckLocatorSettingsFetched,
  type updateRateCheckSettings,
  type updateRoutesSettings,
  type updateTruckLocatorSettings,
  userSettingsFetched,
} from './actions';
import { defaultTruckLocatorSettings } from './truckLocator';
import type { RoutesSettingsRecord, TruckLocatorRecord, TruckLocatorSettings } from './types';

type LocatorAnswer = ApiResult<Partial<TruckLocatorRecord> | undefined>;

/** Only a 404 says that the service holds no record; any other failure leaves that as it was known. */
const locatorSettingsOf = (result: LocatorAnswer, known?: TruckLocatorSettings): TruckLocatorSettings => {
  if (result.success || result.httpStatus === 404) {
    const stored = result.success ? result.data : undefined;
    return {
      success: true,
      recordOnServer: result.success,
      payload: { ...defaultTruckLocatorSettings, ...stored },
    };
  }
  const settings = keepLastAnswer<Partial<TruckLocatorRecord>>({ success: false, error: result }, known);
  return { ...settings, recordOnServer: known?.recordOnServer ?? false };
};

export const createSettingsEpic = (standardApiService: ApiFacade): Epic => {
  const client = new SettingsClient(standardApiService);

  return (action$, state$) =>
    merge(
      action$.pipe(
        ofType<ActionOf<typeof fetchUserSettings>>(Action.FetchUserSettings),
        switchMap(({ forceRefresh }) => client.fetchUserSettings(forceRefresh)),
        map(result => userSettingsFetched(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof fetchAlertSettings>>(Action.FetchAlertSettings),
        switchMap(({ forceRefresh }) => client.fetchAlertSettings$(forceRefresh)),
        map(result => alertSettingsFetched(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<{ type: string } & Partial<ActionOf<typeof updateRoutesSettings>>>(
          Action.FetchRoutesSettings,
          Action.UpdateRoutesSettings,
        ),
        // In order: a value read before a change must not take its place.
        concatMap(({ settings }) =>
          (settings
            ? client.updateRoutesSettings$<RoutesSettingsRecord>(settings)
            : client.fetchRoutesSettings$<RoutesSettingsRecord>()
          ).pipe(map(result => routesSettingsFetched(toActionResponse(result), settings !== undefined))),
        ),
      ),
      systemStatusAction.createEpic$(action$, name => client.getSettingByName$<boolean>(name)),
      action$.pipe(
        ofType(Action.FetchRateCheckSettings),
        switchMap(() => client.fetchRateCheckSettings$()),
        map(result => rateCheckSettingsFetched(toActionResponse(result))),
      ),
      action$.pipe(
        ofType<ActionOf<typeof updateRateCheckSettings>>(Action.UpdateRateCheckSettings),
        concatMap(({ settings }) => client.updateRateCheckSettings$(settings)),
        map(result => rateCheckSettingsUpdated(toActionResponse(result))),
      ),
      action$.pipe(
        ofType(Action.FetchTruckLocatorSettings),
        switchMap(() => client.fetchTruckLocatorSettings$<Partial<TruckLocatorRecord> | undefined>()),
        map(result =>
          truckLocatorSettingsFetched(locatorSettingsOf(result, state$.value.settings.truckLocatorSettings)),
        ),
      ),
      action$.pipe(
        ofType<ActionOf<typeof updateTruckLocatorSettings>>(Action.UpdateTruckLocatorSettings),
        concatMap(({ settings }) => {
          const known = state$.value.settings.truckLocatorSettings;
          const isStored = known?.recordOnServer ?? false;
          const body = isStored ? settings : { ...known?.payload, ...settings };
          return client
            .updateTruckLocatorSettings$(body, isStored)
            .pipe(map(result => truckLocatorSettingsFetched(locatorSettingsOf(result, known))));
        }),
      ),
    );
};
