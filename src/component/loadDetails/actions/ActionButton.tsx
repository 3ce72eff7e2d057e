/*
 * Draws a button made of an icon and a title, with a layout that follows the width of the window.
 * Dimming and disabling are separate props, and the caller combines them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';

type Props = {
  title: string;
  icon: ReactNode;
  onPress: () => void;
  isDisabled?: boolean;
  /**
   * Fades the icon and title only, and does not follow from isDisabled: a button that should look
   * disabled needs both.
   */
  opacity?: number;
  color?: ColorGroup;
  /**
   * Falls back to the title.
   */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Up to this width the icon stands above its title. */
const NARROW = 380;

export const ActionButton = ({
  title,
  icon,
  onPress,
  isDisabled,
  opacity = 1,
  color = ColorGroup.TEXT_GRAY,
  accessibilityLabel = title,
  style,
  testID,
}: Props) => {
  // At 380 the icon is still on top; from just above that, the row style replaces the default
  // column. The hook draws the button again when the window changes, as on rotation.
  const isWide = useWindowDimensions().width > NARROW;
  return (
    <CompositeTouchableColored
      accessibilityLabel={accessibilityLabel}
      colorRipple={ColorGroup.RIPPLE_ORANGE}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.button, style]}
      testID={testID}
    >
      <View pointerEvents="none" style={[styles.content, isWide && styles.row, { opacity }]}>
        {icon}
        <TextContentDetail color={color} style={styles.title}>
          {title}
        </TextContentDetail>
      </View>
    </CompositeTouchableColored>
  );
};

/**
 * Button and title may both shrink, so a long title wraps instead of pushing its neighbours out of
 * the bar.
 */
const styles = StyleSheet.create({
  button: { marginLeft: Spacing.ElementPaddingHorizontal, flexShrink: 1, justifyContent: 'center' },
  content: {
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    minHeight: 56,
    gap: Spacing.InterElementHorizontalSmall,
  },
  row: { flexDirection: 'row' },
  title: { textAlign: 'center', flexShrink: 1 },
});
