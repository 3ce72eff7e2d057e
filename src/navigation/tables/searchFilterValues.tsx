/*
 * Offers three filter screens, trip length, trailer specification and posted age, in two route
 * tables: one for load search and one for company search. Each filter has one module that exports
 * a component per search, and the tables give these separate route names, so both can be spread
 * into the same navigator without one replacing the other. The titles are common to both.
 */
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * This and the next loader name the same module but different exports, so the module is loaded
 * once and serves both searches.
 */
const companySearchPostedAgeFilterScreen = later(
  () => import('@/screen/loadSearch/filterValues/PostedAgeFilterScreens'),
  'CompanySearchPostedAgeFilterScreen',
);
const loadSearchPostedAgeFilterScreen = later(
  () => import('@/screen/loadSearch/filterValues/PostedAgeFilterScreens'),
  'LoadSearchPostedAgeFilterScreen',
);
const companyTrailerSpecificationScreen = later(
  () => import('@/screen/loadSearch/filterValues/TrailerSpecificationScreens'),
  'CompanyTrailerSpecificationScreen',
);
const loadSearchTrailerSpecificationScreen = later(
  () => import('@/screen/loadSearch/filterValues/TrailerSpecificationScreens'),
  'LoadSearchTrailerSpecificationScreen',
);
const companySearchTripLengthScreen = later(
  () => import('@/screen/loadSearch/filterValues/TripLengthScreens'),
  'CompanySearchTripLengthScreen',
);
const loadSearchTripLengthScreen = later(
  () => import('@/screen/loadSearch/filterValues/TripLengthScreens'),
  'LoadSearchTripLengthScreen',
);

/**
 * These constants hold translation keys, not text. t() is applied inside the functions below, so
 * the wording is chosen when a table is built and not at import.
 */
const { tripLength } = T.common.loadSearch;
const { trailerSpecifications } = T.common.load.filter;
const { selectPostedAge } = T.common.postedAge;

export const LoadSearchFilterValuesNavigation = (): RouteTable => ({
  [NavigationRoutes.TripLength]: themedScreen(loadSearchTripLengthScreen, t(tripLength.title)),
  [NavigationRoutes.TrailerSpecification]: themedScreen(
    loadSearchTrailerSpecificationScreen,
    t(trailerSpecifications),
  ),
  [NavigationRoutes.LoadSearchPostedAgeFilterScreen]: themedScreen(
    loadSearchPostedAgeFilterScreen,
    t(selectPostedAge),
  ),
});

/**
 * Mirrors the load search table entry by entry; a filter added there does not appear here until it
 * gets its own route and component.
 */
export const CompanySearchFilterValuesNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchTripLength]: themedScreen(
    companySearchTripLengthScreen,
    t(tripLength.title),
  ),
  [NavigationRoutes.CompanySearchTrailerSpecification]: themedScreen(
    companyTrailerSpecificationScreen,
    t(trailerSpecifications),
  ),
  [NavigationRoutes.CompanySearchPostedAgeFilterScreen]: themedScreen(
    companySearchPostedAgeFilterScreen,
    t(selectPostedAge),
  ),
});
