/*
 * Two screens for choosing ranges of credit rating and of days to pay, both drawn by one component
 * that gets the rows, the text conversions and the rule for a tap as props. The selection is read
 * from the filter draft as texts, edited as ranges in local state, and turned into texts again
 * when the user applies it. Until then the draft is not touched.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ValueScreen } from '@/component/loadSearch/filterValues/ValueScreen';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { useFilterDraft } from '@/screen/loadSearch/filterValues/useFilterDraft';
import { mainSearch } from '@/store/loadSearch/searches';
import { FilterType, updateFilterValues } from '@/util/search/filterModel';
import {
  CreditRatingDaysToPayRanges,
  creditRatingDaysToPayRangesFromStrings,
  creditRatingDaysToPayRangeToString,
  CreditRatingRanges,
  creditRatingRangesFromStrings,
  creditRatingRangeToString,
  type FilterRange,
  handleDaysToPayRangeChange,
  handleRangeChange,
} from '@/util/search/filterRanges';
import { filterSpecificValuesByType, sectionsFromSearchFilter } from '@/util/search/filterSections';

type Props = {
  type: FilterType;
  request: TextKey;
  /** As they are listed. */
  rows: readonly FilterRange[];
  /**
   * The text serves as id, key, label and stored value of a row, so two ranges must not share one.
   */
  toText: (range: FilterRange) => string;
  /**
   * The way back from toText, used to restore the selection from the draft.
   */
  fromTexts: (texts: readonly string[]) => FilterRange[];
  /**
   * Gets the tapped value, the current selection and the setter, and is itself responsible for
   * setting the new selection.
   */
  change: typeof handleRangeChange;
};

const CreditRange = ({ type, request, rows, toText, fromTexts, change }: Props) => {
  const { draft, apply } = useFilterDraft(mainSearch.list);
  // The initializer runs only on the first render, so a later change to the draft does not
  // overwrite what the user has tapped.
  const [selected, setSelected] = useState(() =>
    fromTexts(filterSpecificValuesByType(sectionsFromSearchFilter(draft), type)),
  );
  const texts = selected.map(toText);
  // Choosing every row is the same as not filtering and is stored as an empty list: of four rows,
  // four chosen give [], three give three texts. Only the lengths are compared, so the selection
  // must hold no duplicates.
  const isAny = selected.length === rows.length;
  return (
    <ValueScreen onApply={() => apply(updateFilterValues(draft, type, isAny ? [] : texts))}>
      <TextContent style={styles.request}>{t(request)}</TextContent>
      <MultiSelectList
        onSelectionChange={tapped => change(tapped, selected, setSelected)}
        options={rows.map(value => ({
          id: toText(value),
          key: toText(value),
          value,
          displayValue: toText(value),
        }))}
        selectedKeys={texts}
        testID={type}
      />
    </ValueScreen>
  );
};

const { creditRating } = T.common;

/**
 * The ranges are copied before they are reversed, since reverse works in place and would turn the
 * shared list round for its other users.
 */
export const CreditRatingRangeScreen = () => (
  <CreditRange
    change={handleRangeChange}
    fromTexts={creditRatingRangesFromStrings}
    request={creditRating.pleaseSelect}
    rows={[...CreditRatingRanges].reverse()}
    toText={creditRatingRangeToString}
    type={FilterType.CreditRating}
  />
);

export const CreditRatingDaysToPayScreen = () => (
  <CreditRange
    change={handleDaysToPayRangeChange}
    fromTexts={creditRatingDaysToPayRangesFromStrings}
    request={creditRating.pleaseSelectDaysToPay}
    rows={CreditRatingDaysToPayRanges}
    toText={creditRatingDaysToPayRangeToString}
    type={FilterType.DaysToPay}
  />
);

const styles = StyleSheet.create({ request: { marginBottom: Spacing.InterElementVertical } });
