/** Rows from `first` up to, but without, `last`. */
export type RowRange = { first: number; last: number };

export type WindowedRow = { key: string; height: number };

/** Where each row begins; one more entry says where the last one ends. */
export const offsetsOf = (rows: readonly WindowedRow[]): number[] => {
  const offsets = [0];
  let end = 0;
  for (const { height } of rows) offsets.push((end += height));
  return offsets;
};

/** The row at a height; beyond the ends the first or the last one. */
const rowAt = (offsets: readonly number[], y: number): number => {
  let low = 0;
  let high = Math.max(offsets.length - 2, 0);
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if ((offsets[middle] ?? 0) <= y) low = middle;
    else high = middle - 1;
  }
  return low;
};

export const rangeBetween = (offsets: readonly number[], top: number, bottom: number): RowRange => {
  const count = offsets.length - 1;
  const end = offsets[count] ?? 0;
  if (count === 0 || bottom <= 0 || top >= end) return { first: 0, last: 0 };
  return { first: rowAt(offsets, top), last: rowAt(offsets, bottom - 1) + 1 };
};

/**
 * The next step from the drawn rows to the wanted ones, with at most `most` new rows: what the user sees comes first,
 * then the side on which more is missing. Drawing all at once would hold up the scrolling.
 */
export const nextRange = (drawn: RowRange, visible: RowRange, wanted: RowRange, most: number): RowRange => {
  const touches = drawn.first <= visible.last && drawn.last >= visible.first;
  let first = touches ? Math.max(drawn.first, wanted.first) : visible.first;
  let last = touches ? Math.min(drawn.last, wanted.last) : visible.first;
  for (let left = most; left > 0; left--) {
    const above = first - wanted.first;
    const below = wanted.last - last;
    if (above + below === 0) break;
    if (last < visible.last || (first <= visible.first && below >= above)) last++;
    else first--;
  }
  return first === drawn.first && last === drawn.last ? drawn : { first, last };
};

const placeOf = (key: string | undefined, rows: readonly WindowedRow[], near: number): number =>
  rows[near]?.key === key ? near : rows.findIndex(row => row.key === key);

/** The same rows in a changed list. */
export const movedRange = (
  before: readonly WindowedRow[],
  after: readonly WindowedRow[],
  { first, last }: RowRange,
): RowRange => {
  const place = placeOf(before[first]?.key, after, first);
  const start = Math.min(place < 0 ? first : place, after.length);
  return { first: start, last: Math.min(start + last - first, after.length) };
};

type PlacedRows = { rows: readonly WindowedRow[]; offsets: readonly number[] };

/** By how much the first row in view that is still there has moved. */
export const placeShift = (before: PlacedRows, after: PlacedRows, top: number): number => {
  for (let index = rowAt(before.offsets, top); index < before.rows.length; index++) {
    const place = placeOf(before.rows[index]?.key, after.rows, index);
    if (place >= 0) return (after.offsets[place] ?? 0) - (before.offsets[index] ?? 0);
  }
  return 0;
};
