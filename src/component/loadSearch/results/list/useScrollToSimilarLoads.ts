import { useRef } from 'react';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { LoadSearchResultsSectionKey } from './sections';
import type { LoadListScroll } from './useScroll';

/** Brings similar loads into view once the user has asked for them and they are there. */
export const useScrollToSimilarLoads = (
  { scrollToSection }: LoadListScroll,
  similarLoads: readonly unknown[],
  shouldShowSimilarLoads: boolean,
  isLoading: boolean,
) => {
  const isPending = useRef(false);
  // The list has to draw them first.
  const scroll = () => {
    if (similarLoads.length === 0) return;
    setTimeout(() => scrollToSection(LoadSearchResultsSectionKey.SIMILAR_SEARCH_RESULTS), 0);
  };

  useDidUpdate(() => {
    isPending.current = shouldShowSimilarLoads && isLoading;
    if (shouldShowSimilarLoads && !isLoading) scroll();
  }, [shouldShowSimilarLoads]);
  useDidUpdate(() => {
    if (isLoading || !isPending.current) return;
    isPending.current = false;
    scroll();
  }, [isLoading]);
};
