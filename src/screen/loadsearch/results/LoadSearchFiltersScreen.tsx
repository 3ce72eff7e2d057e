/*
 * Lets the user change the filters of the current load search before running it again. The choices
 * live in the store as a draft, which is laid over the request of the shown results; the merged
 * request is counted for the button and searched when it is pressed. Sections are derived from the
 * draft, so a toggle or a reset goes through the store and comes back as new sections. Neither of
 * them starts a search.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Section } from '@/component/searchfilters/FilterSections';
import { useFilteredCount } from '@/component/searchfilters/useFilteredCount';
import { useFiltersNavigationOptions } from '@/component/searchfilters/useFiltersNavigationOptions';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { addNavigationOptions, useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { navigatePop, navigatePush } from '@/navigation/navigateUtil';
import { NavigationRoutes } from '@/navigation/routes';
import { fetchLoadCount, searchLoads, setSearchFilterDraft } from '@/store/loadSearch/actions';
import { mapSearchActions } from '@/store/mapSearch/actions';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { ViewField } from '@/util/domain/view';
import {
  emptySearchFilter,
  FilterType,
  isSearchRequestsEquivalent,
  type SearchFilterDraft,
  searchRequestForSelection,
  searchWithFilters,
} from '@/util/search/filterModel';
import {
  type SearchFilterOption,
  sectionsFromSearchFilter,
  selectedFiltersCount,
} from '@/util/search/filterSections';

/**
 * Filter types whose values are picked on a screen of their own. The map is partial, and
 * openValues does nothing for a type without an entry here.
 */
const valueRoutes: { [Type in FilterType]?: NavigationRoutes } = {
  [FilterType.TrailerSpecifications]: NavigationRoutes.TrailerSpecification,
  [FilterType.CreditRating]: NavigationRoutes.CreditRatingRange,
  [FilterType.DaysToPay]: NavigationRoutes.CreditRatingDaysToPay,
  [FilterType.PostedAge]: NavigationRoutes.LoadSearchPostedAgeFilterScreen,
};

/** Each visit starts from the filters of the shown results. */
const useFreshDraft = (request: LoadSearchRequest) => {
  const dispatch = useDispatch();
  const stored = useSelector(state => state.loadSearch.searchFilterDraft);
  // State without a setter keeps the draft found on the first render, even after the effect below
  // has replaced it in the store.
  const [leftover] = useState(stored);
  const setDraft = useCallback(
    (draft: SearchFilterDraft) => dispatch(setSearchFilterDraft(draft)),
    [dispatch],
  );
  useEffect(() => {
    setDraft(request);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the results may refresh while the user chooses
  }, []);
  // Effects run after the first render, so that render would still see the old draft. While the
  // store holds the very object found at mount, the request is used in its place; after that the
  // stored draft counts.
  return { draft: stored === leftover ? request : stored, leftover, setDraft };
};

/** Narrows the shown search, and tells how much would be left of it. */
export const LoadSearchFiltersScreen = addNavigationOptions(() => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useSelector(state => state.loadSearch.listSearchRequest);
  const count = useSelector(state => state.loadSearch.totalLoadsCountSearchForm);
  const isFetchingCount = useSelector(state => state.loadSearch.isFetchingCount);
  const { appViewOption, shouldDisplayLoadCounter } = useSelector(state => state.loadSearchSettings);
  const { draft, leftover, setDraft } = useFreshDraft(request);

  const filtered = useMemo(() => searchWithFilters(request, draft), [request, draft]);
  const sections = useMemo(() => sectionsFromSearchFilter(draft), [draft]);
  // What an earlier visit counted and did not search is the count that the store still holds.
  const isCountOfRequest = isSearchRequestsEquivalent(searchWithFilters(request, leftover), request);
  // The second argument names the request that the stored count belongs to. If the leftover draft
  // held a filter that was never searched, that count is for another search, and undefined is
  // passed.
  const willCount = useFilteredCount(
    filtered,
    isCountOfRequest ? request : undefined,
    useCallback((counted: LoadSearchRequest) => dispatch(fetchLoadCount(counted)), [dispatch]),
  );
  useFiltersNavigationOptions(sections, () => setDraft(emptySearchFilter(draft)));

  // Starts from the merged request, so the new draft carries the other chosen filters along with
  // the flipped one.
  const toggle = ({ filterType, isSelected }: SearchFilterOption) =>
    setDraft(searchRequestForSelection(filtered, filterType, !isSelected));

  const openValues = (type: FilterType) => {
    const route = valueRoutes[type];
    if (route) navigatePush(navigation, route);
  };

  const search = () => {
    // Map and list are loaded by different actions, so the view setting decides which of them gets
    // the merged request.
    const isMap = appViewOption.field === ViewField.Map;
    dispatch(isMap ? mapSearchActions.fetchGeoLoads(filtered) : searchLoads(filtered));
    navigatePop(navigation);
  };

  // An unset setting counts as on, and a chosen filter shows the count even when the setting is
  // off. With the setting false and a count of 37, the button has its plain title while no filter
  // is selected and shows 37 once one is. A count of 0 is shown too, since only undefined hides
  // it.
  const isCountShown = shouldDisplayLoadCounter !== false || selectedFiltersCount(sections) > 0;
  return (
    <ScreenView testID="load_search_filters">
      <ScrollableContainer contentContainerStyle={styles.content} style={styles.scroll}>
        {sections.map(section => (
          <Section
            key={section.id}
            onSelectOption={toggle}
            openSpecificFilterScreen={openValues}
            section={section}
          />
        ))}
      </ScrollableContainer>
      <FullWidthButton
        isLoading={willCount || isFetchingCount}
        onPress={search}
        testID="filter_results"
        title={
          isCountShown && count !== undefined
            ? t(T.common.load.filter.totalResult, { quantity: count })
            : t(T.common.filter)
        }
      />
    </ScreenView>
  );
});

const styles = StyleSheet.create({ scroll: { flex: 1 }, content: { padding: Spacing.ScreenSide } });
