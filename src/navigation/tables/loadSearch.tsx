import { t, T } from '@/i18n/t';
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { DatePickerScreen } from '@/screen/loadSearch/form/DatePickerScreen';
import { LoadSearchScreen } from '@/screen/loadSearch/form/LoadSearchScreen';
import { NearbyLoadsSettingsScreen } from '@/screen/loadSearch/form/NearbyLoadsSettingsScreen';
import {
  TrailerTypeLoadSearchScreen,
  TrailerTypeNearbyLoads,
} from '@/screen/loadSearch/form/TrailerTypeScreens';
import { MyTruckSelectScreen } from '@/screen/trucks/MyTruckSelectScreens';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { ClusterListNavigation } from './clusterLists';
import { CompanySearchNavigation } from './companySearch';
import { LoadDetailsNavigation } from './loadDetails';
import { LoadSearchLocationPickersNavigation } from './locationPickers';
import { LoadSearchResultsNavigation } from './loadSearchResults';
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
  [NavigationRoutes.MyTruckSelectScreen]: themedScreen(() => MyTruckSelectScreen, t(T.routing.myTruck)),
  ...LoadSearchResultsNavigation(),
  ...ClusterListNavigation(),
  ...LoadDetailsNavigation(),
  ...CompanySearchNavigation(),
});

export const LoadSearchStack = () =>
  createStackNavigator(LoadSearchNavigation(), {
    initial: NavigationRoutes.LoadSearch,
    options: defaultNavigationOptions,
  });
