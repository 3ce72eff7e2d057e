/*
 * Holds the price being written for a load and sends it through `useBidPosting`. The form is
 * controlled from here: each change goes into `amount`, and `BidForm` gets it back with the
 * posting state. The first offer and the offer after an ended negotiation share this code and
 * differ in `previousBidId` and in what follows success.
 */
import { useState } from 'react';
import { getInitialBidInputState } from '@/component/bids/BidInput';
import { LoadBidRequirements } from '@/component/bids/LoadBidRequirements';
import { LoadPostedRateText } from '@/component/bids/LoadPostedRateText';
import { useOwnCompany } from '@/component/bids/useOwnCompany';
import { MessageBanner } from '@/component/ui/badge/banners';
import { TextContent } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';
import type { BidLoadInfo } from '@/util/bids/bid';
import type { Load } from '@/util/domain/load';
import { BidForm } from './BidForm';
import { useBidPosting } from './useBidPosting';

type Props = {
  load: Load;
  loadInfo?: BidLoadInfo;
  /**
   * Runs when this form's own request has succeeded, not when it is sent; a failed one leaves the
   * user on the form.
   */
  onBidPostedSuccessfully: () => void;
  /** The offer that came to nothing. */
  previousBidId?: string;
};

/** The first price of a negotiation. */
export const PlaceBidContent = ({ load, loadInfo, onBidPostedSuccessfully, previousBidId }: Props) => {
  useOwnCompany();
  // The load fills in the amount on the first render alone. A later `load` prop leaves the typed
  // price as it is, so a caller that wants a fresh form must change the `key`.
  const [amount, setAmount] = useState(() => getInitialBidInputState(load));
  const { post, isPosting } = useBidPosting({ loadId: load.id, previousBidId }, onBidPostedSuccessfully);
  const { message, enterBid } = T.common.bids.placeBid;
  return (
    <BidForm
      amount={amount}
      banner={
        <MessageBanner contentText={t(message)}>
          <LoadBidRequirements load={load} />
        </MessageBanner>
      }
      isPosting={isPosting}
      // The posted rate has a line of its own.
      loadInfo={loadInfo && { ...loadInfo, rate: undefined }}
      onChange={setAmount}
      onSubmit={post}
      testID="place_bid_form"
    >
      <LoadPostedRateText
        load={load}
        onPressRate={() => !isPosting && setAmount(getInitialBidInputState(load))}
      />
      <TextContent>{t(enterBid)}</TextContent>
    </BidForm>
  );
};
