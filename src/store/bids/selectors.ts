/*
 * Reads bidding data for screens: whether a kind of bidding is on, the carrier's unread count, and
 * the load of a negotiation.
 */
import type { RootState } from '@/store/core/types';
import type { BidLoadInfo } from '@/util/bids/bid';
import { ToggleableSystem } from '@/util/domain/application';

/**
 * The settings name what is disabled, so a missing flag counts as on.
 */
const isOn =
  (disabled: ToggleableSystem) =>
  ({ settings }: RootState) =>
    !settings.systemStatus[disabled];

/** Offers and counteroffers. */
export const isBiddingOn = isOn(ToggleableSystem.BiddingDisabled);
/** Prices named once. */
export const isParadeBiddingOn = isOn(ToggleableSystem.ParadeBiddingDisabled);

/**
 * With bidding off this gives 0, though the stored count stays.
 */
export const countUnreadBids = (state: RootState): number =>
  isBiddingOn(state) ? state.bids.summary.carrierUnreadBids : 0;

/** What the negotiation about a load says of it. */
export const selectBidLoad =
  (loadId: string | undefined) =>
  ({ bids }: RootState): BidLoadInfo | undefined =>
    Object.values(bids.bidSummaries.summaries).find(({ load }) => load && load.id === loadId)?.load;
