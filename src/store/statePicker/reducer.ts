import type { ActionOf } from '@/store/core/actions';
import { type Case, createReducer } from '@/store/core/reducer';
import { CA_PROVINCES, STATES } from '@/util/domain/region';
import * as actions from './actions';
import type { StatePickerState } from './types';

const toggleGroup = (chosen: readonly string[], group: readonly string[]): string[] =>
  group.every(code => chosen.includes(code))
    ? [...new Set(chosen)].filter(code => !group.includes(code))
    : [...new Set([...chosen, ...group])];

const toggle =
  (group: readonly string[]): Case<StatePickerState, { stateKey: string }> =>
  ({ statesMap }, { stateKey }) => {
    statesMap[stateKey] = toggleGroup(statesMap[stateKey] ?? [], group);
  };

export const statePickerReducer = createReducer<StatePickerState>(
  { statesMap: {}, isRegionsPickerOpened: false, isStatesPickerOpened: false },
  {
    [actions.SET_STATE_SELECTION]: (
      { statesMap },
      { stateKey, states }: ActionOf<typeof actions.setStateSelection>,
    ) => {
      statesMap[stateKey] = [...states];
    },
    [actions.SELECT_STATE]: (
      { statesMap },
      { stateKey, state: code }: ActionOf<typeof actions.selectState>,
    ) => {
      const chosen = (statesMap[stateKey] ??= []);
      const index = chosen.indexOf(code);
      if (index < 0) chosen.push(code);
      else chosen.splice(index, 1);
    },
    [actions.TOGGLE_ALL_US]: toggle(STATES),
    [actions.TOGGLE_ALL_CA]: toggle(CA_PROVINCES),
    [actions.TOGGLE_REGIONS_PICKER]: (state, { isOpened }: ActionOf<typeof actions.toggleRegionsPicker>) => {
      state.isRegionsPickerOpened = isOpened;
    },
  },
);
