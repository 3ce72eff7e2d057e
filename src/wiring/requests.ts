import type { ParamsOf } from './params';
import type { NavigationRoutes } from './routes';

type Open<R extends NavigationRoutes> = {
  /** A navigate returns to the route if it is open, a push always adds one. */
  type: 'navigate' | 'push';
  routeName: R;
  params?: ParamsOf<R>;
  key?: string;
  /** Carried out inside the navigator of the opened route. */
  action?: OpenRequest;
};
type Replace<R extends NavigationRoutes> = { type: 'replace'; routeName: R; params?: ParamsOf<R> };

export type OpenRequest = { [R in NavigationRoutes]: Open<R> }[NavigationRoutes];
export type ReplaceRequest = { [R in NavigationRoutes]: Replace<R> }[NavigationRoutes];

/** Everything that can be asked of the tree of navigators. */
export type NavigationRequest =
  | OpenRequest
  | ReplaceRequest
  /** Makes the stack of that key, or else the one shown, hold exactly these routes. */
  | { type: 'reset'; actions: readonly OpenRequest[]; key?: string }
  | { type: 'back'; key?: string }
  | { type: 'pop'; count?: number }
  | { type: 'dismiss' }
  | { type: 'selectTab'; routeName: NavigationRoutes };

/** What a screen moves the user with; `useNavigation` gives it. Every operation answers whether it was asked. */
export type Navigation = {
  navigate: <R extends NavigationRoutes>(routeName: R, params?: ParamsOf<R>, key?: string) => boolean;
  push: <R extends NavigationRoutes>(routeName: R, params?: ParamsOf<R>) => boolean;
  replace: <R extends NavigationRoutes>(routeName: R, params?: ParamsOf<R>) => boolean;
  goBack: (key?: string) => boolean;
  pop: (count?: number) => boolean;
  dismiss: () => boolean;
  setParams: (params: Readonly<Record<string, unknown>>) => boolean;
};
