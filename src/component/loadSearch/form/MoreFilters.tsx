/*
 * Shows a row that sums up the load size, length and weight and, when pressed, opens
 * `CapacityForm` below it. Whether it is open is kept in the store, the slider positions in local
 * state. The positions are held here and not in the form so that the summary follows a drag too.
 * The filters change when the form commits through `updateFormFields`, and new ranges coming back
 * then replace the local copies.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColoredTextBorder } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { DownCaretIcon, UpCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { setMoreFiltersExpandedState } from '@/store/loadSearchSettings/actions';
import type { SearchFormFilters } from '@/store/searchForm/types';
import { loadSizeToString } from '@/util/search/tripLength';
import { excludeLengthWeightTextFrom, lengthTextFrom, weightTextFrom } from './capacity';
import { CapacityForm, type Range } from './CapacityForm';

type SummaryProps = Pick<
  SearchFormFilters,
  'loadSize' | 'includeLoadsWithoutLength' | 'includeLoadsWithoutWeight' | 'length' | 'weight'
>;

const MoreFiltersSummary = ({
  loadSize,
  includeLoadsWithoutLength,
  includeLoadsWithoutWeight,
  length,
  weight,
}: SummaryProps) => {
  const rows = [
    [t(T.common.load.filter.loadSize), loadSizeToString(loadSize)],
    [t(T.common.load.Length), lengthTextFrom(length)],
    [t(T.common.load.Weight), weightTextFrom(weight)],
    [
      t(T.common.loadsWith),
      excludeLengthWeightTextFrom(includeLoadsWithoutLength, includeLoadsWithoutWeight),
    ],
  ];
  // The labels serve as keys, so no two may be alike. A row whose text is empty is left out.
  return rows.map(
    ([label, value]) =>
      value && (
        <View key={label} style={styles.summaryRow}>
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.summaryLabel}>
            {label}
          </TextContentDetail>
          <TextContentDetail color={ColorGroup.WHITE_BLACK}>{value}</TextContentDetail>
        </View>
      ),
  );
};

/** A working copy that a slider moves; it is given up when the filters change. */
const useFollowingRange = (range: Range) => {
  // Keeps the moved range together with the filter range it started from, which tells later
  // whether the copy still applies.
  const [copy, setCopy] = useState({ from: range, range });
  // Setting state while rendering makes React run the component again at once, before its
  // children, so no outdated range is drawn. The comparison is by identity: equal numbers in a new
  // array also drop the copy, while the same array keeps it.
  if (copy.from !== range) setCopy({ from: range, range });
  // The updater keeps `from` and replaces only the range, so the function needs no dependencies
  // and stays the same across renders.
  const setRange = useCallback((moved: Range) => setCopy(({ from }) => ({ from, range: moved })), []);
  // In the pass that finds a new filter range, `copy` is still the old one. With a copy dragged to
  // [10, 40] and a filter range that is now [5, 30], this already answers [5, 30].
  return [copy.from === range ? copy.range : range, setRange] as const;
};

type Props = {
  filters: SearchFormFilters;
  isFetchingCount: boolean;
  /** Gets the distance of the row from the top of what is around it. */
  onExpand: (y: number) => void;
  updateFormFields: (fields: Partial<SearchFormFilters>) => void;
};

/** A row that tells the truck's sizes and opens the controls for them. */
export const MoreFilters = ({ filters, isFetchingCount, onExpand, updateFormFields }: Props) => {
  const dispatch = useDispatch();
  const isExpanded = useSelector(state => state.loadSearchSettings.isMoreFiltersExpanded);
  const top = useRef(0);
  const [length, setLength] = useFollowingRange(filters.length);
  const [weight, setWeight] = useFollowingRange(filters.weight);

  const toggle = () => {
    // Told before the dispatch and only on opening, so the caller gets the position measured while
    // the row was still closed.
    if (!isExpanded) onExpand(top.current);
    dispatch(setMoreFiltersExpandedState(!isExpanded));
  };

  // In the summary `length` and `weight` come after the spread, so the slider positions win over
  // the ranges in `filters`.
  return (
    <View
      onLayout={({ nativeEvent }) => {
        // Counted from the parent view, not from the screen; `AvailableCapacitySection` adds its
        // own offset to it.
        top.current = nativeEvent.layout.y;
      }}
      style={styles.section}
    >
      <CompositeTouchable
        accessibilityLabel={t(T.common.moreFilters)}
        aria-expanded={isExpanded}
        onPress={toggle}
        testID="more_filters"
      >
        <ColoredTextBorder backgroundColor={ColorGroup.BLACK_WHITE} style={styles.row}>
          <View style={styles.summary}>
            <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(T.common.moreFilters)}</TextBody>
            <MoreFiltersSummary {...filters} length={length} weight={weight} />
          </View>
          <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={isExpanded ? UpCaretIcon : DownCaretIcon} />
        </ColoredTextBorder>
      </CompositeTouchable>
      {isExpanded && (
        <CapacityForm
          filters={filters}
          isFetchingCount={isFetchingCount}
          length={length}
          setLength={setLength}
          setWeight={setWeight}
          updateFormFields={updateFormFields}
          weight={weight}
        />
      )}
    </View>
  );
};

/**
 * The fixed width of the label lines the summary's values up in a column.
 */
const styles = StyleSheet.create({
  section: { marginTop: Spacing.InterElementVertical },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    paddingVertical: Spacing.InterElementVertical,
  },
  summary: { flex: 1 },
  summaryRow: { flexDirection: 'row' },
  summaryLabel: { width: 80 },
});
