/*
 * Two tabs that connect the same list to different parts of the store: each supplies its own fetch
 * functions, its slice of searches and its type. Whether the tab is active and what happens on a
 * choice come from the parent and pass through unchanged.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import * as stored from '@/store/loadSearch/stored/actions';
import { SearchCriteriaList, SearchListTypes } from './SearchCriteriaList';

type Props = { isActive: boolean; onSearchSelected: (search: PersistentSearch) => void };

export const RecentSearchTab = (props: Props) => {
  const dispatch = useDispatch();
  return (
    <SearchCriteriaList
      {...props}
      getMoreSearches={() => dispatch(stored.fetchMoreRecentSearches())}
      getSearches={() => dispatch(stored.fetchRecentSearches())}
      searches={useSelector(({ loadSearch }) => loadSearch.recentSearches)}
      searchType={SearchListTypes.RECENT}
    />
  );
};

/**
 * The slice, both fetch functions and the type must all name the same kind of search, or the list
 * would show one kind and fetch the other.
 */
export const SavedSearchTab = (props: Props) => {
  const dispatch = useDispatch();
  return (
    <SearchCriteriaList
      {...props}
      getMoreSearches={() => dispatch(stored.fetchMoreSavedSearches())}
      getSearches={() => dispatch(stored.fetchSavedSearches())}
      searches={useSelector(({ loadSearch }) => loadSearch.savedSearches)}
      searchType={SearchListTypes.SAVED}
    />
  );
};
