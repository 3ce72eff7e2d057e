/*
 * Calls the reducer directly, without a store, handing each state on to the next call.
 */
import { NavigationRoutes } from '@/wiring/routes';
import { setDateSelection } from './actions';
import { DatePickerReducer } from './reducer';

const { LoadSearch, BackhaulsLoadSearchResult } = NavigationRoutes;

test('each screen keeps its own days, in order and without past ones', () => {
  let state = DatePickerReducer(undefined, setDateSelection(BackhaulsLoadSearchResult, ['2131-06-01']));
  // The days in 2131 count as future; 2020-01-01 is past and drops out.
  state = DatePickerReducer(state, setDateSelection(LoadSearch, ['2131-05-03', '2131-05-01', '2020-01-01']));
  expect(state.datesMap).toEqual({
    [BackhaulsLoadSearchResult]: ['2131-06-01'],
    [LoadSearch]: ['2131-05-01', '2131-05-03'],
  });
  // An empty choice leaves an empty list, not a missing key.
  state = DatePickerReducer(state, setDateSelection(LoadSearch, []));
  expect(state.datesMap).toEqual({ [BackhaulsLoadSearchResult]: ['2131-06-01'], [LoadSearch]: [] });
});
