/*
 * Flattens the sections into one array of rows, each with a key and a height known before it is
 * drawn. Load rows are cached by item, while the button and error rows are built anew on each
 * call.
 */
import { CARD_GAP } from '@/component/loadSearch/results/card/look';
import { ElementSize } from '@/component/ui/theme/tokens';
import { END_MARKER_HEIGHT, NEXT_PAGE_ERROR_HEIGHT, SECTION_HEADER_HEIGHT } from './furniture';
import {
  END_MARKER,
  type LoadRow,
  LoadSearchResultsSectionKey,
  type LoadSection,
  rowKeyOf,
} from './sections';

export enum RowKind {
  /**
   * Also the kind of the end marker, which its item alone tells from a load.
   */
  Load,
  SimilarLoadsButton,
  NextPageError,
}

export type ListRow = { key: string; height: number } & (
  { kind: RowKind.Load; item: LoadRow } | { kind: RowKind.SimilarLoadsButton | RowKind.NextPageError }
);

const LOAD_HEIGHT = ElementSize.LoadSearchCardHeight + CARD_GAP;

/** A load that stays as it is keeps its row, and a row that stays is not drawn again. */
const loadRows = new WeakMap<LoadRow, ListRow>();

const loadRowFrom = (section: LoadSearchResultsSectionKey, item: LoadRow): ListRow => {
  const known = loadRows.get(item);
  if (known) return known;
  const height = item === END_MARKER ? END_MARKER_HEIGHT : LOAD_HEIGHT;
  const row: ListRow = { key: rowKeyOf(section, item), height, kind: RowKind.Load, item };
  loadRows.set(item, row);
  return row;
};

type Options = { didNextPageFail: boolean; shouldHideSimilarButtons: boolean };

/** Everything that scrolls below the header, one after the other. */
export const listRowsFrom = (
  sections: readonly LoadSection[],
  { didNextPageFail, shouldHideSimilarButtons }: Options,
): ListRow[] => {
  // The intermediary section has no data of its own, so it becomes a single row here. With its
  // button hidden the row stays, at height 0, and its key can still be scrolled to.
  const rows = sections.flatMap(({ key, data }): ListRow[] =>
    key === LoadSearchResultsSectionKey.INTERMEDIARY_SECTION
      ? [
          {
            key,
            height: shouldHideSimilarButtons ? 0 : SECTION_HEADER_HEIGHT,
            kind: RowKind.SimilarLoadsButton,
          },
        ]
      : data.map(item => loadRowFrom(key, item)),
  );
  return didNextPageFail
    ? [...rows, { key: 'NEXT_PAGE_ERROR', height: NEXT_PAGE_ERROR_HEIGHT, kind: RowKind.NextPageError }]
    : rows;
};
