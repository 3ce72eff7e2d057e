import { t, T } from '@/i18n/t';
import { CompanyLoadSearchResultScreen } from '@/screen/loadSearch/company/CompanyLoadSearchResultScreen';
import { CompanyLoadSearchScreen } from '@/screen/loadSearch/company/CompanyLoadSearchScreen';
import { CompanySearchFiltersScreen } from '@/screen/loadSearch/company/CompanySearchFiltersScreen';
import { DatePickerScreen } from '@/screen/loadSearch/form/DatePickerScreen';
import { TrailerTypeCompanySearchScreen } from '@/screen/loadSearch/form/TrailerTypeScreens';
import { MyTruckSelectCompanySearchScreen } from '@/screen/trucks/MyTruckSelectScreens';
import {
  companyMapSearchDetailsScreen,
  companySearchDetailsScreen,
  companyLoadStatusScreen,
} from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { CompanyClusterListNavigation } from './clusterLists';
import { LoadDetailsNavigation } from './loadDetails';
import { CompanySearchViewNavigation } from './loadSearchResults';
import { CompanySearchLocationPickersNavigation } from './locationPickers';
import { CompanySearchFilterValuesNavigation } from './searchFilterValues';

export const CompanySearchNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyLoadSearch]: themedScreenNoTitle(() => CompanyLoadSearchScreen),
  [NavigationRoutes.CompanyLoadSearchResult]: screenNoHeader(() => CompanyLoadSearchResultScreen),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
  [NavigationRoutes.CompanySearchTrailerType]: themedScreen(
    () => TrailerTypeCompanySearchScreen,
    t(T.routing.trailerType),
  ),
  [NavigationRoutes.CompanySearchFilters]: themedScreen(() => CompanySearchFiltersScreen, t(T.common.filter)),
  ...CompanySearchFilterValuesNavigation(),
  ...CompanyClusterListNavigation(),
  ...CompanySearchLocationPickersNavigation(),
  [NavigationRoutes.CompanySearchMyTruckSelectScreen]: themedScreen(
    () => MyTruckSelectCompanySearchScreen,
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
