/*
 * Builds the route table for load availability: choosing a trailer type and region, seeing the
 * loads found, filtering them and opening one. The screens of this flow are defined here, while
 * credit filters, load details, backhauls, documents and company search are merged in from their
 * own tables. Those merged tables overlap, so the order of the spreads decides which entry stands
 * when a key occurs twice.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { standaloneLoadDetailsScreen } from '@/navigation/loadDetailsScreens';
import type { RouteTable } from '@/navigation/navigators';
import { defaultScreen, themedScreen, themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';
import { BackhaulsNavigation } from './backhauls';
import { CompanySearchNavigation } from './companySearch';
import { DocumentNavigation } from './documents';
import { LoadDetailsNavigation } from './loadDetails';
import { CreditFilterNavigation } from './loadSearchResults';

/**
 * This screen, the trailer specification one and the trailer type one come from modules named for
 * the load search. The export name selects the variant for load availability, so it must not be
 * swapped for that of another flow.
 */
const availabilityPostedAgeFilterScreen = later(
  () => import('@/screen/loadSearch/filterValues/PostedAgeFilterScreens'),
  'AvailabilityPostedAgeFilterScreen',
);
const availabilityTrailerSpecificationScreen = later(
  () => import('@/screen/loadSearch/filterValues/TrailerSpecificationScreens'),
  'AvailabilityTrailerSpecificationScreen',
);
const trailerTypeLoadAvailability = later(
  () => import('@/screen/loadSearch/form/TrailerTypeScreens'),
  'TrailerTypeLoadAvailability',
);

const loadAvailability = later(
  () => import('@/screen/loadAvailability/LoadAvailabilityScreen'),
  'LoadAvailabilityScreen',
);
const regionSelector = later(
  () => import('@/screen/loadAvailability/RegionSelectorScreen'),
  'RegionSelectorScreen',
);
const loadsOfState = later(
  () => import('@/screen/loadAvailability/LoadAvailabilityResultScreen'),
  'LoadAvailabilityResultScreen',
);
const availabilityFilters = later(
  () => import('@/screen/loadAvailability/AvailabilityFiltersScreen'),
  'AvailabilityFiltersScreen',
);

/**
 * TrailerType is a general key that the load search and nearby loads tables also fill, each with a
 * different screen. Merging one of them after this table would put its trailer type screen into
 * this flow. AvailabilityLoadDetails and StandaloneLoadDetails, which comes with
 * DocumentNavigation, are two routes to one screen. The document and backhaul tables also arrive
 * through LoadDetailsNavigation, and the repeat leaves one entry per key.
 */
export const LoadAvailabilityNavigation = (): RouteTable => ({
  [NavigationRoutes.LoadAvailabilityScreen]: themedScreen(loadAvailability, t(T.routing.loadAvailability)),
  [NavigationRoutes.TrailerType]: themedScreen(trailerTypeLoadAvailability, t(T.routing.trailerType)),
  [NavigationRoutes.RegionScreen]: themedScreen(regionSelector, t(T.routing.regions)),
  [NavigationRoutes.LoadAvailabilityResultScreen]: themedScreenNoTitle(loadsOfState),
  [NavigationRoutes.LoadAvailabilityFilters]: themedScreen(availabilityFilters, t(T.common.filter)),
  [NavigationRoutes.AvailabilityLoadDetails]: defaultScreen(standaloneLoadDetailsScreen),
  [NavigationRoutes.TrailerSpecification]: themedScreen(
    availabilityTrailerSpecificationScreen,
    t(T.common.load.filter.trailerSpecifications),
  ),
  ...CreditFilterNavigation(),
  [NavigationRoutes.LoadSearchPostedAgeFilterScreen]: themedScreen(
    availabilityPostedAgeFilterScreen,
    t(T.common.postedAge.selectPostedAge),
  ),
  ...LoadDetailsNavigation(),
  ...BackhaulsNavigation(),
  ...DocumentNavigation(),
  ...CompanySearchNavigation(),
});
