/*
 * Slides a second search bar in from above the screen while isShown is true and back out when it
 * is false. isShown drives both the animation and the mounting: the band is mounted before it
 * slides in and stays until the slide out has run to its end.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { greetingGround } from './greetingGround';
import { SearchBar } from './SearchBar';

const HIDDEN = -120;
const SLIDE_MS = 500;

/** The search bar again, once the one below the greeting has left the screen. */
export const StickySearch = ({ isShown }: { isShown: boolean }) => {
  const { top } = useSafeAreaInsets();
  const backgroundColor = greetingGround(useTheme());
  const [translateY] = useState(() => new Animated.Value(HIDDEN));
  const [isThere, setIsThere] = useState(isShown);
  if (isShown && !isThere) setIsThere(true);

  useEffect(() => {
    // The way out goes further than the start value, because the inset makes the band taller: with
    // top 44 it ends at -164.
    const slide = Animated.timing(translateY, {
      toValue: isShown ? 0 : HIDDEN - top,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    // stop() ends a slide with finished false, so one turned round halfway does not unmount the
    // band.
    slide.start(({ finished }) => {
      if (finished && !isShown) setIsThere(false);
    });
    return () => slide.stop();
  }, [isShown, top, translateY]);

  if (!isThere) return null;
  return (
    <Animated.View
      style={[styles.band, { backgroundColor, paddingTop: top, transform: [{ translateY }] }]}
      testID="sticky_search"
    >
      <View style={styles.content}>
        <SearchBar />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  content: { width: '100%', maxWidth: ElementSize.ReadableWidth, padding: Spacing.ElementPaddingVertical },
});
