/*
 * Shows the sort options as a radio list, either bare or under a title in a scrolling screen. The
 * screen version passes its handler and options on to the bare one. Neither holds the choice
 * itself: it comes in as a prop and a new one goes out through `onSelectionChange`.
 */
import { StyleSheet } from 'react-native';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { RadioList } from '@/component/ui/selection/selectLists';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { KeysSortBy, type KeysSortByOption, RadioListSortByOptions } from '@/util/search/sortOptions';

type Props = {
  onSelectionChange: (option: KeysSortByOption) => void;
  /**
   * Only a missing value falls back to `KeysSortBy`; an empty array is passed on as it is.
   */
  customSortingOptions?: readonly KeysSortByOption[];
};

/**
 * The radio list marks its choice by option id, so with no selected option it gets an undefined
 * key.
 */
export const LoadSortingSelection = ({
  selected,
  onSelectionChange,
  customSortingOptions = KeysSortBy,
}: Props & { selected?: KeysSortByOption }) => (
  <RadioList
    onSelectionChange={onSelectionChange}
    options={RadioListSortByOptions(customSortingOptions)}
    selectedKey={selected?.id}
    testID="sort_options"
  />
);

export const BaseLoadSorting = ({ selectedSort, ...rest }: Props & { selectedSort?: KeysSortByOption }) => (
  <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.content }} testID="load_sorting">
    <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadSorting.title)}</TextSectionTitle>
    <LoadSortingSelection {...rest} selected={selectedSort} />
  </ScrollableScreenView>
);

const styles = StyleSheet.create({ content: { padding: Spacing.ScreenSide } });
