/*
 * Lays out a pressable row: an icon on the left, a title with an optional description, and an icon
 * on the right. Press handlers and the other press props pass through to the touchable, which
 * normally spans the whole row. When the right icon has an action of its own, it moves out of the
 * touchable and stands beside it, so that a press on it doesn't count as a press on the row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressInputs } from '@/component/ui/touchable/press';
import { Device } from '@/platform/device';

type ListItemProps = PressInputs & {
  /**
   * Also what a screen reader says, unless the press props bring their own accessibilityLabel.
   */
  title: string;
  /** One, unless the title has to be read to its end. */
  titleLines?: number;
  /**
   * An empty string counts as none, and no second line is drawn.
   */
  description?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** The right icon lies outside the row's press area and keeps its own action. */
  rightIconHasSeparateAction?: boolean;
  /**
   * Stops the press and greys the title, whatever textColor says.
   */
  isDisabled?: boolean;
  /**
   * ERROR_RED also switches the ripple from green to red.
   */
  textColor?: ColorGroup;
  backgroundColor?: ColorGroup;
  /** For the row and for its press area. */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after style on the press area, so it wins where both set the same thing.
   */
  touchableStyle?: StyleProp<ViewStyle>;
  leftIconStyle?: StyleProp<ViewStyle>;
  /**
   * For the box around title and description; titleStyle is for the title's own text.
   */
  textStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const ListItem = ({
  title,
  titleLines = 1,
  description,
  leftIcon,
  rightIcon,
  rightIconHasSeparateAction = false,
  isDisabled,
  textColor = ColorGroup.TEXT_GRAY,
  backgroundColor = ColorGroup.BLACK_WHITE,
  style,
  touchableStyle,
  leftIconStyle,
  textStyle,
  titleStyle,
  ...press
}: ListItemProps) => {
  // Built once and placed in one of two spots below, inside the touchable or after it. With
  // box-none the padding around the icon takes no touches itself, while the icon still can.
  const rightBox = rightIcon && (
    <View pointerEvents="box-none" style={styles.right}>
      {rightIcon}
    </View>
  );
  // The touchable is 100% wide by its base style. Next to a separate right icon it also needs
  // flex: 1, which lets it give up the icon's share of the row; without that the icon would be
  // pushed past the edge. The inner box then only shrinks, whereas with the icon inside the
  // touchable it fills the space and holds the icon at the far right.
  return (
    <ColoredView backgroundColor={backgroundColor} style={[styles.row, style]} testID="item">
      <CompositeTouchable
        {...press}
        accessibilityLabel={press.accessibilityLabel ?? title}
        colorRipple={textColor === ColorGroup.ERROR_RED ? ColorGroup.BANNER_RED : ColorGroup.RIPPLE_GREEN}
        disabled={isDisabled}
        style={[
          styles.touchable,
          (Device.isiOS || rightIconHasSeparateAction) && styles.filling,
          style,
          touchableStyle,
        ]}
      >
        <View style={styles.content}>
          <View
            pointerEvents="box-none"
            style={[styles.content, rightIconHasSeparateAction ? styles.shrinking : styles.filling]}
          >
            {leftIcon && (
              <View pointerEvents="box-none" style={[styles.leftIcon, leftIconStyle]}>
                {leftIcon}
              </View>
            )}
            <View pointerEvents="none" style={[styles.texts, textStyle]}>
              <TextContent
                color={isDisabled ? ColorGroup.SUBTEXT_GRAY : textColor}
                numberOfLines={titleLines}
                style={titleStyle}
                testID="title"
              >
                {title}
              </TextContent>
              {description ? (
                <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="description">
                  {description}
                </TextBody>
              ) : null}
            </View>
          </View>
          {!rightIconHasSeparateAction && rightBox}
        </View>
      </CompositeTouchable>
      {rightIconHasSeparateAction && rightBox}
    </ColoredView>
  );
};

/**
 * The flexShrink on texts is needed because React Native views don't shrink by default, and a long
 * title would push the right icon away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', minHeight: SizeTextField },
  touchable: {
    paddingVertical: Spacing.InterElementVertical,
    paddingHorizontal: Spacing.InterElementHorizontal,
    minHeight: SizeTextField,
    // A long title ends in dots instead of widening the row.
    width: '100%',
  },
  filling: { flex: 1 },
  shrinking: { flexShrink: 1 },
  content: { flexDirection: 'row' },
  leftIcon: { margin: 8 },
  texts: { justifyContent: 'center', margin: 8, flexShrink: 1 },
  right: { justifyContent: 'center', paddingRight: 8, paddingLeft: 16 },
});
