import { computeMinMax, computeRanges, type LengthRange } from '@/util/search/tripLength';

/** Trips that are searched together lie next to each other. */
export const toggleTripLength = (selected: readonly LengthRange[], tapped: LengthRange): LengthRange[] => {
  const isAdded = !selected.includes(tapped);
  const changed = isAdded ? [...selected, tapped] : selected.filter(each => each !== tapped);
  const { minMileage, maxMileage } = computeMinMax(changed, isAdded);
  return computeRanges(minMileage, maxMileage);
};
