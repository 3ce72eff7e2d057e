/*
 * Turns a bid into what the user reads about it: a coloured tag and a sentence.
 * `getBidSummaryStatusInfo` first reduces the bid to a display state, and both texts follow from
 * that state through lookup tables. A withdrawn bid is the exception, as its sentence also depends
 * on the raw status and on who made the offer. The tables hold text keys, which `t` turns into
 * words when a function is called, not when the module loads.
 */
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t, type TextKey } from '@/i18n/t';
import { BidDisplayState, type BidSummary, getBidDisplayState } from '@/util/bids/bid';
import { BidStatus } from '@/util/domain/business';
import { displayCurrencyOrDash } from '@/util/number/currency';
import { hasDecimal } from '@/util/number/format';

export type BidTagInfo = { tagTitle: string; tagColor: ColorGroup };

/** "$1,500", and "$1,500.50" when there are cents. */
export const bidAmountText = (price?: number): string => displayCurrencyOrDash(price, hasDecimal(price));

const { status, summary, error } = T.common.bids;

/**
 * Each pair is a title key and a colour; display states that differ just in their sentence share
 * one pair.
 */
const unknown: [TextKey, ColorGroup] = [status.unknown, ColorGroup.WHITE_BLACK];
const withdrawn: [TextKey, ColorGroup] = [status.withdrawn, ColorGroup.WHITE_BLACK];
const actionRequired: [TextKey, ColorGroup] = [status.actionRequired, ColorGroup.ERROR_RED];
const pending: [TextKey, ColorGroup] = [status.pending, ColorGroup.MAIN_ORANGE];
const rejected: [TextKey, ColorGroup] = [status.rejected, ColorGroup.DETAIL_PURPLE];

/**
 * A `Record` over the whole enum: a new display state doesn't compile until it has a tag here.
 */
const tags: Record<BidDisplayState, [TextKey, ColorGroup]> = {
  [BidDisplayState.Unknown]: unknown,
  [BidDisplayState.Withdrawn]: withdrawn,
  [BidDisplayState.ActionRequired_SentOfferAccepted]: actionRequired,
  [BidDisplayState.ActionRequired_ReceivedOffer]: actionRequired,
  [BidDisplayState.Pending_SentOffer]: pending,
  [BidDisplayState.Pending_ReceivedOfferAccepted]: pending,
  [BidDisplayState.Rejected_SentOfferRejected]: rejected,
  [BidDisplayState.Rejected_ReceivedOfferRejected]: rejected,
  [BidDisplayState.Confirmed]: [status.confirmed, ColorGroup.MAIN_GREEN],
  [BidDisplayState.Assigned]: [status.assigned, ColorGroup.DETAIL_BLUE],
};

/**
 * Needs the state alone, so a tag can be had without the bid. `Pending_SentOffer`, for example,
 * gives the pending title in orange.
 */
export const getBidTagInfo = (state: BidDisplayState): BidTagInfo => {
  const [title, tagColor] = tags[state];
  return { tagTitle: t(title), tagColor };
};

const { messages } = summary;

/**
 * `Withdrawn` is left out of the type because one key can't serve it; `withdrawalMessage` chooses
 * among three.
 */
const messageOf: Record<Exclude<BidDisplayState, BidDisplayState.Withdrawn>, TextKey> = {
  [BidDisplayState.Unknown]: error.statusUnknown,
  [BidDisplayState.ActionRequired_SentOfferAccepted]: messages.sentOfferAccepted,
  [BidDisplayState.ActionRequired_ReceivedOffer]: messages.receivedCounterOffer,
  [BidDisplayState.Pending_SentOffer]: messages.sentOffer,
  [BidDisplayState.Pending_ReceivedOfferAccepted]: messages.receivedOfferAccepted,
  [BidDisplayState.Rejected_SentOfferRejected]: messages.sentOfferRejected,
  [BidDisplayState.Rejected_ReceivedOfferRejected]: messages.receivedOfferRejected,
  [BidDisplayState.Confirmed]: messages.carrier.confirmed,
  [BidDisplayState.Assigned]: messages.carrier.assigned,
};

/** Only of a withdrawn offer it is known who took it back. */
const withdrawalMessage = (bid: BidSummary) => {
  // Other statuses share the withdrawn display state: 'Canceled' and 'AcceptanceWithdrawn' both
  // end here with the neutral sentence that names no side.
  if (bid.status !== BidStatus.Withdrawn) return messages.offerCanceled;
  return bid.offerMadeByMe ? messages.sentOfferWithdrawn : messages.sentOfferWithdrawnByBroker;
};

/**
 * `||` and not `??`, so an empty company name also falls back to the general wording, as do a
 * missing bid, party or company.
 */
export const brokerNameOf = (bid: BidSummary | undefined): string =>
  bid?.otherParty?.company?.name || t(summary.otherParty);

/** Where a negotiation stands, in a word and in a sentence. */
export const getBidSummaryStatusInfo = (bid: BidSummary) => {
  const displayState = getBidDisplayState(bid);
  // The comparison also narrows the type, so `messageOf` is never asked for the state it lacks. A
  // rejected bid made by the user at 1500.5 takes `sentOfferRejected`, with '$1,500.50' as its
  // amount.
  const key = displayState === BidDisplayState.Withdrawn ? withdrawalMessage(bid) : messageOf[displayState];
  return {
    ...getBidTagInfo(displayState),
    message: t(key, { broker: brokerNameOf(bid), amount: bidAmountText(bid.price) }),
    displayState,
  };
};
