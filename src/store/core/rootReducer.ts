/*
 * Builds the reducer of the whole state out of the slices of all features. Ordinary actions pass
 * through each slice reducer, a sign-out first strips the state down to what survives it, and
 * restored values are laid over the state without asking the slices.
 */
import type { Reducer } from 'redux';
import { AppStateLogger } from '@/reporting/appStateLogger';
import type { Feature } from './feature';
import { STATE_RESTORED, type StateRestored } from './persistence';
import { resetAppState } from './reset';
import type { AppAction, RootState } from './types';

type State = Record<string, unknown>;

/**
 * Restored `{ isOpen: true }` over `{ isOpen: false, places: ['home'] }` gives `{ isOpen: true,
 * places: ['home'] }`.
 */
const laidOver = (state: State, { slices }: StateRestored): State => {
  const restored = Object.entries(slices).map(([name, fields]) => [
    name,
    { ...(state[name] as object), ...fields },
  ]);
  return { ...state, ...Object.fromEntries(restored) };
};

/** All slices of the features, the sign-out and the values of the last run. */
export const createRootReducer = (features: readonly Feature[]): Reducer<RootState, AppAction> => {
  const reducers = features.flatMap(({ slices }) => Object.entries(slices ?? {})) as [
    string,
    Reducer<unknown>,
  ][];
  const survivors = features.flatMap(({ afterSignOut }) => Object.entries(afterSignOut ?? {})) as [
    string,
    (current: unknown) => unknown,
  ][];

  const whatSurvives = (state: State): State =>
    Object.fromEntries(survivors.map(([name, keep]) => [name, keep(state[name])]));

  const reduceSlices = (state: State, action: AppAction): State => {
    // Copied at the first change only, so an action that changes nothing returns the same state
    // object.
    let changed: State | undefined;
    for (const [name, reduce] of reducers) {
      const next = reduce(state[name], action);
      if (next !== state[name]) (changed ??= { ...state })[name] = next;
    }
    return changed ?? state;
  };

  const reduce = (state: State | undefined, action: AppAction): State => {
    AppStateLogger.logAction(action);
    if (!state) return reduceSlices({}, action);
    // A slice that is not kept reaches its reducer as undefined and so begins with its initial
    // value.
    if (action.type === resetAppState.type) return reduceSlices(whatSurvives(state), action);
    if (action.type === STATE_RESTORED) return laidOver(state, action as StateRestored);
    return reduceSlices(state, action);
  };
  return reduce as unknown as Reducer<RootState, AppAction>;
};
