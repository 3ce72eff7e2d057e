/*
 * Takes a load from the route, offers the form for a first price, and moves on to the bid summary
 * after success.
 */
import { BID_LOAD, createBidSummaryNavigationParams } from '@/component/bids/params';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { getBidLoadInfoFromLoad } from '@/util/bids/bid';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { PlaceBidContent } from './PlaceBidContent';

/** A first offer for a load; then its place is taken by the negotiation. */
export const PlaceBidScreen = () => {
  const { [BID_LOAD]: load } = useRouteParams<NavigationRoutes.PlaceBid>();
  const navigation = useNavigation();
  // The load travels whole in the route parameters and is not fetched here, so without it there is
  // nothing to retry.
  if (!load) return <FullScreenMaintenanceMessage />;
  const loadInfo = getBidLoadInfoFromLoad(load);
  // Replacing, not pushing, keeps the used form out of the way back from the summary.
  const openSummary = () =>
    navigateReplace(navigation, NavigationRoutes.BidSummary, createBidSummaryNavigationParams(loadInfo));
  return (
    <PlaceBidContent key={load.id} load={load} loadInfo={loadInfo} onBidPostedSuccessfully={openSummary} />
  );
};
