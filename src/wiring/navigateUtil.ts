import type { ParamsOf } from './params';
import type { Navigation, NavigationRequest, OpenRequest, ReplaceRequest } from './requests';
import type { NavigationRoutes } from './routes';

type NavigatorReference = {
  /** `dispatch` answers whether anything moved. */
  readonly current: { dispatch: (request: NavigationRequest) => boolean } | null;
};

type WithNavigation = {
  navigation?: Partial<Navigation>;
};

/** The one place where a route and its params are joined, so that each pair is checked where it is written. */
export const navigateRequest = <R extends NavigationRoutes>(
  routeName: R,
  params?: ParamsOf<R>,
  action?: OpenRequest,
  key?: string,
) => ({ type: 'navigate', routeName, params, action, key }) as OpenRequest;

/** Moves the user from code that holds no screen. Before the navigator is drawn, requests are dropped. */
export class NavigateUtil {
  private static navigatorReference: NavigatorReference = { current: null };

  static setNavigatorReference(reference: NavigatorReference) {
    this.navigatorReference = reference;
  }

  static push<R extends NavigationRoutes>(
    { navigation }: WithNavigation,
    routeName: R,
    params?: ParamsOf<R>,
    key: string = routeName,
  ) {
    return navigation?.navigate?.(routeName, params, key) ?? false;
  }

  static navigateToAnotherStack<R extends NavigationRoutes>(
    { navigation }: WithNavigation,
    routeName: R,
    params?: ParamsOf<R>,
  ) {
    return navigation?.navigate?.(routeName, params) ?? false;
  }

  static goBack({ navigation }: WithNavigation, key?: string) {
    return navigation?.goBack?.(key) ?? false;
  }

  static dismiss({ navigation }: WithNavigation) {
    return navigation?.dismiss?.() ?? false;
  }

  private static dispatch(request: NavigationRequest) {
    return NavigateUtil.navigatorReference.current?.dispatch(request) ?? false;
  }

  static readonly navigator = {
    performActions(actions: readonly NavigationRequest[]) {
      actions.forEach(NavigateUtil.dispatch);
    },

    push<R extends NavigationRoutes>(routeName: R, params?: ParamsOf<R>, action?: OpenRequest, key?: string) {
      NavigateUtil.dispatch(navigateRequest(routeName, params, action, key));
    },

    /** Answers whether there was anything to leave. */
    pop(key?: string) {
      return NavigateUtil.dispatch({ type: 'back', key });
    },

    replace<R extends NavigationRoutes>(routeName: R, params?: ParamsOf<R>) {
      NavigateUtil.dispatch({ type: 'replace', routeName, params } as ReplaceRequest);
    },

    reset(actions: readonly OpenRequest[]) {
      NavigateUtil.dispatch({ type: 'reset', actions });
    },

    /** Brings a tab to its first screen, whatever was open there, and opens the routes on top of it. */
    resetAndNavigate<R extends NavigationRoutes>(
      routeName: R,
      routes: readonly RouteEntry<'route'>[],
      params?: ParamsOf<R>,
    ) {
      const first = navigateRequest(routeName, params, undefined, routeName);
      NavigateUtil.dispatch({ type: 'reset', key: routeName, actions: [first] });
      routes.forEach(({ route, params: own }) => NavigateUtil.dispatch(navigateRequest(route, own)));
    },

    /** Opens each entry inside the navigator of the one before it. */
    pushDeep(entries: readonly RouteEntry<'routeName'>[]) {
      const request = entries.reduceRight<OpenRequest | undefined>(
        (inner, { routeName, params }) => navigateRequest(routeName, params, inner),
        undefined,
      );
      if (request) NavigateUtil.dispatch(request);
    },
  };
}

type RouteEntry<Name extends string> = {
  [R in NavigationRoutes]: { [K in Name]: R } & { params?: ParamsOf<R> };
}[NavigationRoutes];

type MaybeNavigation = Partial<Navigation> | null | undefined;

/** Opens the route, or returns to it when it is open under this key. */
export const navigatePush = <R extends NavigationRoutes>(
  navigation: MaybeNavigation,
  routeName: R,
  params?: ParamsOf<R>,
  key: string = routeName,
) => navigation?.navigate?.(routeName, params, key) ?? false;

export const navigateToAnotherStack = navigatePush;

export const navigatePop = (navigation: MaybeNavigation, count?: number) => navigation?.pop?.(count) ?? false;

export const navigateReplace = <R extends NavigationRoutes>(
  navigation: MaybeNavigation,
  routeName: R,
  params?: ParamsOf<R>,
) => navigation?.replace?.(routeName, params) ?? false;

export const navigationActionFrom = (request: NavigationRequest): OpenRequest | undefined =>
  request.type === 'navigate' || request.type === 'push' ? request : undefined;

/** The library carries a request it does not know up to our own navigator. */
export const NAVIGATION_REQUEST = 'NAVIGATION_REQUEST';
export const navigationAction = (request: NavigationRequest) =>
  ({ type: NAVIGATION_REQUEST, payload: request }) as const;
