/*
 * Lets the user narrow the search behind a result list, and shows on the button how many loads
 * would be left. The choices live as a draft in the store slice of `list`; the request of the
 * shown results merged with that draft gives `filtered`, which is what gets counted and finally
 * searched. Toggling or clearing changes only the draft, and the results are searched anew when
 * the button is pressed.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FullWidthButton } from '@/component/ui/button/FullWidthButton';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import {
  emptySearchFilter,
  type FilterType,
  isSearchRequestsEquivalent,
  type SearchFilterDraft,
  searchRequestForSelection,
  searchWithFilters,
} from '@/util/search/filterModel';
import {
  type SearchFilterOption,
  type SearchFilterSection,
  sectionsFromSearchFilter,
  selectedFiltersCount,
} from '@/util/search/filterSections';
import { navigatePop, navigatePush } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { Section } from './FilterSections';
import { useClearButton } from './useClearButton';
import { useFilteredCount } from './useFilteredCount';

type Props = {
  list: LoadList;
  /**
   * A filter type without a route is allowed: pressing its field then does nothing.
   */
  valueRoutes: { [Type in FilterType]?: NavigationRoutes };
  /** The filters that make no sense for this search are left out. */
  sectionsOf?: (draft: SearchFilterDraft) => SearchFilterSection[];
  /**
   * When false, the button names the count only once a filter is selected.
   */
  showsCount?: boolean;
  /**
   * Gets the full request with the filters merged in, not the draft alone.
   */
  search: (request: LoadSearchRequest) => void;
  testID: string;
  buttonTestID: string;
};

/** Each visit starts from the filters of the shown results. */
const useFreshDraft = ({ key, actions }: LoadList, request: LoadSearchRequest) => {
  const dispatch = useDispatch();
  const stored = useSelector(state => state[key].searchFilterDraft);
  // `useState` holds on to what the store had at the first render, so that a draft left by an
  // earlier visit can still be told apart after the store changes.
  const [leftover] = useState(stored);
  const setDraft = useCallback(
    (draft: SearchFilterDraft) => dispatch(actions.setSearchFilterDraft(draft)),
    [actions, dispatch],
  );
  // Not again when the results refresh: the user may be choosing.
  useOnOpen(() => {
    setDraft(request);
  });
  // On the first render the store still has the old draft, as `setDraft` runs only on opening.
  // While it is that very object, `request` stands in, so a filter ticked on an earlier visit but
  // never searched does not flash up.
  return { draft: stored === leftover ? request : stored, leftover, setDraft };
};

/** Narrows the shown search, and tells how much would be left of it. */
export const SearchFilters = ({
  list,
  valueRoutes,
  sectionsOf = sectionsFromSearchFilter,
  showsCount = true,
  search,
  testID,
  buttonTestID,
}: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const request = useSelector(state => state[list.key].listSearchRequest);
  const count = useSelector(state => state[list.key].totalLoadsCountSearchForm);
  const isFetchingCount = useSelector(state => state[list.key].isFetchingCount);
  const { draft, leftover, setDraft } = useFreshDraft(list, request);

  // Kept by `useMemo` so that `filtered` stays the same object until the request or the draft
  // changes.
  const filtered = useMemo(() => searchWithFilters(request, draft), [request, draft]);
  const sections = useMemo(() => sectionsOf(draft), [sectionsOf, draft]);
  // What an earlier visit counted and did not search is the count that the store still holds.
  const isCountOfRequest = isSearchRequestsEquivalent(searchWithFilters(request, leftover), request);
  // The second argument is the request that the stored count belongs to, or undefined if that is
  // another one. If the last visit ticked a filter and left without searching, the merged leftover
  // differs from `request`, and undefined is passed.
  const willCount = useFilteredCount(
    filtered,
    isCountOfRequest ? request : undefined,
    useCallback(
      (counted: LoadSearchRequest) => dispatch(list.actions.fetchLoadCount(counted)),
      [list, dispatch],
    ),
  );
  useKeepAsking(() => [list.actions.fetchLoadCount(filtered)]);
  useClearButton(selectedFiltersCount(sections) > 0, () => setDraft(emptySearchFilter(draft)));

  // `isSelected` is the state before the press, hence the negation. The new draft is built from
  // `filtered`, so the other filters stay as they are.
  const toggle = ({ filterType, isSelected }: SearchFilterOption) =>
    setDraft(searchRequestForSelection(filtered, filterType, !isSelected));

  const openValues = (type: FilterType) => {
    const route = valueRoutes[type];
    if (route) navigatePush(navigation, route);
  };

  // Only this path calls `search`; leaving the screen in another way leaves the shown results
  // alone.
  const finish = () => {
    search(filtered);
    navigatePop(navigation);
  };

  // The count also has to be known: the check against undefined below lets a count of 0 show as a
  // result. With `showsCount` false, no filter selected and a count of 37, the button just says
  // filter; after one filter is ticked, it gives the number.
  const isCountShown = showsCount || selectedFiltersCount(sections) > 0;
  return (
    <ScreenView testID={testID}>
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
        onPress={finish}
        testID={buttonTestID}
        title={
          isCountShown && count !== undefined
            ? t(T.common.load.filter.totalResult, { quantity: count })
            : t(T.common.filter)
        }
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ scroll: { flex: 1 }, content: { padding: Spacing.ScreenSide } });
