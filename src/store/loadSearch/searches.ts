import { companySearchInstance, updateLastSearch, updateListSearch } from '@/store/companySearch/actions';
import type { RootState } from '@/store/core/types';
import { companyMapSearchInstance, mapSearchInstance } from '@/store/mapSearch/actions';
import { companySearchForm, loadSearchForm } from '@/store/searchForm/actions';
import { NavigationRoutes } from '@/wiring/routes';
import * as main from './actions';

/** What the search tab searches. */
export const mainSearch = {
  list: main.loadSearchInstance,
  map: mapSearchInstance,
  form: loadSearchForm,
  updateLastSearch: main.updateLastSearch,
  updateListSearch: main.updateListSearch,
  /** Cards or the map. */
  viewOf: ({ loadSearchSettings }: RootState) => loadSearchSettings.appViewOption,
  datePickerKey: 'DatePicker_newSearchTab',
  routes: {
    /** The date picker keeps the days of the form under this name. */
    form: NavigationRoutes.LoadSearch,
    results: NavigationRoutes.LoadSearchResult,
    filters: NavigationRoutes.LoadSearchFilters,
    view: NavigationRoutes.ViewSelectionScreen,
    loadsOfPin: NavigationRoutes.MapSearchList,
    pickup: NavigationRoutes.PickupLocationPicker,
    dropoff: NavigationRoutes.DropoffLocationPicker,
    tripLength: NavigationRoutes.TripLength,
    trailerType: NavigationRoutes.TrailerType,
    myTruck: NavigationRoutes.MyTruckSelectScreen,
  },
} as const;

/** The loads of one company. */
export const companyLoadSearch = {
  list: companySearchInstance,
  map: companyMapSearchInstance,
  form: companySearchForm,
  updateLastSearch,
  updateListSearch,
  viewOf: ({ loadSearchSettings }: RootState) => loadSearchSettings.viewOption.companySearch,
  datePickerKey: 'DatePicker_companySearch',
  routes: {
    form: NavigationRoutes.CompanyLoadSearch,
    results: NavigationRoutes.CompanyLoadSearchResult,
    filters: NavigationRoutes.CompanySearchFilters,
    view: NavigationRoutes.CompanySearchViewSelectionScreen,
    loadsOfPin: NavigationRoutes.CompanyMapSearchList,
    pickup: NavigationRoutes.CompanySearchPickupLocationPicker,
    dropoff: NavigationRoutes.CompanySearchDropoffLocationPicker,
    tripLength: NavigationRoutes.CompanySearchTripLength,
    trailerType: NavigationRoutes.CompanySearchTrailerType,
    myTruck: NavigationRoutes.CompanySearchMyTruckSelectScreen,
  },
} as const;

/** A search with a form of its own whose results show in a list or on a map: all that its screens and effects need. */
export type Search = typeof mainSearch | typeof companyLoadSearch;
