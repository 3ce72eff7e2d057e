import { showTab } from './opening';
import { keyOf, type NavigatorShape, newRoute, type TreeRoute, type TreeState } from './tree';

/** The way from the root to one route: a position for each navigator passed. */
export type Path = readonly number[];

/** The screen in view; an overlay only counts when it asks for itself. */
export const shownPath = (shape: NavigatorShape, state: TreeState): Path => {
  const index = shape.kind === 'switch' ? 0 : state.index;
  const route = state.routes[index];
  const navigator = route && shape.routes[route.name]?.navigator;
  return navigator && route.state ? [index, ...shownPath(navigator, route.state)] : [index];
};

export const pathTo = (state: TreeState, isAskedFor: (route: TreeRoute) => boolean): Path | undefined => {
  const inFront = state.routes[state.index];
  const order = [inFront, ...state.routes.filter(route => route !== inFront).reverse()];
  for (const route of order) {
    const below = route?.state && pathTo(route.state, isAskedFor);
    if (route && (below || isAskedFor(route))) return [state.routes.indexOf(route), ...(below ?? [])];
  }
  return undefined;
};

type Change = (shape: NavigatorShape, state: TreeState, index: number) => TreeState | undefined;

/** Lets the innermost navigator on the way make the change, else the one around it, and so on outwards. */
export const changeOnWay = (
  shape: NavigatorShape,
  state: TreeState,
  path: Path,
  change: Change,
): TreeState | undefined => {
  const [index = 0, ...rest] = path;
  const route = state.routes[index];
  const navigator = route && shape.routes[route.name]?.navigator;
  const inner = rest.length && navigator && route.state && changeOnWay(navigator, route.state, rest, change);
  if (!inner) return change(shape, state, index);
  if (inner === route.state) return state;
  return { ...state, routes: state.routes.map(each => (each === route ? { ...route, state: inner } : each)) };
};

/** Closes the route and what lies above it. On a first screen there is nothing to go back to but what is around it. */
export const close =
  (count = 1): Change =>
  (shape, state, index) => {
    if (shape.kind === 'switch')
      return index > 0 ? { ...state, routes: state.routes.slice(0, 1), index: 0 } : undefined;
    if (index === 0) return undefined;
    if (shape.kind === 'tabs') return showTab(shape, state, newRoute(shape, shape.initial));
    const routes = state.routes.slice(0, Math.max(1, index + 1 - count));
    return { ...state, routes, index: routes.length - 1 };
  };

export const replaceWith =
  (name: string, params?: object): Change =>
  (shape, state, index) => {
    if (shape.kind !== 'stack' || !shape.routes[name]) return undefined;
    const replacement = newRoute(shape, name, params);
    return { ...state, routes: state.routes.map((route, each) => (each === index ? replacement : route)) };
  };

export const hasKey = (key: string) => (route: TreeRoute) => keyOf(route) === key;
