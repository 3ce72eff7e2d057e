import { t, T } from '@/i18n/t';
import { DatePickerScreen } from '@/screen/loadsearch/form/DatePickerScreen';
import type { RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { themedScreen } from '../presets';
import { NavigationRoutes } from '../routes';
import { BackhaulResultsNavigation } from './loadSearchResults';

export const BackhaulsNavigation = (): RouteTable => ({
  ...BackhaulResultsNavigation(),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(notThereYet, t(T.routing.loadStatus)),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
});
