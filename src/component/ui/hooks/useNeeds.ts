import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { isKeptBack, isMissing } from '@/store/core/missing';
import type { AppAction, RootState } from '@/store/core/types';
import { useLatest } from './rendering';
import { useDispatch, useSelector } from './store';

type Needs = () => readonly (AppAction | false | undefined)[];

type Asker = {
  isInView: () => boolean;
  /** What an outage keeps back is asked for only where the user has pressed "Try again". */
  ask: (isPressedHere: boolean) => void;
  isDue: boolean;
};

const failures = new Set<Asker>();
const needs = new Set<Asker>();
/** Failures first: what they have just asked for is missing no more. */
const all = () => [...failures, ...needs];

/** The rest asks when it comes into view: pages on top of each other may share one place in the store. */
const askInView = (isPressedHere = false) => {
  for (const asker of all()) {
    if (!asker.isDue || !asker.isInView()) continue;
    asker.isDue = false;
    asker.ask(isPressedHere);
  }
};

const askAgain = (isPressed: boolean) => {
  for (const asker of all()) asker.isDue = true;
  askInView(isPressed);
};

const pressTryAgain = () => askAgain(true);

/** The line is back: all that is open asks for what it lacks, and for nothing else. "Try again" does the same. */
export const askOnReturn = () => askAgain(false);

const useAsker = (askers: Set<Asker>, ask: Asker['ask'], isListed = true) => {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(ask);
  useEffect(() => {
    if (!isListed) return undefined;
    const asker = { ask: latest, isInView: () => navigation?.isFocused() ?? true, isDue: false };
    askers.add(asker);
    const stopListening = navigation?.addListener('focus', () => askInView());
    return () => {
      askers.delete(asker);
      stopListening?.();
    };
  }, [askers, isListed, latest, navigation]);
};

/** While something is shown as failed, `again` is how to get it. Gives what its "Try again" does. */
export const useTryAgain = (again?: () => unknown) => {
  const hasFailed = again !== undefined;
  const isServerDown = useSelector(({ status }) => status.isServerDown);
  const isKeptBack = useRef(false);
  useEffect(() => {
    isKeptBack.current = hasFailed && (isKeptBack.current || isServerDown);
  }, [hasFailed, isServerDown]);
  useAsker(failures, isPressedHere => (isPressedHere || !isKeptBack.current) && again?.(), hasFailed);
  return again && pressTryAgain;
};

const wanted = (list: Needs) => list().filter(need => need !== false && need !== undefined);

/** For a component that asks in its own way: these it asks anew when their last answer was a failure. */
export const useKeepAsking = (list: Needs) => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  useAsker(needs, isPressedHere =>
    wanted(list)
      .filter(need => isMissing(getState(), need) && (isPressedHere || !isKeptBack(getState(), need)))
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
