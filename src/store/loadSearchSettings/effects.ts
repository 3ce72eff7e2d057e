import { concatMap, EMPTY, map, mergeMap, type Observable, of } from 'rxjs';
import { T, t } from '@/i18n/t';
import { homeOf, type LoadSearchSettings, SettingsClient } from '@/network/clients/settingsClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiResult$ } from '@/network/http/types';
import { type ActionOf, toActionResponse } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import { WebViewPages } from '@/util/domain/view';
import * as actions from './actions';
import type { LoadSearchSettingsState } from './types';

type Request =
  | ActionOf<typeof actions.fetchSettings>
  | ActionOf<typeof actions.setLocation>
  | ActionOf<typeof actions.setViewOption>
  | ActionOf<typeof actions.setLoadSearchUiVersion>;

/** What a user without settings starts with on the service. */
const settingsFrom = ({
  homeLocation,
  uiVersion,
  viewOption,
}: LoadSearchSettingsState): LoadSearchSettings => ({
  ...(homeLocation && homeOf(homeLocation)),
  uiVersion,
  webUiLayout: viewOption.findLoads.field,
  webAvailabilityUiLayout: viewOption.loadAvailability.field,
  webMyLoadsUiLayout: viewOption.myLoads.field,
  webBrokerUiLayout: viewOption.brokerLoads.field,
});

export const createHomeLocationEpic = (api: ApiFacade): Epic => {
  const client = new SettingsClient(api);

  return (action$, state$) => {
    const settings = () => state$.value.loadSearchSettings;

    const fetch$ = (): Observable<AppAction> =>
      client.fetchLoadSearchSettings$().pipe(
        mergeMap(result =>
          result.httpStatus === 404 ? client.createLoadSearchSettings$(settingsFrom(settings())) : of(result),
        ),
        map(result => actions.loadSettingsFetched(toActionResponse(result))),
      );

    /** Creates the settings, or changes them when the service has some that the app does not know of. */
    const save$ = (call: (hasSettings: boolean) => ApiResult$<LoadSearchSettings>) => {
      const { hasSettings } = settings();
      return call(hasSettings).pipe(
        mergeMap(result =>
          !hasSettings && !result.success && result.code === ApiErrorCode.LOAD_SEARCH_SETTINGS_ALREADY_EXIST
            ? call(true)
            : of(result),
        ),
        map(result =>
          actions.loadSettingsSet(result.success ? { loadSearchSettings: result.data } : { error: result }),
        ),
      );
    };

    const serve$ = (action: Request): Observable<AppAction> => {
      if ('location' in action) {
        return save$(hasSettings => client.setHomeLocation$(action.location, hasSettings)).pipe(
          mergeMap(outcome =>
            // The picker has closed by now.
            outcome.error
              ? [outcome, displayToast(t(T.common.savedSearches.unableToSave), Date.now())]
              : [outcome],
          ),
        );
      }
      if ('uiVersion' in action)
        return save$(hasSettings => client.setLoadSearchUiVersion$(action.uiVersion, hasSettings));
      if ('viewOption' in action) {
        const { viewOption, webPage } = action;
        return viewOption && webPage !== WebViewPages.CompanySearch
          ? save$(hasSettings => client.setUiLayout$(viewOption.field, hasSettings, webPage))
          : EMPTY;
      }
      return fetch$();
    };

    return action$.pipe(
      ofType<Request>(
        actions.FETCH_LOAD_SETTINGS,
        actions.SET_HOME_LOCATION,
        actions.SET_VIEW_OPTION,
        actions.SET_LOAD_SEARCH_UI_VERSION,
      ),
      // Each answer brings all settings: an older one must not come last.
      concatMap(serve$),
    );
  };
};

export const createDisplayLoadCounterEpic = (api: ApiFacade): Epic => {
  const client = new SettingsClient(api);
  return action$ =>
    actions.displayLoadCounter.createEpic$(action$, () => client.getDisplayLoadCounterSetting$());
};
