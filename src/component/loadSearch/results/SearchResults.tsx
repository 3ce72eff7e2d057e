import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { removeLoad } from '@/store/loadDetails/actions';
import type { LoadSearchActions } from '@/store/loadSearch/core/actions';
import type { mapSearchActions } from '@/store/mapSearch/actions';
import { type LoadSearchRequest, updateRequestForSorting } from '@/util/domain/searchRequest';
import { ViewField, type ViewOption } from '@/util/domain/view';
import {
  didSortByChange,
  type KeysSortByOption,
  keySortByToLoadSearchSort,
  turnedRound,
} from '@/util/search/sortOptions';
import { useOpenLoad } from '@/component/loadDetails/useOpenLoad';
import { createFilterLoadSortingNavigationParams } from '@/component/loadSearch/sorting/params';
import { IOS13PermissionContainer } from '@/component/location/iosPrompts/IOS13PermissionContainer';
import { HeaderSeparator, LoadSearchHeader } from '@/component/loadSearch/header/LoadSearchHeader';
import { SearchFilterBar } from '@/component/loadSearch/header/SearchFilterBar';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate, useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { LoadSearchResults } from './list/LoadSearchResults';
import { getLoadSearchRequest } from './list/status';
import { ScrollToTopPosition } from './list/useScroll';
import type { ScrollHandler } from '@/component/ui/list/WindowedList';
import { useResultList } from './useResultList';

type Props = {
  searchKey: 'loadSearch' | 'companySearch';
  formKey: 'loadSearchForm' | 'companySearchForm';
  actions: Pick<
    LoadSearchActions,
    'searchLoads' | 'getNextSearchLoads' | 'performAutoRefresh' | 'setSortBy' | 'showSimilarLoads'
  >;
  mapActions: typeof mapSearchActions;
  view: ViewOption;
  viewRoute: NavigationRoutes.ViewSelectionScreen | NavigationRoutes.CompanySearchViewSelectionScreen;
  detailsRoute: NavigationRoutes.LoadSearchDetails | NavigationRoutes.CompanySearchLoadDetails;
  /** Above the loads: they scroll it away, the map does not. */
  listHeader?: ReactNode;
  mapHeader: ReactNode;
  /** How much was found, and by which filters. */
  filterHeader: ReactNode;
  map: ReactNode;
  /** Loads that nearly fit come after the ones that do. */
  hasSimilarLoads: boolean;
  hasStickyFooter: boolean;
  testID: string;
};

const StatusBarCover = () => <ColoredView backgroundColor={ColorGroup.BLACK_WHITE} style={styles.cover} />;

type BarProps = Pick<Props, 'searchKey' | 'actions' | 'view' | 'viewRoute'> & { request: LoadSearchRequest };

const SortAndViewBar = ({ searchKey, actions, view, viewRoute, request }: BarProps) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const sortBy = useSelector(state => state[searchKey].sortBy);

  const sort = useLatest((next: KeysSortByOption) => {
    if (!didSortByChange(next, sortBy)) return;
    dispatch(actions.setSortBy(next));
    dispatch(actions.searchLoads(updateRequestForSorting(request, keySortByToLoadSearchSort(next))));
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
      onViewSelection={() => navigatePush(navigation, viewRoute)}
      sortBy={sortBy}
      viewChoice={view}
    />
  );
};

const ResultList = ({ request, ...props }: Props & { request: LoadSearchRequest }) => {
  const { searchKey, actions, view, viewRoute, detailsRoute, listHeader, filterHeader, hasSimilarLoads } =
    props;
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const list = useResultList(searchKey);
  const { scroll, loadsInfo, isLoading } = list;
  useAutoRefresh(() => dispatch(actions.performAutoRefresh()), !isLoading);
  const header = useMemo(
    () => (
      <>
        {listHeader}
        <SortAndViewBar
          actions={actions}
          request={request}
          searchKey={searchKey}
          view={view}
          viewRoute={viewRoute}
        />
        <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
        {filterHeader}
      </>
    ),
    [actions, filterHeader, listHeader, request, searchKey, view, viewRoute],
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
      hasStickyFooter={props.hasStickyFooter}
      isBackhauls={false}
      nextSearchLoads={useCallback(() => dispatch(actions.getNextSearchLoads()), [actions, dispatch])}
      onEditSearchPress={() => navigatePop(navigation)}
      onLoadPress={useOpenLoad(detailsRoute)}
      onScroll={useCallback<ScrollHandler>(({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }, [])}
      removeLoad={useCallback((loadID: string) => dispatch(removeLoad(loadID)), [dispatch])}
      searchLoads={useCallback(
        (again?: LoadSearchRequest) => dispatch(actions.searchLoads(again)),
        [actions, dispatch],
      )}
      searchRequest={request}
      shouldHideSimilarButtons={!hasSimilarLoads}
      showSimilarLoads={useCallback(
        (show: boolean) => dispatch(actions.showSimilarLoads(show)),
        [actions, dispatch],
      )}
    />
  );
};

/** The loads that the last search has found, in a list or on a map. It starts no search when it opens. */
export const SearchResults = (props: Props) => {
  const { searchKey, formKey, actions, mapActions, view } = props;
  const dispatch = useDispatch();
  const isMap = view.field === ViewField.Map;
  const listSearchRequest = useSelector(state => state[searchKey].listSearchRequest);
  const form = useSelector(state => state[formKey]);
  const request = useMemo(() => getLoadSearchRequest({ listSearchRequest }, form), [listSearchRequest, form]);

  useDidUpdate(() => {
    const unsaved = { ...request, saveAsRecentSearch: false };
    dispatch(isMap ? mapActions.fetchGeoLoads(unsaved) : actions.searchLoads(unsaved));
  }, [isMap]);

  return (
    <ScreenView testID={props.testID}>
      <StatusBarCover />
      <LoadSearchHeader searchRequest={request} />
      <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
      {isMap ? (
        <>
          {props.mapHeader}
          {props.filterHeader}
          {props.map}
        </>
      ) : (
        <ResultList {...props} request={request} />
      )}
      <IOS13PermissionContainer />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: -10, left: 0, right: 0, height: 60 },
});
