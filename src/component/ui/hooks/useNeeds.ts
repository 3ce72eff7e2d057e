import { type DependencyList, useEffect } from 'react';
import { isMissing, keepAsking } from '@/store/core/missing';
import type { AppAction } from '@/store/core/types';
import { useLatest } from './rendering';
import { useDispatch } from './store';

type Needs = () => readonly (AppAction | false | undefined)[];

const failures = new Set<() => void>();
const askers = new Set<() => void>();

/** For each "Try again", and when the line is back: all that is open asks anew for what it lacks, and only for that. */
export const askForMissing = () => {
  failures.forEach(again => again());
  // What has just been asked for is missing no more.
  askers.forEach(ask => ask());
};

const useListed = (list: Set<() => void>, ask: () => void, isListed = true) => {
  const latest = useLatest(ask);
  useEffect(() => {
    if (isListed) list.add(latest);
    return () => void list.delete(latest);
  }, [isListed, latest, list]);
};

/** While something is shown as failed, `again` is how to get it. Gives what its "Try again" does. */
export const useTryAgain = (again?: () => unknown) => {
  useListed(failures, () => again?.(), again !== undefined && again !== askForMissing);
  return again && askForMissing;
};

const wanted = (needs: Needs) => needs().filter(need => need !== false && need !== undefined);

/** For a component that asks in its own way: these it asks anew when their last answer was a failure. */
export const useKeepAsking = (needs: Needs) => {
  const dispatch = useDispatch();
  useListed(askers, () => wanted(needs).filter(isMissing).forEach(dispatch));
  const follow = useLatest(() => wanted(needs).forEach(keepAsking));
  useEffect(follow, [follow]);
};

/** What a component asks the service for as it opens, and whenever `inputs` change; what failed is asked anew. */
export const useNeeds = (needs: Needs, inputs: DependencyList) => {
  const dispatch = useDispatch();
  useKeepAsking(needs);
  useEffect(() => {
    for (const need of wanted(needs)) {
      keepAsking(need);
      dispatch(need);
    }
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what counts as a change
  }, inputs);
};
