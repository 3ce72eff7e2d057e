import { useCallback } from 'react';
import { navigatePush } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import type { Load } from '@/util/domain/load';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { LOAD_ID_PARAM, ON_DETAILS_LOAD_CALLBACK } from './params';

type DetailsRoute =
  | NavigationRoutes.LoadSearchDetails
  | NavigationRoutes.BackhaulsLoadSearchDetails
  | NavigationRoutes.MapSearchDetails
  | NavigationRoutes.CompanySearchLoadDetails
  | NavigationRoutes.CompanyMapSearchDetails;

/** How a result list opens one of its loads. `didLoad` hears that the details are there. */
export const useOpenLoad = (route: DetailsRoute) => {
  const navigation = useNavigation();
  return useCallback(
    ({ id }: Load, didLoad: () => void) => {
      navigatePush(navigation, route, { [LOAD_ID_PARAM]: id, [ON_DETAILS_LOAD_CALLBACK]: didLoad });
    },
    [navigation, route],
  );
};
