import type { NavigationRoutes } from './routes';

/**
 * What each route takes. A feature adds its own:
 * `declare module '@/wiring/params' { interface RouteParams { [NavigationRoutes.BidSummary]: { bidId: number } } }`
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface RouteParams {}

/** A route that declares nothing takes nothing. */
export type ParamsOf<R extends NavigationRoutes> = R extends keyof RouteParams ? RouteParams[R] : undefined;
