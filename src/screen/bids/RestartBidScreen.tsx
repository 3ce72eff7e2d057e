/*
 * Fetches a load afresh and then shows the price form for it, tied to the bid that has ended. The
 * load details live in one store slot, which may still hold another load or an older copy, so the
 * screen keeps its own copy in `shown` and decides when to renew it. Success pops the screen.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { BID_ID, LOAD_ID } from '@/component/bids/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { getBidLoadDetails } from '@/store/bids/actions';
import { selectBidLoad } from '@/store/bids/selectors';
import type { Load } from '@/util/domain/load';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { PlaceBidContent } from './PlaceBidContent';

/** A new offer after the last one has ended. */
export const RestartBidScreen = () => {
  const { [BID_ID]: bidId, [LOAD_ID]: loadId } = useRouteParams<NavigationRoutes.RestartBid>();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const fetchLoad = useCallback(() => {
    if (loadId) dispatch(getBidLoadDetails(loadId));
  }, [dispatch, loadId]);
  // Keeps the time before the first request apart from a request that has ended without a load; in
  // both the store can say that nothing is loading.
  const [hasAsked, setHasAsked] = useState(false);
  // Before the first picture: nothing has failed yet.
  useLayoutEffect(() => {
    fetchLoad();
    // State set in a layout effect is rendered before the screen is painted, so the user does not
    // see the step in between.
    setHasAsked(true);
  }, [fetchLoad]);
  useKeepAsking(() => [loadId !== undefined && getBidLoadDetails(loadId)]);
  const loadInfo = useSelector(selectBidLoad(loadId));
  const { isLoading: isAsking, load } = useSelector(({ bids }) => bids.bidLoadDetails);
  const isLoading = isAsking || !hasAsked;
  // The first copy is accepted when this screen has asked and nothing is loading; later copies
  // replace it at once. The comparison with `shown` stops the state change during render from
  // repeating itself.
  const [shown, setShown] = useState<Load>();
  // Once there, the form stays: somebody is writing a price.
  if (load && load !== shown && load.id === loadId && (shown || !isLoading)) setShown(load);

  if (!shown && isLoading) return <LoadingPage testID="loading" />;
  if (!bidId || !shown) return <FullScreenMaintenanceMessage onButtonPress={fetchLoad} />;
  return (
    <PlaceBidContent
      load={shown}
      loadInfo={loadInfo}
      onBidPostedSuccessfully={() => navigatePop(navigation)}
      previousBidId={bidId}
    />
  );
};
