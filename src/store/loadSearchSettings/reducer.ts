/*
 * Keeps what the app knows of the user's load search settings. Settings from the service, whether
 * fetched or returned after a change, go through the same function, which translates the home and
 * checks each view against those its page offers. A view chosen by the user is stored at once,
 * before the service answers. The last page, the expanded filters and the load counter are set by
 * their own actions and are not touched by such an answer.
 */
import type { LoadSearchSettings } from '@/network/clients/settingsClient';
import { createReducer } from '@/store/core/reducer';
import { UIVersion } from '@/util/domain/application';
import { LocationType } from '@/util/domain/region';
import {
  CardView,
  KeysView,
  KeysViewWithoutMap,
  KeysWithoutList,
  ListView,
  type ViewField,
  type ViewOption,
  WebViewPages,
} from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';
import * as actions from './actions';
import type { LoadSearchSettingsState, PageViews } from './types';

/**
 * Also the source of the fallback views in knownViews, and of what a user without settings is
 * given on the service.
 */
const initialState: LoadSearchSettingsState = {
  hasSettings: false,
  uiVersion: UIVersion.newNoSwitch,
  viewOption: {
    findLoads: ListView,
    myLoads: CardView,
    loadAvailability: CardView,
    brokerLoads: ListView,
    companySearch: CardView,
  },
  appViewOption: CardView,
  isMoreFiltersExpanded: false,
};

/** A view that this version does not offer gives way to the usual one. */
export const knownViews = ({ viewOption = initialState.viewOption }: Partial<LoadSearchSettingsState>) => ({
  viewOption: Object.fromEntries(
    Object.entries(initialState.viewOption).map(([page, usual]) => [
      page,
      viewOf(viewOption[page as keyof PageViews]?.field, KeysView, usual),
    ]),
  ) as PageViews,
});

const entryOfPage: Record<WebViewPages, keyof PageViews> = {
  [WebViewPages.FindLoads]: 'findLoads',
  [WebViewPages.MyLoads]: 'myLoads',
  [WebViewPages.LoadAvailability]: 'loadAvailability',
  [WebViewPages.BrokerLoads]: 'brokerLoads',
  [WebViewPages.CompanySearch]: 'companySearch',
};

/**
 * Looks a view up by its field and returns the offered object itself. A missing field matches
 * nothing and gives the fallback: Map among views without a map, with ListView as fallback, gives
 * ListView.
 */
const viewOf = (field: ViewField | undefined, offered: readonly ViewOption[], otherwise: ViewOption) =>
  offered.find(view => view.field === field) ?? otherwise;

/**
 * The type decides which part must be there: an address for a city or a zip code, a position for a
 * geolocation. Without that part, or with another type, there is no home.
 */
const homeFrom = ({
  homeLocationType: type,
  homeAddress,
  homeGeolocation,
}: LoadSearchSettings): LoadLocation | undefined => {
  switch (type) {
    case LocationType.CITY:
      return homeAddress && { type, city: homeAddress.city, states: [homeAddress.state ?? ''] };
    case LocationType.ZIP: {
      if (!homeAddress) return undefined;
      const { zipCode = '', city, state = '' } = homeAddress;
      return { type, zipCode, city, states: [state] };
    }
    case LocationType.GEOLOCATION: {
      if (!homeGeolocation) return undefined;
      const { latitude, longitude } = homeGeolocation;
      // Other clients write the place beside the position.
      const { city = '', state = '' } = homeGeolocation.city ? homeGeolocation : (homeAddress ?? {});
      // The city decides where both names come from. A position without a city, beside an address
      // of Dallas, TX, gives city Dallas and states ['TX']; without either the names are empty,
      // but the position still counts.
      return { type, latitude, longitude, city, states: [state] };
    }
    default:
      return undefined;
  }
};

const apply = (state: LoadSearchSettingsState, settings: LoadSearchSettings) => {
  const { viewOption } = state;
  state.hasSettings = true;
  // Unlike the UI version below, a home that the answer lacks is cleared, not kept.
  state.homeLocation = homeFrom(settings);
  state.uiVersion = settings.uiVersion ?? state.uiVersion;
  state.previousViewOption = viewOption;
  // Built from the answer and not from the views before it: a layout that is absent or not offered
  // goes back to the page's usual view. The company search has no field on the service and is
  // carried over.
  state.viewOption = {
    findLoads: viewOf(settings.webUiLayout, KeysView, ListView),
    myLoads: viewOf(settings.webMyLoadsUiLayout, KeysView, CardView),
    loadAvailability: viewOf(settings.webAvailabilityUiLayout, KeysView, CardView),
    brokerLoads: viewOf(settings.webBrokerUiLayout, KeysViewWithoutMap, ListView),
    companySearch: viewOption.companySearch,
  };
  state.appViewOption = viewOf(settings.appUiLayout, KeysWithoutList, CardView);
};

export const loadSearchSettingsReducer = createReducer<LoadSearchSettingsState>(initialState, on => {
  on(actions.loadSettingsFetched, (state, { response }) => {
    // A success may come without a payload; then hasSettings stays as it was.
    if (response.success && response.payload) apply(state, response.payload);
  });
  on(actions.loadSettingsSet, (state, { loadSearchSettings }) => {
    if (loadSearchSettings) apply(state, loadSearchSettings);
  });
  on(actions.setViewOption, (state, { viewOption, webPage }) => {
    if (!viewOption) return;
    // Without a page the choice belongs to the app's own results, and the views by page stay
    // untouched.
    if (!webPage) {
      state.appViewOption = viewOption;
      return;
    }
    state.previousViewOption = state.viewOption;
    // A new object is needed here: changing the entry in place would change the previous views
    // too, as both fields would hold the same object.
    state.viewOption = { ...state.viewOption, [entryOfPage[webPage]]: viewOption };
  });
  on(actions.setLastVisitedPage, (state, { webPage }) => {
    if (webPage) state.lastViewedPage = webPage;
  });
  on(actions.setMoreFiltersExpandedState, (state, { isExpanded }) => {
    state.isMoreFiltersExpanded = isExpanded;
  });
  on(actions.getDisplayLoadCounterSetting.done, (state, { response }) => {
    // A failed answer leaves the earlier value, while a success without a value turns the counter
    // off.
    if (response.success) state.shouldDisplayLoadCounter = Boolean(response.payload?.value);
  });
});
