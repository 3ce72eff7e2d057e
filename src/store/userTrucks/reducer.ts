/*
 * Keeps the user's trucks and how far the requests about them have come. A request action marks
 * its part of the state as running, and the action with the answer settles it. Answers that
 * succeed also change `trucks`, so the list follows a save, an edit or a deletion without being
 * fetched again. Where an answer carries an id, that id is compared with the one last asked for,
 * so a late answer does not pass for a newer one.
 */
import type { ActionOf, ActionResponse } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import {
  type deleteTruck,
  type editTruck,
  type fetchTruck,
  type setActiveTruck,
  type setSelectedTruck,
  TRUCK_DELETED,
  TRUCK_EDITED,
  TRUCK_SAVED,
  type truckDeleted,
  type truckEdited,
  type truckFetched,
  type trucksFetched,
  type truckSaved,
  UserTrucksAction as Action,
} from './actions';
import { truckFromService } from './truckSize';
import type { UserTrucksState } from './types';

const initialState: UserTrucksState = {
  isLoading: false,
  trucks: [],
  saved: { isSaving: false, wasSavedSuccessfuly: false },
  edited: { isEditing: false, wasEditedSuccessfully: false },
  deleted: { isDeleting: false, wasDeletedSuccessfully: false },
};

/**
 * Gives an empty object on success, so spreading it adds no error fields. As the outcomes are
 * built anew each time, the error of an earlier attempt disappears with them.
 */
const failureOf = (response: ActionResponse) =>
  response.success
    ? {}
    : {
        httpError: response.error.httpStatus,
        errorCode: response.error.code,
        errorMessage: response.error.message,
      };

export const userTruckReducer = createReducer<UserTrucksState>(initialState, {
  [Action.FetchAll]: state => {
    state.isLoading = true;
  },
  [Action.AllFetched]: (state, { response }: ActionOf<typeof trucksFetched>) => {
    state.isLoading = false;
    // An answer that succeeds without a list still counts as not loaded.
    state.didTrucksLoadSuccessfully = response.success && Array.isArray(response.payload);
    // After a failure the trucks known so far stay.
    if (response.success && response.payload) state.trucks = response.payload.map(truckFromService);
  },
  [Action.Fetch]: (state, { id }: ActionOf<typeof fetchTruck>) => {
    state.isLoading = true;
    // The former truck goes at once, so that nobody takes it for the requested one while that is
    // loading.
    state.activeTruck = undefined;
    state.awaitedTruckId = id;
  },
  [Action.Fetched]: (state, { response, id }: ActionOf<typeof truckFetched>) => {
    state.isLoading = false;
    // Ask for A and then for B: the answer about A ends here and B is still awaited. `SetActive`
    // clears the awaited id too, so an answer on its way cannot replace a truck that was set by
    // hand.
    if (state.awaitedTruckId !== id) return;
    state.awaitedTruckId = undefined;
    state.activeTruck = response.success && response.payload ? truckFromService(response.payload) : undefined;
  },
  [Action.Save]: state => {
    state.saved = { isSaving: true, wasSavedSuccessfuly: false };
  },
  [TRUCK_SAVED]: (state, { response }: ActionOf<typeof truckSaved>) => {
    if (response.success && response.payload) state.trucks.unshift(truckFromService(response.payload));
    state.saved = {
      isSaving: false,
      wasSavedSuccessfuly: response.success,
      savedTime: Date.now(),
      truckId: response.success ? response.payload?.id : undefined,
      ...failureOf(response),
    };
  },
  [Action.Edit]: (state, { truck }: ActionOf<typeof editTruck>) => {
    state.edited = { isEditing: true, wasEditedSuccessfully: false, truckId: truck.id };
  },
  [TRUCK_EDITED]: (state, { response, id }: ActionOf<typeof truckEdited>) => {
    if (response.success && response.payload) {
      const truck = truckFromService(response.payload);
      // The list takes the change even if another truck has been edited since; only the progress
      // below belongs to the last one.
      state.trucks = state.trucks.map(known => (known.id === id ? truck : known));
    }
    if (state.edited.truckId !== id) return;
    state.edited = {
      isEditing: false,
      wasEditedSuccessfully: response.success,
      editedTime: Date.now(),
      truckId: id,
      ...failureOf(response),
    };
  },
  [Action.Delete]: (state, { id }: ActionOf<typeof deleteTruck>) => {
    state.deleted = { isDeleting: true, wasDeletedSuccessfully: false, truckId: id };
  },
  [TRUCK_DELETED]: (state, { response, id }: ActionOf<typeof truckDeleted>) => {
    if (response.success) {
      state.trucks = state.trucks.filter(truck => truck.id !== id);
      // A deleted truck must not stay chosen.
      if (state.selectedTruck?.id === id) state.selectedTruck = undefined;
    }
    if (state.deleted.truckId !== id) return;
    state.deleted = {
      isDeleting: false,
      wasDeletedSuccessfully: response.success,
      httpError: failureOf(response).httpError,
      deletedTime: Date.now(),
      truckId: id,
    };
  },
  [Action.SetActive]: (state, { truck }: ActionOf<typeof setActiveTruck>) => {
    state.activeTruck = truck;
    state.awaitedTruckId = undefined;
  },
  [Action.SetSelected]: (state, { truck }: ActionOf<typeof setSelectedTruck>) => {
    state.selectedTruck = truck;
  },
});
