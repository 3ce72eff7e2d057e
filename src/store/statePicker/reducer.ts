/*
 * Keeps a list of chosen codes per `stateKey` and whether the regions picker is open. Handlers
 * change a draft in place, and a key without a list counts as an empty choice.
 */
import { createReducer } from '@/store/core/reducer';
import { CA_PROVINCES, STATES } from '@/util/domain/region';
import * as actions from './actions';
import type { StatePickerState } from './types';

/**
 * Removes the group if it is chosen completely, and otherwise adds what is missing. With `['TX',
 * 'ON']` the Canadian group is incomplete, so the other provinces are appended after ON. Both
 * branches also drop duplicates.
 */
const toggleGroup = (chosen: readonly string[], group: readonly string[]): string[] =>
  group.every(code => chosen.includes(code))
    ? [...new Set(chosen)].filter(code => !group.includes(code))
    : [...new Set([...chosen, ...group])];

export const statePickerReducer = createReducer<StatePickerState>(
  { statesMap: {}, isRegionsPickerOpened: false, isStatesPickerOpened: false },
  on => {
    on(actions.setStateSelection, ({ statesMap }, { stateKey, states }) => {
      // Replaces the earlier choice of this screen; the copy keeps the caller's array out of the
      // state.
      statesMap[stateKey] = [...states];
    });
    on(actions.selectState, ({ statesMap }, { stateKey, state: code }) => {
      // Stores the new list under its key before changing it, as a push to a detached array would
      // be lost.
      const chosen = (statesMap[stateKey] ??= []);
      const index = chosen.indexOf(code);
      if (index < 0) chosen.push(code);
      else chosen.splice(index, 1);
    });
    on(actions.toggleAllUS, ({ statesMap }, { stateKey }) => {
      statesMap[stateKey] = toggleGroup(statesMap[stateKey] ?? [], STATES);
    });
    on(actions.toggleAllCA, ({ statesMap }, { stateKey }) => {
      statesMap[stateKey] = toggleGroup(statesMap[stateKey] ?? [], CA_PROVINCES);
    });
    on(actions.toggleRegionsPicker, (state, { isOpened }) => {
      state.isRegionsPickerOpened = isOpened;
    });
  },
);
