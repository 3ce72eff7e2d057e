import { t, T } from '@/i18n/t';
import { CompanyLoadSearchResultScreen } from '@/screen/companysearch/CompanyLoadSearchResultScreen';
import { CompanyLoadSearchScreen } from '@/screen/companysearch/CompanyLoadSearchScreen';
import { CompanySearchFiltersScreen } from '@/screen/companysearch/CompanySearchFiltersScreen';
import { LoadDetailsScreen } from '@/screen/loaddetails/LoadDetailsScreen';
import { DatePickerScreen } from '@/screen/loadsearch/form/DatePickerScreen';
import { TrailerTypeCompanySearchScreen } from '@/screen/loadsearch/form/TrailerTypeScreens';
import { MyTruckSelectCompanySearchScreen } from '@/screen/trucks/MyTruckSelectScreens';
import type { RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '../presets';
import { NavigationRoutes } from '../routes';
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
    notThereYet,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.CompanySearchLoadDetails]: defaultScreen(() => LoadDetailsScreen),
  [NavigationRoutes.CompanyMapSearchDetails]: defaultScreen(() => LoadDetailsScreen),
  ...LoadDetailsNavigation(),
});
