/*
 * Puts the app's labels, badges and indicator line on the library's tab view and adapts it to
 * browsers. The caller owns the index and changes it in onIndexChange. A swipe goes from held to
 * released and back to undefined once the row rests; this state decides whether the other pages
 * are hidden and whether NextPage listens. NextPage then calls the same onIndexChange before the
 * library does.
 */
import { type ComponentProps, useEffect, useMemo, useState } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Route, TabBar, TabView } from 'react-native-tab-view';
import { BadgeSize, BadgeWithCount, nameWithCount } from '@/component/ui/badge/badges';
import { ColoredView } from '@/component/ui/container/containers';
import { useLatest } from '@/component/ui/hooks/rendering';
import { TextContentDetailBold } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';

/**
 * A badgeCount of 0 shows no badge, just like a missing one.
 */
type TabRoute = Route & { title: string; badgeCount?: number };

/**
 * A selected "news" becomes "news_selected"; without a base the result is "_selected" or
 * undefined.
 */
export const appendSelectedIfSelected = (base: string | undefined, isSelected: boolean) =>
  isSelected ? `${base ?? ''}_selected` : base;

type LabelProps = { route: TabRoute; focused: boolean };

const TabLabel = ({ route: { title, badgeCount }, focused }: LabelProps) => (
  <View>
    {badgeCount ? (
      <BadgeWithCount count={badgeCount} size={BadgeSize.Small} style={styles.badge} testID="count" />
    ) : null}
    <TextContentDetailBold
      color={focused ? ColorGroup.MAIN_GREEN : ColorGroup.TEXT_GRAY}
      numberOfLines={1}
      style={badgeCount ? styles.labelBelowBadge : undefined}
    >
      {title}
    </TextContentDetailBold>
  </View>
);

type NextProps = {
  position: Animated.AnimatedInterpolation<number>;
  index: number;
  onNext: (index: number) => void;
};

/**
 * The browser's row tells of a new page only when it has come to rest, almost a second after the swipe; until then a
 * page that waits for its turn would be empty.
 */
const NextPage = ({ position, index, onNext }: NextProps) => {
  // The position counts in pages. From index 1, a position of 1.85 rounds to 2 but is still 0.15
  // away, so nothing happens; at 1.95 onNext(2) is called. Once the caller has taken over index 2,
  // further values near 2 are ignored.
  const tell = useLatest(({ value }: { value: number }) => {
    const next = Math.round(value);
    if (next !== index && Math.abs(value - next) < 0.1) onNext(next);
  });
  useEffect(() => {
    const listener = position.addListener(tell);
    return () => position.removeListener(listener);
  }, [position, tell]);
  // Draws nothing. It is a component because the position is only at hand inside renderTabBar,
  // where a hook could not be called directly.
  return null;
};

/**
 * The props left out here are set by the component itself, after the spread, and would be
 * overwritten.
 */
type Props<T extends TabRoute> = Omit<
  ComponentProps<typeof TabView<T>>,
  'renderTabBar' | 'options' | 'commonOptions' | 'onSwipeStart' | 'onSwipeEnd' | 'onTabSelect'
>;

/**
 * In a browser the pages stand side by side: keys would reach into the hidden ones, and the focus would move the
 * row. A page that is left stays in sight while it slides out.
 */
const isWeb = Platform.OS === 'web';
/**
 * Unlike hidden, clip also forbids scrolling by code or by focus.
 */
const fixedRow = isWeb && ({ overflow: 'clip' } as object);
/**
 * The delay belongs to the hidden style alone: a page being left keeps its visibility for 400 ms,
 * while one that loses this style shows at once.
 */
const hiddenPage = isWeb
  ? ({ visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '400ms' } as ViewStyle)
  : undefined;

export const StyledTabView = <T extends TabRoute>(props: Props<T>) => {
  const theme = useTheme();
  const green = getColor(theme, ColorGroup.MAIN_GREEN);
  const { routes, index } = props.navigationState;
  const [swipe, setSwipe] = useState<'held' | 'released'>();
  // During a swipe no page gets the hidden style, so the neighbour can be seen as it is drawn in.
  const options = useMemo(
    () =>
      Object.fromEntries(
        routes.map(({ key, testID, title, badgeCount }, position) => [
          key,
          {
            accessibilityLabel: nameWithCount(title, badgeCount),
            testID: appendSelectedIfSelected(testID, position === index),
            label: TabLabel,
            sceneStyle: position === index || swipe ? undefined : hiddenPage,
          },
        ]),
      ),
    [routes, index, swipe],
  );
  return (
    <TabView
      {...props}
      onSwipeEnd={() => setSwipe('released')}
      onSwipeStart={() => setSwipe('held')}
      // Told once the row has come to rest, also where it was before.
      onTabSelect={() => setSwipe(undefined)}
      options={options}
      renderTabBar={bar => (
        <ColoredView testID="tabs">
          {isWeb && swipe === 'released' && (
            <NextPage index={index} onNext={props.onIndexChange} position={bar.position} />
          )}
          <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.line} testID="indicator" />
          <TabBar
            {...bar}
            indicatorStyle={{ backgroundColor: green }}
            pressColor={green}
            style={styles.bar}
          />
        </ColoredView>
      )}
      style={[fixedRow, props.style]}
    />
  );
};

/**
 * The line is drawn before the bar and shows through its transparent background. The badge's
 * margin of -8 lets the label move up beside it, and the right padding of 18 keeps the text from
 * running under the badge.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, width: '100%', height: 2 },
  bar: {
    height: 60,
    justifyContent: 'center',
    backgroundColor: Color.TRANSPARENT,
    elevation: 0,
    boxShadow: 'none',
  },
  badge: { alignSelf: 'flex-end', marginBottom: -8 },
  labelBelowBadge: { paddingRight: 18, paddingBottom: 8 },
});
