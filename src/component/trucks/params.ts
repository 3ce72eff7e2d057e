import type { Truck } from '@/util/domain/truck';
import type { NavigationRoutes } from '@/wiring/routes';

export const TRUCK_ID = 'TRUCK_ID';
/** Gets the truck that was saved or chosen. */
export const SUBMIT_TRUCK = 'SUBMIT_TRUCK';
/** Takes the place of closing the form of a truck that was deleted: its posts are gone, too. */
export const TRUCK_IN_USE_DELETE = 'TRUCK_IN_USE_DELETE';
/** The list is there to choose a truck; otherwise a tap edits it. */
export const SHOW_MENU_DOTS = 'SHOW_MENU_DOTS';
export const SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT = 'SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT';

export type SubmitTruck = (truck: Truck) => void;

type AddTruckParams = { [SUBMIT_TRUCK]?: SubmitTruck };
type EditTruckParams = {
  [TRUCK_ID]?: string;
  [SUBMIT_TRUCK]?: SubmitTruck;
  [TRUCK_IN_USE_DELETE]?: () => void;
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.AddTruck]: AddTruckParams;
    [NavigationRoutes.AddTruckStack]: AddTruckParams;
    [NavigationRoutes.EditTruck]: EditTruckParams;
    [NavigationRoutes.EditTruckStack]: EditTruckParams;
    [NavigationRoutes.MyTruck]: {
      [SHOW_MENU_DOTS]?: boolean;
      [SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT]?: boolean;
      [SUBMIT_TRUCK]?: SubmitTruck;
      [TRUCK_IN_USE_DELETE]?: () => void;
    };
  }
}

export const createTruckEditNavigationParameters = (
  truckId?: string,
  submitTruck?: SubmitTruck,
  truckInUseDelete?: () => void,
): EditTruckParams => ({
  [TRUCK_ID]: truckId,
  [SUBMIT_TRUCK]: submitTruck,
  [TRUCK_IN_USE_DELETE]: truckInUseDelete,
});
