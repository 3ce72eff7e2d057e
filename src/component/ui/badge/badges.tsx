/*
 * Draws count badges in two sizes, plain or with a thin white border. Frame paints the coloured
 * box and Count the number in it; the exported badges combine the two and hand both the same
 * `size`, so that box and writing match. The number shown and the one spoken by nameWithCount pass
 * through the same cap and formatter, and so agree.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { BaseTextWithColor } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, FontFamily, FontLineHeight, FontSize } from '@/component/ui/theme/tokens';
import { formatThousands } from '@/util/number/format';

export enum BadgeSize {
  Small,
  Medium,
}

/**
 * Larger counts are cut to this before formatting: 250,000 becomes 99,999 and reads "99k".
 */
const MOST_SHOWN = 99_999;

type FrameProps = {
  size?: BadgeSize;
  backgroundColor?: ColorGroup;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
/**
 * `style` goes to the frame, while `testID` sits on the text, so a test can read the number from
 * its children.
 */
type CountProps = { count: number; size?: BadgeSize; style?: StyleProp<ViewStyle>; testID?: string };

/** What a screen reader says of an element with a badge. */
export const nameWithCount = (name: string, count = 0) =>
  count > 0 ? `${name}, ${formatThousands(Math.min(count, MOST_SHOWN))}` : name;

const Frame = ({
  size = BadgeSize.Small,
  backgroundColor = ColorGroup.ERROR_RED,
  style,
  children,
}: FrameProps) => (
  <ColoredView backgroundColor={backgroundColor} style={[styles.frame, frames[size], style]}>
    {children}
  </ColoredView>
);

/**
 * Zero is drawn like other numbers. Whether a badge appears at all is up to the caller, as
 * ListDetailItem does by testing its count first.
 */
const Count = ({ count, size = BadgeSize.Small, testID }: CountProps) => (
  <BaseTextWithColor color={ColorGroup.PALE_WRITING} style={[styles.count, counts[size]]} testID={testID}>
    {formatThousands(Math.min(count, MOST_SHOWN))}
  </BaseTextWithColor>
);

export const BorderedBadge = ({ style, ...rest }: FrameProps) => (
  <Frame {...rest} style={[styles.bordered, style]} />
);

export const BadgeWithCount = ({ style, ...rest }: CountProps) => (
  <Frame size={rest.size} style={style}>
    <Count {...rest} />
  </Frame>
);

export const BorderedBadgeWithCount = ({ style, ...rest }: CountProps) => (
  <BorderedBadge size={rest.size} style={style}>
    <Count {...rest} />
  </BorderedBadge>
);

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  bordered: { borderWidth: 0.5, borderStyle: 'solid', borderColor: Color.WHITE },
  count: { textAlign: 'center' },
});

/**
 * The width is only a minimum, so a longer text widens the badge while a single digit keeps its
 * shape.
 */
const frames: Record<BadgeSize, ViewStyle> = {
  [BadgeSize.Small]: { height: ElementSize.TextIcon, minWidth: 20, borderRadius: 15 },
  [BadgeSize.Medium]: { height: ElementSize.Icon, minWidth: 30, borderRadius: 17 },
};

const counts: Record<BadgeSize, TextStyle> = {
  [BadgeSize.Small]: {
    fontFamily: FontFamily.Bold,
    fontSize: FontSize.Caption,
    lineHeight: FontLineHeight.Caption,
    height: FontLineHeight.Caption,
  },
  [BadgeSize.Medium]: { fontFamily: FontFamily.Regular, fontSize: FontSize.Body },
};
