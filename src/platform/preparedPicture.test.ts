/*
 * Checks how pictures are cut and scaled for a longest side of 256. A row holds width, height and
 * whether a square is wanted, then the expected cut as x, y, width and height, then the expected
 * size.
 */
import { pictureGeometry } from './preparedPicture.types';

// The flat logo is scaled by 256 / 1000, so its height of 300 becomes 76.8 and rounds to 77. The
// cut at 201 by 100 starts at 50.5, rounded to 51.
test.each([
  ['a wide photo', 800, 600, true, [100, 0, 600, 600], [256, 256]],
  ['a high photo', 640, 960, true, [0, 160, 640, 640], [256, 256]],
  ['a small one with half a pixel', 201, 100, true, [51, 0, 100, 100], [100, 100]],
  ['a flat logo', 1000, 300, false, [0, 0, 1000, 300], [256, 77]],
  ['a high logo', 300, 1000, false, [0, 0, 300, 1000], [77, 256]],
  ['a small logo', 100, 50, false, [0, 0, 100, 50], [100, 50]],
])('%s is cut and scaled, never enlarged', (_, width, height, isSquare, cut, scaled) => {
  const { crop, size } = pictureGeometry({ width, height }, { isSquare, longestSide: 256 });
  expect([crop.originX, crop.originY, crop.width, crop.height]).toEqual(cut);
  expect([size.width, size.height]).toEqual(scaled);
});
