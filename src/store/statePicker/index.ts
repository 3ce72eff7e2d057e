/*
 * Registers the picker's slice; of its fields, just the open flag is listed for storage, not the
 * chosen states.
 */
import type { Feature } from '@/store/core/feature';
import { statePickerReducer } from './reducer';

export const statePicker: Feature = {
  slices: { statePicker: statePickerReducer },
  persist: [{ slice: 'statePicker', storageKey: 'openedPickers', fields: ['isRegionsPickerOpened'] }],
};
