import { NavigationRoutes } from '@/wiring/routes';
import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { UPDATE_NAVIGATION, type updateNavigationScreen } from './actions';
import type { NavigationState } from './types';

export const navigationReducer = createReducer<NavigationState>(
  { currentScreen: NavigationRoutes.Welcome, previousScreen: NavigationRoutes.Welcome },
  {
    [UPDATE_NAVIGATION]: (state, { currentScreen }: ActionOf<typeof updateNavigationScreen>) => {
      state.previousScreen = state.currentScreen;
      state.currentScreen = currentScreen;
    },
  },
);
