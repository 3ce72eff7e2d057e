/*
 * Keeps the current and the previous screen, both `Welcome` until the first update.
 */
import { createReducer } from '@/store/core/reducer';
import { NavigationRoutes } from '@/wiring/routes';
import { updateNavigationScreen } from './actions';
import type { NavigationState } from './types';

const initialState: NavigationState = {
  currentScreen: NavigationRoutes.Welcome,
  previousScreen: NavigationRoutes.Welcome,
};

export const navigationReducer = createReducer<NavigationState>(initialState, on => {
  on(updateNavigationScreen, (state, { currentScreen }) => {
    // Read before the next line overwrites it; swapped, both fields would name the new screen.
    state.previousScreen = state.currentScreen;
    state.currentScreen = currentScreen;
  });
});
