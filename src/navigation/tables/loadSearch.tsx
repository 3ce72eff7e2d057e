import { t, T } from '@/i18n/t';
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { DatePickerScreen } from '@/screen/loadsearch/form/DatePickerScreen';
import { LoadSearchScreen } from '@/screen/loadsearch/form/LoadSearchScreen';
import { NearbyLoadsSettingsScreen } from '@/screen/loadsearch/form/NearbyLoadsSettingsScreen';
import {
  TrailerTypeLoadSearchScreen,
  TrailerTypeNearbyLoads,
} from '@/screen/loadsearch/form/TrailerTypeScreens';
import { createStackNavigator, type RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import {
  defaultScreen,
  screenNoHeader,
  themedScreen,
  themedScreenModal,
  themedScreenNoTitle,
} from '../presets';
import { NavigationRoutes } from '../routes';
import { CompanySearchNavigation } from './companySearch';
import { LoadDetailsNavigation } from './loadDetails';
import { LoadSearchLocationPickersNavigation } from './locationPickers';
import { LoadSearchFilterValuesNavigation } from './searchFilterValues';

export const NearbyLoadsNavigation = (): RouteTable => ({
  [NavigationRoutes.NearbyLoadsSettingsScreen]: themedScreenModal(
    () => NearbyLoadsSettingsScreen,
    t(T.dashboard.nearbyLoads.header),
  ),
  [NavigationRoutes.TrailerType]: themedScreen(() => TrailerTypeNearbyLoads, t(T.routing.trailerType)),
});

const LoadSearchNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadSearch]: themedScreen(() => LoadSearchScreen, t(T.routing.search)),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
  [NavigationRoutes.TrailerType]: themedScreen(() => TrailerTypeLoadSearchScreen, t(T.routing.trailerType)),
  ...LoadSearchFilterValuesNavigation(),
  ...LoadSearchLocationPickersNavigation(),
  [NavigationRoutes.MyTruckSelectScreen]: themedScreen(notThereYet, t(T.routing.myTruck)),
  [NavigationRoutes.LoadSearchResult]: screenNoHeader(notThereYet),
  [NavigationRoutes.LoadSearchDetails]: themedScreen(notThereYet, t(T.routing.loadDetails)),
  [NavigationRoutes.MapSearchList]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.MapSearchDetails]: defaultScreen(notThereYet),
  [NavigationRoutes.LoadSearchFilters]: themedScreen(notThereYet, t(T.common.filter)),
  [NavigationRoutes.CreditRatingRange]: themedScreen(
    notThereYet,
    t(T.common.creditRating.selectCreditRating),
  ),
  [NavigationRoutes.CreditRatingDaysToPay]: themedScreen(
    notThereYet,
    t(T.common.creditRating.selectDaysToPay),
  ),
  [NavigationRoutes.ViewSelectionScreen]: themedScreen(notThereYet, t(T.common.load.View)),
  ...LoadDetailsNavigation(),
  ...CompanySearchNavigation(),
});

export const LoadSearchStack = () =>
  createStackNavigator(LoadSearchNavigation(), {
    initial: NavigationRoutes.LoadSearch,
    options: defaultNavigationOptions,
  });
