import type { NavigationRoutes } from '@/navigation/routes';

export type NavigationState = { currentScreen: NavigationRoutes; previousScreen: NavigationRoutes };

declare module '@/store/core/types' {
  interface RootState {
    navigation: NavigationState;
  }
}
