import { NavigationRoutes } from '@/wiring/routes';
import type { FeatureMarks } from './types';

/** The features that are marked until the user has seen them. */
export const updatedFeaturesConfig: FeatureMarks = {
  [NavigationRoutes.ManageAppTheme]: { expirationDate: '2021-11-01' },
  [NavigationRoutes.More]: { expirationDate: '2022-07-01', subElements: [NavigationRoutes.Bids] },
  [NavigationRoutes.Bids]: { expirationDate: '2022-07-01' },
};

/** Routes whose visit counts for another feature. */
const featureOfRoute: Partial<Record<NavigationRoutes, string>> = {
  [NavigationRoutes.FuelAdvanceRequests]: NavigationRoutes.FuelAdvance,
  [NavigationRoutes.GetPaidFasterRequests]: NavigationRoutes.GetPaidFaster,
};

export const elementNameForRoute = (route: NavigationRoutes): string => featureOfRoute[route] ?? route;
