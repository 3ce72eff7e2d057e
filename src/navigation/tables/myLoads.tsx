/*
 * Builds the stack that opens on MyLoads and merges in the backhaul, document, load-detail and
 * company-search tables, so that screens from those tables can be pushed inside this same stack.
 * The two screens declared here are imported on demand, and MyLoadsStack assembles a new table on
 * each call.
 */
import { defaultNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { myLoadsLoadDetailScreen } from '@/navigation/loadDetailsScreens';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { defaultScreen, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulsNavigation } from './backhauls';
import { CompanySearchNavigation } from './companySearch';
import { DocumentNavigation } from './documents';
import { LoadDetailsNavigation } from './loadDetails';

const myLoadsScreen = later(() => import('@/screen/myLoads/MyLoadsScreen'), 'MyLoadsScreen');
const myLoadsResultScreen = later(
  () => import('@/screen/myLoads/MyLoadsResultScreen'),
  'MyLoadsResultScreen',
);

/**
 * In an object literal a later key wins, so a spread table that reused one of the three names
 * above it would silently replace that screen.
 */
const MyLoadsNavigation = (): RouteTable => ({
  [NavigationRoutes.MyLoads]: themedScreen(myLoadsScreen, t(T.myLoads.title)),
  [NavigationRoutes.MyLoadsLoadDetails]: defaultScreen(myLoadsLoadDetailScreen),
  [NavigationRoutes.MyLoadsResult]: themedScreenNoTitle(myLoadsResultScreen),
  ...BackhaulsNavigation(),
  ...DocumentNavigation(),
  ...LoadDetailsNavigation(),
  ...CompanySearchNavigation(),
});

export const MyLoadsStack = () =>
  createStackNavigator(MyLoadsNavigation(), {
    initial: NavigationRoutes.MyLoads,
    options: defaultNavigationOptions,
  });
