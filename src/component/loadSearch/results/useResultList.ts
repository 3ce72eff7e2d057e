/*
 * Joins the store state of one load list with the callbacks that act on it. `key` picks the slice
 * to read, `actions` must belong to that same list, and `detailsRoute` picks the details state and
 * how a load is opened. Loads go from the slice through memoized info objects into sections, and
 * the sections go on to the scroll handling.
 */
import { useCallback, useMemo } from 'react';
import { foundLoads } from '@/component/loadDetails/foundLoads';
import { useOpenLoad } from '@/component/loadDetails/useOpenLoad';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { removeLoad } from '@/store/loadDetails/actions';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import { type LoadSearchState, SearchState } from '@/store/loadSearch/core/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { useLoadSearchResultsSections } from './list/sections';
import { getLoadSearchStatus } from './list/status';
import { useScroll } from './list/useScroll';

/** What `LoadSearchResults` shows of a list of found loads, and what the user can do with them there. */
export const useResultList = ({ key, actions, detailsRoute }: LoadList) => {
  const dispatch = useDispatch();
  const list: LoadSearchState = useSelector(state => state[key]);
  const { loads, isLastResult, similarLoads, isLastSimilarResult, showSimilarLoads } = list;
  // A search, a refresh and an automatic refresh all count as loading, and `useScroll` gets this
  // combined value too.
  const isLoading =
    list.loadSearchState === SearchState.Loading || list.isRefreshingLoads || list.isAutoRefreshing;
  // Keeps the object's identity until the loads or the last-page flag change, so code that
  // compares by reference does not see a new list at each render.
  const loadsInfo = useMemo(() => ({ loads, isLastResult }), [loads, isLastResult]);
  const similarLoadsInfo = useMemo(
    () => ({ loads: similarLoads, isLastResult: isLastSimilarResult }),
    [similarLoads, isLastSimilarResult],
  );
  // Similar loads join the sections only while they are switched on, but `similarLoadsInfo` is
  // returned either way.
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
    previousSelectedLoadID: useSelector(
      state => state[foundLoads[detailsRoute].details.key].previousSelectedLoadID,
    ),
    onLoadPress: useOpenLoad(detailsRoute),
    removeLoad: useCallback((loadID: string) => dispatch(removeLoad(loadID)), [dispatch]),
    nextSearchLoads: useCallback(() => dispatch(actions.getNextSearchLoads()), [actions, dispatch]),
    searchLoads: useCallback(
      (request?: LoadSearchRequest) => dispatch(actions.searchLoads(request)),
      [actions, dispatch],
    ),
    showSimilarLoads: useCallback(
      (show: boolean) => dispatch(actions.showSimilarLoads(show)),
      [actions, dispatch],
    ),
  };
};
