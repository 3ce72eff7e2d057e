/*
 * Checks the row arithmetic of a windowed list: which rows are in view, which to draw next, and
 * how far content moved when the list changed. Every row is 100 high and named by one letter, so
 * expected offsets can be counted off.
 */
import { movedRange, nextRange, offsetsOf, placeShift, rangeBetween, type WindowedRow } from './windowing';

const rowsOf = (keys: string): WindowedRow[] => [...keys].map(key => ({ key, height: 100 }));
const placed = (keys: string) => ({ rows: rowsOf(keys), offsets: offsetsOf(rowsOf(keys)) });

test.each([
  ['at the start', 0, 250, [0, 3]],
  ['edges that only touch do not count', 100, 300, [1, 3]],
  ['beyond the end', 950, 2000, [9, 10]],
  ['above the first row, where the header is', -400, -10, [0, 0]],
])('rows in view: %s', (_, top, bottom, [first, last]) => {
  expect(rangeBetween(offsetsOf(rowsOf('abcdefghij')), top, bottom)).toEqual({ first, last });
});

const range = (first: number, last: number) => ({ first, last });

// With two new rows a step, the first case spends both below, 11 to 13, because rows up to 15 are
// in view.
test.each([
  ['what is in view comes first', range(10, 11), range(10, 15), range(5, 20), range(10, 13)],
  ['then the side where more is missing', range(10, 15), range(10, 15), range(2, 17), range(8, 15)],
  ['rows left behind go', range(0, 15), range(10, 15), range(8, 15), range(8, 15)],
  ['a far jump does not draw the way there', range(0, 10), range(500, 505), range(490, 515), range(500, 502)],
])('drawing: %s', (_, drawn, visible, wanted, expected) => {
  expect(nextRange(drawn, visible, wanted, 2)).toEqual(expected);
});

test('the drawn rows are those of before when others come in above them', () => {
  expect(movedRange(rowsOf('abcdef'), rowsOf('XabYcdef'), range(2, 5))).toEqual(range(4, 7));
});

// A top of 250 lies in `c`, which begins at 200. Two rows above push it to 400, hence 200. Without
// `c`, `d` is measured: 300 before and after.
test.each([
  ['rows came in above', 'abcdef', 'XYabcdef', 250, 200],
  ['rows came in below', 'abcdef', 'abcdXef', 250, 0],
  ['a row above is gone', 'abcdef', 'acdef', 250, -100],
  ['the row itself is gone: the next one stays', 'abcdef', 'Xabdef', 250, 0],
  ['at the very top, under the header', 'abc', 'Xabc', -90, 100],
  ['another list altogether', 'abc', 'xyz', 100, 0],
])('keeping the place: %s', (_, before, after, top, shift) => {
  expect(placeShift(placed(before), placed(after), top)).toBe(shift);
});
