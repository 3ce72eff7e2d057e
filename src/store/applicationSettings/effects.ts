/*
 * Connects the settings actions with the settings service. A refresh fetches the tracking settings
 * whole when none are held, or else asks for their hash and fetches them only if it differs;
 * results return as actions for the reducer. A chosen theme method is sent without using the
 * answer, and getTheme is answered through getTheme.done.
 */
import { ignoreElements, map, mergeMap, type Observable, of } from 'rxjs';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { AppAction } from '@/store/core/types';
import {
  applicationSettingsCheckFailed,
  applicationSettingsLoadedFailure,
  applicationSettingsLoadedSuccess,
  applicationSettingsShouldRefresh,
  applicationSettingsUpToDate,
  getTheme,
  updateAppThemeMethod,
} from './actions';

export const applicationSettingsEffects = ({ clients: { settings: client } }: Services) => {
  const loadDeviceSettings = (): Observable<AppAction> =>
    client
      .fetchDeviceSetting$('mq{truckTracking}')
      .pipe(
        map(result =>
          result.success ? applicationSettingsLoadedSuccess(result.data) : applicationSettingsLoadedFailure(),
        ),
      );

  /** The settings are heavy: they travel only when their hash has changed. */
  const refreshDeviceSettings = (heldHash?: string): Observable<AppAction> =>
    client.fetchDeviceSetting$('mq{truckTracking{hash}}').pipe(
      mergeMap(result => {
        if (!result.success) return of(applicationSettingsCheckFailed());
        // Held 'a' and answered 'a' ends here; answered 'b' leads to a second request for the
        // whole.
        const isUpToDate = result.data.mq?.truckTracking?.hash === heldHash;
        return isUpToDate ? of(applicationSettingsUpToDate()) : loadDeviceSettings();
      }),
    );

  // The choice looks at mqSettings, since the refresh action itself has the reducer set
  // didLoadSettings to false while mqSettings stays.
  return [
    follow(applicationSettingsShouldRefresh, (_, { applicationSettings: { mqSettings: held } }) =>
      held ? refreshDeviceSettings(held.truckTracking?.hash) : loadDeviceSettings(),
    ),
    follow(updateAppThemeMethod, ({ theme }) => client.setAppTheme$(theme).pipe(ignoreElements())),
    answer(getTheme, () => client.fetchAppTheme$(), getTheme.done),
  ];
};
