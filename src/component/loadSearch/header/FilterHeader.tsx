/*
 * Shows how much a search found beside the button to its filters, and below them a removable chip
 * for each selected filter. The exported headers differ only in where they read the count and
 * request and in how they search again; one shared component draws them all. Deleting a chip
 * derives a new request from the shown one and hands it to the search callback. Count, request and
 * chips are derived from the store, so nothing is kept in the header itself.
 */
import { StyleSheet, View } from 'react-native';
import { useIsMap, useSearchAgain } from '@/component/loadSearch/results/useSearchAgain';
import { InfoButton } from '@/component/ui/button/InfoButton';
import { CancelableChip } from '@/component/ui/chip/CancelableChip';
import { ColoredView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { FilterIcon } from '@/component/ui/icon/loads';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail, TextHeader } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import { getGroupsTotalLoadsCount } from '@/store/loadSearch/core/requests';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import type { MapSearchState } from '@/store/mapSearch/types';
import { createDefaultLoadSearchMetadata, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { type FilterType, searchRequestForSelection } from '@/util/search/filterModel';
import {
  filterOptionsFromSection,
  type SearchFilterOption,
  sectionsFromSearchFilter,
  selectedFilterOptions,
  shouldShowItems,
} from '@/util/search/filterSections';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { HeaderSeparator } from './LoadSearchHeader';

/**
 * Switches one filter off in a copy of the request. Of the old metadata only the sort order is
 * carried over, the rest returns to its defaults. The request is also marked as not to be saved
 * among the recent searches, since it merely varies one already made.
 */
const withoutFilter = (request: LoadSearchRequest, type: FilterType): LoadSearchRequest => ({
  ...searchRequestForSelection(request, type, false),
  metadata: { ...createDefaultLoadSearchMetadata(), sortBy: request.metadata.sortBy },
  saveAsRecentSearch: false,
});

export const FilterButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    accessibilityLabel={t(T.common.filter)}
    backgroundColor={ColorGroup.MAIN_GREEN}
    onPress={onPress}
    style={styles.button}
    testID="filter_button"
  >
    <View style={styles.buttonContent}>
      <SvgWrapper
        height={ElementSize.TextIcon}
        stroke={ColorGroup.WHITE}
        Svg={FilterIcon}
        width={ElementSize.TextIcon}
      />
      <TextHeader style={styles.buttonText}>{t(T.common.filter)}</TextHeader>
    </View>
  </Touchable>
);

/**
 * A filter without specific input, or of a type that should not list its items, is named by its
 * title alone. Otherwise the input's label takes the title's place and its values become the
 * items. With showsRanges off, range and unit are left out entirely and the chip lists just the
 * values.
 */
const chipLabelOf = (
  { filterType, title, filterSpecificInput }: SearchFilterOption,
  showsRanges: boolean,
): { title: string; items?: string[]; range?: string; unit?: string } => {
  if (!filterSpecificInput || !shouldShowItems(filterType)) return { title };
  const { label, values, range, unit } = filterSpecificInput;
  return { title: label, items: values, ...(showsRanges && { range, unit }) };
};

const { load } = T.common;

/**
 * The order of the checks matters. With 0 loads and 2 filters the text says there are no matches;
 * with 12 loads and 2 filters it gives 12 matches after filtering, even if showsCounter is off.
 * Only without filters does showsCounter decide between the number and the plain title.
 */
const countText = (quantity: number, filters: number, showsCounter: boolean) => {
  if (quantity === 0) return t(load.No_Matches);
  if (filters > 0) return t(load.Matches_after_filtering, { quantity });
  return showsCounter ? t(load.Found_Loads, { quantity }) : t(load.Search_Results);
};

type Props = {
  /** Absent while it is not known. */
  count?: number;
  /**
   * Matters only while the count is undefined; a known count is shown regardless.
   */
  didFail?: boolean;
  request: LoadSearchRequest;
  /** Where all filters are. */
  filtersRoute: NavigationRoutes;
  /**
   * Gets the complete request with the deleted filter already taken out.
   */
  search: (request: LoadSearchRequest) => void;
  showsCounter?: boolean;
  /** A chip names the whole range instead of each part that was chosen. */
  showsRanges?: boolean;
  /** Explains the count. */
  onInfoPress?: () => void;
};

/** How much was found, and the filters that were on. */
const ResultsFilterHeader = ({
  count,
  didFail = false,
  request,
  filtersRoute,
  search,
  showsCounter = true,
  showsRanges = true,
  onInfoPress,
}: Props) => {
  const navigation = useNavigation();
  // Derived from the request on each render, so a chip disappears once the store holds the request
  // without its filter. The filter type is also the chip's key, so a type may occur only once in
  // this list.
  const selected = selectedFilterOptions(filterOptionsFromSection(sectionsFromSearchFilter(request)));
  const textWithoutCount = t(didFail ? T.loadSearch.errorFetchingResults.title : load.Search_Results);
  // Compares with undefined because 0 is a known count and has its own text.
  const text = count === undefined ? textWithoutCount : countText(count, selected.length, showsCounter);
  const openFilters = () => {
    navigatePush(navigation, filtersRoute);
  };
  return (
    <ColoredView backgroundColor={ColorGroup.BACKGROUND} testID="filter_header">
      <View style={styles.row}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="filter_count">
          {text}
        </TextContentDetail>
        {onInfoPress && (
          <View style={styles.info}>
            <InfoButton onPress={onInfoPress} testID="filter_info" />
          </View>
        )}
        <FilterButton onPress={openFilters} />
      </View>
      {selected.length > 0 && (
        <View style={styles.chips}>
          {selected.map(option => (
            <CancelableChip
              {...chipLabelOf(option, showsRanges)}
              key={option.filterType}
              onDelete={() => search(withoutFilter(request, option.filterType))}
              onPress={openFilters}
              testID={`filter_chip_${option.filterType}`}
            />
          ))}
        </View>
      )}
      <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
    </ColoredView>
  );
};

/**
 * While pins are loading or after they failed, whatever pins the state holds do not describe the
 * current search, so the count is unknown. The header then shows the plain title or the error
 * title instead of a number.
 */
const countOfPins = ({ pins, isLoadingPins, didPinsFail }: MapSearchState) =>
  isLoadingPins || didPinsFail ? undefined : getGroupsTotalLoadsCount(pins);

type SearchHeaderProps = Pick<Props, 'showsCounter' | 'showsRanges'> & { search: Search };

const SearchFilterHeader = ({ search, ...shows }: SearchHeaderProps) => {
  // The count comes from the map's state or the list's, depending on which one is in view. The
  // request is read from the list's state in both cases, so the chips stay the same when the view
  // changes. The choice is made inside the selectors, which keeps the hooks in the same order on
  // each render.
  const { list, map, routes } = search;
  const isMap = useIsMap(search);
  return (
    <ResultsFilterHeader
      {...shows}
      count={useSelector(state => (isMap ? countOfPins(state[map.key]) : state[list.key].totalLoadsCount))}
      didFail={useSelector(state => isMap && state[map.key].didPinsFail)}
      filtersRoute={routes.filters}
      request={useSelector(state => state[list.key].listSearchRequest)}
      search={useSearchAgain(search)}
    />
  );
};

/**
 * Comparing with false means that a setting that is not there yet counts as switched on.
 */
export const FilterHeader = () => (
  <SearchFilterHeader
    search={mainSearch}
    showsCounter={useSelector(state => state.loadSearchSettings.shouldDisplayLoadCounter !== false)}
  />
);

/**
 * Leaves showsCounter at its default of true, so the counter setting of the main search has no
 * effect here.
 */
export const CompanySearchFilterHeader = () => (
  <SearchFilterHeader search={companyLoadSearch} showsRanges={false} />
);

/** Of the loads in a state. */
export const AvailabilityFilterHeader = ({ onInfoPress }: { onInfoPress: () => void }) => {
  // This header passes no didFail, so an unknown count reads as the plain results title.
  const dispatch = useDispatch();
  return (
    <ResultsFilterHeader
      count={useSelector(state => state.loadAvailability.totalLoadsCount)}
      filtersRoute={NavigationRoutes.LoadAvailabilityFilters}
      onInfoPress={onInfoPress}
      request={useSelector(state => state.loadAvailability.listSearchRequest)}
      search={request => dispatch(loadAvailabilityInstance.actions.searchLoads(request))}
    />
  );
};

/**
 * Declared after the components that use it, which works because they read it only when they
 * render.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: 6,
  },
  info: { flex: 1, alignItems: 'flex-start' },
  button: { height: 32, borderRadius: BorderRadius.Button, justifyContent: 'center' },
  buttonContent: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  buttonText: { fontSize: FontSize.ContentDetail },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    paddingHorizontal: Spacing.ScreenSide,
    paddingBottom: 6,
  },
});
