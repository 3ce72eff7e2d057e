import { MapCompanySearchList, MapSearchList } from '@/screen/loadSearch/clusterList/ClusterList';
import type { RouteTable } from '@/navigation/navigators';
import { themedScreenNoTitle } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

export const ClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.MapSearchList]: themedScreenNoTitle(() => MapSearchList),
});

export const CompanyClusterListNavigation = (): RouteTable => ({
  [NavigationRoutes.CompanyMapSearchList]: themedScreenNoTitle(() => MapCompanySearchList),
});
