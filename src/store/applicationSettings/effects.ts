import { ignoreElements, map, merge, mergeMap, type Observable, of } from 'rxjs';
import { SettingsClient } from '@/network/clients/settingsClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import type { ActionOf } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import {
  ApplicationSettingsAction as Action,
  applicationSettingsLoadedSuccess,
  fetchTheme,
  type updateAppThemeMethod,
} from './actions';

export const createApplicationSettingsEpic = (standardApiService: ApiFacade): Epic => {
  const client = new SettingsClient(standardApiService);

  const loadDeviceSettings = (): Observable<AppAction> =>
    client
      .fetchDeviceSetting$('mq{truckTracking}')
      .pipe(
        map(result =>
          result.success ? applicationSettingsLoadedSuccess(result.data) : { type: Action.LoadedFailure },
        ),
      );

  return (action$, state$) => {
    const held = () => state$.value.applicationSettings.mqSettings;

    /** The settings are heavy: they travel only when their hash has changed. */
    const refreshDeviceSettings = () =>
      client.fetchDeviceSetting$('mq{truckTracking{hash}}').pipe(
        mergeMap(result => {
          if (!result.success) return of({ type: Action.HashFailure });
          const isUpToDate = result.data.mq?.truckTracking?.hash === held()?.truckTracking?.hash;
          return isUpToDate ? of({ type: Action.HashUpToDate }) : loadDeviceSettings();
        }),
      );

    return merge(
      action$.pipe(
        ofType(Action.ShouldRefresh),
        mergeMap(() => (held() ? refreshDeviceSettings() : loadDeviceSettings())),
      ),
      action$.pipe(
        ofType<ActionOf<typeof updateAppThemeMethod>>(Action.SetThemeMethod),
        mergeMap(({ theme }) => client.setAppTheme$(theme)),
        ignoreElements(),
      ),
      fetchTheme.createEpic$(action$, () => client.fetchAppTheme$()),
    );
  };
};
