/*
 * Builds two route tables for the carrier tools: one for load availability, and one for the profit
 * calculator and rate check. The first is put together largely from the tables of other features,
 * so the screens that follow a search result can be opened in the same navigator.
 */
import { t, T } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { defaultScreen, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulsNavigation } from './backhauls';
import { CompanySearchNavigation } from './companySearch';
import { DocumentNavigation } from './documents';
import { CreditFilterNavigation } from './loadSearchResults';
import { LoadDetailsNavigation } from './loadDetails';

/**
 * The order of the spreads matters when names collide, because the later entry wins. A route
 * defined in both the load details and the backhauls tables would come from the backhauls, and the
 * company search, being last, overrides all before it.
 */
export const LoadAvailabililtyNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadAvailabilityScreen]: themedScreen(notThereYet, t(T.routing.loadAvailability)),
  [NavigationRoutes.TrailerType]: themedScreen(notThereYet, t(T.routing.trailerType)),
  [NavigationRoutes.RegionScreen]: themedScreen(notThereYet, t(T.routing.regions)),
  [NavigationRoutes.LoadAvailabilityResultScreen]: themedScreenNoTitle(notThereYet),
  [NavigationRoutes.LoadAvailabilityFilters]: themedScreen(notThereYet, t(T.common.filter)),
  [NavigationRoutes.AvailabilityLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
  [NavigationRoutes.TrailerSpecification]: themedScreen(
    notThereYet,
    t(T.common.load.filter.trailerSpecifications),
  ),
  ...CreditFilterNavigation(),
  [NavigationRoutes.LoadSearchPostedAgeFilterScreen]: themedScreen(
    notThereYet,
    t(T.common.postedAge.selectPostedAge),
  ),
  ...LoadDetailsNavigation(),
  ...BackhaulsNavigation(),
  ...DocumentNavigation(),
  ...CompanySearchNavigation(),
});

const profitCalculator = later(
  () => import('@/screen/profit/ProfitCalculatorScreen'),
  'ProfitCalculatorScreen',
);

const rateCheck = later(() => import('@/screen/rateCheck/RateCheckScreen'), 'RateCheckScreen');
const rateCheckLocationPicker = later(
  () => import('@/screen/rateCheck/RateCheckLocationPicker'),
  'RateCheckLocationPicker',
);

/**
 * The location picker is listed next to the rate check, so both belong to whichever navigator
 * takes in this table.
 */
export const CarrierToolsNavigation = (): RouteTable => ({
  [NavigationRoutes.ProfitCalculatorMore]: themedScreenNoTitle(profitCalculator),
  [NavigationRoutes.RateCheckMore]: themedScreen(rateCheck, t(T.rateCheck.title)),
  [NavigationRoutes.RateCheckLocationPicker]: themedScreenNoTitle(rateCheckLocationPicker),
});
