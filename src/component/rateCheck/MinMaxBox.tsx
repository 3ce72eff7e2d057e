/*
 * Shows the low, average and high rate per mile as three columns in one bordered row, with a caret
 * between neighbours. MinMaxBox is stateless: it passes each rate to a Column, which formats it
 * and places it under its title.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredTextBorder } from '@/component/ui/container/containers';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDollarsPerMile } from '@/util/rateCheck/money';

/**
 * These are text keys; t translates them at render.
 */
const { low, average, high } = T.rateCheck.details;

/**
 * The rate may be missing. It goes to formatDollarsPerMile as it is, so the column keeps its place
 * in the row.
 */
type ColumnProps = { title: string; rate?: number; color: ColorGroup; testID: string };

const Column = ({ title, rate, color, testID }: ColumnProps) => (
  <View style={styles.column}>
    <TextBody color={ColorGroup.SUBTEXT_GRAY} style={styles.line}>
      {title}
    </TextBody>
    <TextContentDetailBold color={color} style={styles.line} testID={testID}>
      {formatDollarsPerMile(rate)}
    </TextContentDetailBold>
  </View>
);

/**
 * A small caret that leads the eye from the lower rate to the higher one.
 */
const Step = () => (
  <SvgWrapper height={10} stroke={ColorGroup.SUBTEXT_GRAY} Svg={RightCaretIcon} width={10} />
);

/**
 * The values are neither sorted nor checked here; the caller must pass them in the right roles.
 */
type Props = { min?: number; avg?: number; max?: number };

export const MinMaxBox = ({ min, avg, max }: Props) => (
  <ColoredTextBorder backgroundColor={ColorGroup.BLACK_WHITE} style={styles.box} testID="low_average_high">
    <Column color={ColorGroup.SUBTEXT_GRAY} rate={min} testID="low_rate" title={t(low)} />
    <Step />
    <Column color={ColorGroup.MAIN_GREEN} rate={avg} testID="avg_rate" title={t(average)} />
    <Step />
    <Column color={ColorGroup.TEXT_GRAY} rate={max} testID="high_rate" title={t(high)} />
  </ColoredTextBorder>
);

/**
 * The box has a fixed height, so the shared line height of 18 matters: two lines take 36 in each
 * column.
 */
const styles = StyleSheet.create({
  box: {
    height: ElementSize.ButtonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
  },
  column: { alignItems: 'center' },
  line: { lineHeight: 18 },
});
