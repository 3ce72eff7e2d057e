/*
 * Draws checkboxes in two forms: a bare box, and a row with a title in which the box is silent.
 * The row carries the role, the checked state and the label, so that a screen reader meets one
 * control and not two; both get the same press handler. Neither keeps state: a press calls the
 * handler, and the drawing changes when the owner passes a new `isChecked`. The row container and
 * the spoken selection text also serve other controls of this folder.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { ColoredView } from '@/component/ui/container/containers';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import {
  CompositeTouchable,
  type CompositeTouchableProps,
} from '@/component/ui/touchable/CompositeTouchable';
import { pressedByKeys, type PressEventData, type PressHandler } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';
import { CheckedBoxGlyph, EmptyBoxGlyph } from './glyphs';

/**
 * An undefined state reads as unselected.
 */
export const selectionText = (isSelected: boolean | undefined) =>
  t(isSelected ? T.general.accessibility.selected : T.general.accessibility.unselected);

type SimpleCheckboxProps = {
  /** What screen readers call it; only what stands in a larger control has no need of it. */
  title?: string;
  isChecked?: boolean;
  isDisabled?: boolean;
  onSelect?: PressHandler;
  eventData?: PressEventData;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  /** Stands in a row that is pressed and read out as a whole. */
  isSilent?: boolean;
};

/**
 * The tick is a hole in the glyph, so this ground shows through it. Only a disabled box gets a
 * coloured one; an enabled box lets what lies behind it show.
 */
const groundOf = (isChecked?: boolean, isDisabled?: boolean) => {
  if (!isDisabled) return ColorGroup.TRANSPARENT;
  return isChecked ? ColorGroup.TEXT_GRAY_INVERSE : ColorGroup.BORDER_GRAY;
};

/**
 * When not silent it carries the checkbox role, state and title itself, and the props for keyboard
 * presses only while enabled. The other label joins `testID` and state: with `testID` 'box' it is
 * 'box_' and the selected or unselected text.
 */
export const SimpleCheckbox = ({
  title,
  isChecked,
  isDisabled,
  onSelect,
  eventData,
  testID,
  style,
  isSilent,
}: SimpleCheckboxProps) => {
  // Matters for a checked box only; an empty one has the same grey whether disabled or not.
  const checkedFill = isDisabled ? ColorGroup.GRAY_SILVER : ColorGroup.MAIN_GREEN;
  return (
    <View style={[styles.area, style]}>
      <RippleIconButton
        {...(!isSilent && {
          'aria-checked': isChecked ?? false,
          'aria-label': title,
          accessibilityRole: 'checkbox',
          ...(!isDisabled && pressedByKeys),
        })}
        accessibilityLabel={`${testID ?? ''}_${selectionText(isChecked)}`}
        disabled={isDisabled}
        eventData={eventData}
        icon={
          <ColoredView backgroundColor={groundOf(isChecked, isDisabled)}>
            <SvgWrapper
              fill={isChecked ? checkedFill : ColorGroup.SUBTEXT_GRAY}
              Svg={isChecked ? CheckedBoxGlyph : EmptyBoxGlyph}
              testID={isChecked ? 'checked' : 'unchecked'}
            />
          </ColoredView>
        }
        isSilent={isSilent}
        onPress={onSelect}
        rippleColor={isChecked ? ColorGroup.GREEN_OCEAN : ColorGroup.GRAY_NICKEL}
        testID={testID}
      />
    </View>
  );
};

/** A row that is pressed as a whole, like the control in it. */
export const LabeledButtonContainer = ({ style, ...rest }: CompositeTouchableProps) => (
  <CompositeTouchable {...rest} style={[styles.row, style]} />
);

type CheckboxProps = {
  title?: string;
  isChecked?: boolean;
  onPress?: PressHandler;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The label falls back on the title only when none is given, while an empty title draws no text at
 * all.
 */
export const Checkbox = ({ title, isChecked, onPress, ...row }: CheckboxProps) => (
  <LabeledButtonContainer
    {...row}
    accessibilityLabel={row.accessibilityLabel ?? title}
    aria-checked={isChecked ?? false}
    onPress={onPress}
    rippleColor={getColor(useTheme(), ColorGroup.ACTIVE_GREEN)}
    role="checkbox"
  >
    {title ? (
      <TextContent style={styles.title} testID="title">
        {title}
      </TextContent>
    ) : null}
    <SimpleCheckbox isChecked={isChecked} isSilent onSelect={onPress} testID="checkbox" />
  </LabeledButtonContainer>
);

const styles = StyleSheet.create({
  area: {
    width: ElementSize.CheckboxArea,
    height: ElementSize.CheckboxArea,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { flexShrink: 1 },
});
