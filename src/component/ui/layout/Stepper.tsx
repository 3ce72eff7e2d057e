/*
 * Draws a vertical list of steps, each with a circle on a connecting line at the left and a title,
 * check box and content at the right. BaseStepper has stepFlags work out where each row stands
 * against the selected one, and Step derives its colours, sizes and enabled state from those
 * flags. No progress is kept here: a tapped check box leads to the row's own callback, and the
 * steps move on when the parent passes a new selectedProgress.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { SimpleCheckbox } from '@/component/ui/selection/Checkbox';
import { TextBody, TextContentBold } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, Opacity, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { LeftColumn, RightColumn, StepContentRow } from './stepContents';
import { type StepFlags, stepFlags, type StepperRow } from './stepperRows';

type CheckedProps = { testID?: string; color?: ColorGroup };

export const CircleChecked = ({ testID, color = ColorGroup.MAIN_GREEN }: CheckedProps) => (
  <ColoredBorder backgroundColor={color} borderColor={color} style={styles.checked} testID={testID}>
    <ColoredView backgroundColor={color} style={styles.dot} />
  </ColoredBorder>
);

export const CircleUnchecked = (props: ViewProps & { borderColor: ColorGroup }) => (
  <ColoredBorder {...props} style={styles.unchecked} />
);

export const CircleLineContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.circleLine, style]} />
);

/**
 * The colour is put after the caller's style, so style can set size and opacity but not the
 * colour.
 */
export const GreenLineView = ({ isFuture, style }: { isFuture?: boolean; style?: ViewProps['style'] }) => {
  const role = isFuture ? ColorGroup.DETAIL_GREEN : ColorGroup.MAIN_GREEN;
  return <View style={[style, { backgroundColor: getColor(useTheme(), role) }]} />;
};

const DashedLine = () => (
  <View style={styles.separator}>
    <Svg height={2} width="100%">
      <Line
        stroke={Color.GRAY_PAPER}
        strokeDasharray="4 4"
        strokeOpacity={useDarkMode() ? 0.25 : 1}
        strokeWidth={2}
        x1="0"
        x2="100%"
        y1="1"
        y2="1"
      />
    </Svg>
  </View>
);

const Step = ({ row, flags }: { row: StepperRow; flags: StepFlags }) => {
  const { title, subTitle, onPressCheck, renderContent, testID } = row;
  // The line between two steps is drawn in two parts, one below the upper circle and one above the
  // lower. The first is MAIN_GREEN when its step is past, the second when its step is not future,
  // so both agree: with index 1 selected, the line from 0 to 1 is MAIN_GREEN and the one from 1 to
  // 2 is DETAIL_GREEN.
  const { isFirst, isLast, isPast, isCurrent, isFuture, isChecked, isCheckable } = flags;
  // A dot of 8 with padding and border of 2 on each side needs 16, against 12 for an open circle.
  // With ElementSize.TextIcon at 16, both centres fall at 29 across (21 + 8 and 23 + 6) and 30
  // down (22 + 8 and 24 + 6). Change the paired margins, heights and paddings together.
  return (
    <View style={styles.row} testID={testID}>
      <CircleLineContainer style={{ marginLeft: isCurrent ? 21 : 23 }}>
        <GreenLineView
          isFuture={isFuture}
          style={{
            width: 2,
            height: isCurrent ? 22 : 24,
            opacity: isFirst ? Opacity.blocked : Opacity.clear,
          }}
        />
        {isCurrent ? (
          <CircleChecked testID="circle_checked" />
        ) : (
          <CircleUnchecked
            borderColor={isPast ? ColorGroup.MAIN_GREEN : ColorGroup.DETAIL_GREEN}
            testID="circle_unchecked"
          />
        )}
        {!isLast && <GreenLineView isFuture={!isPast} style={styles.bottomLine} />}
      </CircleLineContainer>
      <View style={[styles.content, { paddingLeft: isCurrent ? 9 : 11 }]}>
        <View style={styles.header}>
          <LeftColumn style={{ paddingTop: onPressCheck ? 0 : 4 }}>
            <TextContentBold testID="title">{title}</TextContentBold>
          </LeftColumn>
          {onPressCheck && (
            <RightColumn>
              <SimpleCheckbox
                isChecked={isChecked}
                isDisabled={!isCheckable}
                onSelect={onPressCheck}
                testID="checkbox"
                title={title}
              />
            </RightColumn>
          )}
        </View>
        {subTitle ? (
          <StepContentRow>
            <LeftColumn>
              <TextBody color={ColorGroup.SUBTEXT_GRAY} testID="subTitle">
                {subTitle}
              </TextBody>
            </LeftColumn>
          </StepContentRow>
        ) : null}
        {renderContent?.({ isDisabled: !isChecked })}
        {!isLast && <DashedLine />}
      </View>
    </View>
  );
};

type Props = { data: readonly StepperRow[]; selectedProgress?: string };

/** A column of steps: what is done, what is on, what is to come. */
export const BaseStepper = ({ data, selectedProgress }: Props) => {
  const flags = stepFlags(data, selectedProgress);
  return (
    <View style={styles.stepper}>
      {data.map((row, index) => {
        // stepFlags returns one entry per row in the same order, so the index links them. The row
        // keys must differ, as they also become React keys.
        const own = flags[index];
        return own && <Step flags={own} key={`statusRow_${row.key}`} row={row} />;
      })}
    </View>
  );
};

/**
 * bottomLine stretches over the rest of the row's height, so it reaches the next row however tall
 * the content is.
 */
const styles = StyleSheet.create({
  stepper: { paddingBottom: Spacing.InterListElement },
  row: { flexDirection: 'row', paddingRight: Spacing.ScreenSide, width: '100%' },
  circleLine: { alignItems: 'center' },
  checked: {
    width: ElementSize.TextIcon,
    height: ElementSize.TextIcon,
    borderRadius: 8,
    borderWidth: 2,
    padding: 2,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  unchecked: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
  bottomLine: { flex: 1, width: 2 },
  content: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', marginTop: 14 },
  separator: { marginRight: 10 },
});
