/*
 * Shows the results of one search and lets the user sort them, switch the view and go back. The
 * search object supplies the store keys, actions and routes, and the request is derived from the
 * stored list request and the form. That one request goes to the header, the sort bar and the
 * list. A change of sorting dispatches a new search from the sort bar, while a change between list
 * and map starts one from the screen itself. In the list, the back button first scrolls up and
 * leaves the screen only from the top.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { HeaderSeparator, LoadSearchHeader } from '@/component/loadSearch/header/LoadSearchHeader';
import { SearchFilterBar } from '@/component/loadSearch/header/SearchFilterBar';
import { SearchMap } from '@/component/loadSearch/map/SearchMap';
import { createFilterLoadSortingNavigationParams } from '@/component/loadSearch/sorting/params';
import { IOS13PermissionContainer } from '@/component/location/iosPrompts/IOS13PermissionContainer';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import type { ScrollHandler } from '@/component/ui/list/WindowedList';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import type { Search } from '@/store/loadSearch/searches';
import { type LoadSearchRequest, updateRequestForSorting } from '@/util/domain/searchRequest';
import {
  didSortByChange,
  keySortByToLoadSearchSort,
  type KeysSortByOption,
  turnedRound,
} from '@/util/search/sortOptions';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { LoadSearchResults } from './list/LoadSearchResults';
import { getLoadSearchRequest } from './list/status';
import { ScrollToTopPosition } from './list/useScroll';
import { useResultList } from './useResultList';
import { useIsMap, useSearchAgain } from './useSearchAgain';

type Props = {
  /**
   * State, actions and routes are reached through this object and not by fixed names, so another
   * search of the same shape can use the same screen.
   */
  search: Search;
  /** Above the loads: they scroll it away, the map does not. */
  listHeader?: ReactNode;
  mapHeader: ReactNode;
  /** How much was found, and by which filters. */
  filterHeader: ReactNode;
  /** Loads that nearly fit come after the ones that do. */
  hasSimilarLoads: boolean;
  hasStickyFooter: boolean;
  testID: string;
};

const StatusBarCover = () => <ColoredView backgroundColor={ColorGroup.BLACK_WHITE} style={styles.cover} />;

type RequestProps = { search: Search; request: LoadSearchRequest };

const SortAndViewBar = ({ search: { list, viewOf, routes }, request }: RequestProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const sortBy = useSelector(state => state[list.key].sortBy);
  const view = useSelector(viewOf);

  // Both ways to sort end here: the direction button passes the present choice turned round, and
  // the sort screen gets this function as its onSortChange.
  const sort = useLatest((next: KeysSortByOption) => {
    // A choice that changes nothing causes neither a dispatch nor a search.
    if (!didSortByChange(next, sortBy)) return;
    const { setSortBy, searchLoads } = list.actions;
    dispatch(setSortBy(next));
    // Built from next and not from sortBy, which in this closure still holds the old choice after
    // the dispatch above.
    dispatch(searchLoads(updateRequestForSorting(request, keySortByToLoadSearchSort(next))));
  });

  return (
    <SearchFilterBar
      onChangeSortDirection={() => sort(turnedRound(sortBy))}
      onSortBy={() =>
        navigatePush(
          navigation,
          NavigationRoutes.FilterLoadSort,
          createFilterLoadSortingNavigationParams({ sortSelection: sortBy, onSortChange: sort }),
        )
      }
      onViewSelection={() => navigatePush(navigation, routes.view)}
      sortBy={sortBy}
      viewChoice={view}
    />
  );
};

const ResultList = ({ request, ...props }: Props & RequestProps) => {
  const { search, listHeader, filterHeader } = props;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const list = useResultList(search.list);
  const { scroll, loadsInfo, isLoading } = list;
  useAutoRefresh(() => dispatch(search.list.actions.performAutoRefresh()), !isLoading);
  // Stays the same element until one of its inputs changes, so a render caused by something else,
  // such as isLoading, does not hand the list a new header.
  const header = useMemo(
    () => (
      <>
        {listHeader}
        <SortAndViewBar request={request} search={search} />
        <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
        {filterHeader}
      </>
    ),
    [filterHeader, listHeader, request, search],
  );

  // Kept in a ref because it changes with every scroll event: writing it causes no render, and the
  // back handler reads the newest value when the press comes.
  const offset = useRef(0);
  const hasLoads = loadsInfo.loads.length > 0;
  // When the list turns from empty to filled or back, the old offset no longer describes it.
  // Without the reset, a back press could be spent on scrolling a list that is already at its top.
  useEffect(() => {
    offset.current = 0;
  }, [hasLoads]);
  useHardwareBackPress(
    useCallback(() => {
      // False leaves the press to the normal way back, true uses it up. At an offset of 480 the
      // first press scrolls to the header; once scroll events have brought the offset down to 0,
      // the next one leaves the screen.
      if (offset.current <= 0) return false;
      scroll.scrollToTop(ScrollToTopPosition.Header);
      return true;
    }, [scroll]),
  );

  // The scroll handler is made by a hook inside the JSX, so no early return may be put above this
  // point: hooks have to run in the same order on each render.
  return (
    <LoadSearchResults
      {...list}
      HeaderComponent={header}
      hasStickyFooter={props.hasStickyFooter}
      isBackhauls={false}
      onEditSearchPress={() => navigatePop(navigation)}
      onScroll={useCallback<ScrollHandler>(({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }, [])}
      searchRequest={request}
      shouldHideSimilarButtons={!props.hasSimilarLoads}
    />
  );
};

/** The loads that the last search has found, in a list or on a map. It starts no search when it opens. */
export const SearchResults = (props: Props) => {
  const { search } = props;
  const isMap = useIsMap(search);
  const searchAgain = useSearchAgain(search);
  const listSearchRequest = useSelector(state => state[search.list.key].listSearchRequest);
  const form = useSelector(state => state[search.form.key]);
  // Memoised because the list header depends on this object: a fresh one on each render would
  // rebuild the header each time.
  const request = useMemo(() => getLoadSearchRequest({ listSearchRequest }, form), [listSearchRequest, form]);

  // Only a change of view counts here. A request that changes by itself, for example through the
  // form, starts no search from this line.
  useDidUpdate(() => searchAgain({ ...request, saveAsRecentSearch: false }), [isMap]);

  return (
    <ScreenView testID={props.testID}>
      <StatusBarCover />
      <LoadSearchHeader searchRequest={request} />
      <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
      {isMap ? (
        <>
          {props.mapHeader}
          {props.filterHeader}
          <SearchMap search={search} />
        </>
      ) : (
        <ResultList {...props} request={request} />
      )}
      <IOS13PermissionContainer />
    </ScreenView>
  );
};

/**
 * Begins 10 above the top edge and is 60 high, so it reaches 50 down into the screen. As the first
 * child it is drawn beneath the header that follows.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: -10, left: 0, right: 0, height: 60 },
});
