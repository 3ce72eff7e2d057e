/*
 * Draws one row of a list: an icon, a text, then either an alert count or a feature mark, and a
 * caret at the right end. Three layers build it up: ToggleRowTouchable lays out the row,
 * DetailItemContainer adds a bottom border, and ListDetailItem fills in the content and the
 * border's colour for the theme. A press goes through useMarkedPress, which clears the mark under
 * the same key that useFeatureMark reads.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { type MaterialIconName, MaterialIconWrapper } from '@/component/ui/icon/MaterialIconWrapper';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Touchable, type TouchableProps } from '@/component/ui/touchable/Touchable';
import { BadgeSize, BorderedBadgeWithCount, nameWithCount } from './badges';
import { Mark, useFeatureMark } from './Mark';
import { useMarkedPress } from './useMarkedPress';

export const ToggleRowTouchable = ({ style, ...rest }: TouchableProps) => (
  <Touchable {...rest} style={[styles.row, style]} />
);

/**
 * The border has a width here but no colour; ListDetailItem supplies that, as it depends on the
 * theme.
 */
export const DetailItemContainer = ({ style, ...rest }: TouchableProps) => (
  <ToggleRowTouchable {...rest} style={[styles.bordered, style]} />
);

export type ListDetailItemProps = Omit<TouchableProps, 'children'> & {
  text: string;
  /**
   * An empty string counts as no icon, and `svgIcon` is then drawn in its place.
   */
  icon?: MaterialIconName | '';
  svgIcon?: ReactNode;
  markKey?: string;
  /**
   * A count above zero takes the place of the mark and joins the spoken name, as in "Bids, 3".
   * Zero or no count lets the mark show again.
   */
  alertCount?: number;
  textStyle?: StyleProp<TextStyle>;
  textColor?: ColorGroup;
  disableRightIcon?: boolean;
};

export const ListDetailItem = ({
  text,
  icon,
  svgIcon,
  onPress,
  style,
  markKey,
  alertCount,
  textStyle,
  textColor,
  disableRightIcon,
  ...rest
}: ListDetailItemProps) => {
  const theme = useTheme();
  const markType = useFeatureMark(markKey);
  // The label, the spoken name and the background stand before the spread, so a caller can replace
  // them. The press handler comes after it and stays wrapped, whatever else is passed.
  return (
    <DetailItemContainer
      accessibilityLabel={text}
      aria-label={alertCount ? nameWithCount(text, alertCount) : undefined}
      backgroundColor={ColorGroup.BLACK_WHITE}
      {...rest}
      onPress={useMarkedPress(markKey, onPress)}
      style={[{ borderBottomColor: getColor(theme, ColorGroup.BORDER_GRAY) }, style]}
    >
      {icon ? (
        <MaterialIconWrapper
          color={ColorGroup.WHITE_BLACK}
          name={icon}
          size={ElementSize.Icon}
          style={styles.icon}
          testID="left_icon"
        />
      ) : (
        svgIcon
      )}
      <View style={styles.content}>
        <TextContent color={textColor} style={[styles.text, textStyle]} testID="text">
          {text}
        </TextContent>
        {alertCount ? (
          <View style={styles.alerts}>
            <BorderedBadgeWithCount count={alertCount} size={BadgeSize.Medium} testID="alert_count" />
          </View>
        ) : (
          markType && <Mark markType={markType} style={styles.mark} />
        )}
      </View>
      {!disableRightIcon && <SvgWrapper Svg={RightCaretIcon} stroke={ColorGroup.TEXT_GRAY} />}
    </DetailItemContainer>
  );
};

/**
 * The text shrinks when space is short. The alert area flexes and pushes its badge to the right
 * end, whereas a mark stays 8 beside the text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 1,
    minHeight: ElementSize.ListRowHeight,
    paddingHorizontal: Spacing.ScreenSide,
  },
  bordered: { marginTop: 1, borderBottomWidth: 1 },
  icon: { marginLeft: 16 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 16, flexShrink: 1 },
  alerts: { flex: 1, alignItems: 'flex-end', paddingRight: 4 },
  mark: { marginLeft: 8 },
});
