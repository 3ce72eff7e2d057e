/*
 * Renders one titled block of menu rows from plain data, so that the sections need only describe
 * their rows. Each `MenuRow` becomes a list item: the renamed fields are picked out, and the rest
 * is spread onto the item unchanged.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';

/**
 * `testID` also serves as the React key, so it must be unique within a block. A new field that is
 * not picked out in the map below reaches the list item under its own name.
 */
export type MenuRow = {
  testID: string;
  text: string;
  /**
   * Falls back to `text` when absent; set it only where the spoken label has to differ.
   */
  accessibilityLabel?: string;
  Icon: Drawing;
  onPress: () => void;
  /** Under which name the element is marked as new. */
  markKey?: string;
  unreadCount?: number;
  hasNoChevron?: boolean;
};

type Props = { title: string; rows: readonly MenuRow[] };

/** A block of the menu. */
export const MoreSectionContainer = ({ title, rows }: Props): ReactElement => (
  <View>
    <TextContentDetail accessibilityRole="header" color={ColorGroup.SUBTEXT_GRAY} style={styles.title}>
      {title}
    </TextContentDetail>
    {rows.map(({ Icon, unreadCount, hasNoChevron, accessibilityLabel, ...row }) => (
      <ListDetailItem
        {...row}
        accessibilityLabel={accessibilityLabel ?? row.text}
        alertCount={unreadCount}
        disableRightIcon={hasNoChevron}
        key={row.testID}
        svgIcon={
          <SvgWrapper
            height={ElementSize.Icon}
            stroke={ColorGroup.TEXT_GRAY}
            Svg={Icon}
            width={ElementSize.Icon}
          />
        }
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  title: { marginLeft: Spacing.ScreenSide, marginVertical: Spacing.ElementPaddingVerticalTall },
});
