import { useMemo } from 'react';
import type { RootState } from '@/store/core/types';
import { type LoadSearchState, SearchState } from '@/store/loadSearch/core/types';
import { useSelector } from '@/component/ui/hooks/store';
import { useLoadSearchResultsSections } from './list/sections';
import { getLoadSearchStatus } from './list/status';
import { useScroll } from './list/useScroll';

type ListKey = {
  [Key in keyof RootState]: RootState[Key] extends LoadSearchState ? Key : never;
}[keyof RootState];

/** What `LoadSearchResults` shows of one of the store's lists of found loads. */
export const useResultList = (key: ListKey) => {
  const list: LoadSearchState = useSelector(state => state[key]);
  const { loads, isLastResult, similarLoads, isLastSimilarResult, showSimilarLoads } = list;
  const isLoading =
    list.loadSearchState === SearchState.Loading || list.isRefreshingLoads || list.isAutoRefreshing;
  const loadsInfo = useMemo(() => ({ loads, isLastResult }), [loads, isLastResult]);
  const similarLoadsInfo = useMemo(
    () => ({ loads: similarLoads, isLastResult: isLastSimilarResult }),
    [similarLoads, isLastSimilarResult],
  );
  const sections = useLoadSearchResultsSections(loadsInfo, showSimilarLoads ? similarLoadsInfo : undefined);
  const scroll = useScroll(sections, isLoading);
  return {
    sections,
    loadsInfo,
    similarLoadsInfo,
    isLoading,
    newLoadIds: list.newLoadIds,
    loadSearchStatus: getLoadSearchStatus(list),
    didNextPageFail: list.didNextPageFail,
    fetchingError: list.fetchingError,
    totalLoadsCount: list.totalLoadsCount,
    selectedSearch: list.selectedSearch,
    shouldShowSimilarLoads: showSimilarLoads,
    scroll,
  };
};
