/*
 * Turns the app's route tables into components of the library, nesting navigators by recursion
 * between `componentOf` and `buildNavigator`. Screens are handed over as `getComponent`, so a
 * nested navigator is built, and a screen looked up, only when the library asks for it. Header
 * options are merged from the stack, the route and the route's params whenever the library
 * evaluates them, then translated by `toLibraryOptions`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { HeaderBackContext, HeaderTitle } from '@react-navigation/elements';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ThemeName } from '@/component/ui/navigation/headerOptions';
import {
  type HeaderOptions,
  IS_MODAL,
  ModalContext,
  NAVIGATION_OPTIONS,
} from '@/component/ui/navigation/useNavigation';
import { AppConfig } from '@/platform/config';
import type { NavigationOptions, Navigator, ScreenRouteConfig } from './navigators';
import { TabBar } from './tabbar/TabBar';

const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

/** What the screen itself has set. */
type RouteWithOptions = { [NAVIGATION_OPTIONS]?: HeaderOptions };

const resolve = (options: NavigationOptions | undefined, theme: ThemeName) =>
  typeof options === 'function' ? options(theme) : options;

/**
 * A null `header` hides the header, a given one replaces it, and undefined leaves the library's
 * own. A string `headerTitle` wins over `title`: 'Bids' and 'Offers' give 'Bids'. A function draws
 * the title itself, and `title` is still passed along.
 */
const toLibraryOptions = ({
  header,
  title,
  headerTitle,
  ...rest
}: HeaderOptions): StackNavigationOptions => ({
  ...rest,
  ...(header && { header }),
  headerShown: header !== null,
  headerBackButtonDisplayMode: 'minimal',
  // Without a title of its own the library would show the route's name.
  title: (typeof headerTitle === 'string' ? headerTitle : title) ?? '',
  headerTitle:
    typeof headerTitle === 'function'
      ? headerTitle
      : props => <HeaderTitle {...props} allowFontScaling={false} testID="header-title" />,
});

/** Each component is made once: a new one would throw away the screens below it. */
const once = <Value,>(make: () => Value) => {
  // The wrapper object marks the work as done even when the value is undefined. If `make` throws,
  // nothing is kept and the next call tries again.
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
};

const componentOf = ({ screen, navigator, params }: ScreenRouteConfig): ComponentType => {
  // A navigator wins over a screen when a route has both.
  if (navigator) {
    const Nested = buildNavigator(navigator);
    // Only a flow marked with IS_MODAL in its params gets the context, which then reaches every
    // screen inside it.
    if (!params?.[IS_MODAL]) return Nested;
    return () => (
      <ModalContext.Provider value>
        <Nested />
      </ModalContext.Provider>
    );
  }
  const Content = screen?.();
  if (!Content) throw new TypeError('A route needs a screen or a navigator.');
  // The screen is drawn without the library's `route` and `navigation` props.
  return () => <Content />;
};

/** In the browser a page may outgrow the window, and take the buttons at its bottom along. */
const windowHigh = { flex: 1, minHeight: 0, overflow: 'hidden' } as const;

const buildStack = (stack: Navigator): ComponentType => {
  const screens = Object.entries(stack.routes).map(([name, config]) => (
    <Stack.Screen
      key={name}
      name={name}
      getComponent={once(() => componentOf(config))}
      initialParams={config.params}
      options={({ route, theme }) => {
        const themeName = theme.dark ? 'dark' : 'light';
        // Later entries win, so a title set by the screen beats the route's, which beats the
        // stack's. An entry that is explicitly undefined also overrides.
        const options = {
          ...resolve(stack.options, themeName),
          ...resolve(config.navigationOptions, themeName),
          ...(route.params as RouteWithOptions | undefined)?.[NAVIGATION_OPTIONS],
        };
        // Null comes last here, so in a stack without headers even a header set by the screen
        // stays hidden.
        return toLibraryOptions(stack.headerMode === 'none' ? { ...options, header: null } : options);
      }}
    />
  ));
  // The stack's `cardStyle` can override the window height entry by entry. The `animation` key is
  // left out when animations are on, so the library's default holds.
  const screenOptions: StackNavigationOptions = {
    presentation: stack.mode,
    cardStyle: { ...windowHigh, ...stack.cardStyle },
    ...(!AppConfig.SystemAnimationEnabled && { animation: 'none' }),
  };
  return () => (
    // A flow's first screen would inherit the back arrow of the stack around it.
    <HeaderBackContext.Provider value={undefined}>
      <Stack.Navigator initialRouteName={stack.initial} screenOptions={screenOptions}>
        {screens}
      </Stack.Navigator>
    </HeaderBackContext.Provider>
  );
};

/** The routes of a navigator that draws no headers. */
export const buildScreens = (navigator: Navigator) =>
  Object.entries(navigator.routes).map(([name, config]) => (
    <Tab.Screen key={name} name={name} getComponent={once(() => componentOf(config))} />
  ));

const buildTabs = (tabs: Navigator): ComponentType => {
  // Made outside the component, so redrawing the tabs reuses the same elements and their `once`
  // functions.
  const screens = buildScreens(tabs);
  return () => (
    <Tab.Navigator
      backBehavior="none"
      initialRouteName={tabs.initial}
      screenOptions={{ headerShown: false }}
      tabBar={props => <TabBar {...props} tabs={tabs} />}
    >
      {screens}
    </Tab.Navigator>
  );
};

/**
 * Every kind but 'tabs' becomes a stack; the root switch does not come through here, as
 * RootNavigator.tsx draws it.
 */
const buildNavigator = (navigator: Navigator): ComponentType =>
  navigator.kind === 'tabs' ? buildTabs(navigator) : buildStack(navigator);
