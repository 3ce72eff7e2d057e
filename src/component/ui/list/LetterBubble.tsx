/*
 * Draws a letter in bold, pale writing at the centre of a coloured circle. The size gives width
 * and height, and half of it the corner radius: 48 has a radius of 24. Both style props come after
 * the computed values and can override them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { BaseTextWithColor } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';

/**
 * The values go into the layout as they are, so a plain number does as well.
 */
export enum LetterBubbleSize {
  ExtraLarge = 48,
  Large = 30,
  Medium = 20,
}

type Props = {
  letter: string;
  /** Its diameter. */
  size: LetterBubbleSize | number;
  /**
   * Sets the line height too, at 1.416 times the font size: 20 gives 28.32.
   */
  fontSize: number;
  backgroundColor?: ColorGroup;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** Stands for a company or a person that has no picture. */
export const LetterBubble = ({
  letter,
  size,
  fontSize,
  backgroundColor = ColorGroup.MAIN_ORANGE,
  style,
  textStyle,
  testID,
}: Props) => (
  <ColoredView
    backgroundColor={backgroundColor}
    style={[
      { width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' },
      style,
    ]}
  >
    <BaseTextWithColor
      color={ColorGroup.PALE_WRITING}
      style={[{ fontFamily: FontFamily.Bold, fontSize, lineHeight: fontSize * 1.416 }, textStyle]}
      testID={testID}
    >
      {letter}
    </BaseTextWithColor>
  </ColoredView>
);
