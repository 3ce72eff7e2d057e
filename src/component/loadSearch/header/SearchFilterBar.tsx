/*
 * Shows a horizontally scrolling row of chips for sorting and, depending on the kind of search,
 * for the view or the pickup days. Taps go out through callbacks, and the bar holds no state of
 * its own. Only the days involve the store: the backhaul filter seeds the date picker, after which
 * changes in the picker are reported back as filter changes. Whoever receives them has to update
 * the filter, or the two stay apart.
 */
import isEqual from 'fast-deep-equal';
import { ScrollView, StyleSheet } from 'react-native';
import { SortHighLowBaseChip } from '@/component/ui/chip/BaseChip';
import { ActionChip } from '@/component/ui/chip/chips';
import { ColoredView } from '@/component/ui/container/containers';
import { useDidUpdate, useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { setDateSelection } from '@/store/datePicker/actions';
import { formatPickupDates } from '@/util/date/format';
import { LoadSortDirection } from '@/util/domain/searchRequest';
import type { ViewOption } from '@/util/domain/view';
import type { KeysSortByOption } from '@/util/search/sortOptions';
import { NavigationRoutes } from '@/wiring/routes';

export enum FilterFields {
  SortBy = 'SortBy',
  Dates = 'Dates',
}

/**
 * The type field tells which value comes with it. The bar itself reports only dates this way,
 * while sorting goes through the callbacks of SortProps.
 */
export type FilterChange =
  | { type: FilterFields.SortBy; value: KeysSortByOption }
  | { type: FilterFields.Dates; value: readonly string[] };

type SortProps = {
  sortBy: KeysSortByOption;
  onChangeSortDirection: () => void;
  onSortBy: () => void;
};

type BackhaulDatesProps = { onPickupDate: () => void; onFiltersChange: (change: FilterChange) => void };

/**
 * The backhaul callbacks are optional because a bar for other searches never renders the dates
 * chip.
 */
type Props = SortProps &
  Partial<BackhaulDatesProps> & {
    /**
     * Without it there is no view chip; for backhauls it is ignored.
     */
    viewChoice?: ViewOption;
    isBackhaul?: boolean;
    onViewSelection?: () => void;
  };

const { BackhaulsLoadSearchResult } = NavigationRoutes;
/**
 * One shared array, because picked is a dependency below. A fresh empty array on each render would
 * look like a change of the days each time.
 */
const NO_DATES: readonly string[] = [];

/** The date picker starts from the days that the backhauls are filtered by, and tells when the user changes them. */
const BackhaulDates = ({ onPickupDate, onFiltersChange }: Partial<BackhaulDatesProps>) => {
  const dispatch = useDispatch();
  const filtered = useSelector(state => state.backhaulsFilters.filters.datesSelected);
  const picked = useSelector(state => state.datePicker.datesMap[BackhaulsLoadSearchResult]) ?? NO_DATES;

  // From then on the picker leads.
  useOnOpen(() => {
    dispatch(setDateSelection(BackhaulsLoadSearchResult, filtered));
  });
  // Depends on the picked days alone, so a change of the filter by itself reports nothing. The
  // comparison by content keeps the seeding silent: if the filter holds one day and the picker is
  // set to that day, they are equal. Once the user adds a second day they differ, and both days
  // are reported.
  useDidUpdate(() => {
    if (!isEqual(picked, filtered)) onFiltersChange?.({ type: FilterFields.Dates, value: picked });
  }, [picked]);

  return (
    <ActionChip
      onSelected={onPickupDate}
      selected={picked.length > 0}
      testID="dates_chip"
      title={formatPickupDates(picked)}
    />
  );
};

export const SearchFilterBar = ({
  sortBy,
  viewChoice,
  isBackhaul = false,
  onChangeSortDirection,
  onSortBy,
  onViewSelection,
  onPickupDate,
  onFiltersChange,
}: Props) => {
  // Any direction other than ascending is shown as high first.
  const { Asc } = LoadSortDirection;
  return (
    <ColoredView backgroundColor={ColorGroup.BACKGROUND}>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        testID="search_filter_bar"
      >
        <SortHighLowBaseChip
          accessibilityLabel={`${t(T.loadSearch.header.sortBy)} ${sortBy.direction}`}
          onSelected={onChangeSortDirection}
          shouldDisplaySortHigh={sortBy.direction !== Asc}
          style={styles.direction}
          testID="sort_direction"
        />
        <ActionChip
          onSelected={onSortBy}
          selected
          testID="sort_chip"
          title={`${t(T.loadSearch.header.sortBy)}: ${sortBy.title}`}
        />
        {!isBackhaul && viewChoice && (
          <ActionChip
            onSelected={onViewSelection}
            selected
            testID="view_chip"
            title={t(T.common.viewKeys.view, { value: viewChoice.title })}
          />
        )}
        {isBackhaul && <BackhaulDates onFiltersChange={onFiltersChange} onPickupDate={onPickupDate} />}
      </ScrollView>
    </ColoredView>
  );
};

/**
 * A ScrollView grows to fill its parent by default; flexGrow 0 keeps the bar at its height of 55.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: 55 },
  row: { alignItems: 'center', paddingHorizontal: Spacing.ScreenSide },
  direction: { justifyContent: 'center', height: 44, paddingRight: Spacing.ElementPaddingHorizontal },
});
