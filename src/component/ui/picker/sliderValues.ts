/** One value, or the lower and the upper end of a range. */
export type SliderValues = readonly number[];

export const areSameValues = (left: SliderValues, right: SliderValues) =>
  left[0] === right[0] && left[1] === right[1];

/** A bound that is missing or 0 does not hold anything back. */
export const clampToOptions = (values: SliderValues, options: readonly number[]): SliderValues => {
  const min = options[0] || -Infinity;
  const max = options[options.length - 1] || Infinity;
  return values.map(value => Math.min(Math.max(value, min), max));
};

/** Where a value stands between the first and the last option, from 0 to 1. */
export const shareOf = (value: number, options: readonly number[]): number => {
  const min = options[0] ?? 0;
  const span = (options[options.length - 1] ?? 0) - min;
  return span > 0 ? Math.min(Math.max((value - min) / span, 0), 1) : 0;
};

const nearestIndex = (value: number, options: readonly number[]) =>
  options.reduce(
    (best, option, index) =>
      Math.abs(option - value) < Math.abs((options[best] ?? Infinity) - value) ? index : best,
    0,
  );

/** Puts one handle on an option. The handles of a range keep their order and never share an option. */
const place = (
  values: SliderValues,
  handle: number,
  index: number,
  options: readonly number[],
): SliderValues => {
  const allowed = options.filter(option => {
    const other = values[1 - handle];
    if (values.length < 2 || other === undefined) return true;
    return handle === 0 ? option < other : option > other;
  });
  const wanted = options[index];
  if (wanted === undefined || !allowed.length) return values;
  const option = allowed[nearestIndex(wanted, allowed)] ?? wanted;
  return values.map((value, position) => (position === handle ? option : value));
};

/** A handle dragged to a share of the track jumps to the nearest option. */
export const dragHandle = (
  values: SliderValues,
  handle: number,
  share: number,
  options: readonly number[],
): SliderValues => {
  const min = options[0] ?? 0;
  const max = options[options.length - 1] ?? 0;
  return place(values, handle, nearestIndex(min + share * (max - min), options), options);
};

/** For keyboards and screen readers: one option up or down. */
export const stepHandle = (
  values: SliderValues,
  handle: number,
  steps: number,
  options: readonly number[],
): SliderValues => {
  const index = nearestIndex(values[handle] ?? 0, options) + steps;
  return place(values, handle, Math.min(Math.max(index, 0), options.length - 1), options);
};
