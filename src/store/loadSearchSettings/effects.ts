/*
 * Turns the settings actions into calls to the settings client and hands each result back as an
 * action for the reducer. A request is paired with the slice as it stands, because hasSettings
 * decides between creating settings and changing them. The four requests in the list share one
 * queue, while the question about the load counter runs apart from it. The reducer takes in the
 * settings that come back whole, so a call that changes one field can refresh the others too.
 */
import { concatMap, EMPTY, mergeMap, of } from 'rxjs';
import { T, t } from '@/i18n/t';
import { homeOf, type LoadSearchSettings } from '@/network/clients/settingsClient';
import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import type { ActionOf } from '@/store/core/actions';
import { answer } from '@/store/core/effects';
import type { Epic } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import { WebViewPages } from '@/util/domain/view';
import * as actions from './actions';
import type { LoadSearchSettingsState } from './types';

const requests = [
  actions.fetchSettings,
  actions.setLocation,
  actions.setViewOption,
  actions.setLoadSearchUiVersion,
];
type Request = ActionOf<(typeof requests)[number]>;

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

/** Creates the settings, or changes them when the service has some that the app does not know of. */
const save$ = (
  { hasSettings }: LoadSearchSettingsState,
  call: (hasSettings: boolean) => ApiResult$<LoadSearchSettings>,
): ApiResult$<LoadSearchSettings> =>
  call(hasSettings).pipe(
    mergeMap(result =>
      !hasSettings && !result.success && result.code === ApiErrorCode.LOAD_SEARCH_SETTINGS_ALREADY_EXIST
        ? call(true)
        : of(result),
    ),
  );

export const loadSearchSettingsEffects = ({ clients }: Services): readonly Epic[] => {
  const client = clients.settings;

  // Tells the requests apart by the fields they carry. A fetch carries none of them and falls
  // through to the last return, so a new request with its own field needs a branch before that.
  const ask$ = (request: Request, settings: LoadSearchSettingsState): ApiResult$<LoadSearchSettings> => {
    // The flag comes in as a parameter rather than from the slice, so that save$ can repeat the
    // same call with true.
    if ('location' in request)
      return save$(settings, hasSettings => client.setHomeLocation$(request.location, hasSettings));
    if ('uiVersion' in request)
      return save$(settings, hasSettings => client.setLoadSearchUiVersion$(request.uiVersion, hasSettings));
    if ('viewOption' in request) {
      const { viewOption, webPage } = request;
      // The company search view lives in the app alone. EMPTY completes without a value, so no
      // answer follows and the queue moves on.
      return viewOption && webPage !== WebViewPages.CompanySearch
        ? save$(settings, hasSettings => client.setUiLayout$(viewOption.field, hasSettings, webPage))
        : EMPTY;
    }
    // A 404 means that the user has no settings yet. The result of creating them then takes the
    // place of the fetched one, and the reducer sees an ordinary fetch.
    return client
      .fetchLoadSearchSettings$()
      .pipe(
        mergeMap(result =>
          result.httpStatus === 404 ? client.createLoadSearchSettings$(settingsFrom(settings)) : of(result),
        ),
      );
  };

  return [
    answer(
      requests,
      (request, { loadSearchSettings }) => ask$(request, loadSearchSettings),
      (response, request) => {
        if (request.type === actions.fetchSettings.type) return actions.loadSettingsFetched(response);
        // A refused view or UI version yields this action alone, without a toast.
        const told = actions.loadSettingsSet(response);
        // The picker has closed by now.
        return !response.success && 'location' in request
          ? [told, displayToast(t(T.common.savedSearches.unableToSave), Date.now())]
          : told;
      },
      // Each answer brings all settings: an older one must not come last.
      concatMap,
    ),
    answer(
      actions.getDisplayLoadCounterSetting,
      () => client.getDisplayLoadCounterSetting$(),
      actions.getDisplayLoadCounterSetting.done,
    ),
  ];
};
