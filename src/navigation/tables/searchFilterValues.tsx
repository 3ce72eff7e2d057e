import { t, T } from '@/i18n/t';
import {
  CompanySearchPostedAgeFilterScreen,
  LoadSearchPostedAgeFilterScreen,
} from '@/screen/loadSearch/filterValues/PostedAgeFilterScreens';
import {
  CompanyTrailerSpecificationScreen,
  LoadSearchTrailerSpecificationScreen,
} from '@/screen/loadSearch/filterValues/TrailerSpecificationScreens';
import {
  CompanySearchTripLengthScreen,
  LoadSearchTripLengthScreen,
} from '@/screen/loadSearch/filterValues/TripLengthScreens';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreen } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const { tripLength } = T.common.loadSearch;
const { trailerSpecifications } = T.common.load.filter;
const { selectPostedAge } = T.common.postedAge;

export const LoadSearchFilterValuesNavigation = (): RouteTable => ({
  [NavigationRoutes.TripLength]: themedScreen(() => LoadSearchTripLengthScreen, t(tripLength.title)),
  [NavigationRoutes.TrailerSpecification]: themedScreen(
    () => LoadSearchTrailerSpecificationScreen,
    t(trailerSpecifications),
  ),
  [NavigationRoutes.LoadSearchPostedAgeFilterScreen]: themedScreen(
    () => LoadSearchPostedAgeFilterScreen,
    t(selectPostedAge),
  ),
});

export const CompanySearchFilterValuesNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanySearchTripLength]: themedScreen(
    () => CompanySearchTripLengthScreen,
    t(tripLength.title),
  ),
  [NavigationRoutes.CompanySearchTrailerSpecification]: themedScreen(
    () => CompanyTrailerSpecificationScreen,
    t(trailerSpecifications),
  ),
  [NavigationRoutes.CompanySearchPostedAgeFilterScreen]: themedScreen(
    () => CompanySearchPostedAgeFilterScreen,
    t(selectPostedAge),
  ),
});
