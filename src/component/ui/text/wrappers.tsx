/*
 * Wraps a text component in one that adjusts its style. Call these wrappers at module level, as
 * each call makes a new component type.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { FontFamily } from '@/component/ui/theme/tokens';
import type { TextProps } from './Text';

/** A text that names only its size gets a line of that same height. */
export const SingleLineText = <P extends TextProps>(TextComponent: ComponentType<P>) => {
  const SingleLine = (props: P) => {
    // Flattening finds the values that win in nested styles; no style at all gives undefined,
    // hence the empty object. A lone `fontSize` of 12 gives line and height 12.
    const { fontSize, lineHeight, height } = StyleSheet.flatten(props.style) ?? {};
    const needsLine = fontSize !== undefined && lineHeight === undefined && height === undefined;
    return (
      <TextComponent
        {...props}
        style={needsLine ? [props.style, { lineHeight: fontSize, height: fontSize }] : props.style}
      />
    );
  };
  return SingleLine;
};

export const ConditionallyBoldText = <P extends TextProps>(TextComponent: ComponentType<P>) => {
  // The family comes last and so overrides one already in `style`.
  const ConditionallyBold = ({ shouldBoldText, ...rest }: P & { shouldBoldText?: boolean }) => {
    const props = rest as unknown as P;
    return (
      <TextComponent
        {...props}
        style={[props.style, { fontFamily: shouldBoldText ? FontFamily.Bold : FontFamily.Regular }]}
      />
    );
  };
  return ConditionallyBold;
};
