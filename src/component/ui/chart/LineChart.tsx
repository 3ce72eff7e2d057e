/*
 * Draws line series over a shared horizontal axis and lets the user pick a point. Scales turn
 * values into places in the drawing, and one of them turns a touch back into a value. Touch,
 * mouse, arrow keys and screen reader actions all end in one function, which reports the nearest
 * or neighbouring x through onSelect. The selection itself is held by the caller and comes back as
 * a prop to move the marker.
 */
import { useEffect, useState } from 'react';
import {
  type AccessibilityActionEvent,
  Animated,
  type GestureResponderEvent,
  StyleSheet,
  View,
} from 'react-native';
import Svg, { Circle, G, Line, Polyline, Text as SvgText } from 'react-native-svg';
import { TextTitle } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { FontFamily } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { nearest, type Range, roundTicks, scaleOf } from './scale';

type ChartPoint = { x: number; y: number };

/**
 * Points are joined in the order given. Within a series no x may occur twice, because each circle
 * uses its horizontal place as its React key.
 */
export type ChartSeries = { key: string; color: ColorGroup; points: readonly ChartPoint[] };

type Props = {
  width: number;
  height: number;
  /** Drawn in this order. */
  series: readonly ChartSeries[];
  /**
   * Ends of the horizontal axis. Nothing is clamped, so a point outside lands beyond the axis.
   */
  xRange: Range;
  /** The vertical axis begins at 0. */
  yMax: number;
  /**
   * Chosen by the caller, whereas the ticks of the vertical axis are worked out from yMax.
   */
  xTicks: readonly number[];
  formatX: (x: number) => string;
  formatY: (y: number) => string;
  /** Stands in the middle while there is no series. */
  emptyText: string;
  /** The point that the marker stands at; at the right edge when left out. */
  selected?: number;
  /** A touch, the mouse, an arrow key or a screen reader has picked the nearest point. */
  onSelect: (x: number) => void;
  accessibilityLabel: string;
  /** What is said of the selected point. */
  accessibilityValue?: string;
  testID?: string;
};

/**
 * Room for the labels: values at the left, tilted ones below. A chart 320 wide has its right edge
 * at 300.
 */
const PADDING = { top: 30, bottom: 30, left: 50, right: 20 };
const DRAWING_MS = 500;

/**
 * A place in the drawing, in contrast to ChartPoint, which holds values.
 */
type Place = readonly [x: number, y: number];

const lengthOf = (places: readonly Place[]) =>
  places.reduce((length, [x, y], index) => {
    // The first point has none before it and is compared with itself, adding 0. For (0,0), (3,4),
    // (3,10) the sum is 5 + 6 = 11.
    const [fromX, fromY] = places[index - 1] ?? [x, y];
    return length + Math.hypot(x - fromX, y - fromY);
  }, 0);

/** Draws itself from the first point to the last. */
const SeriesLine = ({ places, color }: { places: readonly Place[]; color: string }) => {
  // The share of the line still hidden: 1 at the start, 0 when it is fully drawn.
  const [left, setLeft] = useState(1);
  // Runs once per mount. The chart puts the number of points into the key of a line, so a changed
  // count mounts it anew and draws it again, while new values in the same number move at once. The
  // value is read by a listener and set as state, hence no native driver.
  useEffect(() => {
    const share = new Animated.Value(1);
    share.addListener(({ value }) => setLeft(value));
    const drawing = Animated.timing(share, { toValue: 0, duration: DRAWING_MS, useNativeDriver: false });
    drawing.start();
    // Keeps the listener from setting state after the line has gone.
    return () => drawing.stop();
  }, []);
  // One dash and one gap, each as long as the whole line, are shifted along it. A line of 11 gets
  // 12: at a share of 1 the gap covers everything, at 0.5 the first 6 show, at 0 the dash covers
  // it all. The extra 1 leaves a margin for rounding.
  const length = Math.ceil(lengthOf(places)) + 1;
  return (
    <G>
      <Polyline
        fill="none"
        points={places.map(place => place.join()).join(' ')}
        stroke={color}
        strokeDasharray={[length, length]}
        strokeDashoffset={left * length}
        strokeWidth={1.5}
      />
      {places.map(([x, y]) => (
        <Circle cx={x} cy={y} fill={color} key={x} r={2} />
      ))}
    </G>
  );
};

/** A few lines over one axis; a touch picks a point. */
export const LineChart = ({
  width,
  height,
  series,
  xRange,
  yMax,
  xTicks,
  formatX,
  formatY,
  emptyText,
  selected,
  onSelect,
  accessibilityLabel,
  accessibilityValue,
  testID = 'chart',
}: Props) => {
  const theme = useTheme();
  const isDarkMode = useDarkMode();
  const right = width - PADDING.right;
  const bottom = height - PADDING.bottom;
  const placeX = scaleOf(xRange, [PADDING.left, right]);
  // The ends are swapped because y grows downwards on the screen. With a height of 200 and a yMax
  // of 10, the value 0 stands at 170, 5 at 100 and 10 at 30.
  const placeY = scaleOf([0, yMax], [bottom, PADDING.top]);
  // The reverse of placeX, for turning a touch back into a value.
  const valueAt = scaleOf([PADDING.left, right], xRange);

  // The x values of all series, without duplicates and ascending, so that one step moves to the
  // neighbouring point. The comparison is needed because sort would otherwise order numbers as
  // text, 10 before 9.
  const values = [...new Set(series.flatMap(({ points }) => points.map(({ x }) => x)))].sort((a, b) => a - b);
  // The value is undefined when there are no points or a step leads past either end. Skipping the
  // current one keeps a moving finger or mouse from reporting the same point again and again.
  const pick = (value: number | undefined) => {
    if (value !== undefined && value !== selected) onSelect(value);
  };
  // In the padding this gives a value outside the range, and nearest then settles on the first or
  // last point.
  const pickAt = (left: number) => pick(nearest(values, valueAt(left)));
  const touch = ({ nativeEvent }: GestureResponderEvent) => pickAt(nativeEvent.locationX);
  const step = (by: number) => {
    // With nothing selected the marker stands at the right edge, so the first step in either
    // direction picks the last point.
    const place = selected === undefined ? values.length - 1 : values.indexOf(selected) + by;
    pick(values[place]);
  };
  /** Only browsers send these to a view. */
  const browser = {
    onMouseMove: (event: { nativeEvent: { offsetX: number } }) => pickAt(event.nativeEvent.offsetX),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      // Other keys find nothing here and keep their usual effect in the browser; for the arrows,
      // scrolling is prevented.
      const by = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  };

  const grid = isDarkMode ? Color.BLACK : Color.GRAY_SMOKE;
  const label = { fill: isDarkMode ? Color.GRAY_STEEL : Color.GRAY_DARK, fontFamily: FontFamily.Regular };
  const marker = selected === undefined ? right : placeX(selected);
  // Order matters: what comes later lies on top. The grid is under the axes, these under the
  // lines, and the marker above them. The transparent view comes last and covers the whole chart,
  // so places reported by touch and mouse are measured from the same corner as the drawing.
  return (
    <View style={{ width, height }} testID={testID}>
      <Svg height={height} style={styles.drawing} width={width}>
        {roundTicks(yMax).map(tick => (
          <G key={`y${tick}`}>
            <Line stroke={grid} x1={PADDING.left} x2={right} y1={placeY(tick)} y2={placeY(tick)} />
            <SvgText {...label} fontSize={12} textAnchor="end" x={PADDING.left - 6} y={placeY(tick) + 4}>
              {formatY(tick)}
            </SvgText>
          </G>
        ))}
        {xTicks.map(tick => (
          <G key={`x${tick}`}>
            <Line stroke={grid} x1={placeX(tick)} x2={placeX(tick)} y1={PADDING.top} y2={bottom} />
            <SvgText
              {...label}
              fontSize={10}
              textAnchor="middle"
              transform={`rotate(-45 ${placeX(tick)} ${bottom + 18})`}
              x={placeX(tick)}
              y={bottom + 21}
            >
              {formatX(tick)}
            </SvgText>
          </G>
        ))}
        <Line stroke={Color.BLACK} strokeWidth={2} x1={PADDING.left} x2={right} y1={bottom} y2={bottom} />
        <Line
          stroke={Color.BLACK}
          strokeWidth={2}
          x1={PADDING.left}
          x2={PADDING.left}
          y1={PADDING.top}
          y2={bottom}
        />
        {series.map(({ key, color, points }) => (
          <SeriesLine
            color={getColor(theme, color)}
            key={`${key}${points.length}`}
            places={points.map(({ x, y }) => [placeX(x), placeY(y)])}
          />
        ))}
        {series.length > 0 && (
          <Line
            stroke={getColor(theme, ColorGroup.ERROR_RED)}
            strokeWidth={2}
            x1={marker}
            x2={marker}
            y1={0}
            y2={bottom}
          />
        )}
      </Svg>
      {series.length === 0 && (
        <View style={styles.empty}>
          <TextTitle color={ColorGroup.SUBTEXT_GRAY} testID="chart_empty">
            {emptyText}
          </TextTitle>
        </View>
      )}
      <View
        {...browser}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="adjustable"
        accessibilityValue={{ text: accessibilityValue }}
        accessible
        aria-valuenow={selected}
        aria-valuetext={accessibilityValue}
        onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
          step(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onResponderGrant={touch}
        onResponderMove={touch}
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, panning]}
        tabIndex={0}
        testID={`${testID}_touch`}
      />
    </View>
  );
};

/** Up and down still scrolls the page. */
const panning = { touchAction: 'pan-y', outlineStyle: 'none' } as object;

const styles = StyleSheet.create({
  drawing: { pointerEvents: 'none' },
  empty: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
