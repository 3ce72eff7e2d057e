/*
 * Assembles the dashboard's stack: the dashboard itself comes first, and the load details, task
 * and nearby load tables are merged in so that their screens open within the same stack.
 */
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { later } from '@/navigation/later';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { defaultScreen, screenNoHeader } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { TasksNavigation } from './account';
import { LoadDetailsNavigation } from './loadDetails';
import { NearbyLoadsNavigation } from './loadSearch';

const dashboardScreen = later(() => import('@/screen/dashboard/DashboardScreen'), 'DashboardScreen');

/**
 * StandaloneLoadDetails also arrives through LoadDetailsNavigation, which takes in
 * DocumentNavigation. The later entry wins, but it has the same screen and preset, so the two must
 * be changed together.
 */
const DashboardNavigation = (): RouteTable => ({
  [NavigationRoutes.AppDashboard]: screenNoHeader(dashboardScreen),
  [NavigationRoutes.StandaloneLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
  ...LoadDetailsNavigation(),
  ...TasksNavigation(),
  ...NearbyLoadsNavigation(),
});

export const DashboardStack = () =>
  createStackNavigator(DashboardNavigation(), {
    initial: NavigationRoutes.AppDashboard,
    options: defaultNavigationOptions,
  });
