/*
 * Draws the road between two places as a PNG, framed so that the whole road fits. The order of
 * drawing is the order of layers: water, land with its borders, road, and the two ends on top.
 */
import type { Geolocation } from '../../src/util/domain/region';
import { roadBetween } from '../travel';
import { borders, onMap } from './borders';
import { Canvas } from './canvas';

const WATER = [201, 222, 236] as const;
const LAND = [243, 241, 234] as const;
const BORDER = [196, 192, 180] as const;
const ROUTE = [27, 106, 201] as const;
const ENDS = [[32, 140, 74], [204, 58, 44]] as const; // prettier-ignore

export const drawRouteMap = (from: Geolocation, to: Geolocation, width: number, height: number): Buffer => {
  const road = roadBetween(from, to).map(point => onMap(...point));
  const xs = road.map(([x]) => x);
  const ys = road.map(([, y]) => y);
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  // One scale for both directions keeps shapes true; the tighter one wins, which leaves a margin.
  // The small fallback avoids dividing by zero when the road has no width or no height.
  const scale = Math.min((width * 0.8) / (right - left || 1e-4), (height * 0.75) / (bottom - top || 1e-4));
  const place = ([x, y]: readonly [number, number]) =>
    [width / 2 + (x - (left + right) / 2) * scale, height / 2 + (y - (top + bottom) / 2) * scale] as const;

  const canvas = new Canvas(width, height, WATER);
  for (const ring of borders()) {
    const outline = ring.map(point => place(onMap(...point)));
    // Only left and right are tested here; the canvas clips what lies above or below.
    const isSeen = outline.some(([x]) => x > 0) && outline.some(([x]) => x < width);
    if (!isSeen) continue;
    canvas.polygon(outline, LAND);
    canvas.line(outline, 1.5, BORDER);
  }
  canvas.line(road.map(place), 5, ROUTE);
  [road[0], road.at(-1)].forEach((end, index) => end && canvas.disc(place(end), 9, ENDS[index] ?? ROUTE));
  return canvas.toPng();
};
