import { MOST_ZOOM } from './ZoomFrame.types';

type Point = { x: number; y: number };
type Size = { width: number; height: number };

/** How large the content is, and how far its middle lies from that of the frame. */
export type ZoomPlace = Point & { scale: number };

/** Where the fingers are, from the middle of the frame, and how far apart. */
export type Grip = Point & { spread: number };

export const gripOf = (touches: readonly Point[], middle: Point): Grip => {
  const [first = middle, second = first] = touches;
  return {
    x: (first.x + second.x) / 2 - middle.x,
    y: (first.y + second.y) / 2 - middle.y,
    spread: Math.hypot(first.x - second.x, first.y - second.y),
  };
};

const within = (value: number, most: number) => Math.min(Math.max(value, -most), most);

/** The content never leaves a gap that it could fill. */
export const limited = ({ scale, x, y }: ZoomPlace, frame: Size, aspect: number): ZoomPlace => {
  const width = frame.width * scale;
  return {
    scale,
    x: within(x, Math.max(0, (width - frame.width) / 2)),
    y: within(y, Math.max(0, (width * aspect - frame.height) / 2)),
  };
};

/** What lay under the fingers stays under them. */
export const follow = (start: ZoomPlace, from: Grip, to: Grip): ZoomPlace => {
  const wanted = from.spread > 0 && to.spread > 0 ? (start.scale * to.spread) / from.spread : start.scale;
  const scale = Math.min(Math.max(wanted, 1), MOST_ZOOM);
  const growth = scale / start.scale;
  return { scale, x: to.x - (from.x - start.x) * growth, y: to.y - (from.y - start.y) * growth };
};
