/*
 * Builds the route tables for what follows a search: result lists, load details, filters, sorting
 * and the choice of view. They are split by flow, so ordinary search, company search and backhauls
 * each take only their own routes. The credit filter table is separate because load availability
 * needs it without the result screens; the ordinary search table spreads it in.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import {
  backhaulsLoadDetailsScreen,
  loadDetailsScreen,
  mapSearchLoadDetailsScreen,
} from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { defaultScreen, screenNoHeader, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const backhaulsLoadSearchResultScreen = later(
  () => import('@/screen/loadSearch/results/BackhaulsLoadSearchResultScreen'),
  'BackhaulsLoadSearchResultScreen',
);
/**
 * Both credit screens live in one module and are told apart by export name.
 */
const creditRatingDaysToPayScreen = later(
  () => import('@/screen/loadSearch/results/CreditScreens'),
  'CreditRatingDaysToPayScreen',
);
const creditRatingRangeScreen = later(
  () => import('@/screen/loadSearch/results/CreditScreens'),
  'CreditRatingRangeScreen',
);
const filterLoadSorting = later(
  () => import('@/screen/loadSearch/results/FilterLoadSorting'),
  'FilterLoadSorting',
);
const loadSearchFiltersScreen = later(
  () => import('@/screen/loadSearch/results/LoadSearchFiltersScreen'),
  'LoadSearchFiltersScreen',
);
const loadSearchResultScreen = later(
  () => import('@/screen/loadSearch/results/LoadSearchResultScreen'),
  'LoadSearchResultScreen',
);
const companySearchViewSelectionScreen = later(
  () => import('@/screen/loadSearch/results/ViewSelectionScreens'),
  'CompanySearchViewSelectionScreen',
);
const viewSelectionScreen = later(
  () => import('@/screen/loadSearch/results/ViewSelectionScreens'),
  'ViewSelectionScreen',
);

/**
 * Picks translation keys, not translated text: t is called on them inside the tables, when these
 * are built. The first two are groups of keys, whereas filter is a key in itself and goes straight
 * to t.
 */
const { creditRating, load, filter } = T.common;

/** Where a search may ask for the credit of whoever posts the loads. */
export const CreditFilterNavigation = (): RouteTable => ({
  [NavigationRoutes.CreditRatingRange]: themedScreen(
    creditRatingRangeScreen,
    t(creditRating.selectCreditRating),
  ),
  [NavigationRoutes.CreditRatingDaysToPay]: themedScreen(
    creditRatingDaysToPayScreen,
    t(creditRating.selectDaysToPay),
  ),
});

/**
 * The details routes for the list and for the map use different screens and presets: the list's
 * gets a fixed title, the map's gets none here.
 */
export const LoadSearchResultsNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadSearchResult]: screenNoHeader(loadSearchResultScreen),
  [NavigationRoutes.LoadSearchDetails]: themedScreen(loadDetailsScreen, t(T.routing.loadDetails)),
  [NavigationRoutes.MapSearchDetails]: defaultScreen(mapSearchLoadDetailsScreen),
  [NavigationRoutes.LoadSearchFilters]: themedScreen(loadSearchFiltersScreen, t(filter)),
  ...CreditFilterNavigation(),
  [NavigationRoutes.ViewSelectionScreen]: themedScreen(viewSelectionScreen, t(load.View)),
});

/**
 * Kept to a single route so that CompanySearchNavigation can add its view choice without gaining
 * the ordinary search's results. The title is the same, but the key and the screen differ.
 */
export const CompanySearchViewNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchViewSelectionScreen]: themedScreen(
    companySearchViewSelectionScreen,
    t(load.View),
  ),
});

/**
 * The sort route belongs to the backhaul flow here; the ordinary results table above does not
 * register it.
 */
export const BackhaulResultsNavigation = (): RouteTable => ({
  [NavigationRoutes.BackhaulsLoadSearchResult]: themedScreenNoTitle(backhaulsLoadSearchResultScreen),
  [NavigationRoutes.BackhaulsLoadSearchDetails]: defaultScreen(backhaulsLoadDetailsScreen),
  [NavigationRoutes.FilterLoadSort]: themedScreen(filterLoadSorting, t(T.loadSorting.title)),
});
