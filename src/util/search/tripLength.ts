/*
 * Turns the trip lengths chosen in a load search into bounds in miles and back. Chosen ranges pass
 * through a record of flags, from which computeMinMax takes the lowest and highest mile;
 * computeRanges goes the other way, and renderMileageText words its result. In both directions an
 * undefined bound means that this side is open. The load size text at the end stands apart from
 * the mileage.
 */
import { T, t } from '@/i18n/t';
import { LoadSize } from '@/util/domain/load';
import { LoadSearchMileage } from '@/util/domain/searchRequest';

export enum LengthRange {
  /** Up to 200 miles. */
  short = 0,
  /** Up to 700 miles. */
  medium = 1,
  long = 2,
}

const { MIN, MAX_SHORT, MAX_MEDIUM } = LoadSearchMileage;
const { tripLength } = T.common.loadSearch;

/**
 * The "|| undefined" matters: computeMinMax and leastMiles hand these flags on through &&, so a
 * false would end up in a bound that must be a number or undefined.
 */
export const convertSelectArrayToBooleanObject = (ranges: readonly LengthRange[]) => ({
  isShort: ranges.includes(LengthRange.short) || undefined,
  isMedium: ranges.includes(LengthRange.medium) || undefined,
  isLong: ranges.includes(LengthRange.long) || undefined,
});

const leastMiles = ({ isShort, isMedium, isLong }: ReturnType<typeof convertSelectArrayToBooleanObject>) => {
  if (isShort) return MIN;
  if (isMedium) return MAX_SHORT + 1;
  // With nothing chosen, isLong is undefined and so is the minimum.
  return isLong && MAX_MEDIUM + 1;
};

/** Short and long trips without the medium ones are no range: fill the gap, or keep the short ones. */
export const computeMinMax = (
  ranges: readonly LengthRange[],
  fillsGap = false,
): { minMileage?: number; maxMileage?: number } => {
  const chosen = convertSelectArrayToBooleanObject(ranges);
  const { isShort, isMedium, isLong } = chosen;
  // Short and long alone give MIN to MAX_SHORT, dropping the long trips, unless fillsGap is set:
  // then the result runs from MIN without an upper end.
  const hasGap = isShort && isLong && !isMedium;
  const minMileage = leastMiles(chosen);
  if (isLong && (!hasGap || fillsGap)) return { minMileage, maxMileage: undefined };
  return { minMileage, maxMileage: isMedium ? MAX_MEDIUM : isShort && MAX_SHORT };
};

/** The ranges that a span of miles touches. Only a span without any bound touches none. */
export const computeRanges = (minMileage?: number, maxMileage?: number): LengthRange[] => {
  // Without this early return the defaults below would make an unbounded span touch all three
  // ranges.
  if (minMileage === undefined && maxMileage === undefined) return [];
  const min = minMileage ?? MIN;
  const max = maxMileage || Infinity;
  return [
    ...(min <= MAX_SHORT ? [LengthRange.short] : []),
    ...(min <= MAX_MEDIUM && max > MAX_SHORT ? [LengthRange.medium] : []),
    ...(max > MAX_MEDIUM ? [LengthRange.long] : []),
  ];
};

const nameOfRange = {
  [LengthRange.short]: tripLength.short,
  [LengthRange.medium]: tripLength.medium,
  [LengthRange.long]: tripLength.long,
};

export const renderMileageText = (minMileage?: number, maxMileage?: number): string => {
  // The ranges come in ascending order, so the count tells the case: none or three is any length,
  // one has its own name, two are a custom span. With limits of 200 and 700, the span 150 to 300
  // touches short and medium and reads as custom.
  const [first, second, third] = computeRanges(minMileage, maxMileage);
  if (first === undefined || third !== undefined) return t(tripLength.any);
  return t(second === undefined ? nameOfRange[first] : tripLength.custom);
};

export const loadSizeToString = (size?: LoadSize): string => {
  const { filter } = T.common.load;
  if (size === LoadSize.TL) return t(filter.tl);
  return t(size === LoadSize.LTL ? filter.ltl : T.common.any);
};
