/*
 * Draws one option of a single choice, either as a plain row of text and circle or as that row
 * with an image at its end. Where there is room for an image, the outer touchable carries the
 * role, state and label, and the row inside is silent, as the circle is inside the row. The same
 * `onPress` is handed to each of these layers. Nothing here unchecks the other options: the owner
 * does so through their `isChecked`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressHandler } from '@/component/ui/touchable/press';
import { LabeledButtonContainer, selectionText } from './Checkbox';
import { CheckedRadioGlyph, EmptyRadioGlyph } from './glyphs';

type Props = {
  title?: string;
  subtitle?: string;
  isChecked?: boolean;
  onPress?: PressHandler;
  /**
   * Reverses the row by style alone; the text stays first in the tree, and its margin of 8 changes
   * sides to stay between text and circle.
   */
  isTextOnTheRight?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/**
 * The label defaults to the title only when it is undefined. A missing subtitle takes no space,
 * since its text is not drawn at all.
 */
export const RadioButton = ({
  title,
  subtitle,
  isChecked,
  onPress,
  isTextOnTheRight,
  testID,
  accessibilityLabel = title,
  isSilent,
  style,
}: Props & { isSilent?: boolean; style?: StyleProp<ViewStyle> }) => (
  <LabeledButtonContainer
    accessibilityLabel={accessibilityLabel}
    aria-checked={isChecked ?? false}
    isSilent={isSilent}
    onPress={onPress}
    rippleColor={getColor(useTheme(), ColorGroup.ACTIVE_GREEN)}
    role="radio"
    style={[isTextOnTheRight && styles.reversed, style]}
    testID={testID}
  >
    <View style={[styles.text, isTextOnTheRight ? styles.afterRadio : styles.beforeRadio]}>
      <TextContent testID="title">{title}</TextContent>
      {subtitle ? (
        <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="subtitle">
          {subtitle}
        </TextBody>
      ) : null}
    </View>
    <View style={styles.area}>
      <RippleIconButton
        accessibilityLabel={`${testID ?? ''}_${selectionText(isChecked)}`}
        icon={
          <SvgWrapper
            fill={isChecked ? ColorGroup.MAIN_GREEN : ColorGroup.SUBTEXT_GRAY}
            Svg={isChecked ? CheckedRadioGlyph : EmptyRadioGlyph}
            testID={isChecked ? 'selected' : 'unselected'}
          />
        }
        isSilent
        onPress={onPress}
        rippleColor={isChecked ? ColorGroup.GREEN_OCEAN : ColorGroup.GRAY_NICKEL}
        testID="svg_radioButton"
      />
    </View>
  </LabeledButtonContainer>
);

/**
 * The outer touchable takes `testID` and the label, and the inner row gets its own. With the text
 * on the left the inner row fills the free width, which pushes the circle up to the image; with
 * the text on the right it keeps its natural width.
 */
export const RadioButtonWithImage = ({
  rightImage,
  testID,
  accessibilityLabel,
  ...radio
}: Props & { rightImage?: ReactNode }) => (
  <CompositeTouchable
    accessibilityLabel={accessibilityLabel ?? radio.title}
    aria-checked={radio.isChecked ?? false}
    colorRipple={ColorGroup.RIPPLE_GREEN}
    onPress={radio.onPress}
    role="radio"
    style={styles.row}
    testID={testID}
  >
    <RadioButton
      {...radio}
      accessibilityLabel={selectionText(radio.isChecked)}
      isSilent
      style={[styles.padded, !radio.isTextOnTheRight && styles.filling]}
      testID="radio_button"
    />
    {rightImage}
  </CompositeTouchable>
);

const styles = StyleSheet.create({
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1 },
  beforeRadio: { marginRight: 8 },
  afterRadio: { marginLeft: 8 },
  area: {
    width: ElementSize.RadioButtonArea,
    height: ElementSize.RadioButtonArea,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  padded: { paddingVertical: 4, paddingRight: 6 },
  filling: { flex: 1 },
});
