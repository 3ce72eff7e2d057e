import type { Feature } from '@/store/core/types';
import { DatePickerReducer } from './reducer';

export const datePicker: Feature = { slices: { datePicker: DatePickerReducer } };
