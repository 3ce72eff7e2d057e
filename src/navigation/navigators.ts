import type { ComponentType, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import {
  screenNoHeaderAndGesturesNavigationOptions,
  type ThemeName,
} from '@/component/ui/navigation/headerOptions';
import { type HeaderOptions, IS_MODAL } from '@/component/ui/navigation/useNavigation';
import type { NavigationRoutes } from '@/wiring/routes';
import type { NavigatorShape, Params } from './tree';

export type NavigationOptions = HeaderOptions | ((theme: ThemeName) => HeaderOptions);

export type Screen = ComponentType;

/** One route: a screen, named so that its code loads when it is first shown, or a navigator of its own. */
export type ScreenRouteConfig = {
  screen?: () => Screen;
  navigator?: Navigator;
  navigationOptions?: NavigationOptions;
  params?: Params;
  /** Its button, when the route is a tab. */
  tab?: { label: string; testID: string; icon: (state: { focused: boolean }) => ReactNode };
};

type Container = 'loginStack' | 'mainStack' | 'main' | 'modal' | 'systemModal' | 'loginModalStack';
export type RouteName = NavigationRoutes | Container;
export type RouteTable = { readonly [Name in RouteName]?: ScreenRouteConfig };

type StackConfig = {
  initial: RouteName;
  /** For every screen; its own options win entry by entry. */
  options?: NavigationOptions;
  mode?: 'modal';
  /** The stack draws no headers: those inside of it do. */
  headerMode?: 'none';
  cardStyle?: ViewStyle;
};

export type Navigator = {
  initial: RouteName;
  routes: RouteTable;
} & Omit<NavigatorShape, 'initial' | 'routes'> &
  Omit<StackConfig, 'initial'>;

export const createStackNavigator = (routes: RouteTable, config: StackConfig): Navigator => ({
  kind: 'stack',
  routes,
  ...config,
});

/** Holds flows that open over everything else, one at a time. */
export const createModalStackNavigator = (flows: { readonly [Name in RouteName]?: Navigator }): Navigator => {
  const names = Object.keys(flows) as RouteName[];
  const [initial] = names;
  if (!initial) throw new RangeError('A modal stack needs a flow to hold.');
  return {
    kind: 'stack',
    modal: true,
    mode: 'modal',
    headerMode: 'none',
    options: screenNoHeaderAndGesturesNavigationOptions(),
    initial,
    routes: Object.fromEntries(
      names.map(name => [name, { navigator: flows[name], params: { [IS_MODAL]: true } }]),
    ),
  };
};
