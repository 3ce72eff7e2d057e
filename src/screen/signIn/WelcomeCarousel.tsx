/*
 * Shows swipeable pages of text, with a picture at the bottom and dots under the text. The layout
 * settles in two passes: the rendered pages report where their text ends, and the carousel takes
 * the lowest of these ends and its own height to place the dots and size the picture. Until a text
 * end is known, neither dots nor picture are drawn. The page index is kept here and drives both
 * the tab view and the dots.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { Logo } from '@/component/ui/icon/illustration/logos';
import { FasterPaidIcon, FindBetterLoadsIcon, MoreMoneyIcon } from '@/component/ui/icon/illustration/scenes';
import { BaseTextWithColor, TextContent } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize, FontFamily, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';

const { one, two, three } = T.welcome.carousel;

/**
 * The key serves as the route key of the tab view, as part of the test ID and as the key of the
 * measured text ends, so it has to be unique. The order here is the order of the pages and of the
 * dots.
 */
const pages = [
  { key: 'one', texts: one, Illustration: FindBetterLoadsIcon },
  { key: 'two', texts: two, Illustration: MoreMoneyIcon },
  { key: 'three', texts: three, Illustration: FasterPaidIcon },
];
type Page = (typeof pages)[number];

/**
 * Width over height, 1.5: a picture 200 high is 300 wide.
 */
const PICTURE_RATIO = 390 / 260;
const GAP = Spacing.InterSection;
/** Below this height a picture is a smudge. */
const LOWEST_PICTURE = 60;

type PageProps = { page: Page; pictureWidth: number; onTextEnd: (event: LayoutChangeEvent) => void };

/**
 * The empty last view marks the end of the text: its y is what the carousel measures, and its
 * height keeps room for the dots. The picture is positioned absolutely, so its appearance does not
 * move the text and set off another measurement.
 */
const CarouselPage = ({ page: { key, texts, Illustration }, pictureWidth, onTextEnd }: PageProps) => (
  <View style={styles.page} testID={`carousel_${key}`}>
    {pictureWidth > 0 && (
      <View style={styles.picture}>
        <Illustration width={pictureWidth} />
      </View>
    )}
    <Logo />
    <BaseTextWithColor accessible accessibilityRole="header" style={styles.title}>
      {t(texts.title)}
    </BaseTextWithColor>
    <TextContent style={styles.description}>{t(texts.description)}</TextContent>
    <View onLayout={onTextEnd} style={styles.dotRoom} />
  </View>
);

/**
 * The dots lie over the pages; without pointerEvents "none" a swipe that starts on them would not
 * reach the page below.
 */
const Dots = ({ index, top }: { index: number; top: number }) => {
  const theme = useTheme();
  return (
    <View pointerEvents="none" style={[styles.dots, { top }]} testID="pagination">
      {pages.map(({ key }, place) => {
        const role = place === index ? ColorGroup.MAIN_ORANGE : ColorGroup.SUBTEXT_GRAY;
        return <View key={key} style={[styles.dot, { backgroundColor: getColor(theme, role) }]} />;
      })}
    </View>
  );
};

/** What the service is good for, in three pages. */
export const WelcomeCarousel = () => {
  const [carouselIndex, setCarouselIndex] = useState(0);
  const [size, setSize] = useState({ width: 0, height: 0 });
  // Text ends by page key. The 0 in the maximum below covers the time before the first
  // measurement, when Math.max without arguments would give -Infinity.
  const [textEnds, setTextEnds] = useState<Record<string, number>>({});

  // Below the longest text, so that the dots do not jump from page to page.
  const paginationTop = Math.max(0, ...Object.values(textEnds));
  const pictureHeight = size.height - paginationTop - ElementSize.Dot - GAP;
  // With 200 left for the height, the width is 300, or 280 if the carousel is only 280 wide. With
  // 60 or less left it is 0, and the page leaves the picture out.
  const pictureWidth =
    paginationTop > 0 && pictureHeight > LOWEST_PICTURE
      ? Math.min(size.width, pictureHeight * PICTURE_RATIO)
      : 0;

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={styles.carousel}
      testID="carousel"
    >
      <TabView
        navigationState={{ index: carouselIndex, routes: pages }}
        onIndexChange={setCarouselIndex}
        renderScene={({ route }) => (
          <CarouselPage
            onTextEnd={({ nativeEvent }) =>
              setTextEnds(current => ({ ...current, [route.key]: nativeEvent.layout.y }))
            }
            page={route}
            pictureWidth={pictureWidth}
          />
        )}
        renderTabBar={() => null}
      />
      {paginationTop > 0 && <Dots index={carouselIndex} top={paginationTop} />}
    </View>
  );
};

/**
 * The dots start at the same distance from the left as the padded text, and dotRoom is exactly one
 * dot high; change these pairs together.
 */
const styles = StyleSheet.create({
  carousel: { flex: 1, overflow: 'hidden' },
  page: { flex: 1, paddingHorizontal: Spacing.ScreenSideWide },
  picture: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center' },
  title: {
    marginTop: Spacing.InterSection,
    fontFamily: FontFamily.Bold,
    fontSize: FontSize.LargeTitle,
    lineHeight: 40,
    textAlign: 'left',
  },
  description: { marginVertical: Spacing.InterSection, textAlign: 'left' },
  dotRoom: { height: ElementSize.Dot },
  dots: {
    position: 'absolute',
    left: Spacing.ScreenSideWide,
    flexDirection: 'row',
    gap: ElementSize.Dot,
  },
  dot: { width: ElementSize.Dot, height: ElementSize.Dot, borderRadius: ElementSize.Dot / 2 },
});
