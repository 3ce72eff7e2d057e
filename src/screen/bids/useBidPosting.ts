import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome, useRequestKey } from '@/component/ui/hooks/useOutcome';
import { type NewBid, postBid } from '@/store/bids/actions';
import { readBidAmount } from '@/util/validation/bid';

type Target = Omit<NewBid, 'price' | 'key'>;

/** Sends a price, and tells when the service has taken it. A failure is told by the store. */
export const useBidPosting = (target: Target, onPosted: () => void) => {
  const dispatch = useDispatch();
  const key = useRequestKey();
  const posting = useSelector(({ bids }) => bids.postBid);
  const isPosting = posting?.id === key && posting.isRunning;
  useOutcome(posting, key, ({ isSuccess }) => {
    if (isSuccess) onPosted();
  });
  const post = (text: string) => {
    const price = readBidAmount(text);
    if (price !== undefined && !isPosting) dispatch(postBid({ ...target, price, key }));
  };
  return { post, isPosting };
};
