/*
 * Gathers the backhaul routes into one table: the results, the load status and the date picker.
 * The carrier tools spread it into their own table.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { backhaulLoadStatusScreen } from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulResultsNavigation } from './loadSearchResults';

const datePickerScreen = later(() => import('@/screen/loadSearch/form/DatePickerScreen'), 'DatePickerScreen');

/**
 * The spread comes first, so an entry below would replace a result route of the same name.
 */
export const BackhaulsNavigation = (): RouteTable => ({
  ...BackhaulResultsNavigation(),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(
    backhaulLoadStatusScreen,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.DatePicker]: themedScreen(datePickerScreen, t(T.loadSearch.dates.selectSearchDates)),
});
