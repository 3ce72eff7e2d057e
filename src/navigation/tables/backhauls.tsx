import { t, T } from '@/i18n/t';
import { DatePickerScreen } from '@/screen/loadSearch/form/DatePickerScreen';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { backhaulLoadStatusScreen } from '@/navigation/loadDetailsScreens';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulResultsNavigation } from './loadSearchResults';

export const BackhaulsNavigation = (): RouteTable => ({
  ...BackhaulResultsNavigation(),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(
    backhaulLoadStatusScreen,
    t(T.routing.loadStatus),
  ),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
});
