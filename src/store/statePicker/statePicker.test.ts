/*
 * Checks the reducer alone, without a store: each row gives a starting choice, one action and the
 * expected list, including its order.
 */
import type { AppAction } from '@/store/core/types';
import { CA_PROVINCES, STATES } from '@/util/domain/region';
import { selectState, setStateSelection, toggleAllCA, toggleAllUS } from './actions';
import { statePickerReducer } from './reducer';

const KEY = 'CompanyInfoScreen';

// The row that removes Canada starts with TX twice and ends with it once, since toggling a group
// also drops duplicates.
test.each<[string, string[], AppAction, string[]]>([
  ['choose one', ['TX'], selectState(KEY, 'OK'), ['TX', 'OK']],
  ['give one up', ['TX', 'OK'], selectState(KEY, 'TX'), ['OK']],
  ['add Canada', ['TX', 'ON'], toggleAllCA(KEY), ['TX', 'ON', ...CA_PROVINCES.filter(code => code !== 'ON')]],
  ['remove Canada', [...CA_PROVINCES, 'TX', 'TX'], toggleAllCA(KEY), ['TX']],
  ['remove the US', ['ON', ...STATES], toggleAllUS(KEY), ['ON']],
])('%s', (_, before, action, after) => {
  // The entry under `other` is there to prove that an action for one key leaves the rest alone.
  const actions = [setStateSelection('other', ['NY']), setStateSelection(KEY, before), action];
  // Starting from `undefined` makes the reducer supply its own initial state.
  const state = actions.reduce<ReturnType<typeof statePickerReducer> | undefined>(
    statePickerReducer,
    undefined,
  );
  expect(state?.statesMap).toEqual({ other: ['NY'], [KEY]: after });
});
