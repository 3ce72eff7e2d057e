/*
 * Draws a raised disc around one icon and sets it in a larger round touch area. The outer
 * Touchable has the size of a button and takes the label, press handler and disabled state; the
 * inner View carries colour, border and shadow. Colours follow the theme at each render, while the
 * shadow is picked once for the platform.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, ColorGroup, getColor, isDark } from '@/component/ui/theme/colors';
import { ElementSize, Elevation } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';

type Props = {
  accessibilityLabel: string;
  /** For buttons that switch something on and off. */
  isOn?: boolean;
  onPress: PressHandler;
  disabled?: boolean;
  testID?: string;
  children: ReactNode;
};

/**
 * Width and height of the visible disc; half of it, 17, as the radius turns the square into a
 * circle.
 */
const DISC = 34;

/** A raised round button for one icon; a gloved thumb may miss the disc a little. */
export const CircleTouchableIconView = ({ isOn, children, ...rest }: Props) => {
  const theme = useTheme();
  // The border is 1 wide in a dark theme, where a black shadow hardly shows, and 0 in a light one.
  const disc = {
    backgroundColor: getColor(theme, ColorGroup.BLACK_WHITE),
    borderColor: getColor(theme, ColorGroup.BORDER_GRAY),
    borderWidth: isDark(theme) ? 1 : 0,
  };
  return (
    <Touchable {...rest} aria-selected={isOn} borderless style={styles.reach}>
      <View style={[styles.disc, shadow, disc]}>{children}</View>
    </Touchable>
  );
};

const shadow: ViewStyle = Platform.select({
  ios: {
    shadowOpacity: 0.2,
    shadowRadius: 3,
    shadowOffset: { width: 0, height: 2 },
    shadowColor: Color.BLACK,
  },
  web: { boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)' },
  default: { elevation: Elevation.Medium },
});

const styles = StyleSheet.create({
  reach: {
    width: ElementSize.ButtonHeight,
    height: ElementSize.ButtonHeight,
    borderRadius: ElementSize.ButtonHeight / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, alignItems: 'center', justifyContent: 'center' },
});
