/*
 * Draws the badge for the messages icon from an unread count and a warning flag. Either one shows
 * alone, both together form the two halves of a pill, and with neither the row stays empty.
 */
import { StyleSheet, View } from 'react-native';
import { BorderedBadge, BorderedBadgeWithCount } from '@/component/ui/badge/badges';
import { WarningBadgeIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';

type Props = { unreadCount: number; hasWarning: boolean };

const Warning = ({ width }: { width: number }) => (
  <SvgWrapper
    fill={ColorGroup.MAIN_ORANGE}
    height={ElementSize.TextIcon}
    stroke={ColorGroup.MAIN_ORANGE}
    Svg={WarningBadgeIcon}
    testID="notification_warning"
    width={width}
  />
);

/** Warning and count join into one pill. */
export const MessagesBadge = ({ unreadCount, hasWarning }: Props) => {
  // With a warning and 3 unread messages the halves are joined and centred. A warning with 0
  // unread shows the lone mark, and 3 unread without a warning show only the count.
  const isJoined = hasWarning && unreadCount > 0;
  return (
    <View style={[styles.row, isJoined && styles.centred]}>
      {isJoined && (
        <BorderedBadge backgroundColor={ColorGroup.MAIN_ORANGE} style={styles.left}>
          <Warning width={ElementSize.TextIcon} />
        </BorderedBadge>
      )}
      {hasWarning && !isJoined && <Warning width={ElementSize.Icon} />}
      {unreadCount > 0 && (
        <BorderedBadgeWithCount count={unreadCount} style={isJoined && styles.right} testID="badge_text" />
      )}
    </View>
  );
};

/**
 * The corners are flat where the halves meet, and the left half drops its right border so that the
 * seam does not get two lines.
 */
const styles = StyleSheet.create({
  row: { flex: 1, height: ElementSize.TextIcon, flexDirection: 'row', justifyContent: 'flex-end' },
  centred: { justifyContent: 'center' },
  left: { borderTopRightRadius: 0, borderBottomRightRadius: 0, borderRightWidth: 0 },
  right: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});
