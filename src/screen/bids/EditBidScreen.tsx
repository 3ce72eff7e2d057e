/*
 * Lets the user name another price for a bid already in the store, either changing an own offer or
 * countering one received. The route gives the ids of bid and load, and without either a
 * full-screen message appears instead. The display state of the bid picks between the two cases,
 * which differ in title, message and starting amount, while form and posting are shared.
 */
import { useMemo, useState } from 'react';
import { BID_ID, LOAD_ID } from '@/component/bids/params';
import { bidAmountText } from '@/component/bids/statusInfo';
import { useSelector } from '@/component/ui/hooks/store';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { TextContent } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';
import { selectBidLoad } from '@/store/bids/selectors';
import { type Bid, BidDisplayState, getBidDisplayState } from '@/util/bids/bid';
import { formatDateTimeMMMDDhhmma } from '@/util/date/format';
import { formatNumber, hasDecimal } from '@/util/number/format';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { BidForm } from './BidForm';
import { useBidPosting } from './useBidPosting';

const { editBid, placeCounterOffer } = T.common.bids;

/**
 * A counter offer starts from the price that was received, with decimals only if that price has
 * them; a changed offer starts empty. A missing price or one of 0 also gives an empty field. Even
 * a prefilled amount begins as not valid.
 */
const startOf = (isCounter: boolean, { price }: Bid) => ({
  value: isCounter && price ? formatNumber(price, hasDecimal(price)) : '',
  isValid: false,
});

const Offer = ({ bid, loadId }: { bid: Bid; loadId: string }) => {
  const navigation = useNavigation();
  const { bidId, price, mostRecentActivity } = bid;
  const loadInfo = useSelector(selectBidLoad(loadId));
  // A received offer that waits for an answer makes this a counter offer; any other state is
  // treated as a change of the user's own.
  const isCounter = getBidDisplayState(bid) === BidDisplayState.ActionRequired_ReceivedOffer;
  const [amount, setAmount] = useState(() => startOf(isCounter, bid));
  // The bid is passed on as the previous one, and the callback closes this screen.
  const { post, isPosting } = useBidPosting({ loadId, previousBidId: bidId, isChange: true }, () =>
    navigatePop(navigation),
  );
  const title = t(isCounter ? placeCounterOffer.title : editBid.title);
  // Memoized by the title, so that the options stay the same object while the user types.
  useNavigationOptions(useMemo(() => ({ title }), [title]));
  return (
    <BidForm
      amount={amount}
      isPosting={isPosting}
      loadInfo={loadInfo}
      onChange={setAmount}
      onSubmit={post}
      previousBidValue={price}
      testID="edit_bid_form"
    >
      <TextContent testID="edit_bid_message">
        {t(isCounter ? placeCounterOffer.messageCarrier : editBid.message, {
          amount: bidAmountText(price),
          date: mostRecentActivity ? formatDateTimeMMMDDhhmma(mostRecentActivity) : '',
        })}
      </TextContent>
    </BidForm>
  );
};

/** Another price: in place of the user's own offer, or as the answer to one of the load's poster. */
export const EditBidScreen = () => {
  const { [BID_ID]: bidId = '', [LOAD_ID]: loadId } = useRouteParams<NavigationRoutes.EditBid>();
  // The store may replace or drop this entity while the form is open. Only the value of the first
  // render is kept below, so the price and the kind of answer do not change under the user's
  // hands. A bid that is missing at first stays missing for this screen.
  const found = useSelector(({ bids }) => bids.loadBids.entities[bidId]);
  // As it was when the user began to answer it.
  const [bid] = useState(found);
  if (!bid || !loadId) return <FullScreenMaintenanceMessage />;
  return <Offer bid={bid} loadId={loadId} />;
};
