/*
 * Describes the current and the previous screen and adds the slice to `RootState`.
 */
import type { NavigationRoutes } from '@/wiring/routes';

export type NavigationState = { currentScreen: NavigationRoutes; previousScreen: NavigationRoutes };

declare module '@/store/core/types' {
  interface RootState {
    navigation: NavigationState;
  }
}
