import type { OpenRequest } from '@/wiring/requests';
import { keyOf, type NavigatorShape, newRoute, type TreeRoute, type TreeState, unopenedTab } from './tree';

/** How far a request looks: into what is shown, then what else is open, then what was never opened. */
const REACHES = ['shown', 'open', 'any'] as const;
type Reach = (typeof REACHES)[number];

type Change = (navigator: NavigatorShape, state: TreeState) => TreeState;

type Target = {
  name: string;
  params?: object;
  key?: string;
  isPush?: boolean;
  /** Asks for a route that holds a navigator, and says what happens in there. */
  inside?: Change;
};

const holds = (shape: NavigatorShape, { name, inside }: Target) => {
  const route = shape.routes[name];
  return route !== undefined && (inside === undefined || route.navigator !== undefined);
};

const holdsBelow = (shape: NavigatorShape, target: Target): boolean =>
  holds(shape, target) ||
  Object.values(shape.routes).some(route => route?.navigator && holdsBelow(route.navigator, target));

/**
 * Whoever leaves a tab finds its first screen when coming back. The others are renewed as well: what the library keeps
 * for a route holds on to all that was drawn when the route came, and through it to the routes before.
 */
export const showTab = (shape: NavigatorShape, state: TreeState, shown: TreeRoute): TreeState => {
  const routes = state.routes.map(route =>
    route.name === shown.name ? shown : unopenedTab(shape, route.name),
  );
  return { ...state, routes, index: routes.indexOf(shown) };
};

/** A press on the tab that is shown already goes back to its first screen. */
export const selectTab = (shape: NavigatorShape, state: TreeState, name: string): TreeState => {
  const shown = state.routes[state.index];
  if (shown?.name !== name) return showTab(shape, state, newRoute(shape, name));
  if (!shown.state?.index) return state;
  const first = { ...shown.state, index: 0, routes: shown.state.routes.slice(0, 1) };
  return showTab(shape, state, { ...shown, state: first });
};

/** Brings a route into view where `index` says, or as a new one when that is -1. */
const show = (shape: NavigatorShape, state: TreeState, route: TreeRoute, index: number): TreeState => {
  const isSame = route === state.routes[index];
  if (shape.kind === 'tabs') return isSame && index === state.index ? state : showTab(shape, state, route);
  if (shape.kind === 'switch') {
    if (isSame) return state;
    const [branch, ...overlays] = state.routes;
    const routes = branch && shape.overlays?.includes(route.name) ? [branch, route] : [route, ...overlays];
    return { ...state, routes, index: routes.length - 1 };
  }
  if (isSame && index === state.routes.length - 1) return state;
  const below = shape.modal ? [] : state.routes.slice(0, index < 0 ? undefined : index);
  return { ...state, routes: [...below, route], index: below.length };
};

const withParams = (route: TreeRoute, params: object | undefined): TreeRoute => {
  if (!params) return route;
  const merged = { ...route, params: { ...route.params, ...params } };
  if (!route.state) return merged;
  const routes = route.state.routes.map((inner, index) => (index ? inner : withParams(inner, params)));
  return { ...merged, state: { ...route.state, routes } };
};

const openHere = (shape: NavigatorShape, state: TreeState, target: Target): TreeState => {
  const { name, params, key, isPush, inside } = target;
  const navigator = shape.routes[name]?.navigator;
  const isAskedFor = (route: TreeRoute) =>
    route.name === name && (key === undefined || shape.kind !== 'stack' || keyOf(route) === key);
  const index = isPush ? -1 : state.routes.findLastIndex(isAskedFor);
  const found = state.routes[index];
  const isOpen = found !== undefined && (navigator === undefined || found.state !== undefined);
  const route = isOpen ? withParams(found, params) : newRoute(shape, name, params, key);
  const inner = navigator && route.state && inside?.(navigator, route.state);
  return show(shape, state, inner && inner !== route.state ? { ...route, state: inner } : route, index);
};

const search = (
  shape: NavigatorShape,
  state: TreeState,
  target: Target,
  reach: Reach,
): TreeState | undefined => {
  if (!holdsBelow(shape, target)) return undefined;

  const openBelow = (route: TreeRoute | undefined, index: number) => {
    const navigator = route && shape.routes[route.name]?.navigator;
    const inner = navigator && route.state && search(navigator, route.state, target, reach);
    return inner && show(shape, state, inner === route.state ? route : { ...route, state: inner }, index);
  };

  // An overlay only lies above: what is asked for meanwhile happens underneath.
  const front = shape.kind === 'switch' ? 0 : state.index;
  const inFront = openBelow(state.routes[front], front);
  if (inFront) return inFront;
  if (holds(shape, target)) return openHere(shape, state, target);
  if (reach === 'shown') return undefined;

  for (let index = state.routes.length - 1; index >= 0; index--) {
    const behind = openBelow(state.routes[index], index);
    if (behind) return behind;
  }
  if (reach === 'open') return undefined;

  const name = Object.keys(shape.routes).find(each => {
    const navigator = shape.routes[each]?.navigator;
    return navigator && holdsBelow(navigator, target);
  });
  return name === undefined
    ? undefined
    : openBelow(
        newRoute(shape, name),
        state.routes.findIndex(route => route.name === name),
      );
};

const openTarget = (shape: NavigatorShape, state: TreeState, target: Target): TreeState | undefined => {
  for (const reach of REACHES) {
    const next = search(shape, state, target, reach);
    if (next) return next;
  }
  return undefined;
};

export const open = (shape: NavigatorShape, state: TreeState, request: OpenRequest): TreeState => {
  const { type, routeName: name, params, key, action } = request;
  const target = { name, params, key, isPush: type === 'push' };
  const inside: Change = (navigator, inner) => (action ? open(navigator, inner, action) : inner);
  return (
    (action && openTarget(shape, state, { ...target, inside })) ?? openTarget(shape, state, target) ?? state
  );
};

/** Makes the stack that this route holds consist of exactly these screens, and shows it. */
export const resetStack = (
  shape: NavigatorShape,
  state: TreeState,
  name: string,
  actions: readonly OpenRequest[],
): TreeState =>
  openTarget(shape, state, { name, inside: (stack, inner) => withRoutes(stack, inner, actions) }) ?? state;

export const withRoutes = (
  stack: NavigatorShape,
  state: TreeState,
  actions: readonly OpenRequest[],
): TreeState => {
  const routes = actions
    .filter(({ routeName }) => stack.routes[routeName])
    .map(({ routeName, params, key }) => newRoute(stack, routeName, params, key));
  return routes.length ? { ...state, routes, index: routes.length - 1 } : state;
};
