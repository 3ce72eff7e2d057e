/*
 * Sets up the screens for startup, upgrades and an unavailable server. Their components are
 * imported statically, so showing one needs no further module load, which matters when the server
 * cannot be reached. Each is passed as a function returning the component, the same shape that
 * later() provides elsewhere.
 */
import { defaultModalNavigationOptions } from '@/component/ui/navigation/headerOptions';
import { createStackNavigator, type RouteTable } from '@/navigation/navigators';
import { screenNoHeader, screenNoHeaderAndGestures, themedScreenModal2 } from '@/navigation/presets';
import { ServerUnavailableScreen } from '@/screen/shell/ServerUnavailableScreen';
import { OptionalUpgradeVersionModal } from '@/screen/startup/OptionalUpgradeVersionModal';
import { PostLoginLoader } from '@/screen/startup/PostLoginLoader';
import { UpgradeVersionScreen } from '@/screen/startup/UpgradeVersionScreen';
import { NavigationRoutes } from '@/wiring/routes';

export const ServerUnavailableStack = () =>
  createStackNavigator(
    { [NavigationRoutes.ServerUnavailable]: screenNoHeaderAndGestures(() => ServerUnavailableScreen) },
    { initial: NavigationRoutes.ServerUnavailable, options: defaultModalNavigationOptions },
  );

/**
 * This is the modal form of the optional upgrade; the onboarding stack has its own
 * OptionalUpgradeVersionWizard route, so a change to one does not reach the other.
 */
export const OptionalUpgradeVersionStack = () =>
  createStackNavigator(
    { [NavigationRoutes.OptionalUpgradeVersion]: themedScreenModal2(() => OptionalUpgradeVersionModal, '') },
    { initial: NavigationRoutes.OptionalUpgradeVersion, options: defaultModalNavigationOptions },
  );

/** Screens that take the whole window, outside of every stack. */
export const ShellNavigation = (): RouteTable => ({
  [NavigationRoutes.PostLoginLoader]: screenNoHeader(() => PostLoginLoader),
  [NavigationRoutes.UpgradeVersionScreen]: screenNoHeader(() => UpgradeVersionScreen),
});
