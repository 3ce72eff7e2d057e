/*
 * Turns the state of a bid into the buttons shown beside it. Most answers dispatch `actOnBid` with
 * the id of the bid, while editing and countering both hand that id to the caller's `onEdit` and
 * send nothing themselves.
 */
import { useDispatch } from '@/component/ui/hooks/store';
import { T, t, type TextKey } from '@/i18n/t';
import { actOnBid } from '@/store/bids/actions';
import { type Bid, BidDisplayState } from '@/util/bids/bid';
import { BidAction } from '@/util/domain/business';

type BidAnswer = { title: string; onPress: () => void; testID: string };

const { actions } = T.common.bids.bidItem;

/** What the user may answer: agreeing on the left, turning down on the right. */
export const useBidActions = (
  { bidId }: Bid,
  displayState: BidDisplayState,
  onEdit: (bidId: string) => void,
): { leftActions: BidAnswer[]; rightActions: BidAnswer[] } => {
  const dispatch = useDispatch();
  // The dispatch waits for the press; building the answers during render sends nothing.
  const send = (title: TextKey, action: BidAction): BidAnswer => ({
    title: t(title),
    onPress: () => dispatch(actOnBid({ bidId, action })),
    testID: `bid_${action}`,
  });
  const edit = (title: TextKey): BidAnswer => ({
    title: t(title),
    onPress: () => onEdit(bidId),
    testID: 'bid_edit',
  });
  switch (displayState) {
    // Both sides have agreed on a price here, and the user still has to confirm it or step back.
    case BidDisplayState.ActionRequired_SentOfferAccepted:
      return {
        leftActions: [send(actions.confirm, BidAction.Confirm)],
        rightActions: [send(actions.cancel, BidAction.Cancel)],
      };
    case BidDisplayState.ActionRequired_ReceivedOffer:
      return {
        leftActions: [send(actions.accept, BidAction.Accept), edit(actions.counter)],
        rightActions: [send(actions.reject, BidAction.Reject)],
      };
    // The button has the same text as the cancel button of an accepted offer but sends `Withdraw`,
    // so the text does not tell which action goes out.
    case BidDisplayState.Pending_SentOffer:
      return {
        leftActions: [edit(actions.edit)],
        rightActions: [send(actions.cancel, BidAction.Withdraw)],
      };
    case BidDisplayState.Pending_ReceivedOfferAccepted:
      return { leftActions: [], rightActions: [send(actions.cancel, BidAction.WithdrawAcceptance)] };
    // Other states get empty lists, not undefined, so a caller can map over both sides without a
    // check.
    default:
      return { leftActions: [], rightActions: [] };
  }
};
