/*
 * Makes texts that can be pressed, by putting a bold text into a touchable. The press, ripple and
 * label go to the touchable, and the remaining text props go to the text; `testID` goes to both. A
 * disabled text turns grey, though a colour in `style` still wins over either.
 */
import { StyleSheet } from 'react-native';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily, FontSize, Spacing } from '@/component/ui/theme/tokens';
import type { PressEventData, PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import type { TextProps } from './Text';
import { TextContentBold } from './texts';

type Props = Omit<TextProps, 'onPress' | 'disabled'> & {
  onPress?: PressHandler;
  eventData?: PressEventData;
  disabled?: boolean;
  colorRipple?: ColorGroup;
  /** One of several below each other: it answers along its whole line, and not beyond. */
  isLine?: boolean;
};

/** An orange text that acts as a link. */
export const TappableTextContent = ({
  accessibilityLabel,
  colorRipple = ColorGroup.RIPPLE_ORANGE,
  disabled = false,
  eventData,
  isLine = false,
  onPress,
  style,
  testID,
  ...rest
}: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    colorRipple={colorRipple}
    disabled={disabled}
    eventData={eventData}
    onPress={onPress}
    testID={testID}
    {...(isLine && { hitSlop: 0 })}
  >
    <TextContentBold
      {...rest}
      color={disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_ORANGE}
      style={[isLine && styles.line, style]}
      testID={testID}
    />
  </Touchable>
);

/**
 * Passes its size as a style, so it beats that of the content text inside; the line height stays
 * that of content text, as `detail` names none.
 */
export const TappableBoldTextContentDetail = ({ style, ...rest }: Props) => (
  <TappableTextContent {...rest} style={[styles.detail, style]} />
);

const styles = StyleSheet.create({
  line: { paddingTop: Spacing.InterListElement },
  detail: { fontSize: FontSize.ContentDetail, fontFamily: FontFamily.Bold },
});
