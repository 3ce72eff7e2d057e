/*
 * Reads the codes chosen for one screen.
 */
import type { RootState } from '@/store/core/types';

/**
 * One shared array, so a screen without a choice gets the same reference on each read and
 * subscribers see no change.
 */
const NO_STATES: readonly string[] = [];

export const selectedStatesOf =
  (stateKey: string) =>
  ({ statePicker }: RootState): readonly string[] =>
    statePicker.statesMap[stateKey] ?? NO_STATES;
