import type { Filter } from '@/store/myLoads/filters';
import type { NavigationRoutes } from '@/wiring/routes';

export const MY_LOADS_FILTER = 'MY_LOADS_FILTER';

declare module '@/wiring/params' {
  interface RouteParams {
    /** Which of the user's own lists to show. */
    [NavigationRoutes.MyLoadsResult]: { [MY_LOADS_FILTER]: Filter };
  }
}
