import type { Outcome } from '@/store/core/outcome';
import type { Bid, BidSummary } from '@/util/bids/bid';
import type { ParadeBid } from '@/util/bids/parade';
import type { BidAction } from '@/util/domain/business';
import type { Load } from '@/util/domain/load';

/** A list that the service continues from a token. */
export type TokenList = {
  isLoading: boolean;
  /** The last page did not come. */
  didFailToLoad: boolean;
  isLastPage: boolean;
  /** Of the page under way, then of the next one. None while the first page loads. */
  nextToken?: string;
};

/** The newest first; the records lie in a map. */
export type BidList = TokenList & { ids: string[] };

export enum FetchStatus {
  Loading,
  Failed,
}

export type BidsState = {
  /** Screens that show bids. While there is none, a live event changes the count only. */
  viewingScreens: number;
  summary: { carrierUnreadBids: number; brokerUnreadBids: number };
  /** One summary for each negotiation, under the id of its newest offer. */
  bidSummaries: {
    listAll: BidList;
    listPerLoad: BidList & { loadId: string };
    summaries: Record<string, BidSummary>;
  };
  /** The negotiations about one load, as its poster sees them. */
  biddingSummary: { listAll: BidList & { loadId: string }; summaries: Record<string, BidSummary> };
  /** All offers about one load. */
  loadBids: {
    listAll: BidList & { loadId: string; carrierId: string };
    entities: Record<string, Bid>;
    /** Offers that are read anew in the user's sight. */
    fetchingBids: Record<string, FetchStatus>;
  };
  bidLoadDetails: { loadId: string; isLoading: boolean; load?: Load; isOnline?: boolean };
  bidActions: { actionsInProgress: Record<string, BidAction> };
  /** The last offer that was sent. */
  postBid?: Outcome;
  bidsCarrierInfo: { isLoading: boolean; [name: string]: unknown };
};

export type ParadeBidsState = TokenList & { bids: ParadeBid[] };

declare module '@/store/core/types' {
  interface RootState {
    bids: BidsState;
    paradeBids: ParadeBidsState;
  }
}
