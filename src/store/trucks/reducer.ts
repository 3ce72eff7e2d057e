/*
 * Keeps the user's trucks and the outcome of the latest save, edit and deletion. Trucks from the
 * service pass through `truckFromService` before they are stored, which fills in missing sizes and
 * equipment. A successful change is applied to the list straight away, without waiting for the
 * next load.
 */
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import {
  deleteTruck,
  editTruck,
  fetchTrucks,
  saveTruck,
  truckDeleted,
  truckEdited,
  truckFetched,
  truckSaved,
  trucksFetched,
} from './actions';
import { truckFromService } from './truckSize';
import type { UserTrucksState } from './types';

const initialState: UserTrucksState = { isLoading: false, trucks: [] };

export const userTruckReducer = createReducer<UserTrucksState>(initialState, on => {
  on(fetchTrucks, state => {
    state.isLoading = true;
  });
  on(trucksFetched, (state, { response }) => {
    state.isLoading = false;
    // A success without a payload counts as not loaded, and the trucks held so far stay.
    state.didTrucksLoadSuccessfully = response.success && Array.isArray(response.payload);
    if (response.success && response.payload) state.trucks = response.payload.map(truckFromService);
  });
  on(truckFetched, (state, { response }) => {
    if (!response.success || !response.payload) return;
    const truck = truckFromService(response.payload);
    // A truck that is not listed yet gives -1 and goes to the end; a listed one is replaced where
    // it stands.
    const place = state.trucks.findIndex(({ id }) => id === truck.id);
    if (place < 0) state.trucks.push(truck);
    else state.trucks[place] = truck;
  });
  on(saveTruck, (state, { key }) => {
    state.saved = running(key);
  });
  on(truckSaved, (state, { response, outcome }) => {
    if (response.success && response.payload) {
      const truck = truckFromService(response.payload);
      // Listed already when its first answer was lost.
      state.trucks = [truck, ...state.trucks.filter(({ id }) => id !== truck.id)];
    }
    // The list takes the truck in any case, but the outcome is dropped if another form has begun
    // to save since.
    if (state.saved?.id === outcome.id) state.saved = outcome;
  });
  on(editTruck, (state, { truck }) => {
    state.edited = running(truck.id);
  });
  on(truckEdited, (state, { response, outcome }) => {
    if (response.success && response.payload) {
      const truck = truckFromService(response.payload);
      // Replaces the truck in its place, so the order holds; a truck that is not listed is not
      // added.
      state.trucks = state.trucks.map(known => (known.id === outcome.id ? truck : known));
    }
    if (state.edited?.id === outcome.id) state.edited = outcome;
  });
  on(deleteTruck, (state, { id }) => {
    state.deleted = running(id);
  });
  on(truckDeleted, (state, { outcome }) => {
    // Goes by the id in the outcome, so a deletion overtaken by a later one still removes its own
    // truck.
    if (outcome.isSuccess) state.trucks = state.trucks.filter(({ id }) => id !== outcome.id);
    if (state.deleted?.id === outcome.id) state.deleted = outcome;
  });
});
