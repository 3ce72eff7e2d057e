/*
 * Makes the action that replaces the chosen days of one screen.
 */
import { action } from '@/store/core/actions';
import type { NavigationRoutes } from '@/wiring/routes';

export const setDateSelection = action(
  'SET_DATE_SELECTION',
  (dateKey: NavigationRoutes, dates: readonly string[]) => ({ dateKey, dates }),
);
