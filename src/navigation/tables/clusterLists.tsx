import { MapCompanySearchList, MapSearchList } from '@/screen/clusterlist/ClusterList';
import type { RouteTable } from '../navigators';
import { themedScreenNoTitle } from '../presets';
import { NavigationRoutes } from '../routes';

export const ClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.MapSearchList]: themedScreenNoTitle(() => MapSearchList),
});

export const CompanyClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyMapSearchList]: themedScreenNoTitle(() => MapCompanySearchList),
});
