import { useEffect, useState } from 'react';
import { interval, type Observable } from 'rxjs';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import type { Load } from '@/util/domain/load';
import { loadComputedAge, ONE_MINUTE_IN_SECONDS, ONE_SECOND, refreshRate } from '@/util/load/age';

// Somewhat quicker than the unit, so that no value is skipped.
export const oneSecondTimer = interval(950);
export const oneMinuteTimer = interval(55_000);

const timers: { [rate: number]: Observable<number> } = {
  [ONE_SECOND]: oneSecondTimer,
  [ONE_MINUTE_IN_SECONDS]: oneMinuteTimer,
};

/** Seconds since posting; it counts on only while the screen is in view, and only where the user would see it. */
export const useComputedAge = (load: Load): number | undefined => {
  const isFocused = useIsFocused();
  const [, setNow] = useState(0);
  const { age, fetchedAt } = load;

  useEffect(() => {
    if (!isFocused) return undefined;
    const timer = timers[refreshRate({ id: '', age, fetchedAt }, Date.now())];
    const subscription = timer?.subscribe(() => setNow(Math.floor(Date.now() / 1000)));
    return () => subscription?.unsubscribe();
  }, [isFocused, age, fetchedAt]);

  return loadComputedAge(load, Date.now());
};
