/*
 * Checks how rate history becomes lines, how requests get their dates and IDs, and how the month
 * axis is labelled and bounded. The clock is frozen for each test, because the history and the
 * request dates both depend on the current day.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { formatMonthTicks, monthRange } from './chart';
import { parseRateCheckHistory } from './history';
import { createLoadRateCheckHistoryRequest, getRateCheckID } from './requests';
import type { RateCheckHistoryPoint } from './types';

// Months count from 0 here, so this is the evening of 29 February 2024, a day that the year before
// lacks.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 1, 29, 20) });
});
afterEach(() => {
  jest.useRealTimers();
});

const point = (endDate: string, avgRatePerMile: number, more = {}): RateCheckHistoryPoint => ({
  endDate,
  avgRatePerMile,
  ...more,
});
const current = { avgRatePerMile: 2.5, ratePerMileMin: 2, ratePerMileMax: 3.1 };
/**
 * The lowest rate of 0 is there on purpose: the expected lows show 2.2, the average, in its place.
 */
const january = point('2024-01-31T12:00:00', 2.2, { ratePerMileMax: 2.9, ratePerMileMin: 0 });

test.each([
  ['this month goes last', [january], current, [2.2, 2.5], [2.2, 2], 3.1],
  ['unless the history has it', [january, point('2024-02-29T12:00:00', 2.4)], current, [2.2, 2.4], [2.2, 2.4], 2.9],
  ['or the rate is not whole', [january], { ...current, ratePerMileMax: 0 }, [2.2], [2.2], 2.9],
  ['the same date twice', [january, { ...january, avgRatePerMile: 9 }], undefined, [2.2], [2.2], 2.9],
  ['a month without a rate', [{ endDate: '2023-12-31' } as RateCheckHistoryPoint, january], undefined, [2.2], [2.2], 2.9],
  ['nothing', undefined, undefined, [], [], 0],
])('%s', (_, revenues, rate, averages, lows, max) => {
  const data = parseRateCheckHistory(revenues, rate);
  expect(data.averageRatePerMileData.map(({ rate: value }) => value)).toEqual(averages);
  expect(data.ratePerMileMinData.map(({ rate: value }) => value)).toEqual(lows);
  expect(data.maxRatePerMile).toBe(max);
}); // prettier-ignore

test('the past year begins on a day that there was', () => {
  // A year before 29 February 2024 is clamped to 28 February 2023.
  expect(createLoadRateCheckHistoryRequest()).toMatchObject({
    startDate: '2023-02-28',
    endDate: '2024-02-29',
  });
});

test('a lane is told from another by its places and trailer', () => {
  const from = { city: 'Dallas', state: 'TX', geolocation: { latitude: 1, longitude: 2 } };
  const request = {
    from,
    to: { city: 'Denver', state: 'CO', zipCode: '80202' },
    equipment: EquipmentType.Van,
  };
  // The coordinates show up only as "@", and a load ID goes before any request.
  expect(getRateCheckID(undefined, request)).toBe('DallasTX@-DenverCO80202-Van');
  expect(getRateCheckID('7', request)).toBe('7');
  expect(getRateCheckID()).toBe('unknown');
});

test('a month is known by its number or by any time in it', () => {
  // 12 wraps round to January; larger values are read as a time.
  expect(
    [0, 11, 12, new Date(2024, 4, 31, 23).getTime()].map(value => formatMonthTicks(value, true)),
  ).toEqual(['January', 'December', 'January', 'May']);
});

test('the axis of months begins before the first point, and holds a single one', () => {
  const at = (date: number) => ({ date, rate: 1 });
  // The first gap is 10, and 0.6 of it is taken off 100, which gives 94.
  expect(monthRange([at(100), at(110), at(140)])).toEqual([94, 140]);
  const [from, to] = monthRange([at(5e9)]);
  expect(from < 5e9 && to > 5e9).toBe(true);
});
