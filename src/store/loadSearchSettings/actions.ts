import type { LoadSearchSettings } from '@/network/clients/settingsClient';
import type { ApiError } from '@/network/http/types';
import { type ActionResponse, createApiAction } from '@/store/core/actions';
import type { UIVersion } from '@/util/domain/application';
import type { ViewOption, WebViewPages } from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';

export const FETCH_LOAD_SETTINGS = 'FETCH_LOAD_SETTINGS';
export const LOAD_SEARCH_SETTINGS_FETCHED = 'LOAD_SEARCH_SETTINGS_FETCHED';
export const LOAD_SEARCH_SETTINGS_SET = 'LOAD_SEARCH_SETTINGS_SET';
export const SET_HOME_LOCATION = 'SET_HOME_LOCATION';
export const SET_VIEW_OPTION = 'SET_VIEW_OPTION';
export const SET_MORE_FILTERS_EXPANDED_STATE = 'SET_MORE_FILTERS_EXPANDED_STATE';
export const SET_LOAD_SEARCH_UI_VERSION = 'SET_LOAD_SEARCH_UI_VERSION';
export const SET_LAST_VISITED_PAGE = 'SET_LAST_VISITED_PAGE';

export const fetchSettings = () => ({ type: FETCH_LOAD_SETTINGS });

/** The user's home; it counts once the service has taken it. */
export const setLocation = (location: LoadLocation) => ({ type: SET_HOME_LOCATION, location });

/** Without a page it is the view of the load search results. */
export const setViewOption = (viewOption?: ViewOption, webPage?: WebViewPages) => ({
  type: SET_VIEW_OPTION,
  viewOption,
  webPage,
});

export const setMoreFiltersExpandedState = (isExpanded: boolean) => ({
  type: SET_MORE_FILTERS_EXPANDED_STATE,
  isExpanded,
});

export const setLoadSearchUiVersion = (uiVersion: UIVersion) => ({
  type: SET_LOAD_SEARCH_UI_VERSION,
  uiVersion,
});

export const setLastVisitedPage = (webPage?: WebViewPages) => ({ type: SET_LAST_VISITED_PAGE, webPage });

export const loadSettingsFetched = (response: ActionResponse<LoadSearchSettings | undefined>) => ({
  type: LOAD_SEARCH_SETTINGS_FETCHED,
  response,
});

export const loadSettingsSet = (outcome: { loadSearchSettings?: LoadSearchSettings; error?: ApiError }) => ({
  type: LOAD_SEARCH_SETTINGS_SET,
  ...outcome,
});

export const displayLoadCounter = createApiAction<{ value?: unknown } | undefined>(
  'GET_DISPLAY_LOAD_COUNTER_SETTING',
);
export const getDisplayLoadCounterSetting = () => displayLoadCounter.fetchAction();
