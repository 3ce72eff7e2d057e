import type { LoadSearchSettings } from '@/network/clients/settingsClient';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import type { UIVersion } from '@/util/domain/application';
import type { ViewOption, WebViewPages } from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';

export const fetchSettings = action('FETCH_LOAD_SETTINGS');
export const loadSettingsFetched = action(
  'LOAD_SEARCH_SETTINGS_FETCHED',
  (response: ActionResponse<LoadSearchSettings | undefined>) => ({ response }),
);

/** The user's home; it counts once the service has taken it. */
export const setLocation = action('SET_HOME_LOCATION', (location: LoadLocation) => ({ location }));

/** Without a page it is the view of the load search results. */
export const setViewOption = action('SET_VIEW_OPTION', (viewOption?: ViewOption, webPage?: WebViewPages) => ({
  viewOption,
  webPage,
}));

export const setLoadSearchUiVersion = action('SET_LOAD_SEARCH_UI_VERSION', (uiVersion: UIVersion) => ({
  uiVersion,
}));

/** The service has answered to a change of any of these. */
export const loadSettingsSet = action(
  'LOAD_SEARCH_SETTINGS_SET',
  (response: ActionResponse<LoadSearchSettings>) =>
    response.success ? { loadSearchSettings: response.payload } : { error: response.error },
);

export const setMoreFiltersExpandedState = action(
  'SET_MORE_FILTERS_EXPANDED_STATE',
  (isExpanded: boolean) => ({ isExpanded }),
);
export const setLastVisitedPage = action('SET_LAST_VISITED_PAGE', (webPage?: WebViewPages) => ({ webPage }));

export const getDisplayLoadCounterSetting = apiAction<{ value?: unknown } | undefined>(
  'GET_DISPLAY_LOAD_COUNTER_SETTING',
);
