/*
 * Types and builds the route parameter that carries the chosen state to the load availability
 * result screen.
 */
import type { NavigationRoutes } from '@/wiring/routes';

export const SELECTED_STATE = 'SELECTED_STATE';

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.LoadAvailabilityResultScreen]: { [SELECTED_STATE]: string };
  }
}

export const createLoadAvailabilityNavigationParameters = (state: string) => ({ [SELECTED_STATE]: state });
