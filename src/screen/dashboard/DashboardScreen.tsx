/*
 * Lays out the dashboard as one scrolling column over a picture, with a search bar and a location
 * chip floating above it. The scroll position is boiled down to one flag, whether the greeting is
 * out of sight. That flag drives the status bar style, the sticky search and what the back button
 * does. The greeting reports its own layout, which sets the point where the flag flips.
 */
import { useCallback, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VerificationPointsProgressBar } from '@/component/account/TaskProgress';
import { showShareLocationScreen } from '@/component/location/showShareLocationScreen';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useSelector } from '@/component/ui/hooks/store';
import { DashboardScene } from '@/component/ui/icon/illustration/scenes';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { HeaderBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { exitAndroidApp } from '@/store/appActions/exitAndroidApp';
import { selectVerificationTasks } from '@/store/verificationPoints/selectors';
import { VERIFICATION_POINTS_TOTAL_TASKS_NUMBER } from '@/util/domain/verification';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { FeaturedSection } from './FeaturedSection';
import { getDashboardMessage } from './greeting';
import { greetingGround } from './greetingGround';
import { NearbyLoadsSection } from './NearbyLoadsSection';
import { RecentSearchSection } from './RecentSearchSection';
import { SearchBar } from './SearchBar';
import { ShareLocationChip } from './ShareLocationChip';
import { StatsSection } from './StatsSection';
import { StickySearch } from './StickySearch';
import { useDashboardUpkeep } from './useDashboardUpkeep';
import { UserHeader } from './UserHeader';

/** So far down the greeting with its search bar is out of sight, until it has been measured. */
const GREETING_GONE = 106;

/**
 * Until the profile has arrived a single space stands in for the message, so the text keeps its
 * line and the search bar below does not jump. A profile without a first name passes an empty
 * string on to the greeting.
 */
const Greeting = ({ onLayout }: { onLayout: (event: LayoutChangeEvent) => void }) => {
  const profile = useSelector(({ user }) => user.profile?.payload);
  return (
    <View onLayout={onLayout} style={[styles.greeting, { backgroundColor: greetingGround(useTheme()) }]}>
      <HeaderBold
        accessibilityRole="header"
        color={ColorGroup.WHITE}
        style={styles.message}
        testID="text_message"
      >
        {profile ? getDashboardMessage(profile.firstName ?? '') : ' '}
      </HeaderBold>
      <SearchBar />
    </View>
  );
};

/**
 * Draws nothing while the tasks are unknown, and nothing once enough of them are done.
 */
const TaskProgress = () => {
  const navigation = useNavigation();
  const tasks = useSelector(selectVerificationTasks);
  if (!tasks) return null;
  // Were the total 5, then with 5 shown the bar would go at 4 done, since min(5, 4) is 4. With 3
  // shown it would take all 3. With none shown it never appears, because 0 done already reaches 0.
  const { numberOfTasksCompleted: done, numberOfTasksDisplayed: shown } = tasks;
  // One task may wait for ever.
  if (done >= Math.min(shown, VERIFICATION_POINTS_TOTAL_TASKS_NUMBER - 1)) return null;
  return (
    <VerificationPointsProgressBar
      numberStepsCompleted={done}
      numberStepsTotal={shown}
      onPress={() => navigatePush(navigation, NavigationRoutes.VerificationPointsTasks)}
      style={styles.tasks}
      testID="verification_points_progress_bar"
    />
  );
};

/** The first screen of the day. */
export const DashboardScreen = () => {
  useDashboardUpkeep();
  const { width } = useWindowDimensions();
  // The screen style sets its own top padding to 0, so the content has to add this inset itself to
  // keep the user header clear of the status bar.
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const isDark = useDarkMode();
  const isLocationAccessible = useIsLocationAccessible();
  const content = useRef<ScrollView>(null);
  // Kept in a ref because a new measurement need not redraw anything; the next scroll event simply
  // compares with the latest value.
  const greetingGone = useRef(GREETING_GONE);
  const [isPastGreeting, setIsPastGreeting] = useState(false);

  // Storing a boolean and not the offset spares the sections a redraw on every scroll event: the
  // state changes when the threshold is crossed, in either direction.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIsPastGreeting(nativeEvent.contentOffset.y > greetingGone.current);

  // Back leads up to the greeting first, then out of the app.
  useHardwareBackPress(
    useCallback(() => {
      // The flag must stay in the dependency list below, or the handler would go on deciding by
      // the value from an earlier render.
      if (!isPastGreeting) return exitAndroidApp();
      // The flag is not reset here; it turns false by itself as the animated scroll reports
      // offsets above the threshold. Returning true tells the platform that the press has been
      // dealt with.
      content.current?.scrollTo({ y: 0, animated: true });
      return true;
    }, [isPastGreeting]),
  );

  // The status bar is set while this screen has focus, so it does not override the style of a
  // screen on top. Dark icons are used past the greeting in the light theme; over the picture and
  // in dark mode they stay light. The sticky search and the chip come after the scroll view, which
  // draws them above it and keeps them from scrolling along.
  return (
    <ScreenView style={styles.screen} testID="dashboard_screen">
      {isFocused && <StatusBar barStyle={isPastGreeting && !isDark ? 'dark-content' : 'light-content'} />}
      <ScrollView
        bounces={false}
        onScroll={onScroll}
        ref={content}
        scrollEventThrottle={30}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.scene}>
          <DashboardScene testID="header_image" width={width} />
        </View>
        <View style={[styles.content, { paddingTop: top }]}>
          <UserHeader />
          <Greeting
            onLayout={({ nativeEvent: { layout } }) => {
              // The flag flips when the middle of the greeting passes the top edge: at y 60 and
              // height 120 that is an offset of 120. The column starts at the top of the scrolled
              // content, so `layout.y` and the scroll offset share one origin.
              greetingGone.current = layout.y + layout.height / 2;
            }}
          />
          <TaskProgress />
          <NearbyLoadsSection />
          <RecentSearchSection />
          <FeaturedSection />
          <StatsSection />
        </View>
      </ScrollView>
      <StickySearch isShown={isPastGreeting} />
      <ShareLocationChip onPress={() => showShareLocationScreen(isLocationAccessible)} />
    </ScreenView>
  );
};

/**
 * The scene is positioned absolutely and takes no room in the column, so the content is laid over
 * the picture and not below it.
 */
const styles = StyleSheet.create({
  // The picture reaches below the status bar.
  screen: { paddingTop: 0 },
  scene: { position: 'absolute', top: 0, height: 230, overflow: 'hidden' },
  content: {
    width: '100%',
    maxWidth: ElementSize.ReadableWidth,
    alignSelf: 'center',
    paddingHorizontal: Spacing.ScreenSide,
    // The chip must not cover the last section.
    paddingBottom: 84,
  },
  greeting: { padding: Spacing.InterSection, borderRadius: BorderRadius.ToolButton },
  message: { textAlign: 'center', marginBottom: Spacing.InterSection },
  tasks: { marginTop: 25 },
});
