/*
 * Provides the sorting controls above a list: one chip flips the direction, the other opens the
 * choice of what to sort by. SortChips returns them without a container, so that ChipRow can line
 * them up with further chips.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SortHighLowBaseChip } from '@/component/ui/chip/BaseChip';
import { ActionChip } from '@/component/ui/chip/chips';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { SortDirection } from '@/util/domain/document';

type Props = {
  /**
   * The chips keep no state. A press only calls back, and the picture changes once the caller
   * passes the new direction; Descending shows the high variant, any other value the opposite.
   */
  direction: SortDirection;
  /** What the list is sorted by, as a text. */
  sortedBy: string;
  onDirectionPress: () => void;
  onSortPress: () => void;
};

export const SortChips = ({ direction, sortedBy, onDirectionPress, onSortPress }: Props) => (
  <>
    <SortHighLowBaseChip
      accessibilityLabel={`${t(T.common.myDocuments.sortBy)} ${direction}`}
      onSelected={onDirectionPress}
      shouldDisplaySortHigh={direction === SortDirection.Descending}
      style={styles.direction}
      testID="sort_direction"
    />
    <ActionChip
      onSelected={onSortPress}
      selected
      testID="sort_by"
      title={`${t(T.common.myDocuments.sortBy)}: ${sortedBy}`}
    />
  </>
);

/** The row above a list. */
export const ChipRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * Equal width and height make the direction chip a square with its icon centred.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
  },
  direction: {
    width: ElementSize.IconButtonSize,
    height: ElementSize.IconButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
