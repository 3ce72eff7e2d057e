/*
 * Defines the bid routes in two shapes: a table of screens to be spread into another navigator,
 * and two modal stacks with one screen each, which the root mounts among its flows.
 */
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { T, t } from '@/i18n/t';
import { later } from '@/navigation/later';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

const bidsScreen = later(() => import('@/screen/bids/BidsScreen'), 'BidsScreen');
const bidSummaryScreen = later(() => import('@/screen/bids/BidSummaryScreen'), 'BidSummaryScreen');
const placeBidScreen = later(() => import('@/screen/bids/PlaceBidScreen'), 'PlaceBidScreen');
const editBidScreen = later(() => import('@/screen/bids/EditBidScreen'), 'EditBidScreen');
const restartBidScreen = later(() => import('@/screen/bids/RestartBidScreen'), 'RestartBidScreen');

export const BidsNavigation = (): RouteTable => ({
  [NavigationRoutes.Bids]: themedScreen(bidsScreen, t(T.common.bids.title)),
  [NavigationRoutes.BidSummary]: themedScreen(bidSummaryScreen, t(T.common.bids.summary.title)),
  [NavigationRoutes.PlaceBid]: themedScreen(placeBidScreen, t(T.common.bids.placeBid.title)),
});

/**
 * The root mounts this stack as EditBidStack, while the screen inside is EditBid. The initial
 * route has to be the inner name.
 */
export const EditBidStack = () =>
  createStackNavigator(
    { [NavigationRoutes.EditBid]: themedScreenModal(editBidScreen, '') },
    { initial: NavigationRoutes.EditBid, options: defaultModalNavigationOptions },
  );

/**
 * Shares its title key with PlaceBid in the table above, so a change to that text shows in both
 * headers.
 */
export const RestartBidStack = () =>
  createStackNavigator(
    { [NavigationRoutes.RestartBid]: themedScreenModal(restartBidScreen, t(T.common.bids.placeBid.title)) },
    { initial: NavigationRoutes.RestartBid, options: defaultModalNavigationOptions },
  );
