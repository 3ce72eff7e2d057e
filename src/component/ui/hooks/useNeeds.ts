import { NavigationContext } from '@react-navigation/native';
import { type DependencyList, useContext, useEffect, useInsertionEffect, useRef } from 'react';
import { isMissing, isMissingByOutage, keepAsking } from '@/store/core/missing';
import type { AppAction } from '@/store/core/types';
import { useLatest } from './rendering';
import { useDispatch, useSelector } from './store';

type Needs = () => readonly (AppAction | false | undefined)[];

/** What an outage has kept back is asked for by a press on its own screen only. */
type Ask = (isPressedHere: boolean) => void;

const failures = new Set<(isPressed: boolean) => void>();
const askers = new Set<(isPressed: boolean) => void>();

const askAll = (isPressed: boolean) => {
  failures.forEach(again => again(isPressed));
  // What has just been asked for is missing no more.
  askers.forEach(ask => ask(isPressed));
};

/** For each "Try again": all that is open asks anew for what it lacks, and only for that. */
export const askForMissing = () => askAll(true);

/** The same when the line is back. */
export const askOnReturn = () => askAll(false);

const useListed = (list: typeof failures, ask: Ask, isListed = true) => {
  const navigation = useContext(NavigationContext);
  // Outside of every screen a failure covers the app, and a need is nobody's in particular.
  const latest = useLatest((isPressed: boolean) =>
    ask(isPressed && (navigation?.isFocused() ?? list === failures)),
  );
  useEffect(() => {
    if (isListed) list.add(latest);
    return () => void list.delete(latest);
  }, [isListed, latest, list]);
};

/** While something is shown as failed, `again` is how to get it. Gives what its "Try again" does. */
export const useTryAgain = (again?: () => unknown) => {
  const isListed = again !== undefined && again !== askForMissing;
  const isServerDown = useSelector(({ status }) => status.isServerDown);
  const wasOutage = useRef(false);
  useEffect(() => {
    wasOutage.current = isListed && (wasOutage.current || isServerDown);
  }, [isListed, isServerDown]);
  useListed(failures, isPressedHere => (isPressedHere || !wasOutage.current) && again?.(), isListed);
  return again && askForMissing;
};

const wanted = (needs: Needs) => needs().filter(need => need !== false && need !== undefined);

/** For a component that asks in its own way: these it asks anew when their last answer was a failure. */
export const useKeepAsking = (needs: Needs) => {
  const dispatch = useDispatch();
  useListed(askers, isPressedHere =>
    wanted(needs)
      .filter(need => isMissing(need) && (isPressedHere || !isMissingByOutage(need)))
      .forEach(dispatch),
  );
  // With every change of what is wanted, and before any effect that asks for it.
  useInsertionEffect(() => wanted(needs).forEach(keepAsking));
};

/** What a component asks the service for as it opens, and whenever `inputs` change; what failed is asked anew. */
export const useNeeds = (needs: Needs, inputs: DependencyList) => {
  const dispatch = useDispatch();
  useKeepAsking(needs);
  useEffect(() => {
    wanted(needs).forEach(dispatch);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, inputs);
};
