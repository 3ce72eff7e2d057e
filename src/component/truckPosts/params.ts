import type { PostsFilter, Truck, TruckAvailability } from '@/util/domain/truck';
import type { LoadLocation } from '@/util/location/types';
import type { NavigationRoutes } from '@/wiring/routes';

export const MY_POSTS_FILTER = 'MY_POSTS_FILTER';
export const TRUCK_AVAILABILITY = 'TRUCK_AVAILABILITY';
export const IS_DYNAMIC_TRUCK_POST = 'IS_DYNAMIC_TRUCK_POST';
export const PREFILLED_FIELDS = 'PREFILLED_FIELDS';

/** What another feature already knows about the trip. */
export type PrefilledTruckPostFields = {
  pickup?: LoadLocation;
  dropoff?: LoadLocation;
  /** Any date text of the service, or "YYYY-MM-DD". */
  pickupDates?: readonly string[];
  truck?: Truck;
};

type EditTruckPostParams = {
  /** The post to change; absent for a new one. */
  [TRUCK_AVAILABILITY]?: TruckAvailability;
  /** The post follows the phone. */
  [IS_DYNAMIC_TRUCK_POST]?: boolean;
  [PREFILLED_FIELDS]?: PrefilledTruckPostFields;
  /** The list that the post is in. */
  [MY_POSTS_FILTER]?: PostsFilter;
};

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.TruckPostsList]: { [MY_POSTS_FILTER]: PostsFilter };
    [NavigationRoutes.EditTruckPost]: EditTruckPostParams;
    [NavigationRoutes.PostTruckFromLoadStack]: EditTruckPostParams;
  }
}
