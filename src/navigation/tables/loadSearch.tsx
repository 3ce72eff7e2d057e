/*
 * Builds the stack for the load search and, separately, the small table for the nearby loads
 * settings. The search table joins the form's own screens with those for filters, places, results,
 * map lists, load details and company search, and the stack opens on the form. The nearby loads
 * table is exported alone because the dashboard takes it in without the rest.
 */
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { ClusterListNavigation } from './clusterLists';
import { CompanySearchNavigation } from './companySearch';
import { LoadDetailsNavigation } from './loadDetails';
import { LoadSearchResultsNavigation } from './loadSearchResults';
import { LoadSearchLocationPickersNavigation } from './locationPickers';
import { LoadSearchFilterValuesNavigation } from './searchFilterValues';

const datePickerScreen = later(() => import('@/screen/loadSearch/form/DatePickerScreen'), 'DatePickerScreen');
const loadSearchScreen = later(() => import('@/screen/loadSearch/form/LoadSearchScreen'), 'LoadSearchScreen');
const nearbyLoadsSettingsScreen = later(
  () => import('@/screen/loadSearch/form/NearbyLoadsSettingsScreen'),
  'NearbyLoadsSettingsScreen',
);
/**
 * Two variants from one module follow, both meant for the TrailerType key but in different tables.
 */
const trailerTypeLoadSearchScreen = later(
  () => import('@/screen/loadSearch/form/TrailerTypeScreens'),
  'TrailerTypeLoadSearchScreen',
);
const trailerTypeNearbyLoads = later(
  () => import('@/screen/loadSearch/form/TrailerTypeScreens'),
  'TrailerTypeNearbyLoads',
);
const myTruckSelectScreen = later(
  () => import('@/screen/trucks/MyTruckSelectScreens'),
  'MyTruckSelectScreen',
);

/**
 * It sets TrailerType to the nearby loads variant. Spread into a table that already has that key,
 * it would replace the entry there, so it should not be merged into LoadSearchNavigation.
 */
export const NearbyLoadsNavigation = (): RouteTable => ({
  [NavigationRoutes.NearbyLoadsSettingsScreen]: themedScreenModal(
    nearbyLoadsSettingsScreen,
    t(T.dashboard.nearbyLoads.header),
  ),
  [NavigationRoutes.TrailerType]: themedScreen(trailerTypeNearbyLoads, t(T.routing.trailerType)),
});

/**
 * DatePicker is set here and again by CompanySearchNavigation, which is spread last and so
 * supplies the final entry. Both use the same screen, preset and title, so a change made only here
 * would not show. LoadDetailsNavigation also comes twice, directly and inside
 * CompanySearchNavigation, with the same entries.
 */
const LoadSearchNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadSearch]: themedScreen(loadSearchScreen, t(T.routing.search)),
  [NavigationRoutes.DatePicker]: themedScreen(datePickerScreen, t(T.loadSearch.dates.selectSearchDates)),
  [NavigationRoutes.TrailerType]: themedScreen(trailerTypeLoadSearchScreen, t(T.routing.trailerType)),
  ...LoadSearchFilterValuesNavigation(),
  ...LoadSearchLocationPickersNavigation(),
  [NavigationRoutes.MyTruckSelectScreen]: themedScreen(myTruckSelectScreen, t(T.routing.myTruck)),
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
