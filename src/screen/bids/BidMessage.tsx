/*
 * Turns the display state of an offer into the sentence shown on its card, filled in with amount
 * and broker where the wording takes them. A state without a text draws nothing.
 */
import { TextContentDetail, TextContentDetailItalic } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { BidDisplayState } from '@/util/bids/bid';

const { messages } = T.common.bids.bidItem;

/**
 * States that are not listed give an empty string, which the component takes as the sign to render
 * null. A new state therefore stays silent until it gets a case here.
 */
const textOf = (state: BidDisplayState, amount: string, broker: string): string => {
  switch (state) {
    case BidDisplayState.ActionRequired_SentOfferAccepted:
      return t(messages.carrier.sentOfferAccepted, { amount, broker });
    case BidDisplayState.ActionRequired_ReceivedOffer:
      return t(messages.carrier.receivedOffer, { amount, broker });
    case BidDisplayState.Pending_SentOffer:
      return t(messages.sentOffer);
    case BidDisplayState.Pending_ReceivedOfferAccepted:
      return t(messages.carrier.receivedOfferAccepted);
    case BidDisplayState.Confirmed:
      // The two line breaks leave an empty line before the second part, which the component adds
      // in italics for this same state.
      return `${t(messages.carrier.confirmed.part1)}\n\n`;
    case BidDisplayState.Assigned:
      return t(messages.carrier.assigned);
    case BidDisplayState.Unknown:
      return t(T.common.bids.error.statusUnknown);
    default:
      return '';
  }
};

type Props = { displayState: BidDisplayState; amount: string; broker: string };

/** What the user can do now, or what he waits for. */
export const BidMessage = ({ displayState, amount, broker }: Props) => {
  const text = textOf(displayState, amount, broker);
  if (!text) return null;
  // Only an accepted offer that waits for the user's action is red; a received offer also asks for
  // action but keeps the default colour.
  const isUrgent = displayState === BidDisplayState.ActionRequired_SentOfferAccepted;
  return (
    <TextContentDetail color={isUrgent ? ColorGroup.ERROR_RED : undefined} testID="bid_message">
      {text}
      {displayState === BidDisplayState.Confirmed && (
        <TextContentDetailItalic>{t(messages.carrier.confirmed.part2)}</TextContentDetailItalic>
      )}
    </TextContentDetail>
  );
};
