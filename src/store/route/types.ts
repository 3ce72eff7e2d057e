import type { RoutePathAnswer } from '@/network/clients/routeClient';
import type { ApiError } from '@/network/http/types';
import type { RouteDirections, RoutesUiSettings, StateMileage } from '@/util/route/types';

/** What the service worked out for one load. Everything starts empty with the load's page. */
export type TripRoute = {
  directions?: RouteDirections;
  isLoading: boolean;
  stateMileage?: StateMileage;
  isLoadingStateMileage: boolean;
  /** The fuel-tax report as it came. */
  csvData?: string;
  isLoadingReport: boolean;
  route?: RoutePathAnswer;
  isLoadingRoute: boolean;
};

export type PCMilerState = {
  /** By load, as long as its page is open. */
  trips: Record<string, TripRoute>;
  uiSettings?: RoutesUiSettings;
  isLoadingUiSettings: boolean;
};

export type RoutePathState = { isLoading: boolean; error?: ApiError; route?: RoutePathAnswer };

declare module '@/store/core/types' {
  interface RootState {
    pcmiler: PCMilerState;
    routePath: RoutePathState;
  }
}
