import { action } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { createLocationPicker } from '@/store/searchForm/locationPicker';
import { Focus } from '@/store/searchForm/types';
import type { TruckPostingState } from './types';

const picker = createLocationPicker('truckposting');

export const clearForm = action('CLEAR_TRUCK_POSTING_FORM');
export const truckPostingActions = { ...picker.actions, clearForm };

const initialState: TruckPostingState = {
  form: {
    pickup: '',
    dropoff: '',
    hasPickedLocation: false,
    locationEditFocus: Focus.pickup,
    location: {},
  },
};

export const truckPostingReducer = createReducer<TruckPostingState>(
  initialState,
  on => {
    on(clearForm, () => initialState);
  },
  (state, action) => {
    const form = picker.reducer(state.form, action);
    return form === state.form ? state : { form };
  },
);
