import { BidAction, BidStatus } from '@/util/domain/business';
import type { Load } from '@/util/domain/load';

/** One offer. Each counteroffer is an offer of its own. */
export type Bid = {
  bidId: string;
  fromCarrier?: boolean;
  status?: BidStatus;
  /** Dollars. */
  price?: number;
  mostRecentActivity?: string;
  /** By the signed-in user's side. */
  offerMadeByMe?: boolean;
};

export type BidLoadInfo = Pick<
  Load,
  'id' | 'postReference' | 'rate' | 'originLocation' | 'destinationLocation'
>;

/** The newest offer of a negotiation, and what it is about. */
export type BidSummary = Bid & {
  load?: BidLoadInfo;
  /** The user has seen the offer as it is now. */
  isViewed?: boolean;
  otherParty?: { contactId?: string; company?: { name?: string } };
};

export type BidDetails = BidSummary & {
  /** The offer that this one replaces. */
  previousBidId?: string;
  isMostRecentOffer?: boolean;
};

/** What an offer means to the user. */
export enum BidDisplayState {
  Unknown,
  Withdrawn,
  ActionRequired_SentOfferAccepted,
  ActionRequired_ReceivedOffer,
  Pending_SentOffer,
  Pending_ReceivedOfferAccepted,
  Rejected_SentOfferRejected,
  Rejected_ReceivedOfferRejected,
  Confirmed,
  Assigned,
}

type State = Pick<Bid, 'status' | 'offerMadeByMe'>;
type Meaning<T> = { sent: T; received: T };

const both = <T>(value: T): Meaning<T> => ({ sent: value, received: value });
const meaningIn = <T>(table: Partial<Record<BidStatus, Meaning<T>>>, { status, offerMadeByMe }: State) =>
  (status && table[status])?.[offerMadeByMe ? 'sent' : 'received'];

const displayStates: Record<BidStatus, Meaning<BidDisplayState>> = {
  [BidStatus.Withdrawn]: both(BidDisplayState.Withdrawn),
  [BidStatus.AcceptanceWithdrawn]: both(BidDisplayState.Withdrawn),
  [BidStatus.Canceled]: both(BidDisplayState.Withdrawn),
  [BidStatus.ActionRequired]: {
    sent: BidDisplayState.ActionRequired_SentOfferAccepted,
    received: BidDisplayState.ActionRequired_ReceivedOffer,
  },
  [BidStatus.Pending]: {
    sent: BidDisplayState.Pending_SentOffer,
    received: BidDisplayState.Pending_ReceivedOfferAccepted,
  },
  [BidStatus.Rejected]: {
    sent: BidDisplayState.Rejected_SentOfferRejected,
    received: BidDisplayState.Rejected_ReceivedOfferRejected,
  },
  [BidStatus.Confirmed]: both(BidDisplayState.Confirmed),
  [BidStatus.Assigned]: both(BidDisplayState.Assigned),
};

export const getBidDisplayState = (bid: State): BidDisplayState =>
  meaningIn(displayStates, bid) ?? BidDisplayState.Unknown;

const acknowledgements: Partial<Record<BidStatus, Meaning<BidAction>>> = {
  [BidStatus.Withdrawn]: both(BidAction.WithdrawAck),
  [BidStatus.AcceptanceWithdrawn]: both(BidAction.WithdrawAcceptanceAck),
  [BidStatus.Canceled]: both(BidAction.CancelAck),
  [BidStatus.ActionRequired]: { sent: BidAction.AcceptAck, received: BidAction.OfferAck },
  [BidStatus.Rejected]: both(BidAction.RejectAck),
  [BidStatus.Confirmed]: both(BidAction.ConfirmAck),
  [BidStatus.Assigned]: both(BidAction.ConfirmAck),
};

/** How the service is told that the user has seen the offer. Nobody has to see one that waits for the other side. */
export const getBidAck = (bid: State): BidAction | undefined => meaningIn(acknowledgements, bid);

export const isBidAck = (action: BidAction): boolean => action.endsWith('Ack');

const ended: readonly BidDisplayState[] = [
  BidDisplayState.Withdrawn,
  BidDisplayState.Rejected_SentOfferRejected,
  BidDisplayState.Rejected_ReceivedOfferRejected,
];

/** Nobody can answer it any more, and no load came of it. */
export const hasBidEnded = (bid: State): boolean => ended.includes(getBidDisplayState(bid));

export const getBidLoadInfoFromLoad = ({
  id,
  postReference,
  rate,
  originLocation,
  destinationLocation,
}: Load): BidLoadInfo => ({
  id,
  postReference,
  ...(rate && { rate }),
  originLocation,
  destinationLocation,
});

export const convertBidDetailsToBid = ({
  bidId,
  fromCarrier,
  status,
  price,
  mostRecentActivity,
  offerMadeByMe,
}: BidDetails): Bid => ({ bidId, fromCarrier, status, price, mostRecentActivity, offerMadeByMe });

export const convertBidDetailsToBidSummary = (details: BidDetails): BidSummary => ({
  ...convertBidDetailsToBid(details),
  load: details.load,
  isViewed: details.isViewed,
  otherParty: details.otherParty,
});
