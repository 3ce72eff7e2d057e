import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type RefreshControlProps,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import {
  movedRange,
  nextRange,
  offsetsOf,
  placeShift,
  rangeBetween,
  type RowRange,
  type WindowedRow,
} from './windowing';

export type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export type WindowedListRef = {
  /** Brings a row to the top edge. */
  scrollToRow: (key: string, animated?: boolean) => void;
  /** To the very start, with the header in view. */
  scrollToStart: (animated?: boolean) => void;
};

type Props<Row extends WindowedRow> = {
  ref?: Ref<WindowedListRef>;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactNode;
  header?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Rows that come and go above do not move what the user reads. */
  keepsPlace: boolean;
  /** Left out while there is nothing more to ask for. */
  onEndReached?: () => void;
  /** In heights of the window. */
  endReachedThreshold: number;
  onVisibleRowsChange: (rows: readonly Row[]) => void;
  onScroll: ScrollHandler;
  /** The list stands still again. */
  onScrollEnd: () => void;
  testID?: string;
};

/** Drawn in one go: no more than a slow phone draws within a frame or two. */
const MOST_NEW_ROWS = 2;
/** In heights of the window, drawn beyond each edge. */
const OVERSCAN = 1.5;
const SETTLED_MS = 150;
const END_SPACE = 60;

const isWeb = Platform.OS === 'web';

type FrameProps<Row> = { row: Row; renderRow: (row: Row) => ReactNode };

const RowFrame = memo(({ row, renderRow }: FrameProps<WindowedRow>) => (
  <View style={{ height: row.height }}>{renderRow(row)}</View>
)) as unknown as <Row>(props: FrameProps<Row>) => ReactElement;

/**
 * A list of rows of known heights that stays smooth with any number of them: it draws only those around the window,
 * and only a few at a time.
 */
export const WindowedList = <Row extends WindowedRow>({
  ref,
  rows,
  renderRow,
  header,
  refreshControl,
  keepsPlace,
  onEndReached,
  endReachedThreshold,
  onVisibleRowsChange,
  onScroll,
  onScrollEnd,
  testID,
}: Props<Row>) => {
  const scrollView = useRef<ScrollView>(null);
  const screen = useWindowDimensions();
  const [height, setHeight] = useState(screen.height);
  const [headerHeight, setHeaderHeight] = useState(0);
  const scrolled = useRef(0);
  const offsets = useMemo(() => offsetsOf(rows), [rows]);
  const end = offsets[rows.length] ?? 0;

  const rangeAround = (margin: number): RowRange => {
    const top = scrolled.current - headerHeight;
    return rangeBetween(offsets, top - margin, top + height + margin);
  };

  const [drawn, setDrawn] = useState(() => ({ rows, range: rangeAround(0) }));
  const range = drawn.rows === rows ? drawn.range : movedRange(drawn.rows, rows, drawn.range);
  if (drawn.rows !== rows) setDrawn({ rows, range });

  const isDrawingAhead = useRef(false);
  const drawMore = () => {
    const visible = rangeAround(0);
    const isCovered = range.first <= visible.first && range.last >= visible.last;
    if (isCovered && isDrawingAhead.current) return;
    const next = nextRange(range, visible, rangeAround(OVERSCAN * height), MOST_NEW_ROWS);
    if (next === range) return;
    const draw = () => setDrawn({ rows, range: next });
    isDrawingAhead.current = isCovered;
    // Rows that nobody sees yet are drawn in slices between the frames.
    if (isCovered) startTransition(draw);
    else draw();
  };

  const scrollTo = (y: number, animated: boolean) => scrollView.current?.scrollTo({ y, animated });

  // A browser gives the list of a covered screen no size: it cannot scroll, nor say where it stands.
  const isCovered = useRef(false);
  const hasMovedCovered = useRef(false);
  const takeLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    isCovered.current = layout.width === 0;
    if (isCovered.current) return;
    setHeight(layout.height);
    if (hasMovedCovered.current) scrollTo(scrolled.current, false);
    hasMovedCovered.current = false;
  };

  // The phone does this by itself.
  const previous = useRef({ rows, offsets });
  useLayoutEffect(() => {
    const before = previous.current;
    previous.current = { rows, offsets };
    if (!isWeb || !keepsPlace || before.rows === rows) return;
    const shift = placeShift(before, { rows, offsets }, scrolled.current - headerHeight);
    if (shift === 0) return;
    scrolled.current = Math.max(0, scrolled.current + shift);
    hasMovedCovered.current = isCovered.current;
    scrollTo(scrolled.current, false);
  }, [rows, offsets, keepsPlace, headerHeight]);

  const seen = useRef<{ rows?: readonly Row[]; range: RowRange }>({ range: { first: 0, last: 0 } });
  const reportVisible = () => {
    const visible = rangeAround(0);
    const { first, last } = seen.current.range;
    if (seen.current.rows === rows && first === visible.first && last === visible.last) return;
    seen.current = { rows, range: visible };
    onVisibleRowsChange(rows.slice(visible.first, visible.last));
  };

  const askedAt = useRef<number>(undefined);
  // Drawing rows and sending a request are too much for one frame.
  const asking = useRef<ReturnType<typeof setTimeout>>(undefined);
  const ask = useLatest(() => onEndReached?.());
  useEffect(() => () => clearTimeout(asking.current), []);
  const askForMore = () => {
    const isNear = headerHeight + end - scrolled.current - height < endReachedThreshold * height;
    if (!isNear) askedAt.current = undefined;
    if (!isNear || !onEndReached || askedAt.current === end) return;
    askedAt.current = end;
    clearTimeout(asking.current);
    asking.current = setTimeout(ask, 0);
  };

  useEffect(() => {
    isDrawingAhead.current = false;
    reportVisible();
    askForMore();
    const frame = requestAnimationFrame(drawMore);
    return () => cancelAnimationFrame(frame);
  });

  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  const settle = useLatest(onScrollEnd);

  const scroll: ScrollHandler = event => {
    if (isWeb && event.nativeEvent.layoutMeasurement.width === 0) return;
    scrolled.current = event.nativeEvent.contentOffset.y;
    drawMore();
    reportVisible();
    askForMore();
    onScroll(event);
    clearTimeout(settling.current);
    settling.current = setTimeout(settle, SETTLED_MS);
  };

  useImperativeHandle(ref, () => ({
    scrollToRow: (key, animated = true) => {
      const index = rows.findIndex(row => row.key === key);
      if (index >= 0) scrollTo(headerHeight + (offsets[index] ?? 0), animated);
    },
    scrollToStart: (animated = true) => scrollTo(0, animated),
  }));

  return (
    <ScrollView
      maintainVisibleContentPosition={keepsPlace ? { minIndexForVisible: 2 } : undefined}
      onLayout={takeLayout}
      onScroll={scroll}
      ref={scrollView}
      refreshControl={refreshControl}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      testID={testID}
    >
      <View onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setHeaderHeight(layout.height)}>
        {header}
      </View>
      <View style={{ height: offsets[range.first] }} />
      {rows.slice(range.first, range.last).map(row => (
        <RowFrame key={row.key} renderRow={renderRow} row={row} />
      ))}
      <View style={{ height: end - (offsets[range.last] ?? 0) + END_SPACE }} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // The browser's own way of keeping the place would come on top of ours.
  list: { flex: 1, ...(isWeb && ({ overflowAnchor: 'none' } as ViewStyle)) },
});
