/*
 * Defines the actions that load, page, create, change and delete truck posts. They come in pairs:
 * a request carries what the service needs, and its answer carries the response or an outcome,
 * plus enough of the request to find its place in the state. The effects turn requests into
 * answers, and the reducer reads both. Lists are told apart by `filter`, single posts by `id`, and
 * a post that is still being created by the `key` of its form.
 */
import type { TruckAvailabilityPage, TruckPostCounts } from '@/network/clients/postTruckClient';
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { PostsFilter, TruckAvailability } from '@/util/domain/truck';
import { IDGenerator } from '@/util/misc/ids';

export const getTruckAvailabilityCount = action('GET_TRUCK_AVAILABILITY_COUNT');
export const truckAvailabilityCounted = action(
  'TRUCK_AVAILABILITY_COUNTED',
  (response: ActionResponse<TruckPostCounts>) => ({ response }),
);

/**
 * Each call makes a fresh key, so two loads of the same filter can be told apart when their
 * answers arrive out of order.
 */
export const getTruckAvailabilities = action('GET_TRUCK_AVAILABILITIES', (filter: PostsFilter) => ({
  filter,
  key: IDGenerator.generateCorrelationId(),
}));
/**
 * Hands the key of the request back; the reducer drops the page unless the list still awaits that
 * key.
 */
export const truckAvailabilitiesFetched = action(
  'TRUCK_AVAILABILITIES_FETCHED',
  (response: ActionResponse<TruckAvailabilityPage>, asked: { filter: PostsFilter; key: string }) => ({
    response,
    filter: asked.filter,
    key: asked.key,
  }),
);

export const getMoreTruckAvailabilities = action('GET_MORE_TRUCK_AVAILABILITIES', (filter: PostsFilter) => ({
  filter,
}));
/**
 * `token` is compared with the paginationToken the list holds, and a page whose token differs is
 * not appended.
 */
export const moreTruckAvailabilitiesFetched = action(
  'MORE_TRUCK_AVAILABILITIES_FETCHED',
  (response: ActionResponse<TruckAvailabilityPage>, filter: PostsFilter, token?: string) => ({
    response,
    filter,
    token,
  }),
);

/** `key` names the form that posts: the post has no id yet. `override` takes the truck from another device. */
export const addNewTruckAvailability = action(
  'ADD_NEW_TRUCK_AVAILABILITY',
  (post: TruckAvailability, key: string, override?: boolean) => ({ post, key, override }),
);
/**
 * The post travels along so that the effects can offer to send the same one again with `override`.
 */
export const truckAvailabilityAdded = action(
  'TRUCK_AVAILABILITY_ADDED',
  (response: ActionResponse, { post, key }: { post: TruckAvailability; key: string }) => ({
    post,
    outcome: outcomeOf(response, key),
  }),
);

export const updateTruckAvailability = action(
  'UPDATE_TRUCK_AVAILABILITY',
  (update: Partial<TruckAvailability>, id: string, override?: boolean) => ({ update, id, override }),
);
export const truckAvailabilityUpdated = action(
  'TRUCK_AVAILABILITY_UPDATED',
  (response: ActionResponse, { update, id }: { update: Partial<TruckAvailability>; id: string }) => ({
    update,
    id,
    outcome: outcomeOf(response, id),
  }),
);

export const deleteTruckAvailability = action(
  'DELETE_TRUCK_AVAILABILITY',
  (id: string, filter: PostsFilter) => ({ id, filter }),
);
/**
 * The filter says from which list the post is taken and which count goes down.
 */
export const truckAvailabilityDeleted = action(
  'TRUCK_AVAILABILITY_DELETED',
  (response: ActionResponse, { id, filter }: { id: string; filter: PostsFilter }) => ({
    filter,
    outcome: outcomeOf(response, id),
  }),
);

/** Every one the service holds, whether or not the list has come so far. */
export const deleteAllExpiredTrucks = action('DELETE_ALL_EXPIRED_TRUCKS');
export const allExpiredTrucksDeleted = action('ALL_EXPIRED_TRUCKS_DELETED', (response: ActionResponse) => ({
  outcome: outcomeOf(response),
}));
