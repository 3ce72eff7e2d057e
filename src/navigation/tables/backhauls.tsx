import { t, T } from '@/i18n/t';
import type { RouteTable } from '../navigators';
import { notThereYet } from '../NotThereYet';
import { defaultScreen, themedScreen, themedScreenNoTitle } from '../presets';
import { NavigationRoutes } from '../routes';

export const BackhaulsNavigation = (): RouteTable => ({
  [NavigationRoutes.BackhaulsLoadSearchResult]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.BackhaulsLoadSearchDetails]: defaultScreen(notThereYet),
  [NavigationRoutes.LoadDetailsDocumentBackhaulStepper]: themedScreen(notThereYet, t(T.routing.loadStatus)),
  [NavigationRoutes.DatePicker]: themedScreen(notThereYet, t(T.loadSearch.dates.selectSearchDates)),
  [NavigationRoutes.FilterLoadSort]: themedScreen(notThereYet, t(T.loadSorting.title)),
});
