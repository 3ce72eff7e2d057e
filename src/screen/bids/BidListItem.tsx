/*
 * Shows one offer as a card with its header, a message and the buttons for the answers it still
 * takes. The row gets only an id and reads the bid, its fetch status, any running answer and the
 * broker's name from the store. The display state derived from the bid then decides the tag, the
 * message and the actions. While an answer or a fetch for this bid is under way, a progress bar
 * takes the place of the buttons.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { bidAmountText, brokerNameOf, getBidTagInfo } from '@/component/bids/statusInfo';
import { useSelector } from '@/component/ui/hooks/store';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { NotAvailableOverlay, SimpleListItem } from '@/component/ui/list/listItems';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { FetchStatus } from '@/store/bids/types';
import { type Bid, getBidDisplayState } from '@/util/bids/bid';
import { formatDateDotSeparatedWithTime } from '@/util/date/format';
import { GreenActionButton, OrangeActionButton } from './AnswerButtons';
import { BidItemHeader } from './BidItemHeader';
import { BidMessage } from './BidMessage';
import { useBidActions } from './useBidActions';

const { titles, failedToUpdate } = T.common.bids.bidItem;

type AnswersProps = { bid: Bid; onEdit: (bidId: string) => void };

/**
 * The hook sorts the possible actions into two sides: the left ones become green buttons, the
 * right ones orange. With none on either side it gives null, so that the card does not spend its
 * gap on an empty row.
 */
const Answers = ({ bid, onEdit }: AnswersProps) => {
  const { leftActions, rightActions } = useBidActions(bid, getBidDisplayState(bid), onEdit);
  if (leftActions.length + rightActions.length === 0) return null;
  return (
    <View style={styles.answers}>
      <View style={styles.left}>
        {leftActions.map(action => (
          <GreenActionButton key={action.testID} {...action} />
        ))}
      </View>
      {rightActions.map(action => (
        <OrangeActionButton key={action.testID} {...action} />
      ))}
    </View>
  );
};

type Props = { bidId: string; onPlaceNewBid: (bidId: string) => void };

/** One offer of the history, with the answers that it still takes. */
export const BidListItem = memo(({ bidId, onPlaceNewBid }: Props) => {
  // The entity can be gone from the store while its id is still in a list, which is why the result
  // is tested below.
  const bid = useSelector(({ bids }) => bids.loadBids.entities[bidId]);
  const fetchStatus = useSelector(({ bids }) => bids.loadBids.fetchingBids[bidId]);
  // The mere presence of an entry counts as an answer in progress, whatever its value. Hiding the
  // buttons meanwhile keeps a second answer from being sent from this card.
  const isAnswering = useSelector(({ bids }) => bids.bidActions.actionsInProgress[bidId] !== undefined);
  const broker = useSelector(({ bids }) => brokerNameOf(bids.bidSummaries.summaries[bidId]));
  // This return has to stay below the selectors, because hooks must run in the same order on every
  // render.
  if (!bid) return null;
  const displayState = getBidDisplayState(bid);
  // Formatted once, so that the header and the message name the same amount.
  const amount = bidAmountText(bid.price);
  return (
    <SimpleListItem>
      {fetchStatus === FetchStatus.Failed && <NotAvailableOverlay title={t(failedToUpdate)} />}
      <View style={styles.card} testID={`bid_${bidId}`}>
        <BidItemHeader
          amount={amount}
          date={bid.mostRecentActivity ? formatDateDotSeparatedWithTime(bid.mostRecentActivity) : ''}
          tagInfo={getBidTagInfo(displayState)}
          title={t(bid.offerMadeByMe ? titles.offer : titles.counterOffer)}
        />
        <BidMessage amount={amount} broker={broker} displayState={displayState} />
        {isAnswering || fetchStatus === FetchStatus.Loading ? (
          <IndeterminateProgressBar isVisible />
        ) : (
          <Answers bid={bid} onEdit={onPlaceNewBid} />
        )}
      </View>
    </SimpleListItem>
  );
});
// The component inside memo is an arrow function without a name, so developer tools need this one.
BidListItem.displayName = 'BidListItem';

const styles = StyleSheet.create({
  card: { gap: Spacing.ElementPaddingVertical },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.InterElementHorizontal,
  },
  left: { flexDirection: 'row', gap: Spacing.InterElementHorizontal },
});
