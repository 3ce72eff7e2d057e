/*
 * Reports the screen now shown; the navigation reducer derives the previous one.
 */
import { action } from '@/store/core/actions';
import type { NavigationRoutes } from '@/wiring/routes';

export const updateNavigationScreen = action('UPDATE_NAVIGATION', (currentScreen: NavigationRoutes) => ({
  currentScreen,
}));
