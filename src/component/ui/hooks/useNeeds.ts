import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect } from 'react';
import { useStore } from 'react-redux';
import { isKeptBack, isMissing } from '@/store/core/missing';
import type { AppAction, RootState } from '@/store/core/types';
import { useLatest } from './rendering';
import { useDispatch } from './store';

type Needs = () => readonly (AppAction | false | undefined)[];

type Asker = {
  ask: (isPressed: boolean) => void;
  isInView: () => boolean;
  /** Asks as soon as its screen is in view: pages on top of each other may share one place in the store. */
  isDue: boolean;
};

const failures = new Set<Asker>();
const needs = new Set<Asker>();

const askWhatIsDue = (isPressed = false) => {
  // What a failure has just asked for is missing no more.
  for (const asker of [...failures, ...needs]) {
    if (!asker.isDue || !asker.isInView()) continue;
    asker.isDue = false;
    asker.ask(isPressed);
  }
};

const askAgain = (isPressed: boolean) => {
  for (const asker of [...failures, ...needs]) asker.isDue = true;
  askWhatIsDue(isPressed);
};

const pressTryAgain = () => askAgain(true);

/** The line is back: all that is open asks for what it lacks, and for nothing else. "Try again" does the same. */
export const askOnReturn = () => askAgain(false);

const useAsker = (askers: typeof needs, ask: Asker['ask'], isListed = true) => {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(ask);
  useEffect(() => {
    if (!isListed) return undefined;
    const asker = { ask: latest, isInView: () => navigation?.isFocused() ?? true, isDue: false };
    askers.add(asker);
    const stopListening = navigation?.addListener('focus', () => askWhatIsDue());
    return () => {
      askers.delete(asker);
      stopListening?.();
    };
  }, [askers, isListed, latest, navigation]);
};

/** While something is shown as failed, `again` is how to get it. Gives what its "Try again" does. */
export const useTryAgain = (again?: () => unknown) => {
  useAsker(failures, () => again?.(), again !== undefined);
  return again && pressTryAgain;
};

const wanted = (list: Needs) => list().filter(need => need !== false && need !== undefined);

/** For a component that asks in its own way: these it asks anew when their last answer was a failure. */
export const useKeepAsking = (list: Needs) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  useAsker(needs, isPressed =>
    wanted(list)
      .filter(need => isMissing(getState(), need) && (isPressed || !isKeptBack(getState(), need)))
      .forEach(dispatch),
  );
};

/** What a component asks the service for as it opens, and whenever `inputs` change; what failed is asked anew. */
export const useNeeds = (list: Needs, inputs: DependencyList) => {
  const dispatch = useDispatch();
  useKeepAsking(list);
  useEffect(() => {
    wanted(list).forEach(dispatch);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, inputs);
};
