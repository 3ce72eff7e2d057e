/*
 * Keeps the chosen days of each screen, a new choice replacing the old.
 */
import { createReducer } from '@/store/core/reducer';
import { filterPastDates } from '@/util/date/fromNow';
import { setDateSelection } from './actions';
import type { DatePickerState } from './types';

export const DatePickerReducer = createReducer<DatePickerState>({ datesMap: {} }, on => {
  on(setDateSelection, (state, { dateKey, dates }) => {
    // Sorted as text, "YYYY-MM-DD" is in date order.
    state.datesMap[dateKey] = filterPastDates(dates).sort();
  });
});
