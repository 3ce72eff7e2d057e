import { t, T } from '@/i18n/t';
import { DatePickerScreen } from '@/screen/loadsearch/form/DatePickerScreen';
import { TrailerTypeCompanySearchScreen } from '@/screen/loadsearch/form/TrailerTypeScreens';
import type { RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '../presets';
import { NavigationRoutes } from '../routes';
import { LoadDetailsNavigation } from './loadDetails';
import { CompanySearchViewNavigation } from './loadSearchResults';
import { CompanySearchLocationPickersNavigation } from './locationPickers';
import { CompanySearchFilterValuesNavigation } from './searchFilterValues';

export const CompanySearchNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyLoadSearch]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.CompanyLoadSearchResult]: screenNoHeader(notThereYet),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
  [NavigationRoutes.CompanySearchTrailerType]: themedScreen(
    () => TrailerTypeCompanySearchScreen,
    t(T.routing.trailerType),
  ),
  [NavigationRoutes.CompanySearchFilters]: themedScreen(notThereYet, t(T.common.filter)),
  ...CompanySearchFilterValuesNavigation(),
  [NavigationRoutes.CompanyMapSearchList]: themedScreenNoTitle(notThereYet),
  ...CompanySearchLocationPickersNavigation(),
  [NavigationRoutes.CompanySearchMyTruckSelectScreen]: themedScreen(notThereYet, t(T.routing.myTruck)),
  ...CompanySearchViewNavigation(),
  [NavigationRoutes.CompanySearchLoadDetailsDocumentStepper]: themedScreen(
    notThereYet,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.CompanySearchLoadDetails]: defaultScreen(notThereYet),
  [NavigationRoutes.CompanyMapSearchDetails]: defaultScreen(notThereYet),
  ...LoadDetailsNavigation(),
});
