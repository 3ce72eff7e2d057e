import { t, T } from '@/i18n/t';
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { notThereYet } from '@/navigation/NotThereYet';
import { themedScreen, themedScreenModal } from '@/navigation/presets';
import { NavigationRoutes } from '@/wiring/routes';

export const BidsNavigation = (): RouteTable => ({
  [NavigationRoutes.Bids]: themedScreen(notThereYet, t(T.common.bids.title)),
  [NavigationRoutes.BidSummary]: themedScreen(notThereYet, t(T.common.bids.summary.title)),
  [NavigationRoutes.PlaceBid]: themedScreen(notThereYet, t(T.common.bids.placeBid.title)),
});

export const EditBidStack = () =>
  createStackNavigator(
    { [NavigationRoutes.EditBid]: themedScreenModal(notThereYet, '') },
    { initial: NavigationRoutes.EditBid, options: defaultModalNavigationOptions },
  );

export const RestartBidStack = () =>
  createStackNavigator(
    { [NavigationRoutes.RestartBid]: themedScreenModal(notThereYet, t(T.common.bids.placeBid.title)) },
    { initial: NavigationRoutes.RestartBid, options: defaultModalNavigationOptions },
  );
