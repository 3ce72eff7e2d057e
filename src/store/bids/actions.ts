import type { BidPage } from '@/network/clients/bidsClient';
import type { HubEvents } from '@/network/hub/topics';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import { type Bid, type BidDetails, type BidSummary, getBidAck } from '@/util/bids/bid';
import type { ParadeBid } from '@/util/bids/parade';
import { type BidAction, BiddingRole, type UpdateBidEventType } from '@/util/domain/business';
import type { Load } from '@/util/domain/load';
import type { PageRequest } from './pages';

/** How many negotiations have news. The carrier's when no role is named. */
export const getBiddingSummary = apiAction<{ offerUpdatesCount?: number } | undefined, BiddingRole | void>(
  'GET_BIDDING_SUMMARY',
);

/** The user's negotiations. */
export const fetchBidSummaries = apiAction<
  BidPage<BidSummary>,
  (PageRequest & { roles?: readonly BiddingRole[] }) | void
>('FETCH_BID_SUMMARIES');

/** The negotiations about one load, for its poster. */
export const fetchBiddingSummaryList = apiAction<BidPage<BidSummary>, PageRequest & { loadId: string }>(
  'FETCH_BIDDING_SUMMARY',
);

/** All offers about a load, the newest first; the user's own negotiation when no carrier is named. */
export const fetchLoadBids = apiAction<
  BidPage<BidDetails>,
  PageRequest & { loadId: string; carrierId?: string }
>('FETCH_LOAD_BIDS');

type BidEvent = HubEvents['NewBids'];

export const receivedBidUpdateEvent = action(
  'RECEIVED_BID_UPDATE',
  (eventType: UpdateBidEventType, event: BidEvent, role = BiddingRole.Carrier) => ({
    data: { eventType, event, role },
  }),
);

/** Each screen that shows bids says when it comes and when it goes. */
export const setIsViewingBids = action('SET_IS_VIEWING_BIDS', (isViewing: boolean) => ({ data: isViewing }));

/** One offer anew; `isUpdate` when it was known before. */
export const getBid = apiAction<BidDetails, { bidId: string; isSilent: boolean; isUpdate: boolean }>(
  'GET_BID',
);

/** By the load's id. */
export const getBidLoadIsOnline = apiAction<Load, string>('GET_BID_LOAD_IS_ONLINE');
export const getBidLoadDetails = apiAction<Load, string>('GET_BID_LOAD_DETAILS');

/** The user's answer to an offer. */
export const actOnBid = apiAction<BidDetails | undefined, { bidId: string; action: BidAction }>('ACT_ON_BID');

/** Tells the service that the user has seen the offer, if it wants to know. */
export const ackBid = (bid: Bid) => {
  const ack = getBidAck(bid);
  return ack && actOnBid({ bidId: bid.bidId, action: ack });
};

export type NewBid = {
  loadId: string;
  price: number;
  /** The offer that this one replaces. */
  previousBidId?: string;
  /** That offer still stood when the user began. */
  isChange?: boolean;
  /** Names the screen that sends it. */
  key?: string;
};

export const postBid = action('INITIATE.POST_BID', (data: NewBid) => ({ data }));
export const bidPosted = action(
  'COMPLETE.POST_BID',
  (response: ActionResponse<BidDetails | undefined>, { data }: { data: NewBid }) => ({
    response,
    fetchData: data,
    outcome: {
      ...outcomeOf(response, data.key),
      createdId: response.success ? response.payload?.bidId : undefined,
    },
  }),
);

export const getBidCarrierInfo = apiAction<Record<string, unknown>, { bidId: string }>('GET_CARRIER_INFO');

export const fetchParadeBids = apiAction<BidPage<ParadeBid>, PageRequest | void>('GET_PARADE_BIDS');
export const addParadeBid = action('ADD_PARADE_BID', (bid: ParadeBid) => ({ data: bid }));
