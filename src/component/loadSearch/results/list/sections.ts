/*
 * Turns found loads and similar loads into ordered sections, and finds loads and row keys in them.
 * The search results come first, the intermediary section follows once the last result is there,
 * and the similar loads close the list if they are given. A row may be a load, a match or the end
 * marker, so loadOf gets the load out of it before its ID is read. Drawing and scrolling share the
 * keys made by rowKeyOf, so both must go through it.
 */
import { useMemo } from 'react';
import type { Load } from '@/util/domain/load';
import { getLoadMatchFrom, type LoadMatch } from '@/util/load/match';

export enum LoadSearchResultsSectionKey {
  SEARCH_RESULTS = 'SEARCH_RESULTS',
  INTERMEDIARY_SECTION = 'INTERMEDIARY_SECTION',
  SIMILAR_SEARCH_RESULTS = 'SIMILAR_SEARCH_RESULTS',
}

const { SEARCH_RESULTS, INTERMEDIARY_SECTION, SIMILAR_SEARCH_RESULTS } = LoadSearchResultsSectionKey;

/** The row that closes the similar loads; told apart by identity. */
export const END_MARKER = { isEndMarker: true } as const;

export type LoadRow = Load | LoadMatch | typeof END_MARKER;

export type LoadSection = { key: LoadSearchResultsSectionKey; title: ''; data: readonly LoadRow[] };

export type LoadsInfo = { loads: readonly Load[]; isLastResult: boolean };
export type SimilarLoadsInfo = { loads: readonly LoadMatch[]; isLastResult: boolean };

const loadOf = (row: LoadRow): Load | undefined =>
  'isEndMarker' in row ? undefined : getLoadMatchFrom(row)?.load;

/**
 * The end marker has no load and gives an empty string, so an empty ID must not be looked up as if
 * it were a load's.
 */
export const loadIDFrom = (row: LoadRow): string => loadOf(row)?.id ?? '';

const sectionsFrom = (
  { loads, isLastResult }: LoadsInfo,
  similar: SimilarLoadsInfo | undefined,
): LoadSection[] => [
  { key: SEARCH_RESULTS, title: '', data: loads },
  ...(isLastResult ? [{ key: INTERMEDIARY_SECTION, title: '' as const, data: [] }] : []),
  ...(similar
    ? [
        {
          key: SIMILAR_SEARCH_RESULTS,
          title: '' as const,
          data: similar.isLastResult ? [...similar.loads, END_MARKER] : similar.loads,
        },
      ]
    : []),
];

/** Without the second argument similar loads are switched off. */
export const useLoadSearchResultsSections = (
  { loads, isLastResult }: LoadsInfo,
  similarLoadsInfo?: SimilarLoadsInfo,
): LoadSection[] => {
  // The fields are taken apart for the dependencies below: a new wrapper object around the same
  // loads keeps the sections as they are.
  const hasSimilar = similarLoadsInfo !== undefined;
  const similarLoads = similarLoadsInfo?.loads;
  const isLastSimilar = similarLoadsInfo?.isLastResult ?? false;
  return useMemo(
    () =>
      sectionsFrom(
        { loads, isLastResult },
        hasSimilar ? { loads: similarLoads ?? [], isLastResult: isLastSimilar } : undefined,
      ),
    [loads, isLastResult, hasSimilar, similarLoads, isLastSimilar],
  );
};

export const getLoad = (sections: readonly LoadSection[], loadID: string): Load | undefined => {
  for (const { data } of sections) {
    // An empty loadID is turned away first, since it would match the end marker.
    const row = loadID && data.find(item => loadIDFrom(item) === loadID);
    if (row) return loadOf(row);
  }
  return undefined;
};

/** The same load may be listed in two sections. */
export const rowKeyOf = (section: LoadSearchResultsSectionKey, row: LoadRow): string =>
  `${section}:${row === END_MARKER ? 'END_MARKER_KEY' : loadIDFrom(row)}`;

/** The row where a section begins; similar loads begin with the button that shows and hides them. */
export const firstRowKeyOf = (
  sections: readonly LoadSection[],
  key: LoadSearchResultsSectionKey,
): string | undefined => {
  const index = sections.findIndex(section => section.key === key);
  // With no such section index is -1, and both this lookup and the one for the first row give
  // undefined. For similar loads at index 2, right after the button, sections[1] is the
  // intermediary section and its key is returned.
  const hasButtonAbove = sections[index - 1]?.key === INTERMEDIARY_SECTION;
  if (key === INTERMEDIARY_SECTION || hasButtonAbove) return INTERMEDIARY_SECTION;
  const first = sections[index]?.data[0];
  return first && rowKeyOf(key, first);
};
