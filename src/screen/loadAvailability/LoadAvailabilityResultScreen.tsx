/*
 * Shows the loads behind the figures of one state, in one tab for those that leave it and one for
 * those that stay within it. The state comes from the route and the tab from local state;
 * `useStateLoads` turns the two into a search, and the header and the list read its request and
 * results from the `loadAvailability` slice. Both tabs share that one list, so each change of tab
 * searches anew. Sorting, in contrast, starts from the request that is already in the slice.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createCompaniesListNavigationParams } from '@/component/companies/params';
import { AvailabilityFilterHeader } from '@/component/loadSearch/header/FilterHeader';
import { SearchFilterBar } from '@/component/loadSearch/header/SearchFilterBar';
import { LoadSearchResults } from '@/component/loadSearch/results/list/LoadSearchResults';
import { useResultList } from '@/component/loadSearch/results/useResultList';
import { createFilterLoadSortingNavigationParams } from '@/component/loadSearch/sorting/params';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useAutoRefresh } from '@/component/ui/hooks/useAutoRefresh';
import { RightArrowIcon } from '@/component/ui/icon/arrows';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ErrorMessageView } from '@/component/ui/message/FullScreenBase';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { TextTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { CompaniesFilter } from '@/store/companies/types';
import { dismissDialog } from '@/store/dialog/actions';
import {
  loadAvailabilityInstance,
  performAutoRefresh,
  searchLoads,
  setSortOption,
  showNoLoads,
} from '@/store/loadAvailability/actions';
import { LocationType } from '@/util/domain/region';
import {
  createDefaultBaseLoadSearchRequest,
  createDefaultLoadSearchMetadata,
  type LoadSearchRequest,
  updateRequestForSorting,
} from '@/util/domain/searchRequest';
import { addRadius } from '@/util/location/radius';
import {
  didSortByChange,
  keySortByToLoadSearchSort,
  type KeysSortByOption,
  StateKeysSortBy,
  turnedRound,
} from '@/util/search/sortOptions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { SELECTED_STATE } from './params';
import { showResultsMayVaryDialog } from './resultsMayVaryDialog';

const texts = T.moreScreen.loadAvailability;

/**
 * The position is the tab's index, so `OUTBOUND` has to follow if the order changes. The titles
 * are translated once, at import.
 */
const tabs = [
  { key: 'outbound', title: t(texts.outbound), testID: 'outbound_tab' },
  { key: 'intrastate', title: t(texts.intrastate), testID: 'intrastate_tab' },
];
const OUTBOUND = 0;

/** What would find the loads, had the service any. */
const requestFor = (state: string, isOutbound: boolean): LoadSearchRequest => {
  // Origin in both tabs, and destination as well within the state: for `TX` the request reads TX
  // to anywhere in the first tab and TX to TX in the second.
  const here = { type: LocationType.STATE, states: [state] };
  return {
    ...createDefaultBaseLoadSearchRequest(),
    origin: here,
    destination: isOutbound ? { type: LocationType.ANY } : here,
    saveAsRecentSearch: false,
  };
};

/**
 * Searches when the screen opens and whenever the state or the tab changes.
 */
const useStateLoads = (state: string, isOutbound: boolean) => {
  const dispatch = useDispatch();
  const { loadAvailabilities, sortBy } = useSelector(({ loadAvailability }) => loadAvailability);
  // The rows are those that the screen with the states has put into the slice; nothing is fetched
  // for them here. If the list or the row is missing, both queries are too, and the search below
  // ends in `showNoLoads`.
  const row = loadAvailabilities?.find(known => known.state === state);
  const search = useLatest(() => {
    const query = isOutbound ? row?.outboundQuery : row?.intrastateQuery;
    // Without a query there is nothing to send. The slice still gets a request that fits the state
    // and the tab.
    if (!query) {
      dispatch(showNoLoads(requestFor(state, isOutbound)));
      return;
    }
    // The order chosen last goes along, so that a change of tab does not fall back to the default
    // one.
    const metadata = { ...createDefaultLoadSearchMetadata(), sortBy: keySortByToLoadSearchSort(sortBy) };
    dispatch(searchLoads({ ...addRadius(query), metadata }));
  });
  // Neither the row nor `sortBy` is a dependency: `SortBar` sends its own search after a change of
  // order, and a second one from here would double it. This needs `search` to stay the same
  // function between renders, or the effect would run after each of them.
  useEffect(() => {
    search();
  }, [search, state, isOutbound]);
};

/**
 * Writes the title as a route: the state, an arrow, then "anywhere" or the same state again.
 */
const useTitle = (state: string, isOutbound: boolean) => {
  useNavigationOptions(
    useMemo(
      () => ({
        headerTitle: () => (
          <View style={styles.title} testID="availability_title">
            <TextTitle>{state}</TextTitle>
            <SvgWrapper stroke={ColorGroup.MAIN_GREEN} Svg={RightArrowIcon} />
            <TextTitle>{isOutbound ? t(T.common.anywhere) : state}</TextTitle>
          </View>
        ),
      }),
      [state, isOutbound],
    ),
  );
};

const SortBar = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { sortBy, listSearchRequest } = useSelector(state => state.loadAvailability);
  // Called from two places: the direction button, with the present order turned round, and the
  // sorting screen, which gets it as `onSortChange`.
  const sort = useLatest((next: KeysSortByOption) => {
    // Choosing the order that is already in use must not load the list again.
    if (!didSortByChange(next, sortBy)) return;
    dispatch(setSortOption(next));
    // Built from `next`, because `sortBy` in this closure still has the old value after the
    // dispatch above. Starting from `listSearchRequest` keeps the filters that the user has set in
    // the meantime.
    dispatch(searchLoads(updateRequestForSorting(listSearchRequest, keySortByToLoadSearchSort(next))));
  });
  return (
    <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.sortBar}>
      <SearchFilterBar
        onChangeSortDirection={() => sort(turnedRound(sortBy))}
        onSortBy={() =>
          navigatePush(
            navigation,
            NavigationRoutes.FilterLoadSort,
            createFilterLoadSortingNavigationParams({
              sortSelection: sortBy,
              onSortChange: sort,
              customSortingOptions: StateKeysSortBy,
            }),
          )
        }
        sortBy={sortBy}
      />
    </ColoredBorder>
  );
};

const Header = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const explain = () =>
    dispatch(
      showResultsMayVaryDialog({
        // Both answers have to close the dialog themselves. The other one opens the blocked
        // companies as well, and the dialog would otherwise remain open.
        onOk: () => dispatch(dismissDialog()),
        onBlockedCompanies: () => {
          navigatePush(
            navigation,
            NavigationRoutes.CompaniesList,
            createCompaniesListNavigationParams(CompaniesFilter.BLOCKED),
          );
          dispatch(dismissDialog());
        },
      }),
    );
  return (
    <>
      <SortBar />
      <AvailabilityFilterHeader onInfoPress={explain} />
    </>
  );
};

/**
 * One element for the list and for the empty page. It takes no props, and its parts read the store
 * themselves, so React can skip it when only the parent renders again.
 */
const header = <Header />;
/**
 * Repeats the header, so that filters and order can still be changed when they leave no loads.
 */
const nothingFound = (
  <>
    {header}
    <ErrorMessageView
      image={<EmptyFolderIcon />}
      subtitle={t(texts.noLoadsError.subtitle)}
      title={t(texts.noLoadsError.title)}
    />
  </>
);

const Loads = () => {
  const dispatch = useDispatch();
  const list = useResultList(loadAvailabilityInstance);
  const request = useSelector(state => state.loadAvailability.listSearchRequest);
  // Passes false while a search is running, so that an automatic refresh does not get in its way.
  useAutoRefresh(() => dispatch(performAutoRefresh()), !list.isLoading);
  return (
    <LoadSearchResults
      {...list}
      ErrorComponent={nothingFound}
      HeaderComponent={header}
      isBackhauls={false}
      searchRequest={request}
      shouldHideSimilarButtons
      showSimilarLoads={undefined}
    />
  );
};

/** The loads behind the figures of one state. */
export const LoadAvailabilityResultScreen = () => {
  const { [SELECTED_STATE]: state = '' } = useRouteParams<NavigationRoutes.LoadAvailabilityResultScreen>();
  const [index, setIndex] = useState(OUTBOUND);
  const isOutbound = index === OUTBOUND;
  useTitle(state, isOutbound);
  useStateLoads(state, isOutbound);
  // Only the scene of the current tab has content. Both would read the same list, so the hidden
  // one would show the loads of the other tab and run an automatic refresh of its own.
  return (
    <ScreenView testID="availability_results">
      <StyledTabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (route.key === tabs[index]?.key ? <Loads /> : null)}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  sortBar: {
    height: 64,
    justifyContent: 'center',
    borderBottomWidth: 1,
    minHeight: ElementSize.ButtonHeight,
  },
});
