/*
 * Defines the actions that load, save, edit and delete the user's trucks. Each request has an
 * answering action that the effects dispatch with the service's response. Answers to changes also
 * carry an outcome under the id or form key of the request, by which the reducer finds the running
 * entry it belongs to.
 */
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { Truck } from '@/util/domain/truck';

export const fetchTrucks = action('FETCH_USER_TRUCKS');
export const trucksFetched = action('USER_TRUCKS_FETCHED', (response: ActionResponse<Truck[]>) => ({
  response,
}));

/** Brings one truck up to date. */
export const fetchTruck = action('FETCH_SINGLE_TRUCK', (id: string) => ({ id }));
export const truckFetched = action(
  'SINGLE_TRUCK_FETCHED',
  (response: ActionResponse<Truck>, { id }: { id: string }) => ({ response, id }),
);

/** `key` names the form that saves: the truck has no id yet. */
export const saveTruck = action('SAVE_TRUCK', (truck: Truck, key?: string) => ({ truck, key }));
/**
 * The outcome is filed under the form's key, so `createdId` is how the form learns the id of its
 * new truck.
 */
export const truckSaved = action(
  'TRUCK_SAVED',
  (response: ActionResponse<Truck>, { key }: { key?: string }) => ({
    response,
    outcome: { ...outcomeOf(response, key), createdId: response.success ? response.payload?.id : undefined },
  }),
);

export const editTruck = action('EDIT_TRUCK', (truck: Truck & { id: string }) => ({ truck }));
/**
 * Filed under the id that was sent, not one read from the response, so a failure can be matched
 * too.
 */
export const truckEdited = action(
  'TRUCK_EDITED',
  (response: ActionResponse<Truck>, { truck }: { truck: { id: string } }) => ({
    response,
    outcome: outcomeOf(response, truck.id),
  }),
);

/** `override` deletes the truck's posts too. */
export const deleteTruck = action('DELETE_TRUCK', (id: string, override?: boolean) => ({ id, override }));
/**
 * On success the payload is replaced by what was asked, so listeners learn which truck went and
 * whether `override` was set. A failure is passed on as it came.
 */
export const truckDeleted = action(
  'TRUCK_DELETED',
  (response: ActionResponse, asked: { id: string; override?: boolean }) => ({
    response: response.success
      ? { success: true, payload: { id: asked.id, override: asked.override } }
      : response,
    outcome: outcomeOf(response, asked.id),
  }),
);
