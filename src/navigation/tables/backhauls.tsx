import { later } from '@/navigation/later';
import { t, T } from '@/i18n/t';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { backhaulLoadStatusScreen } from '@/navigation/loadDetailsScreens';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulResultsNavigation } from './loadSearchResults';

const datePickerScreen = later(() => import('@/screen/loadSearch/form/DatePickerScreen'), 'DatePickerScreen');

export const BackhaulsNavigation = (): RouteTable => ({
  ...BackhaulResultsNavigation(),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(
    backhaulLoadStatusScreen,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.DatePicker]: themedScreen(datePickerScreen, t(T.loadSearch.dates.selectSearchDates)),
});
