import { action } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import type { AppAction, RootState } from '@/store/core/types';
import { createLocationPicker } from '@/store/searchForm/locationPicker';
import { Focus, type LocationPickerState, type OriginAndDestination } from '@/store/searchForm/types';
import type { TruckPostingState } from './types';

const picker = createLocationPicker('truckposting');

const emptyForm: LocationPickerState = {
  pickup: '',
  dropoff: '',
  hasPickedLocation: false,
  locationEditFocus: Focus.pickup,
  location: {},
};

/** The form comes into view, for the first time with these places. What is picked from now on is its own. */
const showForm = action('SHOW_TRUCK_POSTING_FORM', (key: string, start: OriginAndDestination = {}) => ({
  key,
  start,
}));
const closeForm = action('CLOSE_TRUCK_POSTING_FORM', (key: string) => ({ key }));

export const truckPostingActions = { ...picker.actions, showForm, closeForm };

const createForm = ({ origin, destination }: OriginAndDestination) => {
  const { setLocation } = picker.actions;
  return [setLocation(Focus.pickup, origin), setLocation(Focus.dropoff, destination)].reduce(
    (form: LocationPickerState, edit: AppAction) => picker.reducer(form, edit),
    emptyForm,
  );
};

export const truckPostingReducer = createReducer<TruckPostingState>(
  { forms: [] },
  on => {
    on(showForm, ({ forms }, { key, start }) => {
      const known = forms.find(form => form.key === key);
      return {
        forms: [
          ...forms.filter(form => form.key !== key),
          known ?? { key, form: createForm(start) },
        ] as TruckPostingState['forms'],
      };
    });
    on(closeForm, ({ forms }, { key }) => ({
      forms: forms.filter(form => form.key !== key) as TruckPostingState['forms'],
    }));
  },
  (state, edit) => {
    const shown = state.forms.at(-1);
    const form = shown && picker.reducer(shown.form, edit);
    return !form || form === shown.form
      ? state
      : { forms: [...state.forms.slice(0, -1), { key: shown.key, form }] };
  },
);

/** Of the form that is in view, or was last. */
export const selectShownForm = ({ truckPosting }: RootState) => truckPosting.forms.at(-1);
