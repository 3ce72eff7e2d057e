/*
 * Lets the user choose posted ages for the filter draft of the main search, the company search or
 * load availability. PostedAge copies the draft's ages into local state, changes only that copy on
 * taps, and writes it back through withPostedAges when applied. The exported screens differ only
 * in the list they give to useFilterDraft.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ValueScreen } from '@/component/loadSearch/filterValues/ValueScreen';
import { MultiSelectList } from '@/component/ui/selection/selectLists';
import { TextContent } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import { companyLoadSearch, mainSearch } from '@/store/loadSearch/searches';
import {
  handlePostedAgeChange,
  PostedAgeRanges,
  postedAgeToPayRangeToString,
  postedAgeToPayRangeToStrings,
} from '@/util/search/filterRanges';
import { selectedPostedAges, withPostedAges } from './postedAgeSelection';
import { type FilterDraft, useFilterDraft } from './useFilterDraft';

/**
 * The label serves as key too. It has to equal the string that postedAgeToPayRangeToStrings gives
 * for the same range, or a selected row wouldn't show as selected.
 */
const options = PostedAgeRanges.map(range => {
  const label = postedAgeToPayRangeToString(range);
  return { id: 'range', key: label, value: range, displayValue: label };
});

const PostedAge = ({ draft, apply }: FilterDraft) => {
  // The initializer runs on the first render only, so later changes of the draft don't overwrite
  // taps that haven't been applied.
  const [selected, setSelected] = useState(() => selectedPostedAges(draft));
  return (
    <ValueScreen onApply={() => apply(withPostedAges(draft, selected))}>
      <TextContent style={styles.request}>{t(T.common.postedAge.pleaseSelect)}</TextContent>
      <MultiSelectList
        onSelectionChange={tapped => handlePostedAgeChange(tapped, selected, setSelected)}
        options={options}
        selectedKeys={postedAgeToPayRangeToStrings(selected)}
        testID="posted_age"
      />
    </ValueScreen>
  );
};

export const LoadSearchPostedAgeFilterScreen = () => <PostedAge {...useFilterDraft(mainSearch.list)} />;

export const CompanySearchPostedAgeFilterScreen = () => (
  <PostedAge {...useFilterDraft(companyLoadSearch.list)} />
);

export const AvailabilityPostedAgeFilterScreen = () => (
  <PostedAge {...useFilterDraft(loadAvailabilityInstance)} />
);

const styles = StyleSheet.create({ request: { marginBottom: Spacing.InterElementVertical } });
