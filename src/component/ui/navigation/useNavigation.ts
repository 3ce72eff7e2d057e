import { CommonActions, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo } from 'react';
import { navigateRequest, NavigateUtil, navigationAction } from '@/wiring/navigateUtil';
import type { ParamsOf } from '@/wiring/params';
import type { Navigation, NavigationRequest, ReplaceRequest } from '@/wiring/requests';
import type { NavigationRoutes } from '@/wiring/routes';

export const HAS_HEADER = 'hasHeader';
export const IS_MODAL = 'isModal';
export const NAVIGATION_OPTIONS = 'NAVIGATION_OPTIONS';

type LibraryNavigation = NonNullable<React.ContextType<typeof NavigationContext>>;

const createNavigation = (screen: LibraryNavigation | undefined): Navigation => {
  const ask = (request: NavigationRequest) => {
    if (screen) screen.dispatch(navigationAction(request));
    else NavigateUtil.navigator.performActions([request]);
    return true;
  };
  return {
    navigate: (routeName, params, key) => ask(navigateRequest(routeName, params, undefined, key)),
    push: (routeName, params) => ask({ ...navigateRequest(routeName, params), type: 'push' }),
    replace: (routeName, params) => ask({ type: 'replace', routeName, params } as ReplaceRequest),
    goBack: key => ask({ type: 'back', key }),
    pop: count => ask({ type: 'pop', count }),
    dismiss: () => ask({ type: 'dismiss' }),
    setParams: params => {
      screen?.dispatch(CommonActions.setParams(params));
      return screen !== undefined;
    },
  };
};

/** Moves the user from the screen around the component; an overlay outside of every screen asks the whole tree. */
export const useNavigation = (): Navigation => {
  const screen = useContext(NavigationContext);
  return useMemo(() => createNavigation(screen), [screen]);
};

const NO_PARAMS = {};

/** What the screen was opened with. A flow's first screen may be there without: it lies below the one asked for. */
export const useRouteParams = <R extends NavigationRoutes>() =>
  (useContext(NavigationRouteContext)?.params ?? NO_PARAMS) as Readonly<Partial<NonNullable<ParamsOf<R>>>>;

const useRouteFlags = () =>
  (useContext(NavigationRouteContext)?.params ?? NO_PARAMS) as { [HAS_HEADER]?: boolean };

export const useHasHeader = () => useRouteFlags()[HAS_HEADER] !== false;

/** True below every route of a modal navigator. */
export const ModalContext = createContext(false);
export const useIsInModal = () => useContext(ModalContext);

/** How a screen's bar looks. An entry that is left out comes from the stack. */
export type HeaderOptions = Pick<
  StackNavigationOptions,
  | 'title'
  | 'headerTitle'
  | 'headerTintColor'
  | 'headerStyle'
  | 'headerTitleStyle'
  | 'headerBackImage'
  | 'headerPressColor'
  | 'headerLeft'
  | 'headerRight'
  | 'gestureEnabled'
> & {
  /** Null for no bar at all, a function for a bar of the screen's own. */
  header?: null | (() => ReactNode);
};

/** The screen's own header; pass a memoised record. */
export const useNavigationOptions = (options: HeaderOptions) => {
  const { setParams } = useNavigation();
  useLayoutEffect(() => {
    setParams({ [NAVIGATION_OPTIONS]: options, [HAS_HEADER]: options.header !== null });
  }, [setParams, options]);
};
