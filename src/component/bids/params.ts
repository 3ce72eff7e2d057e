/*
 * Builds the objects that the bid routes are opened with and ties each route to the shape it
 * takes. The key constants are used as computed keys both in the types and in the builders, so a
 * key can be changed in one place. The shapes are then merged into the shared `RouteParams`, where
 * a route name leads to its parameters.
 */
import type { BidLoadInfo } from '@/util/bids/bid';
import type { Load } from '@/util/domain/load';
import type { NavigationRoutes } from '@/wiring/routes';

// What the bid screens are opened with. Imports no screen, so that all may read it.

export const BID_LOAD_INFO = 'bidLoadInfo';
export const BID_SUMMARY_SHOULD_SHOW_LOAD_DETAILS_BUTTON = 'shouldShowLoadDetailsButton';
export const BID_LOAD = 'bidLoad';
export const BID_ID = 'bidId';
export const LOAD_ID = 'loadId';

type BidSummaryParams = {
  [BID_LOAD_INFO]: BidLoadInfo;
  [BID_SUMMARY_SHOULD_SHOW_LOAD_DETAILS_BUTTON]: boolean;
};
type PlaceBidParams = { [BID_LOAD]: Load };
type OfferParams = { [BID_ID]: string; [LOAD_ID]: string };

/**
 * Called with the load info alone, it still writes the flag, as `false`, so a reader finds a
 * boolean and not a gap.
 */
export const createBidSummaryNavigationParams = (
  bidLoadInfo: BidLoadInfo,
  shouldShowLoadDetailsButton = false,
): BidSummaryParams => ({
  [BID_LOAD_INFO]: bidLoadInfo,
  [BID_SUMMARY_SHOULD_SHOW_LOAD_DETAILS_BUTTON]: shouldShowLoadDetailsButton,
});

export const createPlaceBidNavigationParams = (load: Load): PlaceBidParams => ({ [BID_LOAD]: load });

/** Changes or answers this offer. */
export const createEditBidScreenNavigationParams = (bidId: string, loadId: string): OfferParams => ({
  [BID_ID]: bidId,
  [LOAD_ID]: loadId,
});

/** Begins again after this offer has ended. */
export const createRestartBidScreenNavigationParams = createEditBidScreenNavigationParams;

/**
 * Merges into the interface declared elsewhere; a bid route added later needs its own entry here
 * to have typed parameters.
 */
declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.BidSummary]: BidSummaryParams;
    [NavigationRoutes.PlaceBid]: PlaceBidParams;
    [NavigationRoutes.EditBid]: OfferParams;
    [NavigationRoutes.EditBidStack]: OfferParams;
    [NavigationRoutes.RestartBid]: OfferParams;
    [NavigationRoutes.RestartBidStack]: OfferParams;
  }
}
