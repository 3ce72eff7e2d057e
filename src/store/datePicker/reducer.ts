import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { filterPastDates } from '@/util/date/fromNow';
import { SET_DATE_SELECTION, type setDateSelection } from './actions';
import type { DatePickerState } from './types';

export const DatePickerReducer = createReducer<DatePickerState>(
  { datesMap: {} },
  {
    [SET_DATE_SELECTION]: (state, { dateKey, dates }: ActionOf<typeof setDateSelection>) => {
      state.datesMap[dateKey] = filterPastDates(dates).sort();
    },
  },
);
