/*
 * Translates requests to go to a load, a section or the top into row keys, and moves the list to
 * them through loadListRef. The returned functions work with the latest sections though the object
 * holding them does not change. scrollToLoad also marks a flash as pending, and onScrollEnd, which
 * has to be called when the list comes to rest, plays it.
 */
import { type RefObject, useMemo, useRef } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import type { WindowedListRef } from '@/component/ui/list/WindowedList';
import { voidFunction } from '@/util/misc/values';
import {
  firstRowKeyOf,
  loadIDFrom,
  LoadSearchResultsSectionKey,
  type LoadSection,
  rowKeyOf,
} from './sections';

export enum ScrollToTopPosition {
  /** The first load at the top edge. */
  List = 0,
  /** The very start, with the header in view. */
  Header = 1,
}

export type LoadListScroll = {
  loadListRef: RefObject<WindowedListRef | null>;
  /** How the row that the user was last at makes itself seen. */
  setCurrentLoadAnimationCallback: (callback: () => void) => void;
  onScrollEnd: () => void;
  scrollToLoad: (loadID: string) => void;
  scrollToNewLoad: (index: number) => void;
  scrollToSection: (key: LoadSearchResultsSectionKey) => void;
  scrollToTop: (position: ScrollToTopPosition, animated?: boolean) => void;
};

/** Moves a list of found loads. It is the same object for the life of the screen. */
export const useScroll = (sections: readonly LoadSection[], isLoading: boolean): LoadListScroll => {
  const loadListRef = useRef<WindowedListRef>(null);
  const flash = useRef(voidFunction);
  const isFlashPending = useRef(false);

  // Without a key, or before the list is mounted, nothing moves.
  const scrollToRow = (key: string | undefined, animated?: boolean) => {
    if (key !== undefined) loadListRef.current?.scrollToRow(key, animated);
  };

  const scrollToTop = useLatest((position: ScrollToTopPosition, animated?: boolean) => {
    if (position === ScrollToTopPosition.Header) loadListRef.current?.scrollToStart(animated);
    else scrollToRow(firstRowKeyOf(sections, LoadSearchResultsSectionKey.SEARCH_RESULTS), animated);
  });
  const scrollToLoad = useLatest((loadID: string) => {
    for (const { key, data } of sections) {
      // Sections are searched in order, so a load listed twice is shown at its first place. An ID
      // that is not found leaves the flash unset.
      const row = loadID && data.find(item => loadIDFrom(item) === loadID);
      if (!row) continue;
      isFlashPending.current = true;
      scrollToRow(rowKeyOf(key, row));
      return;
    }
  });
  const scrollToNewLoad = useLatest((index: number) => {
    // The index counts within the search results, which sectionsFrom puts first.
    const [results] = sections;
    const row = results?.data[index];
    // Index 0 goes to the very start, which brings the header into view too.
    if (index === 0) scrollToTop(ScrollToTopPosition.Header);
    else if (results && row) scrollToRow(rowKeyOf(results.key, row));
  });
  const scrollToSection = useLatest((key: LoadSearchResultsSectionKey) => {
    // A request made while loading is dropped, not kept; the caller has to ask again afterwards.
    if (!isLoading) scrollToRow(firstRowKeyOf(sections, key));
  });

  return useMemo(
    () => ({
      loadListRef,
      setCurrentLoadAnimationCallback: callback => {
        flash.current = callback;
      },
      onScrollEnd: () => {
        // Clearing the flag afterwards keeps later scrolls by hand from flashing the load again.
        if (isFlashPending.current) flash.current();
        isFlashPending.current = false;
      },
      scrollToLoad,
      scrollToNewLoad,
      scrollToSection,
      scrollToTop,
    }),
    [scrollToLoad, scrollToNewLoad, scrollToSection, scrollToTop],
  );
};
