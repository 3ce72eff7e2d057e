import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import {
  deleteTruck,
  editTruck,
  fetchTruck,
  fetchTrucks,
  saveTruck,
  setActiveTruck,
  setSelectedTruck,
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
    state.didTrucksLoadSuccessfully = response.success && Array.isArray(response.payload);
    if (response.success && response.payload) state.trucks = response.payload.map(truckFromService);
  });
  on(fetchTruck, (state, { id }) => {
    state.isLoading = true;
    state.activeTruck = undefined;
    state.awaitedTruckId = id;
  });
  on(truckFetched, (state, { response, id }) => {
    state.isLoading = false;
    if (state.awaitedTruckId !== id) return;
    state.awaitedTruckId = undefined;
    state.activeTruck = response.success && response.payload ? truckFromService(response.payload) : undefined;
  });
  on(saveTruck, (state, { key }) => {
    state.saved = running(key);
  });
  on(truckSaved, (state, { response, outcome }) => {
    if (response.success && response.payload) state.trucks.unshift(truckFromService(response.payload));
    if (state.saved?.id === outcome.id) state.saved = outcome;
  });
  on(editTruck, (state, { truck }) => {
    state.edited = running(truck.id);
  });
  on(truckEdited, (state, { response, outcome }) => {
    if (response.success && response.payload) {
      const truck = truckFromService(response.payload);
      state.trucks = state.trucks.map(known => (known.id === outcome.id ? truck : known));
    }
    if (state.edited?.id === outcome.id) state.edited = outcome;
  });
  on(deleteTruck, (state, { id }) => {
    state.deleted = running(id);
  });
  on(truckDeleted, (state, { outcome }) => {
    if (outcome.isSuccess) {
      state.trucks = state.trucks.filter(({ id }) => id !== outcome.id);
      if (state.selectedTruck?.id === outcome.id) state.selectedTruck = undefined;
    }
    if (state.deleted?.id === outcome.id) state.deleted = outcome;
  });
  on(setActiveTruck, (state, { truck }) => {
    state.activeTruck = truck;
    state.awaitedTruckId = undefined;
  });
  on(setSelectedTruck, (state, { truck }) => {
    state.selectedTruck = truck;
  });
});
