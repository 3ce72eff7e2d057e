/*
 * Turns the monthly rate history of a lane into three lines of points and the highest rate among
 * them. Points without a readable date or a rate drop out first, then repeated dates, and then the
 * current rate may be added at the end. All three lines are mapped from that one list, so an index
 * means the same month in each.
 */
import { now, readDate } from '@/util/date/dateTime';
import type { RateCheckHistoryData, RateCheckHistoryPoint, RateCheckResult, RatePoint } from './types';

type DatedPoint = Omit<RateCheckHistoryPoint, 'endDate'> & { date: number };

/**
 * The average, highest and lowest rate must all be there and not zero, or there is no point for
 * this month.
 */
const thisMonth = ({ avgRatePerMile, ratePerMileMax, ratePerMileMin }: RateCheckResult = {}):
  DatedPoint | undefined =>
  avgRatePerMile && ratePerMileMax && ratePerMileMin
    ? { avgRatePerMile, ratePerMileMax, ratePerMileMin, date: now().endOf('month').valueOf() }
    : undefined;

/** A month without loads on the lane comes without a rate. */
const isWhole = ({ date, avgRatePerMile }: DatedPoint) => Number.isFinite(date) && avgRatePerMile > 0;
const isFirstOfDate = ({ date }: DatedPoint, index: number, points: DatedPoint[]) =>
  points.findIndex(other => other.date === date) === index;

/** `current` stands for this month, unless the history has it. */
export const parseRateCheckHistory = (
  revenues: readonly RateCheckHistoryPoint[] | null | undefined,
  current?: RateCheckResult,
): RateCheckHistoryData => {
  // Points without a rate go before dates are compared, so an empty entry can't push out a rated
  // one of the same date.
  const known = (revenues ?? [])
    .map(({ endDate, ...rates }) => ({ ...rates, date: readDate(endDate).valueOf() }))
    .filter(isWhole)
    .filter(isFirstOfDate);
  const latest = thisMonth(current);
  const hasThisMonth = known.some(({ date }) => readDate(date).isSame(now(), 'month'));
  const points = latest && !hasThisMonth ? [...known, latest] : known;
  // A missing or zero bound falls back to the average: a lowest rate of 0 beside an average of 2.2
  // is drawn at 2.2.
  const line = (rateOf: (point: DatedPoint) => number | undefined): RatePoint[] =>
    points.map(point => ({ rate: rateOf(point) || point.avgRatePerMile, date: point.date }));
  return {
    averageRatePerMileData: line(({ avgRatePerMile }) => avgRatePerMile),
    ratePerMileMaxData: line(({ ratePerMileMax }) => ratePerMileMax),
    ratePerMileMinData: line(({ ratePerMileMin }) => ratePerMileMin),
    maxRatePerMile: points.reduce(
      (max, { avgRatePerMile, ratePerMileMax }) => Math.max(max, ratePerMileMax ?? 0, avgRatePerMile),
      0,
    ),
  };
};
