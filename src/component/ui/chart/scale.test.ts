/*
 * Checks that axis ticks are round and stay within the end, and that nearest copes with far and
 * empty input.
 */
import { nearest, roundTicks } from './scale';

test.each([
  [5.1, [0, 1, 2, 3, 4, 5]],
  [12, [0, 2, 4, 6, 8, 10, 12]],
  [0.6, [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6]],
  [0, [0]],
])('an axis up to %d has round ticks', (end, ticks) => {
  // Rounded because 3 * 0.1 gives 0.30000000000000004.
  expect(roundTicks(end).map(tick => Number(tick.toFixed(6)))).toEqual(ticks);
});

test('a touch beyond the last point means the last point', () => {
  expect([nearest([1, 5, 9], 40), nearest([1, 5, 9], 6), nearest([], 6)]).toEqual([9, 5, undefined]);
});
