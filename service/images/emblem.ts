/*
 * Turns a name into a square PNG: bytes of its hash choose one colour and which cells of a small
 * grid are filled.
 */
import { createHash } from 'node:crypto';
import { Canvas } from './canvas';

const CELLS = 5;

/** A logo for whoever has none: the same name always gets the same one. */
export const drawEmblem = (name: string, size: number): Buffer => {
  const hash = createHash('sha1').update(name).digest();
  const byte = (index: number) => hash[index % hash.length] ?? 0;
  // Each channel lies between 60 and 189, so the cells stand out from the lighter background.
  const colour = [60 + (byte(0) % 130), 60 + (byte(1) % 130), 60 + (byte(2) % 130)] as const;
  const canvas = new Canvas(size, size, [238, 240, 243]);
  const cell = size / (CELLS + 1);
  for (let row = 0; row < CELLS; row++) {
    for (let column = 0; column < CELLS; column++) {
      // Columns 0 to 4 read bytes 0, 1, 2, 1, 0 of their row, which makes both halves alike.
      const mirrored = Math.min(column, CELLS - 1 - column);
      if (byte(3 + row * 3 + mirrored) % 2 === 0) continue;
      const [x, y] = [cell * (column + 0.5), cell * (row + 0.5)];
      canvas.polygon([[x, y], [x + cell, y], [x + cell, y + cell], [x, y + cell]], colour); // prettier-ignore
    }
  }
  return canvas.toPng();
};
