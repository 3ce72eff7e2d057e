/*
 * Builds two one-entry route tables, one for the ordinary map search and one for the company
 * search. Both ask the same module for their screen through a deferred import and differ only in
 * the export name they pass.
 */
import { later } from '@/navigation/later';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const mapCompanySearchList = later(
  () => import('@/screen/loadSearch/clusterList/ClusterList'),
  'MapCompanySearchList',
);
const mapSearchList = later(() => import('@/screen/loadSearch/clusterList/ClusterList'), 'MapSearchList');

export const ClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.MapSearchList]: themedScreenNoTitle(mapSearchList),
});

export const CompanyClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyMapSearchList]: themedScreenNoTitle(mapCompanySearchList),
});
