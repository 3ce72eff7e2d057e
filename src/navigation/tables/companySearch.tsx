/*
 * Builds the route table for searching the loads of one company: the form, the results, the
 * filters, the pickers and the load details reached from them. It is a plain function returning a
 * new object, so other tables spread it into their own. Its own entries come from the deferred
 * screens below, the rest from smaller tables that are called and merged when it runs. Titles are
 * translated in that same call, not when the module is loaded.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import {
  companyLoadStatusScreen,
  companyMapSearchDetailsScreen,
  companySearchDetailsScreen,
} from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { CompanyClusterListNavigation } from './clusterLists';
import { LoadDetailsNavigation } from './loadDetails';
import { CompanySearchViewNavigation } from './loadSearchResults';
import { CompanySearchLocationPickersNavigation } from './locationPickers';
import { CompanySearchFilterValuesNavigation } from './searchFilterValues';

const companyLoadSearchResultScreen = later(
  () => import('@/screen/loadSearch/company/CompanyLoadSearchResultScreen'),
  'CompanyLoadSearchResultScreen',
);
const companyLoadSearchScreen = later(
  () => import('@/screen/loadSearch/company/CompanyLoadSearchScreen'),
  'CompanyLoadSearchScreen',
);
const companySearchFiltersScreen = later(
  () => import('@/screen/loadSearch/company/CompanySearchFiltersScreen'),
  'CompanySearchFiltersScreen',
);
const datePickerScreen = later(() => import('@/screen/loadSearch/form/DatePickerScreen'), 'DatePickerScreen');
/**
 * The module also holds the trailer type screens of other flows, so the export name decides which
 * one opens here.
 */
const trailerTypeCompanySearchScreen = later(
  () => import('@/screen/loadSearch/form/TrailerTypeScreens'),
  'TrailerTypeCompanySearchScreen',
);
const myTruckSelectCompanySearchScreen = later(
  () => import('@/screen/trucks/MyTruckSelectScreens'),
  'MyTruckSelectCompanySearchScreen',
);

/**
 * Spread order matters, because a later entry replaces an earlier one with the same key. Most keys
 * carry a CompanySearch or CompanyLoad name of their own, which lets this table sit beside the
 * ordinary search in one stack. DatePicker is a shared key: whoever spreads this table after
 * setting DatePicker gets the entry from here.
 */
export const CompanySearchNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyLoadSearch]: themedScreenNoTitle(companyLoadSearchScreen),
  [NavigationRoutes.CompanyLoadSearchResult]: screenNoHeader(companyLoadSearchResultScreen),
  [NavigationRoutes.DatePicker]: themedScreen(datePickerScreen, t(T.loadSearch.dates.selectSearchDates)),
  [NavigationRoutes.CompanySearchTrailerType]: themedScreen(
    trailerTypeCompanySearchScreen,
    t(T.routing.trailerType),
  ),
  [NavigationRoutes.CompanySearchFilters]: themedScreen(companySearchFiltersScreen, t(T.common.filter)),
  ...CompanySearchFilterValuesNavigation(),
  ...CompanyClusterListNavigation(),
  ...CompanySearchLocationPickersNavigation(),
  [NavigationRoutes.CompanySearchMyTruckSelectScreen]: themedScreen(
    myTruckSelectCompanySearchScreen,
    t(T.routing.myTruck),
  ),
  ...CompanySearchViewNavigation(),
  [NavigationRoutes.CompanySearchLoadDetailsDocumentStepper]: themedScreen(
    companyLoadStatusScreen,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.CompanySearchLoadDetails]: defaultScreen(companySearchDetailsScreen),
  [NavigationRoutes.CompanyMapSearchDetails]: defaultScreen(companyMapSearchDetailsScreen),
  ...LoadDetailsNavigation(),
});
