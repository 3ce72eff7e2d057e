import type { Load } from '@/util/domain/load';
import { isLoadAvailable, isLoadViewed } from './status';

/** A load counts as new for five minutes. */
export const NEW_LOAD_SECONDS_THRESHOLD = 300;

export const ONE_SECOND = 1;
export const ONE_MINUTE_IN_SECONDS = 60;
export const ONE_HOUR_IN_SECONDS = 3600;

/** Seconds since posting; `now` in milliseconds. */
export const loadComputedAge = (load: Load, now: number): number | undefined =>
  load.age == null || !load.fetchedAt ? undefined : load.age + Math.floor(now / 1000) - load.fetchedAt;

export const isLoadNewWithAge = (load: Load, age?: number): boolean =>
  Boolean(load.isFromAutorefresh) &&
  isLoadAvailable(load) &&
  !isLoadViewed(load) &&
  age != null &&
  age < NEW_LOAD_SECONDS_THRESHOLD;

export const isLoadNew = (load: Load, now: number): boolean =>
  isLoadNewWithAge(load, loadComputedAge(load, now));

/** Seconds until the label of the load's age may read differently. */
export const refreshRate = (load: Load, now: number): number => {
  const age = loadComputedAge(load, now) ?? ONE_HOUR_IN_SECONDS;
  if (age < ONE_MINUTE_IN_SECONDS) return ONE_SECOND;
  return age < ONE_HOUR_IN_SECONDS ? ONE_MINUTE_IN_SECONDS : ONE_HOUR_IN_SECONDS;
};
