/*
 * Keeps the places entered in the truck posting form. The work is left to a location picker named
 * 'truckposting', whose state sits under `form` beside the key of the form that was opened.
 */
import { action } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { createLocationPicker } from '@/store/searchForm/locationPicker';
import { Focus, type OriginAndDestination } from '@/store/searchForm/types';
import type { TruckPostingState } from './types';

const picker = createLocationPicker('truckposting');

/** A form of this key opens, with places that are known already. */
const startForm = action('START_TRUCK_POSTING_FORM', (key: string, start: OriginAndDestination) => ({
  key,
  start,
}));

/**
 * Screens dispatch the picker's edits and `startForm` from this one object.
 */
export const truckPostingActions = { ...picker.actions, startForm };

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
    // Begins from the initial form, so nothing of the form before remains. Both places go through
    // the picker's own reducer, which keeps them in the shape that later edits expect.
    on(startForm, (_, { key, start }) => {
      const { setLocation } = picker.actions;
      const withOrigin = picker.reducer(initialState.form, setLocation(Focus.pickup, start.origin));
      return { key, form: picker.reducer(withOrigin, setLocation(Focus.dropoff, start.destination)) };
    });
  },
  (state, edit) => {
    const form = picker.reducer(state.form, edit);
    // An action that leaves the form as it was must return the same state object, or subscribers
    // would see a change.
    return form === state.form ? state : { ...state, form };
  },
);
