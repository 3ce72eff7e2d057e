/*
 * Checks the span that can be chosen, from today to the end of the second month after it, and the
 * weekday grid, with the clock set to fixed dates.
 */
import { calendarFromToday } from './calendarMonths';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-12-31', '2025-02-28', ['December 2024', 'January 2025', 'February 2025']],
  ['2025-01-31', '2025-03-31', ['January 2025', 'February 2025', 'March 2025']],
])('from %s on the last day to choose is %s', (today, lastDay, titles) => {
  // Without a zone suffix this is local time, late enough in the evening that a date taken in UTC
  // could already be tomorrow.
  jest.useFakeTimers({ now: new Date(`${today}T22:30:00`) });
  const calendar = calendarFromToday();
  expect(calendar).toMatchObject({ firstDay: today, lastDay });
  expect(calendar.months.map(({ title }) => title)).toEqual(titles);
});

test('each day stands under its weekday', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 10) });
  const [february] = calendarFromToday().months;
  expect(february?.weeks).toHaveLength(5);
  // Weeks start on Sunday, so index 4 is Thursday, 1 February 2024.
  expect(february?.weeks[0]?.[4]).toBe('2024-02-01');
  expect(february?.weeks[4]?.slice(4)).toEqual(['2024-02-29', undefined, undefined]);
});
