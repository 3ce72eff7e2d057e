/*
 * Checks both branches of `placeAboveKeyboard` with a keyboard of 300 on a screen of 800.
 */
import { placeAboveKeyboard } from './keyboardRoom';

test('a dialog moves above the keyboard and shrinks only when it must', () => {
  // 300 + 300 stays below 0.9 × 800 = 720, so only the position changes: 300 - (300 + 800) / 2 =
  // -250, halved to -125.
  expect(placeAboveKeyboard(300, 300, 800)).toEqual({ top: -125 });
  // 300 + 500 reaches 720: the overlap of 300 - 650 = -350 is multiplied by 1.5 and halved to
  // -262.5, and 800 - 300 leaves a height of 500.
  expect(placeAboveKeyboard(300, 500, 800)).toEqual({ top: -262.5, maxHeight: 500 });
});
