/*
 * Holds what the user has chosen in the rate check form: two ends of a lane and the equipment.
 * Each end is kept twice, as text to show and as a location to search with, and the handlers
 * change both together so that they agree.
 */
import { createReducer } from '@/store/core/reducer';
import { Focus } from '@/store/searchForm/types';
import { EquipmentType } from '@/util/domain/equipment';
import { getLoadLocationString } from '@/util/load/text';
import { resetForm, setLocation, setSelectedEquipmentType, swapLocations } from './actions';
import type { RateCheckFormState } from './types';

const initialState: RateCheckFormState = {
  pickup: '',
  dropoff: '',
  hasPickedLocation: false,
  filters: { selectedEquipment: EquipmentType.Flatbed },
};

export const rateCheckFormReducer = createReducer<RateCheckFormState>(initialState, on => {
  on(setLocation, (state, { field, location }) => {
    const { filters } = state;
    const text = getLoadLocationString(location);
    if (field === Focus.pickup) {
      filters.pickupLocation = location;
      state.pickup = text;
    } else {
      filters.dropoffLocation = location;
      state.dropoff = text;
    }
    // True once both ends are known, whichever was chosen first.
    state.hasPickedLocation = !!filters.pickupLocation && !!filters.dropoffLocation;
  });
  // The flag can stay, since a swap does not change how many ends are known. With Dallas alone as
  // pickup, it becomes the dropoff and the pickup is empty.
  on(swapLocations, ({ pickup, dropoff, hasPickedLocation, filters }) => ({
    pickup: dropoff,
    dropoff: pickup,
    hasPickedLocation,
    filters: {
      ...filters,
      pickupLocation: filters.dropoffLocation,
      dropoffLocation: filters.pickupLocation,
    },
  }));
  on(setSelectedEquipmentType, (state, { equipmentType }) => {
    state.filters.selectedEquipment = equipmentType;
  });
  on(resetForm, () => initialState);
});
