/*
 * Finds the screen the user is on in a nested navigation state and reports it to analytics,
 * telemetry and the store. The hook returns a function that has to be called with each new state.
 */
import type { NavigationState, PartialState } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch } from '@/component/ui/hooks/store';
import { logScreenChange } from '@/reporting/analytics';
import { appInsights } from '@/reporting/telemetry';
import { updateNavigationScreen } from '@/store/navigation/actions';
import { removeUpdatedFeature } from '@/store/updatedFeatures/actions';
import { elementNameForRoute, updatedFeaturesConfig } from '@/store/updatedFeatures/config';
import { NavigationRoutes } from '@/wiring/routes';

type AnyState = NavigationState | PartialState<NavigationState>;

const routes: ReadonlySet<string> = new Set(Object.values(NavigationRoutes));
const isNavigationRoute = (name: string): name is NavigationRoutes => routes.has(name);

export const currentScreenOf = (state: AnyState | undefined): NavigationRoutes | undefined => {
  // A partial state may come without an index, and then its first route counts as current.
  const route = state?.routes[state.index ?? 0];
  if (!route) return undefined;
  // The deepest known name wins. If the innermost route is not in NavigationRoutes, the nearest
  // known route around it is returned.
  return currentScreenOf(route.state) ?? (isNavigationRoute(route.name) ? route.name : undefined);
};

/** Tells who counts and who remembers which screen the user came to. */
export const useScreenReports = () => {
  const dispatch = useDispatch();
  const previous = useRef<NavigationRoutes>(NavigationRoutes.Welcome);
  return (state: AnyState | undefined) => {
    const screen = currentScreenOf(state);
    if (!screen) return;
    if (screen !== previous.current) {
      previous.current = screen;
      logScreenChange(screen);
      appInsights.trackPageView({ name: screen });
      dispatch(updateNavigationScreen(screen));
    }
    // This runs even when the screen is unchanged, so a feature mark for the current screen is
    // also cleared on a later report.
    const feature = elementNameForRoute(screen);
    if (feature in updatedFeaturesConfig) dispatch(removeUpdatedFeature(feature));
  };
};
