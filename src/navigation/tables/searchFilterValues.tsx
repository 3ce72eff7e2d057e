import { t, T } from '@/i18n/t';
import {
  CompanySearchPostedAgeFilterScreen,
  LoadSearchPostedAgeFilterScreen,
} from '@/screen/loadsearch/filtervalues/PostedAgeFilterScreens';
import {
  CompanyTrailerSpecificationScreen,
  LoadSearchTrailerSpecificationScreen,
} from '@/screen/loadsearch/filtervalues/TrailerSpecificationScreens';
import {
  CompanySearchTripLengthScreen,
  LoadSearchTripLengthScreen,
} from '@/screen/loadsearch/filtervalues/TripLengthScreens';
import type { RouteTable } from '../navigators';
import { themedScreen } from '../presets';
import { NavigationRoutes } from '../routes';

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
