export const SET_STATE_SELECTION = 'SET_STATE_SELECTION';
export const SELECT_STATE = 'SELECT_STATE';
export const TOGGLE_ALL_US = 'TOGGLE_ALL_US';
export const TOGGLE_ALL_CA = 'TOGGLE_ALL_CA';
export const TOGGLE_REGIONS_PICKER = 'TOGGLE_REGIONS_PICKER';

export const setStateSelection = (stateKey: string, states: readonly string[]) => ({
  type: SET_STATE_SELECTION,
  stateKey,
  states,
});

/** Chooses a state, or gives it up. */
export const selectState = (stateKey: string, state: string) => ({ type: SELECT_STATE, stateKey, state });
export const toggleAllUS = (stateKey: string) => ({ type: TOGGLE_ALL_US, stateKey });
export const toggleAllCA = (stateKey: string) => ({ type: TOGGLE_ALL_CA, stateKey });
export const toggleRegionsPicker = (isOpened: boolean) => ({ type: TOGGLE_REGIONS_PICKER, isOpened });
