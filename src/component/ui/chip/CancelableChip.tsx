/*
 * Builds one text from the label props and uses it three times: as the visible title, as the
 * chip's accessibility label and, after the word for removing, as the label of the delete button.
 * The chip and the button inside it are separate press targets with their own handlers. Neither
 * handler changes what is drawn here; the chip stays until its parent stops rendering it.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { RemoveChipIcon } from '@/component/ui/icon/searches';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressHandler } from '@/component/ui/touchable/press';
import { rippleInside } from '@/component/ui/touchable/surfaceProps';
import { T, t } from '@/i18n/t';

/**
 * Passing `items` also switches on the width limits of chip and title, so a long list is cut off
 * instead of stretching the chip.
 */
type Label = { title: string; items?: readonly string[]; range?: string; unit?: string };

/**
 * A non-empty range takes the place of the joined items, but counts only when items are given.
 * Title "Size", items "1" and "2" and unit "ha" give "Size: 1, 2 ha"; with range "1-2" it is
 * "Size: 1-2 ha".
 */
const cancelableChipLabel = ({ title, items, range, unit = '' }: Label) =>
  items ? `${title}: ${range || items.join(', ')} ${unit}` : title;

type Props = Label & {
  testID?: string;
  onPress?: PressHandler;
  onDelete?: PressHandler;
  style?: StyleProp<ViewStyle>;
};

/** One active filter, with a button that removes it. */
export const CancelableChip = ({ testID, onPress, onDelete, style, ...label }: Props) => {
  const theme = useTheme();
  const text = cancelableChipLabel(label);
  // Depends on the theme and so cannot live in the style sheet. It is merged before the caller's
  // style, which may replace both colours.
  const colors = {
    borderColor: getColor(theme, ColorGroup.BORDER_GRAY),
    backgroundColor: getColor(theme, ColorGroup.BANNER_RED),
  };
  return (
    <CompositeTouchable
      accessibilityLabel={text}
      colorRipple={ColorGroup.TEXT_GRAY}
      onPress={onPress}
      style={[styles.chip, colors, label.items && styles.limitedChip, style]}
      testID={testID}
    >
      <TextBody numberOfLines={1} style={[styles.title, label.items && styles.limitedTitle]} testID="title">
        {text}
      </TextBody>
      <Pressable
        accessibilityLabel={`${t(T.common.remove)} ${text}`}
        accessibilityRole="button"
        hitSlop={10}
        onPress={onDelete}
        testID="delete"
      >
        <SvgWrapper fill={ColorGroup.GRAY_BACKGROUND} stroke={ColorGroup.TEXT_GRAY} Svg={RemoveChipIcon} />
      </Pressable>
    </CompositeTouchable>
  );
};

/**
 * The radius of 15 is half the height of 30, which makes the ends round; change the two together.
 * The title may shrink, so a long one gives way to the delete button.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    paddingLeft: 12,
    paddingRight: 6,
    borderWidth: 1,
    borderRadius: 15,
    ...rippleInside,
  },
  limitedChip: { maxWidth: ElementSize.FilterChipMaxWidth },
  title: { marginRight: 8, flexShrink: 1 },
  limitedTitle: { maxWidth: 130 },
});
