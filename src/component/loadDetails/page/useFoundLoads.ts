import { useEffect, useMemo, useRef } from 'react';
import type { FoundLoads } from '@/component/loadDetails/foundLoads';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { type LoadSearchState, SearchState } from '@/store/loadSearch/core/types';
import { type Load, LoadStatus } from '@/util/domain/load';

/** So near to the end the next loads are asked for. */
const LAST_PAGES = 3;

/** The loads that the user swipes through. The list goes on as he comes near its end. */
export const useFoundLoads = ({ list }: FoundLoads, loadID: string): Load[] => {
  const dispatch = useDispatch();
  const {
    loads,
    similarLoads,
    showSimilarLoads,
    isLastResult,
    isLastSimilarResult,
    loadSearchState,
    didNextPageFail,
  }: LoadSearchState = useSelector(state => state[list.key]);

  const found = useMemo(
    () => (showSimilarLoads ? [...loads, ...similarLoads.map(({ load }) => load)] : loads),
    [loads, showSimilarLoads, similarLoads],
  );
  const pages = useMemo(
    () =>
      found.filter(
        ({ id, status }) => id === loadID || status === LoadStatus.Online || status === LoadStatus.Deleted,
      ),
    [found, loadID],
  );

  const index = pages.findIndex(({ id }) => id === loadID);
  const hasMore = !isLastResult || (showSimilarLoads && !isLastSimilarResult);
  const shouldLoadMore =
    hasMore && loadSearchState !== SearchState.Loading && index > pages.length - LAST_PAGES;
  const askedAt = useRef<string>(undefined);
  useEffect(() => {
    // Without a connection it would ask again and again: only a swipe is reason enough for another try.
    if (!shouldLoadMore || (didNextPageFail && askedAt.current === loadID)) return;
    askedAt.current = loadID;
    dispatch(list.actions.getNextSearchLoads());
  }, [didNextPageFail, dispatch, list, loadID, shouldLoadMore]);
  return pages;
};
