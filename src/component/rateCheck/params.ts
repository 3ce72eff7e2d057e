import type { Focus } from '@/store/searchForm/types';
import type { NavigationRoutes } from '@/wiring/routes';

/** The end of the lane that is picked. */
export const RATE_CHECK_LOCATION_PICKER_FOCUS = 'FOCUS';

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.RateCheckLocationPicker]: { [RATE_CHECK_LOCATION_PICKER_FOCUS]: Focus };
  }
}
