import { StackRouter, TabRouter } from '@react-navigation/native';

export type Params = Readonly<Record<string, unknown>>;

/** What the moves need to know of a navigator; the drawing knows more of the same records. */
export type NavigatorShape = {
  /** A switch shows one branch at a time and forgets the others. */
  kind: 'switch' | 'stack' | 'tabs';
  initial: string;
  /** Opening one of its own routes leaves only that one. */
  modal?: boolean;
  /** Routes of a switch that lie above the branch instead of taking its place. */
  overlays?: readonly string[];
  routes: Readonly<Record<string, RouteShape | undefined>>;
};

type RouteShape = {
  navigator?: NavigatorShape;
  params?: Params;
};

export type TreeRoute = {
  /** The key asked for, then a serial: a screen that is closed and opened again must not find its old self. */
  readonly key: string;
  readonly name: string;
  readonly params?: object;
  readonly state?: TreeState;
};

export type TreeState = {
  readonly stale: false;
  readonly type: string;
  readonly key: string;
  readonly index: number;
  readonly routeNames: string[];
  readonly routes: TreeRoute[];
};

let serial = 0;
const newKey = (key: string) => `${key}~${++serial}`;

export const keyOf = (route: TreeRoute) => route.key.slice(0, route.key.lastIndexOf('~'));

/** Params given to a flow reach its first screen too. */
export const newRoute = (shape: NavigatorShape, name: string, params?: object, key = name): TreeRoute => {
  const { navigator, params: own } = shape.routes[name] ?? {};
  return {
    key: newKey(key),
    name,
    ...((own || params) && { params: { ...own, ...params } }),
    ...(navigator && { state: initialState(navigator, params) }),
  };
};

/** Nothing of a tab is drawn until it is shown: without a state, under a key never seen. */
export const unopenedTab = (shape: NavigatorShape, name: string): TreeRoute => ({
  key: newKey(name),
  name,
  params: shape.routes[name]?.params,
});

const routerOptions = (routeNames: string[]) => ({ routeNames, routeParamList: {}, routeGetIdList: {} });

/** The state of a navigator that holds exactly these routes, the last one shown. */
const stateOf = (shape: NavigatorShape, routes: TreeRoute[], index = routes.length - 1): TreeState => {
  const routeNames = Object.keys(shape.routes);
  const fields = { index, routeNames, routes, stale: false } as const;
  if (shape.kind === 'switch') return { ...fields, type: 'switch', key: newKey('switch') };
  const router = shape.kind === 'tabs' ? TabRouter({ backBehavior: 'none' }) : StackRouter({});
  return { ...router.getInitialState(routerOptions(routeNames)), ...fields };
};

export const initialState = (shape: NavigatorShape, params?: object): TreeState => {
  const first = newRoute(shape, shape.initial, params);
  if (shape.kind !== 'tabs') return stateOf(shape, [first]);
  const names = Object.keys(shape.routes);
  const tabs = names.map(name => (name === shape.initial ? first : unopenedTab(shape, name)));
  return stateOf(shape, tabs, names.indexOf(shape.initial));
};
