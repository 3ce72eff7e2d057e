/*
 * Supplies a table with the profit calculator as its one route, to be spread into another
 * navigator instead of forming a stack itself; the screen is imported on demand.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const profitCalculator = later(
  () => import('@/screen/profit/ProfitCalculatorScreen'),
  'ProfitCalculatorScreen',
);

export const ProfitNavigation = (): RouteTable => ({
  [NavigationRoutes.ProfitCalculatorMore]: themedScreen(
    profitCalculator,
    t(T.moreScreen.profitCalculator.title),
  ),
});
