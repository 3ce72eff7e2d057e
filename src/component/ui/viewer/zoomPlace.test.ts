/*
 * Checks the arithmetic of grips, zooming and limits in a frame of 400 by 800.
 */
import { follow, gripOf, limited } from './zoomPlace';

const frame = { width: 400, height: 800 };
const middle = { x: 200, y: 400 };

test('what lies under two fingers stays there while they spread', () => {
  const from = gripOf([{ x: 250, y: 400 }, { x: 350, y: 400 }], middle); // prettier-ignore
  const to = gripOf([{ x: 200, y: 500 }, { x: 400, y: 500 }], middle); // prettier-ignore
  const place = follow({ scale: 1, x: 0, y: 0 }, from, to);
  expect(place.scale).toBe(2);
  // The spread grows from 100 to 200, so the scale is 2 and `x` becomes 100 - 100 * 2 = -100. The
  // point once 100 right of the middle is then at -100 + 200 = 100, under the fingers.
  expect([place.x + 100 * place.scale, place.y]).toEqual([to.x, to.y]);
});

// At scale 3 and aspect 1 the content is 1200 by 1200, so it may move (1200 - 400) / 2 = 400
// sideways and (1200 - 800) / 2 = 200 up or down.
test.each([
  ['a wide picture cannot be dragged away', { scale: 1, x: 80, y: 90 }, 0.5, [0, 0]],
  ['a long receipt can be read to its end', { scale: 1, x: 80, y: -900 }, 4, [0, -400]],
  ['a large one moves as far as its edges', { scale: 3, x: 999, y: 999 }, 1, [400, 200]],
])('%s', (_, place, aspect, expected) => {
  const { x, y } = limited(place, frame, aspect);
  expect([x, y]).toEqual(expected);
});
