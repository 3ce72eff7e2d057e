import type { MimeType } from '@/util/misc/mimeType';

export type PictureOptions = {
  /** Keeps the square in the middle, as a round frame shows it. */
  isSquare?: boolean;
  /** Pixels. A smaller picture keeps its size. */
  longestSide: number;
};

/** Ready for an upload. */
export type PreparedPicture = {
  file: Uint8Array<ArrayBuffer>;
  mimeType: MimeType.jpeg | MimeType.png;
  width: number;
  height: number;
};

type Size = { width: number; height: number };

export const pictureGeometry = ({ width, height }: Size, { isSquare, longestSide }: PictureOptions) => {
  const side = Math.min(width, height);
  const crop = isSquare
    ? {
        originX: Math.round((width - side) / 2),
        originY: Math.round((height - side) / 2),
        width: side,
        height: side,
      }
    : { originX: 0, originY: 0, width, height };
  const scale = Math.min(1, longestSide / Math.max(crop.width, crop.height));
  return { crop, size: { width: Math.round(crop.width * scale), height: Math.round(crop.height * scale) } };
};
