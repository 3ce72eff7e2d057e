/*
 * Makes route entries for the usual looks of a screen by pairing the function that names it with
 * header options. The function is stored, not called, so no screen loads here. Presets with a
 * title bind it in a function that build.tsx calls with 'dark' or 'light', so the header follows
 * the theme; the two headerless presets work out their options at once.
 */
import {
  loginSignupUiNavigationOptions,
  screenNoHeaderAndGesturesNavigationOptions,
  screenNoHeaderNavigationOptions,
  themedScreenModalNavigationOptions,
  themedScreenModalNavigationOptions2,
  themedScreenNavigationOptions,
  themedScreenNavigationOptions2,
  themedScreenNoIconNavigationOptions,
  themedScreenNoTitleNavigationOptions,
} from '@/component/ui/navigation/headerOptions';
import { HAS_HEADER } from '@/component/ui/navigation/useNavigation';
import type { NavigationOptions, Screen, ScreenRouteConfig } from './navigators';

/** Names a screen without loading it: `() => BidsScreen`. */
type Lazy = () => Screen;

/**
 * Undefined options add nothing when build.tsx merges them, so the stack's options remain.
 */
const route = (screen: Lazy, navigationOptions?: NavigationOptions): ScreenRouteConfig => ({
  screen,
  navigationOptions,
});

/** The stack's own header. */
export const defaultScreen = (screen: Lazy) => route(screen);
export const themedScreen = (screen: Lazy, title: string) =>
  route(screen, theme => themedScreenNavigationOptions(theme, title));
export const themedScreen2 = (screen: Lazy, title: string) =>
  route(screen, theme => themedScreenNavigationOptions2(theme, title));
/**
 * There is no title to bind, so the options are passed on as they are.
 */
export const themedScreenNoTitle = (screen: Lazy) => route(screen, themedScreenNoTitleNavigationOptions);
export const themedScreenModal = (screen: Lazy, title: string) =>
  route(screen, theme => themedScreenModalNavigationOptions(theme, title));
/**
 * The title may be left out here; undefined is then passed on.
 */
export const themedScreenModal2 = (screen: Lazy, title?: string) =>
  route(screen, theme => themedScreenModalNavigationOptions2(theme, title));
export const themedScreenNoIcon = (screen: Lazy, title: string) =>
  route(screen, theme => themedScreenNoIconNavigationOptions(theme, title));
export const loginSignupScreen = (screen: Lazy) => route(screen, loginSignupUiNavigationOptions);

/**
 * One object serves every route of both headerless presets, so changing it in place would reach
 * them all.
 */
const withoutHeader = { [HAS_HEADER]: false };
export const screenNoHeader = (screen: Lazy): ScreenRouteConfig => ({
  ...route(screen, screenNoHeaderNavigationOptions()),
  params: withoutHeader,
});
export const screenNoHeaderAndGestures = (screen: Lazy): ScreenRouteConfig => ({
  ...route(screen, screenNoHeaderAndGesturesNavigationOptions()),
  params: withoutHeader,
});
