/*
 * Draws the past year's low, average and high rates as a chart with a legend on top. The history
 * comes from useRateCheckHistory, and the selected x value is the one piece of local state. A
 * touch sets it, ratesAt turns it into a month with its rates, and both the legend and the spoken
 * value show the result. Without a usable touch, the figures of the current rate check take their
 * place.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type ChartSeries, LineChart } from '@/component/ui/chart/LineChart';
import { ColoredView } from '@/component/ui/container/containers';
import { TextBody, TextBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { displayCurrency } from '@/util/number/currency';
import { formatMonthTicks, monthRange, ratesAt, type ShownRates } from '@/util/rateCheck/chart';
import { formatDollarsPerMile } from '@/util/rateCheck/money';
import type { RateCheckHistoryData, RateCheckResult, RatePoint } from '@/util/rateCheck/types';
import { useRateCheckHistory } from './useRateCheckHistory';

const { low, average, high } = T.rateCheck.details;

/**
 * The names are also the keys of the rates, and as const keeps them literal so that rates[name]
 * type-checks. The order is that of the legend and of the spoken text.
 */
const columns = [
  ['low', low, ColorGroup.SUBTEXT_GRAY],
  ['average', average, ColorGroup.MAIN_GREEN],
  ['high', high, ColorGroup.TEXT_GRAY],
] as const;

/**
 * Used for the legend and the accessibility value, so both name the month alike.
 */
const titleOf = (month: number) =>
  t(T.common.rateCheck.legendTitle, { month: formatMonthTicks(month, true) });

/**
 * The legend lies over the chart; pointerEvents "none" lets touches pass through to it.
 */
const Legend = ({ month, ...rates }: ShownRates & { month: number }) => (
  <ColoredView
    backgroundColor={ColorGroup.BACKGROUND}
    pointerEvents="none"
    style={styles.legend}
    testID="legend"
  >
    <TextBodyBold color={ColorGroup.SUBTEXT_GRAY}>{titleOf(month)}</TextBodyBold>
    <View style={styles.rates}>
      {columns.map(([name, label, color]) => (
        <View key={name}>
          <TextBody color={color}>{`${t(label)}:`}</TextBody>
          <TextBodyBold color={color} testID={`legend_${name}`}>
            {formatDollarsPerMile(rates[name])}
          </TextBodyBold>
        </View>
      ))}
    </View>
  </ColoredView>
);

/**
 * Turns dates into x and rates into y, so a value selected on the chart is a date of these points.
 * No data gives no series, and the chart has its emptyText.
 */
const seriesOf = (data: RateCheckHistoryData | undefined): ChartSeries[] => {
  if (!data) return [];
  const line = (key: string, color: ColorGroup, points: readonly RatePoint[]) => ({
    key,
    color,
    points: points.map(({ date: x, rate: y }) => ({ x, y })),
  });
  return [
    line('high', ColorGroup.TEXT_GRAY, data.ratePerMileMaxData),
    line('low', ColorGroup.SUBTEXT_GRAY, data.ratePerMileMinData),
    line('average', ColorGroup.MAIN_GREEN, data.averageRatePerMileData),
  ];
};

/** Room for the legend above the highest rate. */
const HEADROOM = 2;
/**
 * Stands in for lines that have not arrived, so the code below can map over points without a
 * check.
 */
const NO_POINTS: readonly RatePoint[] = [];

type Props = { rateCheck: RateCheckResult; rateCheckID: string; loadID?: string };

/** The rates of the past year; a touch tells those of one month. */
export const RateCheckHistory = ({ rateCheck, rateCheckID, loadID }: Props) => {
  const history = useRateCheckHistory(rateCheckID, rateCheck, loadID);
  const windowWidth = useWindowDimensions().width;
  // An x value of the chart, not an index into the points.
  const [touched, setTouched] = useState<number>();
  // Fits the window less a margin on both sides, but never exceeds the readable width on large
  // screens. The height follows from it: a width of 350 gives 280.
  const width = Math.min(windowWidth - 2 * Spacing.ScreenSide, ElementSize.ReadableWidth);

  const data = history?.data;
  const points = data?.averageRatePerMileData ?? NO_POINTS;
  // A null month becomes undefined, the one value that the tests below treat as no month.
  const current: ShownRates = {
    month: rateCheck.month ?? undefined,
    low: rateCheck.ratePerMileMin,
    average: rateCheck.avgRatePerMile,
    high: rateCheck.ratePerMileMax,
  };
  // The same three lines as in the chart, keyed by name so that ratesAt can look up each rate at
  // the touched date.
  const lines = {
    average: points,
    high: data?.ratePerMileMaxData ?? NO_POINTS,
    low: data?.ratePerMileMinData ?? NO_POINTS,
  };
  // Compared with undefined because 0 would be a valid x value. If ratesAt finds nothing for the
  // touch, the current rates are used as well.
  const { month, ...rates } = (touched !== undefined && ratesAt(touched, lines)) || current;
  const spoken = columns.map(([name, label]) => `${t(label)} ${formatDollarsPerMile(rates[name])}`);
  // Without a month both the legend and the spoken value are left out. The top of the scale is the
  // highest rate plus the headroom: 3.10 gives 5.10, and no data gives 2.
  return (
    <View style={styles.container} testID="rate_history">
      <LineChart
        accessibilityLabel={t(T.rateCheck.title)}
        accessibilityValue={month === undefined ? undefined : [titleOf(month), ...spoken].join(', ')}
        emptyText={t(history?.isLoading ? T.common.loading : T.common.noData)}
        formatX={formatMonthTicks}
        formatY={displayCurrency}
        height={0.8 * width}
        onSelect={setTouched}
        selected={touched}
        series={seriesOf(data)}
        testID="rate_chart"
        width={width}
        xRange={monthRange(points)}
        xTicks={points.map(({ date }) => date)}
        yMax={(data?.maxRatePerMile ?? 0) + HEADROOM}
      />
      {month !== undefined && <Legend {...rates} month={month} />}
    </View>
  );
};

/**
 * Absolute placement takes the legend out of the layout, so the chart does not move when it
 * appears.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'center', marginTop: Spacing.InterElementVertical },
  legend: { position: 'absolute', top: 10, left: 50, opacity: 0.8, paddingHorizontal: 4 },
  rates: { flexDirection: 'row', gap: Spacing.InterSection },
});
