import type { NavigationRoutes } from '@/wiring/routes';

export const UPDATE_NAVIGATION = 'UPDATE_NAVIGATION';

export const updateNavigationScreen = (currentScreen: NavigationRoutes) => ({
  type: UPDATE_NAVIGATION,
  currentScreen,
});
