import type { UIVersion } from '@/util/domain/application';
import type { ViewOption, WebViewPages } from '@/util/domain/view';
import type { LoadLocation } from '@/util/location/types';

export type PageViews = {
  findLoads: ViewOption;
  myLoads: ViewOption;
  loadAvailability: ViewOption;
  brokerLoads: ViewOption;
  companySearch: ViewOption;
};

export type LoadSearchSettingsState = {
  /** The service keeps settings for the user: changes are merged into them. */
  hasSettings: boolean;
  homeLocation?: LoadLocation;
  uiVersion: UIVersion;
  viewOption: PageViews;
  /** Of the load search results: cards or the map. */
  appViewOption: ViewOption;
  previousViewOption?: PageViews;
  lastViewedPage?: WebViewPages;
  isMoreFiltersExpanded: boolean;
  /** The search button tells how many loads match. */
  shouldDisplayLoadCounter?: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    loadSearchSettings: LoadSearchSettingsState;
  }
}
