/*
 * Creates the two map searches, which share all their logic and differ in their key and in the
 * route to a load's details.
 */
import { NavigationRoutes } from '@/wiring/routes';
import { createMapSearch } from './createMapSearch';

export const mapSearchInstance = createMapSearch('mapSearch', NavigationRoutes.MapSearchDetails);
export const companyMapSearchInstance = createMapSearch(
  'companyMapSearch',
  NavigationRoutes.CompanyMapSearchDetails,
);

export const { actions: mapSearchActions } = mapSearchInstance;
export const { actions: companyMapSearchActions } = companyMapSearchInstance;
