import { t, T } from '@/i18n/t';
import { DatePickerScreen } from '@/screen/loadsearch/form/DatePickerScreen';
import type { RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { defaultScreen, themedScreen, themedScreenNoTitle } from '../presets';
import { NavigationRoutes } from '../routes';

export const BackhaulsNavigation = (): RouteTable => ({
  [NavigationRoutes.BackhaulsLoadSearchResult]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.BackhaulsLoadSearchDetails]: defaultScreen(notThereYet),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(notThereYet, t(T.routing.loadStatus)),
  [NavigationRoutes.DatePicker]: themedScreen(
    () => DatePickerScreen,
    t(T.loadSearch.dates.selectSearchDates),
  ),
  [NavigationRoutes.FilterLoadSort]: themedScreen(notThereYet, t(T.loadSorting.title)),
});
