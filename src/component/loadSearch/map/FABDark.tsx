/*
 * Provides a round icon button with a shadow for use over a map. It draws its own background from
 * the current theme, and the caller supplies icon, label, handler and position.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ToolContainerShadowStyle } from '@/component/ui/layout/wrappers';
import { Color, ColorGroup, isDark } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';

type Props = {
  Icon: Drawing;
  /**
   * Without it the icon gets no stroke color from here.
   */
  iconColor?: ColorGroup;
  accessibilityLabel: string;
  onPress: PressHandler;
  style?: ViewStyle;
  testID?: string;
};

/** A round button that stays light over a map. */
export const FABDark = ({ Icon, iconColor, style, ...rest }: Props) => {
  // The dark theme gets a gray background, any other theme a white one.
  const backgroundColor = isDark(useTheme()) ? Color.GRAY_STEEL : Color.WHITE;
  // The caller's style comes last, so it can place the button absolutely or override the
  // background.
  return (
    <Touchable {...rest} style={[styles.button, ToolContainerShadowStyle, { backgroundColor }, style]}>
      <SvgWrapper height={ElementSize.Icon} stroke={iconColor} Svg={Icon} width={ElementSize.Icon} />
    </Touchable>
  );
};

/**
 * Half the side length as radius makes the square a circle, so the two must change together.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ElementSize.IconButtonSize,
    height: ElementSize.IconButtonSize,
    borderRadius: ElementSize.IconButtonSize / 2,
  },
});
