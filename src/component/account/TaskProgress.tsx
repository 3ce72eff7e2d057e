/*
 * Draws a card that shows a count such as 3/5 beside a title and a bar filled to the same share.
 * The card divides the two numbers and hands the quotient to the bar, which turns it into a width
 * in percent. The bar can also be used by itself, with separate styles for the track and the
 * filled part. Without a press handler the card is a plain display: disabled and without its
 * caret.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { HeaderBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import type { PressHandler } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';

type BarProps = {
  /** 0 to 1. */
  progress: number;
  /**
   * For the filled part. A width given here has no effect, because the computed one follows it.
   */
  barStyle?: StyleProp<ViewStyle>;
  /**
   * For the track behind; it follows the shared bar style, so a height given here changes the
   * track alone.
   */
  containerBarStyle?: StyleProp<ViewStyle>;
};

/**
 * The fraction is clamped before it becomes a width: 0.4 gives 40%, 1.5 stops at 100% and -0.2 at
 * 0%.
 */
export const ProgressBar = ({ progress, barStyle, containerBarStyle }: BarProps) => (
  <ColoredView
    backgroundColor={ColorGroup.BORDER_GRAY}
    style={[styles.bar, containerBarStyle]}
    testID="background"
  >
    <ColoredView
      backgroundColor={ColorGroup.MAIN_GREEN}
      style={[styles.bar, barStyle, { width: `${Math.min(Math.max(progress, 0), 1) * 100}%` }]}
      testID="completed"
    />
  </ColoredView>
);

type Props = {
  numberStepsCompleted: number;
  numberStepsTotal: number;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** How many of his tasks the user has done. */
export const VerificationPointsProgressBar = ({
  numberStepsCompleted,
  numberStepsTotal,
  onPress,
  style,
  testID = 'touchable',
}: Props) => {
  const title = t(T.verificationPoints.progressBarTitle);
  // Shown as given, without clamping: 6 of 5 reads "6/5" while the bar stops at full. With a total
  // of 0 the bar gets 0, since dividing 0 by 0 would give NaN and no usable width.
  const count = `${numberStepsCompleted}/${numberStepsTotal}`;
  return (
    <ColoredSurface style={[styles.card, style]}>
      <CompositeTouchable
        accessibilityLabel={`${title} ${count}`}
        disabled={!onPress}
        onPress={onPress}
        style={styles.row}
        testID={testID}
      >
        <HeaderBold testID="completions_count">{count}</HeaderBold>
        <View style={styles.column} testID="content_container">
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="title">
            {title}
          </TextContentDetail>
          <ProgressBar progress={numberStepsTotal ? numberStepsCompleted / numberStepsTotal : 0} />
        </View>
        {onPress && <SvgWrapper Svg={RightCaretIcon} stroke={ColorGroup.SUBTEXT_GRAY} />}
      </CompositeTouchable>
    </ColoredSurface>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', height: ElementSize.ProgressBarHeight, borderRadius: BorderRadius.ProgressBar },
  card: { borderRadius: BorderRadius.ToolButton, elevation: 2, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    gap: Spacing.InterSection,
    paddingHorizontal: Spacing.ScreenSide,
  },
  column: { flex: 1, gap: Spacing.InterElementVertical },
});
