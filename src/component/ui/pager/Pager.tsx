import {
  memo,
  type ReactElement,
  type ReactNode,
  startTransition,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { PagerButtons } from './PagerButtons';

type Props<Page> = {
  pages: readonly Page[];
  keyOf: (page: Page) => string;
  /** The page in view stays in view, whatever comes and goes around it. */
  shownKey: string;
  onShow: (page: Page) => void;
  /** Neighbours are drawn too, so that a swipe uncovers them. Drawn anew when this function is another one. */
  renderPage: (page: Page, isShown: boolean) => ReactNode;
  isScrollEnabled?: boolean;
  onSwipeStart?: () => void;
  onSwipeEnd?: (hasPageChanged: boolean) => void;
  testID?: string;
};

const isWeb = Platform.OS === 'web';
/** Browsers do not tell when a scroll has come to rest. */
const SETTLED_MS = 120;

/** What lies beside the page in view takes neither keys nor the reading cursor. */
const setInert = (isInert: boolean) => (view: View | null) => {
  if (isWeb && view) (view as unknown as HTMLElement).inert = isInert;
};

type FrameProps<Page> = {
  page: Page;
  isShown: boolean;
  left: number;
  width: number;
  renderPage: Props<Page>['renderPage'];
};

const Frame = memo(({ page, isShown, left, width, renderPage }: FrameProps<unknown>) => (
  <View
    accessibilityElementsHidden={!isShown}
    importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
    ref={setInert(!isShown)}
    style={[styles.page, snapping, { left, width }]}
    testID={isShown ? 'shown_page' : undefined}
  >
    {renderPage(page, isShown)}
  </View>
)) as unknown as <Page>(props: FrameProps<Page>) => ReactElement;

/** One page of a list of any length, and its neighbours a swipe, an arrow key or a click away. */
export const Pager = <Page,>({
  pages,
  keyOf,
  shownKey,
  onShow,
  renderPage,
  isScrollEnabled = true,
  onSwipeStart,
  onSwipeEnd,
  testID = 'pager',
}: Props<Page>) => {
  const scrollView = useRef<ScrollView>(null);
  const [width, setWidth] = useState(useWindowDimensions().width);
  const index = Math.max(
    0,
    pages.findIndex(page => keyOf(page) === shownKey),
  );
  /** The page nearest to the middle while the user swipes through several at once. */
  const [passing, setPassing] = useState(index);
  // A phone starts at the right place, a browser has to be sent there.
  const offset = useRef(isWeb ? 0 : index * width);
  const isSwiping = useRef(false);
  /** Where a click or a key has sent the pager that still moves. */
  const target = useRef<number>(undefined);

  useLayoutEffect(() => {
    target.current = undefined;
    setPassing(index);
    if (Math.abs(offset.current - index * width) < 1) return;
    offset.current = index * width;
    scrollView.current?.scrollTo({ x: offset.current, animated: false });
  }, [index, width]);

  const settle = useLatest(() => {
    const place = Math.round(offset.current / width);
    // A finger may rest between two pages.
    if (isWeb && Math.abs(offset.current - place * width) > 2) return;
    target.current = undefined;
    const page = pages[place];
    const hasPageChanged = page !== undefined && place !== index;
    if (hasPageChanged) onShow(page);
    if (isSwiping.current) onSwipeEnd?.(hasPageChanged);
    isSwiping.current = false;
  });
  /** Back where it was, a page that was only tugged at does not move on by itself. */
  const endDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Math.abs(nativeEvent.contentOffset.x - index * width) < 1) settle();
  };
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const hasMoved = Math.abs(x - offset.current) >= 1;
    offset.current = x;
    if (hasMoved && !isSwiping.current) {
      isSwiping.current = true;
      onSwipeStart?.();
    }
    const place = Math.min(Math.max(Math.round(x / width), 0), pages.length - 1);
    if (place !== passing) startTransition(() => setPassing(place));
    if (!isWeb) return;
    clearTimeout(settling.current);
    settling.current = setTimeout(settle, SETTLED_MS);
  };

  const step = (by: number) => {
    const isMoving = target.current !== undefined;
    const place = (target.current ?? index) + by;
    const page = pages[place];
    if (!isScrollEnabled || !page) return;
    target.current = place;
    // Whoever is in a hurry leafs without the slide.
    if (isMoving) onShow(page);
    else scrollView.current?.scrollTo({ x: place * width, animated: true });
  };
  const first = Math.max(0, Math.min(index, passing) - 1);
  const last = Math.min(pages.length, Math.max(index, passing) + 2);
  return (
    <PagerButtons
      hasNext={isScrollEnabled && index < pages.length - 1}
      hasPrevious={isScrollEnabled && index > 0}
      onStep={step}
    >
      <ScrollView
        contentContainerStyle={{ width: pages.length * width }}
        contentOffset={{ x: index * width, y: 0 }}
        directionalLockEnabled
        horizontal
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onMomentumScrollEnd={settle}
        onScroll={scroll}
        onScrollEndDrag={endDrag}
        pagingEnabled={!isWeb}
        ref={scrollView}
        scrollEnabled={isScrollEnabled}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={[styles.pager, snapContainer]}
        testID={testID}
      >
        {pages.slice(first, last).map((page, place) => (
          <Frame
            isShown={first + place === index}
            key={keyOf(page)}
            left={(first + place) * width}
            page={page}
            renderPage={renderPage}
            width={width}
          />
        ))}
      </ScrollView>
    </PagerButtons>
  );
};

const snapContainer = isWeb && ({ scrollSnapType: 'x mandatory' } as ViewStyle);
const snapping = isWeb && ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle);

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
