import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useOpenLoad } from '@/component/loaddetails/useOpenLoad';
import { LoadSearchResults } from '@/component/loadresults/list/LoadSearchResults';
import { getLoadSearchRequest } from '@/component/loadresults/list/status';
import { ScrollToTopPosition } from '@/component/loadresults/list/useScroll';
import type { ScrollHandler } from '@/component/loadresults/list/WindowedList';
import { useResultList } from '@/component/loadresults/useResultList';
import { createFilterLoadSortingNavigationParams } from '@/component/loadsorting/params';
import { IOS13PermissionContainer } from '@/component/location/iosPrompts/IOS13PermissionContainer';
import { FilterHeader } from '@/component/resultsheader/FilterHeader';
import { HeaderSeparator, LoadSearchHeader } from '@/component/resultsheader/LoadSearchHeader';
import { SearchFilterBar } from '@/component/resultsheader/SearchFilterBar';
import { SubHeader } from '@/component/resultsheader/SubHeader';
import { LoadSearchMap } from '@/component/searchmap/LoadSearchMap';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { navigatePop, navigatePush } from '@/navigation/navigateUtil';
import { NavigationRoutes } from '@/navigation/routes';
import { removeLoad } from '@/store/loadInfo/actions';
import {
  getNextSearchLoads,
  performAutoRefresh,
  searchLoads,
  setSortBy,
  showSimilarLoads,
} from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { type LoadSearchRequest, updateRequestForSorting } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';
import {
  didSortByChange,
  type KeysSortByOption,
  keySortByToLoadSearchSort,
  turnedRound,
} from '@/util/search/sortOptions';

const StatusBarCover = () => <ColoredView backgroundColor={ColorGroup.BLACK_WHITE} style={styles.cover} />;

const SortAndViewBar = ({ request }: { request: LoadSearchRequest }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const sortBy = useSelector(state => state.loadSearch.sortBy);
  const view = useSelector(state => state.loadSearchSettings.appViewOption);

  const sort = useLatest((next: KeysSortByOption) => {
    if (!didSortByChange(next, sortBy)) return;
    dispatch(setSortBy(next));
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
      onViewSelection={() => navigatePush(navigation, NavigationRoutes.ViewSelectionScreen)}
      sortBy={sortBy}
      viewChoice={view}
    />
  );
};

type ResultsProps = { request: LoadSearchRequest };

const ResultList = ({ request }: ResultsProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const list = useResultList('loadSearch');
  const { scroll, loadsInfo, isLoading } = list;
  useAutoRefresh(() => dispatch(performAutoRefresh()), !isLoading);
  const header = useMemo(
    () => (
      <>
        <SubHeader />
        <SortAndViewBar request={request} />
        <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
        <FilterHeader />
      </>
    ),
    [request],
  );

  const offset = useRef(0);
  const hasLoads = loadsInfo.loads.length > 0;
  useEffect(() => {
    offset.current = 0;
  }, [hasLoads]);
  useHardwareBackPress(
    useCallback(() => {
      if (offset.current <= 0) return false;
      scroll.scrollToTop(ScrollToTopPosition.Header);
      return true;
    }, [scroll]),
  );

  return (
    <LoadSearchResults
      {...list}
      HeaderComponent={header}
      hasStickyFooter
      isBackhauls={false}
      nextSearchLoads={useCallback(() => dispatch(getNextSearchLoads()), [dispatch])}
      onEditSearchPress={() => navigatePop(navigation)}
      onLoadPress={useOpenLoad(NavigationRoutes.LoadSearchDetails)}
      onScroll={useCallback<ScrollHandler>(({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }, [])}
      removeLoad={useCallback((loadID: string) => dispatch(removeLoad(loadID)), [dispatch])}
      searchLoads={useCallback((again?: LoadSearchRequest) => dispatch(searchLoads(again)), [dispatch])}
      searchRequest={request}
      shouldHideSimilarButtons={false}
      showSimilarLoads={useCallback((show: boolean) => dispatch(showSimilarLoads(show)), [dispatch])}
    />
  );
};

const ResultMap = () => (
  <>
    <SubHeader />
    <FilterHeader />
    <LoadSearchMap />
  </>
);

/** The loads that the last search has found, in a list or on a map. It starts no search when it opens. */
export const LoadSearchResultScreen = () => {
  const dispatch = useDispatch();
  const isMap = useSelector(state => state.loadSearchSettings.appViewOption.field === ViewField.Map);
  const listSearchRequest = useSelector(state => state.loadSearch.listSearchRequest);
  const form = useSelector(state => state.loadSearchForm);
  const request = useMemo(() => getLoadSearchRequest({ listSearchRequest }, form), [listSearchRequest, form]);

  useDidUpdate(() => {
    const unsaved = { ...request, saveAsRecentSearch: false };
    dispatch(isMap ? mapSearchActions.fetchGeoLoads(unsaved) : searchLoads(unsaved));
  }, [isMap]);

  return (
    <ScreenView testID="load_search_results">
      <StatusBarCover />
      <LoadSearchHeader searchRequest={request} />
      <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
      {isMap ? <ResultMap /> : <ResultList request={request} />}
      <IOS13PermissionContainer />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: -10, left: 0, right: 0, height: 60 },
});
