/*
 * Wraps the helper line of React Native Paper with the app's font and line height, and adds a
 * variant whose colours follow the app's theme. That variant only builds a Paper theme and leaves
 * the drawing to `HelperText`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { HelperText as KitHelperText, MD2LightTheme } from 'react-native-paper';
import { ColorGroup, getColor, getTextColor } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';

/**
 * Font scaling is not among the props a caller may pass, so the multiplier of 1 set below holds.
 */
type Props = Pick<
  ComponentProps<typeof KitHelperText>,
  'type' | 'style' | 'testID' | 'accessibilityLabel' | 'children' | 'theme'
>;

/** The small line under a field. A long message takes as many lines as it needs. */
export const HelperText = ({ style, ...rest }: Props) => (
  <KitHelperText maxFontSizeMultiplier={1} {...rest} style={[styles.line, style]} />
);

/**
 * Not tied to a dark theme: both colours are looked up for the current one. The built theme comes
 * after the props, so a `theme` passed in is overridden.
 */
export const HelperTextDark = (props: Props) => {
  const theme = useTheme();
  const colors = {
    ...MD2LightTheme.colors,
    error: getTextColor(theme, ColorGroup.ERROR_RED),
    text: getColor(theme, ColorGroup.TEXT_GRAY),
  };
  return <HelperText {...props} theme={{ ...MD2LightTheme, colors }} />;
};

const styles = StyleSheet.create({
  line: { minHeight: 20, lineHeight: 12, fontFamily: FontFamily.Regular },
});
