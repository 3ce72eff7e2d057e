/*
 * Lays a button across the full width of a padded, shadowed strip. The plain button fills the
 * container, and the keyboard-dismissing one wraps the plain one, changing nothing but the press
 * handler.
 */
import type { ComponentProps } from 'react';
import { type GestureResponderEvent, Keyboard, StyleSheet } from 'react-native';
import { ColoredSurface } from '@/component/ui/container/containers';
import { Color } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Button, type ButtonProps } from './Button';

export const FullWidthButtonContainer = ({ style, ...rest }: ComponentProps<typeof ColoredSurface>) => (
  <ColoredSurface {...rest} style={[styles.footer, style]} />
);

/**
 * The caller's props come last, so a style given there replaces the default of the same name
 * instead of merging with it.
 */
export const FullWidthButton = (props: ButtonProps) => (
  <FullWidthButtonContainer>
    <Button
      buttonStyle={styles.label}
      containerStyle={styles.wide}
      contentStyle={styles.content}
      {...props}
    />
  </FullWidthButtonContainer>
);

export const KeyboardDismissingFullWidthButton = ({ onPress, ...rest }: ButtonProps) => {
  const press = (event: GestureResponderEvent) => {
    // The keyboard goes first, so it is already told to close when the caller's handler navigates
    // or opens something.
    Keyboard.dismiss();
    onPress?.(event);
  };
  return <FullWidthButton {...rest} onPress={press} />;
};

/**
 * Padding counts within the height, so the button is left FooterHeight minus one
 * InterElementVertical.
 */
const styles = StyleSheet.create({
  footer: {
    width: '100%',
    height: ElementSize.FooterHeight + Spacing.InterElementVertical,
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
    alignItems: 'center',
    justifyContent: 'center',
    shadowColor: Color.BLACK,
    shadowOpacity: 0.1,
    shadowRadius: 18,
    elevation: 4,
  },
  wide: { width: '100%' },
  label: { flex: 1, width: '100%', height: 'auto' },
  content: {
    flexDirection: 'row',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
});
