/*
 * Reads offers page by page and sends new offers and the answers to them. Reads go through the
 * plain `api`, and changes to offers through a facade obtained for `bids`. Several calls can be
 * made silent, which sets the flags for API failures and network failures together. A second
 * client reads the parade bids.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { FindRecord$ } from '@/network/http/unansweredCalls';
import type { BidDetails, BidSummary } from '@/util/bids/bid';
import type { ParadeBid } from '@/util/bids/parade';
import { type BidAction, BiddingRole, LoadFieldsBiddingOnly } from '@/util/domain/business';
import type { Load } from '@/util/domain/load';
import { path } from './path';

/**
 * `token` of one page goes into the request for the next one.
 */
export type BidPage<Entry> = { bids?: Entry[]; token?: string; hasMore?: boolean };
type Rest = { token?: string };

/**
 * 14 days of 86,400 seconds each.
 */
const TWO_WEEKS_IN_SECONDS = 1_209_600;

const silently = (isSilent: boolean) => ({ silentApiFailure: isSilent, silentNetworkFailure: isSilent });

/** Offers for loads, and the answers to them. */
export class BidsClient extends BaseClient {
  private readonly bids = this.api.of('bids');

  getBidSummaries$({ roles = [BiddingRole.Carrier], token }: Rest & { roles?: readonly BiddingRole[] }) {
    return this.api.get$<BidPage<BidSummary>>(`/bids?roles=${roles.join(',')}`, { roles, token });
  }

  getBiddingSummary$(role: BiddingRole) {
    // A mere counter, so its failures are silent in every case.
    return this.api.get$<{ offerUpdatesCount?: number } | undefined>(
      '/bids/summary',
      { bidUpdatesCount: true, roles: [role] },
      undefined,
      silently(true),
    );
  }

  getBiddingSummaryList$(loadId: string, rest: Rest) {
    return this.api.get$<BidPage<BidSummary>>(path`/loads/${loadId}/bids`, rest);
  }

  /** The offers of one carrier about a load. */
  getBidSummary$(loadId: string, carrierId = 'self', rest: Rest = {}, isSilent = false) {
    // Without a carrier the path ends in `self`, as in `/loads/7/bids/history/self`.
    return this.api.get$<BidPage<BidDetails>>(
      path`/loads/${loadId}/bids/history/${carrierId}`,
      rest,
      undefined,
      silently(isSilent),
    );
  }

  getBid$(bidId: string, isSilent = false) {
    return this.api.get$<BidDetails>(path`/bids/${bidId}`, undefined, undefined, silently(isSilent));
  }

  getCarrierInfo$(bidId: string) {
    return this.api.get$<Record<string, unknown>>(path`/bids/${bidId}/carrierinfo`);
  }

  actOnBid$(bidId: string, action: BidAction, isSilent = false) {
    // To have seen an offer changes none.
    return (isSilent ? this.api : this.bids).changeByPost$<BidDetails | undefined>(
      path`/bids/${bidId}/updates`,
      { action },
      silently(isSilent),
    );
  }

  postBid$(
    loadId: string,
    price: number,
    previousBidId?: string,
    find$?: FindRecord$<BidDetails | undefined>,
  ) {
    const body = { price, previousBidId };
    // `previousBidId` is undefined for an offer that follows no other. The two undefined arguments
    // only keep `find$` in its place.
    return this.bids.create$(path`/loads/${loadId}/bids`, body, undefined, undefined, find$);
  }

  getLoadIsOnline$(loadId: string) {
    // The result is typed as a whole `Load`, but just the status is requested, so callers should
    // not count on other fields.
    return this.api.get$<Load>(path`/loads/${loadId}`, { fields: 'status' });
  }

  getBidLoadDetails$(loadId: string) {
    // Here too the result holds the requested bidding fields rather than a full load.
    return this.api.get$<Load>(path`/loads/${loadId}`, { fields: LoadFieldsBiddingOnly });
  }
}

/** Prices that were named once. */
export class ParadeBidsClient extends BaseClient {
  getParadeBids$(token?: string) {
    return this.api.get$<BidPage<ParadeBid>>('/parade/bids', {
      maxBidAgeSeconds: TWO_WEEKS_IN_SECONDS,
      token,
    });
  }
}
