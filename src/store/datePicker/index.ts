/*
 * Registers the date picker's slice, with neither effects nor persistence.
 */
import type { Feature } from '@/store/core/feature';
import { DatePickerReducer } from './reducer';

export const datePicker: Feature = { slices: { datePicker: DatePickerReducer } };
