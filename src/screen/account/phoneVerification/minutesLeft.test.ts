/*
 * Pins down the rounding of `minutesUntil` against a fixed clock, including the exact end and
 * times past it.
 */
import { minutesUntil } from './useMinutesLeft';

test.each([
  [undefined, undefined],
  [299_000, 4],
  [59_000, 1],
  [0, 0],
  [-5_000, 0],
])('a code that ends in %p ms has %p minutes left', (ahead, minutes) => {
  expect(minutesUntil(ahead === undefined ? undefined : 1_000_000 + ahead, 1_000_000)).toBe(minutes);
});
