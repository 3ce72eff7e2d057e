import { t, T } from '@/i18n/t';
import { BackhaulsLoadSearchResultScreen } from '@/screen/loadSearch/results/BackhaulsLoadSearchResultScreen';
import {
  CreditRatingDaysToPayScreen,
  CreditRatingRangeScreen,
} from '@/screen/loadSearch/results/CreditScreens';
import { FilterLoadSorting } from '@/screen/loadSearch/results/FilterLoadSorting';
import { LoadSearchFiltersScreen } from '@/screen/loadSearch/results/LoadSearchFiltersScreen';
import { LoadSearchResultScreen } from '@/screen/loadSearch/results/LoadSearchResultScreen';
import {
  CompanySearchViewSelectionScreen,
  ViewSelectionScreen,
} from '@/screen/loadSearch/results/ViewSelectionScreens';
import {
  backhaulsLoadDetailsScreen,
  loadDetailsScreen,
  mapSearchLoadDetailsScreen,
} from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const { creditRating, load, filter } = T.common;

/** Where a search may ask for the credit of whoever posts the loads. */
export const CreditFilterNavigation = (): RouteTable => ({
  [NavigationRoutes.CreditRatingRange]: themedScreen(
    () => CreditRatingRangeScreen,
    t(creditRating.selectCreditRating),
  ),
  [NavigationRoutes.CreditRatingDaysToPay]: themedScreen(
    () => CreditRatingDaysToPayScreen,
    t(creditRating.selectDaysToPay),
  ),
});

export const LoadSearchResultsNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadSearchResult]: screenNoHeader(() => LoadSearchResultScreen),
  [NavigationRoutes.LoadSearchDetails]: themedScreen(loadDetailsScreen, t(T.routing.loadDetails)),
  [NavigationRoutes.MapSearchDetails]: defaultScreen(mapSearchLoadDetailsScreen),
  [NavigationRoutes.LoadSearchFilters]: themedScreen(() => LoadSearchFiltersScreen, t(filter)),
  ...CreditFilterNavigation(),
  [NavigationRoutes.ViewSelectionScreen]: themedScreen(() => ViewSelectionScreen, t(load.View)),
});

export const CompanySearchViewNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchViewSelectionScreen]: themedScreen(
    () => CompanySearchViewSelectionScreen,
    t(load.View),
  ),
});

export const BackhaulResultsNavigation = (): RouteTable => ({
  [NavigationRoutes.BackhaulsLoadSearchResult]: themedScreenNoTitle(() => BackhaulsLoadSearchResultScreen),
  [NavigationRoutes.BackhaulsLoadSearchDetails]: defaultScreen(backhaulsLoadDetailsScreen),
  [NavigationRoutes.FilterLoadSort]: themedScreen(() => FilterLoadSorting, t(T.loadSorting.title)),
});
