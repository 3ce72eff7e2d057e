/*
 * Gives a result list the handler that opens a load: it puts the load into the details state that
 * goes with the route, then pushes the route with the load's id.
 */
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import type { AppAction, RootState } from '@/store/core/types';
import type { DetailsRoute } from '@/store/loadSearch/core/createLoadSearch';
import type { Load } from '@/util/domain/load';
import { navigatePush } from '@/wiring/navigateUtil';
import { foundLoads } from './foundLoads';
import { LOAD_ID_PARAM, ON_DETAILS_LOAD_CALLBACK } from './params';

/** How a result list opens one of its loads. `didLoad` hears that the details are there. */
export const useOpenLoad = (route: DetailsRoute) => {
  const navigation = useNavigation();
  const { dispatch, getState } = useStore<RootState, AppAction>();
  return useCallback(
    (load: Load, didLoad: () => void) => {
      const { details, list } = foundLoads[route];
      // Must come before the push, so that the new screen finds its load in the store. `getState`
      // reads the flow id at the tap, without subscribing the list to it.
      dispatch(details.actions.willShowLoadDetails(load, getState()[list.key].archivingFlowID));
      navigatePush(navigation, route, { [LOAD_ID_PARAM]: load.id, [ON_DETAILS_LOAD_CALLBACK]: didLoad });
    },
    [dispatch, getState, navigation, route],
  );
};
