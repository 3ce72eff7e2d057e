import { monthNames, monthNamesShort } from '@/util/date/calendar';
import { readDate } from '@/util/date/dateTime';
import type { RatePoint } from './types';

const HALF_MONTH = 15 * 86_400_000;

/** The first point stands a little right of the axis, the last one at the edge. */
export const monthRange = ([first, second, ...others]: readonly RatePoint[]): readonly [number, number] => {
  if (!first) return [0, 1];
  if (!second) return [first.date - HALF_MONTH, first.date + HALF_MONTH];
  const last = others.at(-1) ?? second;
  return [first.date - 0.6 * (second.date - first.date), last.date];
};

/** A month from 0 to 11, or any time in it. */
export const formatMonthTicks = (value: number, long = false): string => {
  const index = value <= 12 ? value % 12 : readDate(value).month();
  return (long ? monthNames : monthNamesShort)[index] ?? '';
};

export type ShownRates = { month?: number; low?: number; average?: number; high?: number };

type Lines = Record<'average' | 'high' | 'low', readonly RatePoint[]>;

/** The rates of one month; low and high are left out where they say no more than the average. */
export const ratesAt = (date: number, lines: Lines): ShownRates | undefined => {
  const index = lines.average.findIndex(point => point.date === date);
  const average = lines.average[index]?.rate;
  if (average === undefined) return undefined;
  const other = (rate?: number) => (rate === average ? undefined : rate);
  return {
    month: date,
    average,
    low: other(lines.low[index]?.rate),
    high: other(lines.high[index]?.rate),
  };
};
