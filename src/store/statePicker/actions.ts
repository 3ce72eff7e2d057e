/*
 * Creates the actions that change the chosen states and the picker's open flag. Choices carry a
 * `stateKey`, so screens keep separate selections; the open flag has none and is shared.
 */
import { action } from '@/store/core/actions';

const forScreen = (type: string) => action(type, (stateKey: string) => ({ stateKey }));

export const setStateSelection = action(
  'SET_STATE_SELECTION',
  (stateKey: string, states: readonly string[]) => ({ stateKey, states }),
);
/** Chooses a state, or gives it up. */
export const selectState = action('SELECT_STATE', (stateKey: string, state: string) => ({ stateKey, state }));
export const toggleAllUS = forScreen('TOGGLE_ALL_US');
export const toggleAllCA = forScreen('TOGGLE_ALL_CA');
export const toggleRegionsPicker = action('TOGGLE_REGIONS_PICKER', (isOpened: boolean) => ({ isOpened }));
