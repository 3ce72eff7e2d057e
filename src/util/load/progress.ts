import { T, t, type TextKey } from '@/i18n/t';
import { type Load, LoadProgress } from '@/util/domain/load';
import { getProgressWithoutExcludedStatuses } from './status';

const { loadAvailable, booked, pickupComplete, delivered } = T.common.loadProgress;

const keys: Record<LoadProgress, TextKey> = {
  [LoadProgress.LoadAvailable]: loadAvailable,
  [LoadProgress.Booked]: booked,
  [LoadProgress.ScheduledForPickup]: booked,
  [LoadProgress.PickupComplete]: pickupComplete,
  [LoadProgress.LoadEnRoute]: pickupComplete,
  [LoadProgress.Delivered]: delivered,
};

/** In the order of a load's life. */
export const loadProgressLabel = Object.values(LoadProgress).map(value => ({ value, title: t(keys[value]) }));

export const loadProgressLabelMap = Object.fromEntries(
  loadProgressLabel.map(({ value, title }) => [value, title]),
) as Record<LoadProgress, string>;

export const loadProgressUppercaseLabels = loadProgressLabel.map(({ title }) => title.toUpperCase());

/** A load without progress, or with one that the app does not know, is at the first step. */
export const currentLoadProgressLabelIndex = (metadata?: Load['metadata']): number => {
  const progress = metadata?.userdata?.progress;
  const shown = progress && getProgressWithoutExcludedStatuses(progress);
  return Math.max(
    0,
    loadProgressLabel.findIndex(({ value }) => value === shown),
  );
};
