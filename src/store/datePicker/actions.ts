import type { NavigationRoutes } from '@/wiring/routes';

export const SET_DATE_SELECTION = 'SET_DATE_SELECTION';

export const setDateSelection = (dateKey: NavigationRoutes, dates: readonly string[]) => ({
  type: SET_DATE_SELECTION,
  dateKey,
  dates,
});
