export type Range = readonly [number, number];

/** Where a value stands between two ends of the drawing. */
export const scaleOf =
  ([from, to]: Range, [start, end]: Range) =>
  (value: number) =>
    start + ((value - from) / (to - from || 1)) * (end - start);

/** About six round values from 0 up to, and at most, the end. */
export const roundTicks = (end: number): number[] => {
  if (!(end > 0)) return [0];
  const rough = end / 6;
  const magnitude = 10 ** Math.floor(Math.log10(rough));
  const step = ([1, 2, 5].find(factor => factor * magnitude >= rough) ?? 10) * magnitude;
  return Array.from({ length: Math.floor(end / step + 1e-9) + 1 }, (_, index) => index * step);
};

export const nearest = (values: readonly number[], wanted: number): number | undefined =>
  values.reduce<number | undefined>(
    (best, value) =>
      best === undefined || Math.abs(value - wanted) < Math.abs(best - wanted) ? value : best,
    undefined,
  );
