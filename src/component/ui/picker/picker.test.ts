/*
 * Checks the slider arithmetic and the dropdown's place with plain numbers, without drawing
 * anything. The options are unevenly spaced, so a handle that moved by units instead of by options
 * would be noticed.
 */
import { placeDropdown } from './dropdownPlace';
import { clampToOptions, dragHandle, shareOf, stepHandle } from './sliderValues';

const lengths = [10, 20, 28, 48, 50];

test('values beyond the options stand at the ends', () => {
  expect(clampToOptions([5, 60], lengths)).toEqual([10, 50]);
  expect([10, 30, 50, 99].map(value => shareOf(value, lengths))).toEqual([0, 0.5, 1, 1]);
});

// In the first case 0.4 of the track from 10 to 50 is 26, whose nearest option is 28.
test.each([
  ['lands on the nearest option', [10, 48], 0, 0.4, [28, 48]],
  ['stops short of the other handle', [10, 28], 0, 1, [20, 28]],
  ['does not pass it from above either', [20, 50], 1, -3, [20, 28]],
  ['has the whole track to itself when alone', [28], 0, 2, [50]],
  ['stays where it is without room', [10, 20], 1, 0, [10, 20]],
])('a dragged handle %s', (_name, values, handle, share, expected) => {
  expect(dragHandle(values, handle, share, lengths)).toEqual(expected);
});

test('keys move by options, not by units', () => {
  expect(stepHandle([20, 48], 0, 1, lengths)).toEqual([28, 48]);
  expect(stepHandle([20, 48], 1, Infinity, lengths)).toEqual([20, 50]);
  expect(stepHandle([10, 48], 0, -1, lengths)).toEqual([10, 48]);
});

const field = { x: 16, y: 100, width: 200, height: 56 };

// In the last case 800 - 700 - 56 leaves only 44 below, less than the margins take, so the list
// ends 16 above its field: 700 - 16 - 160 = 524.
test.each([
  ['under its field with room to spare', field, 800, 3, { top: 172, height: 160 }],
  ['scrolling where the rows need more than there is', field, 400, 9, { top: 172, height: 196 }],
  ['upwards from the bottom of the window', { ...field, y: 700 }, 800, 3, { top: 524, height: 160 }],
])('a list opens %s', (_name, place, windowHeight, rows, expected) => {
  expect(placeDropdown(place, windowHeight, rows)).toEqual({ left: 16, width: 200, ...expected });
});
