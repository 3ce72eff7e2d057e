/*
 * Defines the scales of the length and weight sliders and turns chosen ranges into text. Both
 * scales end in a stop that stands for "no limit", and the text functions compare with the same
 * constants, so stops and texts have to change together.
 */
import { T, t } from '@/i18n/t';
import {
  MAX_LOADSEARCH_TRUCK_WEIGHT,
  MAX_PLUS_TRUCK_LENGTH,
  MAX_TRUCK_LENGTH,
  MAX_TRUCK_WEIGHT,
  MIN_LOADSEARCH_TRUCK_LENGTH,
  MIN_LOADSEARCH_TRUCK_WEIGHT,
} from '@/util/domain/truck';
import { formatNumberOrDash } from '@/util/load/text';

const WEIGHT_STEP = 1_000;

/**
 * Includes both ends if the distance is a multiple of `step`: from 0 to 3,000 by 1,000 gives four
 * stops. Otherwise the fractional length is cut off and the last stop lies below `to`.
 */
const steps = (from: number, to: number, step: number) =>
  Array.from({ length: (to - from) / step + 1 }, (_, index) => from + index * step);

/** Stops of the sliders; the last one means no limit. */
export const LENGTH_STOPS = steps(MIN_LOADSEARCH_TRUCK_LENGTH, MAX_PLUS_TRUCK_LENGTH, 1);
/**
 * The no-limit stop does not lie on the grid of thousands, so it is appended by hand. For lengths
 * it is just one more step of 1.
 */
export const WEIGHT_STOPS = [
  ...steps(MIN_LOADSEARCH_TRUCK_WEIGHT, MAX_TRUCK_WEIGHT, WEIGHT_STEP),
  MAX_LOADSEARCH_TRUCK_WEIGHT,
];

export const ANY_LENGTH: [number, number] = [MIN_LOADSEARCH_TRUCK_LENGTH, MAX_PLUS_TRUCK_LENGTH];
export const ANY_WEIGHT: [number, number] = [MIN_LOADSEARCH_TRUCK_WEIGHT, MAX_LOADSEARCH_TRUCK_WEIGHT];

/** Each bound stands at one end of the scale. */
export const isAnyRange = (range: readonly number[], any: readonly number[]): boolean =>
  range.every(bound => any.includes(bound));

/**
 * `greatest` is the largest real size, shown in place of the no-limit stop. The length range [20,
 * 54] becomes "20 ft - 53 ft+", while [0, 40] stays "0 ft - 40 ft".
 */
const rangeText = (
  [min, max]: readonly number[],
  [least, noLimit]: readonly [number, number],
  greatest: number,
  text: typeof T.common.truck.spec.length | typeof T.common.truck.spec.weight,
): string => {
  // An empty range has no text yet.
  if (max === undefined) return '';
  if (min === least && max === noLimit) return t(T.loadSearch.truckSpec.any);
  const shown = t(text, {
    min: formatNumberOrDash(min),
    max: formatNumberOrDash(max === noLimit ? greatest : max),
  });
  return max === noLimit ? `${shown}+` : shown;
};

export const lengthTextFrom = (range: readonly number[]): string =>
  rangeText(range, ANY_LENGTH, MAX_TRUCK_LENGTH, T.common.truck.spec.length);

export const weightTextFrom = (range: readonly number[]): string =>
  rangeText(range, ANY_WEIGHT, MAX_TRUCK_WEIGHT, T.common.truck.spec.weight);

/** The sizes that a load has to tell; nothing when it need not tell any. */
export const excludeLengthWeightTextFrom = (
  includeLoadsWithoutLength?: boolean,
  includeLoadsWithoutWeight?: boolean,
): string | undefined => {
  // Only an explicit `false` adds a unit; `undefined` counts as included.
  const units = [
    ...(includeLoadsWithoutLength === false ? [t(T.common.feet)] : []),
    ...(includeLoadsWithoutWeight === false ? [t(T.common.lbs)] : []),
  ];
  return units.length > 0 ? units.join(', ') : undefined;
};
