import { useCallback } from 'react';
import { navigatePush } from '@/wiring/navigateUtil';
import type { DetailsRoute } from '@/store/loadSearch/core/createLoadSearch';
import type { Load } from '@/util/domain/load';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { LOAD_ID_PARAM, ON_DETAILS_LOAD_CALLBACK } from './params';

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
