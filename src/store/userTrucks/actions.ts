/*
 * Creates the plain action objects for the user's trucks. A request such as `fetchTruck` is picked
 * up by the epic, which calls the service and sends the matching result action with the response.
 * Save, edit and delete results carry their type in constants of their own, outside the enum.
 */
import type { ActionResponse } from '@/store/core/actions';
import type { Truck } from '@/util/domain/truck';

/**
 * Type of the action that carries the answer to a save, whether it succeeded or failed.
 */
export const TRUCK_SAVED = 'TRUCK_SAVED';
export const TRUCK_EDITED = 'TRUCK_EDITED';
export const TRUCK_DELETED = 'TRUCK_DELETED';

export enum UserTrucksAction {
  FetchAll = 'FETCH_USER_TRUCKS',
  AllFetched = 'USER_TRUCKS_FETCHED',
  Fetch = 'FETCH_SINGLE_TRUCK',
  Fetched = 'SINGLE_TRUCK_FETCHED',
  Save = 'SAVE_TRUCK',
  Edit = 'EDIT_TRUCK',
  Delete = 'DELETE_TRUCK',
  SetActive = 'SET_ACTIVE_TRUCK',
  SetSelected = 'SET_SELECTED_TRUCK',
}

export const fetchTrucks = () => ({ type: UserTrucksAction.FetchAll });

export const trucksFetched = (response: ActionResponse<Truck[]>) => ({
  type: UserTrucksAction.AllFetched,
  response,
});

/** Brings the truck in as the active one. */
export const fetchTruck = (id: string) => ({ type: UserTrucksAction.Fetch, id });

/**
 * The id comes from the request, so a failed response, which has no truck, can still be matched to
 * what was asked.
 */
export const truckFetched = (response: ActionResponse<Truck>, id: string) => ({
  type: UserTrucksAction.Fetched,
  response,
  id,
});

/**
 * The truck may be without an id here, while `editTruck` demands one in its type.
 */
export const saveTruck = (truck: Truck) => ({ type: UserTrucksAction.Save, truck });

export const truckSaved = (response: ActionResponse<Truck>) => ({ type: TRUCK_SAVED, response });

export const editTruck = (truck: Truck & { id: string }) => ({ type: UserTrucksAction.Edit, truck });

/**
 * The id is that of the truck sent for editing, not one read from the response.
 */
export const truckEdited = (response: ActionResponse<Truck>, id: string) => ({
  type: TRUCK_EDITED,
  response,
  id,
});

/** `override` deletes the truck's posts too. */
export const deleteTruck = (id: string, override?: boolean) => ({
  type: UserTrucksAction.Delete,
  id,
  override,
});

/**
 * On success the payload repeats the id and `override` of the request; it is put together by the
 * epic, not taken from the service's answer.
 */
export const truckDeleted = (response: ActionResponse<{ id: string; override?: boolean }>, id: string) => ({
  type: TRUCK_DELETED,
  response,
  id,
});

export const setActiveTruck = (truck: Truck | undefined) => ({ type: UserTrucksAction.SetActive, truck });

export const setSelectedTruck = (truck: Truck | undefined) => ({
  type: UserTrucksAction.SetSelected,
  truck,
});
