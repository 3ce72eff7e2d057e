/*
 * Paints filled shapes into a buffer of three bytes a pixel and encodes it as a PNG. Discs and
 * polygons are cut into horizontal runs and a line is a row of discs. The runs are clipped in one
 * place, so callers may pass points far outside the picture. Nothing is blended: what is drawn
 * later covers what is there.
 */
import { crc32, deflateSync } from 'node:zlib';

type Colour = readonly [number, number, number];
type Point = readonly [x: number, y: number];

/** Just enough drawing for maps and logos, without a native library. */
export class Canvas {
  private readonly pixels: Buffer;

  constructor(
    readonly width: number,
    readonly height: number,
    background: Colour,
  ) {
    this.pixels = Buffer.alloc(width * height * 3, Buffer.from(background));
  }

  /**
   * The row must be a whole number, as it becomes a byte offset. The right end is left out: 2.4 to
   * 5.6 colours columns 2 to 5.
   */
  private span(y: number, from: number, to: number, colour: Colour) {
    const [left, right] = [Math.max(0, Math.round(from)), Math.min(this.width, Math.round(to))];
    if (y < 0 || y >= this.height || left >= right) return;
    this.pixels.fill(Buffer.from(colour), (y * this.width + left) * 3, (y * this.width + right) * 3);
  }

  disc([x, y]: Point, radius: number, colour: Colour) {
    for (let row = Math.ceil(y - radius); row <= y + radius; row++) {
      const half = Math.sqrt(Math.max(0, radius ** 2 - (row - y) ** 2));
      this.span(row, x - half, x + half, colour);
    }
  }

  line(points: readonly Point[], thickness: number, colour: Colour) {
    points.slice(1).forEach(([x, y], index) => {
      const [fromX, fromY] = points[index] ?? [x, y];
      // At least one step, or a segment of no length would divide by zero; the limit bounds the
      // work for points far away.
      const steps = Math.min(4000, Math.ceil(Math.hypot(x - fromX, y - fromY)) || 1);
      for (let step = 0; step <= steps; step++) {
        const part = step / steps;
        this.disc([fromX + (x - fromX) * part, fromY + (y - fromY) * part], thickness / 2, colour);
      }
    });
  }

  polygon(points: readonly Point[], colour: Colour) {
    const rows = points.map(([, y]) => y);
    const last = Math.min(this.height - 1, Math.max(...rows));
    for (let row = Math.max(0, Math.ceil(Math.min(...rows))); row <= last; row++) {
      const crossings = points
        .flatMap(([x, y], index) => {
          const [nextX, nextY] = points[(index + 1) % points.length] ?? [x, y];
          // An edge counts if just one of its ends is below the row. A level edge, which would
          // divide by zero, so drops out, and a corner that the outline passes through counts
          // once. From (0, 0) to (10, 20), row 5 is crossed at 2.5.
          return y <= row === nextY <= row ? [] : [x + ((row - y) / (nextY - y)) * (nextX - x)];
        })
        .sort((a, b) => a - b);
      for (let index = 0; index + 1 < crossings.length; index += 2) {
        this.span(row, crossings[index] ?? 0, crossings[index + 1] ?? 0, colour);
      }
    }
  }

  toPng(): Buffer {
    // PNG wants a filter byte before each row; 0 leaves the row as it is.
    const rows = Array.from({ length: this.height }, (_, row) =>
      Buffer.concat([
        Buffer.from([0]),
        this.pixels.subarray(row * this.width * 3, (row + 1) * this.width * 3),
      ]),
    );
    // The last three bytes stay 0: standard compression and filter, no interlacing.
    const size = Buffer.alloc(13);
    size.writeUInt32BE(this.width, 0);
    size.writeUInt32BE(this.height, 4);
    // Eight bits a channel, true colour.
    size.set([8, 2], 8);
    return Buffer.concat([
      Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
      chunk('IHDR', size),
      chunk('IDAT', deflateSync(Buffer.concat(rows))),
      chunk('IEND', Buffer.alloc(0)),
    ]);
  }
}

/**
 * The length counts the data alone, while the checksum covers the name as well.
 */
const chunk = (name: string, data: Buffer): Buffer => {
  const body = Buffer.concat([Buffer.from(name), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
};
