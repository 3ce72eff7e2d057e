/*
 * Writes one map tile as SVG text. Borders and cities go through the same projection into pixels
 * of this tile, where 0 to 256 is inside. Outlines are thinned and dropped when out of sight; city
 * names are dropped when they would run into one already placed.
 */
import { placesWithin } from '../data/places';
import { borders, onMap } from './borders';

const SIZE = 256;

/** The smallest city, by its number of zip codes, that a zoom level names. */
const leastSize = (zoom: number) => [99, 99, 99, 99, 60, 40, 25, 12, 6, 3][zoom] ?? 1;

/**
 * The ampersand goes first, or the one in "&lt;" would be escaped again.
 */
const escapeText = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** One square of the map, with borders and the cities that fit its zoom. */
export const drawMapTile = (zoom: number, column: number, row: number): string => {
  const tiles = 2 ** zoom;
  // At zoom 1, longitude 90 is 0.75 of the world, so in column 1 it lands at (1.5 - 1) * 256 =
  // 128.
  const place = (longitude: number, latitude: number) => {
    const [x, y] = onMap(longitude, latitude);
    return [(x * tiles - column) * SIZE, (y * tiles - row) * SIZE] as const;
  };

  const outlines = borders().flatMap(ring => {
    // Starting at infinity, the first point is far from the last one and so is kept.
    let lastX = Infinity;
    let lastY = Infinity;
    let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
    const points: string[] = [];
    for (const [longitude, latitude] of ring) {
      const [x, y] = place(longitude, latitude);
      [left, right, top, bottom] = [
        Math.min(left, x),
        Math.max(right, x),
        Math.min(top, y),
        Math.max(bottom, y),
      ];
      // Points too close to the last kept one add only length to the SVG. The bounds above are
      // taken before this, so they cover the skipped points too.
      if (Math.abs(x - lastX) + Math.abs(y - lastY) < 1.5) continue;
      [lastX, lastY] = [x, y];
      points.push(`${x.toFixed(1)},${y.toFixed(1)}`);
    }
    const isSeen = left < SIZE && right > 0 && top < SIZE && bottom > 0 && points.length > 2;
    return isSeen ? [`<path d="M${points.join('L')}Z"/>`] : [];
  });

  // A name may begin on the neighbouring square; of two that would overlap the larger city keeps its own.
  const named: (readonly [number, number])[] = [];
  const cities = placesWithin(leastSize(zoom), ({ latitude, longitude }) => {
    const [x, y] = place(longitude, latitude);
    return x > -120 && x < SIZE + 120 && y > -20 && y < SIZE + 20;
  });
  const labels = cities.flatMap(({ city, latitude, longitude }) => {
    const [x, y] = place(longitude, latitude);
    // First come, first kept: the larger city wins only as long as placesWithin lists larger ones
    // first.
    if (named.some(([otherX, otherY]) => Math.abs(x - otherX) < 80 && Math.abs(y - otherY) < 13)) return [];
    named.push([x, y]);
    return [
      `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="2"/>` +
        `<text x="${(x + 5).toFixed()}" y="${(y + 4).toFixed()}">${escapeText(city)}</text>`,
    ];
  });

  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}">` +
    `<rect width="100%" height="100%" fill="#c9deec"/>` +
    `<g fill="#f3f1ea" stroke="#c4c0b4">${outlines.join('')}</g>` +
    `<g fill="#5b5a55" font-family="sans-serif" font-size="11">${labels.join('')}</g></svg>`
  );
};
