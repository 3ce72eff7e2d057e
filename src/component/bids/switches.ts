/*
 * Lets components follow two bidding switches in the store, one hook for each.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { isBiddingOn, isParadeBiddingOn } from '@/store/bids/selectors';

export const useIsBidsEnabled = () => useSelector(isBiddingOn);
export const useIsParadeBidListEnabled = () => useSelector(isParadeBiddingOn);
