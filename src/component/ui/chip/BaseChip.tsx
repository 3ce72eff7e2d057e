/*
 * Draws the pressable pill that other chips build on, and a bare icon button for sorting. In the
 * pill, the frame carries margin, rounding and the caller's container style, the touchable fills
 * it and takes the press, and the innermost view centres an icon or the title. No selection is
 * stored here: the owner passes `selected` and changes it in answer to `onSelected`, so a press
 * alone does not alter the look.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SortHighLowIcon, SortLowHighIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ChipText } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { PressHandler } from '@/component/ui/touchable/press';
import { rippleInside } from '@/component/ui/touchable/surfaceProps';
import { Touchable } from '@/component/ui/touchable/Touchable';

export type BaseChipProps = {
  testID?: string;
  title: string;
  selected?: boolean;
  /** For groups with one choice: pressing what is chosen does nothing. */
  shouldDisableIfSelected?: boolean;
  onSelected?: PressHandler;
  /**
   * Colour and size reach only the title text, so they do nothing when an icon is given.
   */
  textColor?: string;
  fontSize?: number;
  /**
   * Replaces the title on screen. Null or undefined falls back to the title, which stays the
   * accessibility label either way.
   */
  icon?: ReactNode;
  /**
   * Merged after the frame's own style, so it can replace the margin and radius there; the
   * touchable inside keeps its own radius.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

export const BaseChip = ({
  testID,
  title,
  selected = false,
  shouldDisableIfSelected = false,
  onSelected,
  textColor,
  fontSize,
  icon,
  containerStyle,
}: BaseChipProps) => {
  // Only feeds the test ids: a selected chip has `button_ripple_selected` and `button_selected`,
  // so a lookup by id must know the state.
  const state = selected ? 'selected' : 'unselected';
  return (
    <View style={[styles.frame, containerStyle]} testID={testID}>
      <Touchable
        accessibilityLabel={title}
        aria-selected={selected}
        borderless
        colorRipple={ColorGroup.RIPPLE_GREEN}
        disabled={shouldDisableIfSelected && selected}
        onPress={onSelected}
        style={styles.touchable}
        testID={`button_ripple_${state}`}
      >
        <View style={styles.content} testID={`button_${state}`}>
          {icon ?? (
            <ChipText numberOfLines={1} style={{ color: textColor, fontSize }} testID="title">
              {title}
            </ChipText>
          )}
        </View>
      </Touchable>
    </View>
  );
};

type SortProps = {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  onSelected?: PressHandler;
  shouldDisplaySortHigh?: boolean;
  accessibilityLabel?: string;
};

/**
 * An icon has no text to read out, so `accessibilityLabel` is what names this button. Without
 * `shouldDisplaySortHigh` the low-to-high icon is drawn.
 */
export const SortHighLowBaseChip = ({ onSelected, shouldDisplaySortHigh, ...rest }: SortProps) => (
  <Touchable {...rest} onPress={onSelected}>
    <SvgWrapper
      height={ElementSize.Icon}
      stroke={ColorGroup.TEXT_GRAY}
      Svg={shouldDisplaySortHigh ? SortHighLowIcon : SortLowHighIcon}
      width={ElementSize.Icon}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  frame: {
    borderRadius: BorderRadius.ChoiceChip,
    marginRight: Spacing.InterElementHorizontal,
  },
  touchable: { flex: 1, justifyContent: 'center', borderRadius: BorderRadius.ChoiceChip, ...rippleInside },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
});
