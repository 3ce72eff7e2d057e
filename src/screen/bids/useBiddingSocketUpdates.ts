import { useEffect } from 'react';
import { useDispatch } from '@/component/ui/hooks/store';
import { setIsViewingBids } from '@/store/bids/actions';

/** While such a screen is open, a live event brings the offers themselves and not only their number. */
export const useBiddingSocketUpdates = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(setIsViewingBids(true));
    return () => void dispatch(setIsViewingBids(false));
  }, [dispatch]);
};
