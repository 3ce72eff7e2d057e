/*
 * Shows a bar in which an indicator keeps sliding across, growing in when it becomes visible and
 * shrinking away before it is removed. Two animated values drive it: height scales the bar, and
 * time loops from 0 to 1 and yields the indicator's position and width. isDrawn outlives
 * isVisible, so that the closing animation still has something to act on.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { IndeterminateProgressBarProps } from './IndeterminateProgressBar.types';

/** Runs beside the app's work: neither the event loop nor "after interactions" waits for it. */
const smooth = { easing: Easing.linear, useNativeDriver: true, isInteraction: false };

export const IndeterminateProgressBar = ({
  isVisible,
  iterationDuration = 3000,
  indicatorColor = Color.MAIN_ORANGE,
  indicatorWidth = ElementSize.ProgressIndicatorWidth,
  style,
}: IndeterminateProgressBarProps) => {
  const ground = getColor(useTheme(), ColorGroup.BACKGROUND);
  const [height] = useState(() => new Animated.Value(0));
  const [time] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(isVisible);
  const [trackWidth, setTrackWidth] = useState(0);
  const running = useRef<Animated.CompositeAnimation>(undefined);

  useEffect(() => {
    if (isVisible) {
      // Also ends a shrinking that is still under way.
      height.setValue(0);
      time.setValue(0);
      running.current?.stop();
      // With stopTogether off, the sliding goes on when the shrinking takes over height and
      // thereby ends an unfinished growth.
      running.current = Animated.parallel(
        [
          Animated.timing(height, { ...smooth, toValue: 1 }),
          Animated.loop(Animated.timing(time, { ...smooth, toValue: 1, duration: iterationDuration }), {
            resetBeforeIteration: true,
          }),
        ],
        { stopTogether: false },
      );
      setDrawn(true);
      running.current.start();
    } else if (running.current) {
      Animated.timing(height, { ...smooth, toValue: 0.01 }).start(({ finished }) => {
        // A restart sets height and so interrupts this animation; the bar must then stay drawn and
        // the new loop must keep running.
        if (!finished) return;
        setDrawn(false);
        running.current?.stop();
      });
    }
  }, [isVisible, height, time, iterationDuration]);

  // Kept apart from the effect above, where a cleanup would stop the sliding as soon as isVisible
  // turned false, before the bar has shrunk.
  useEffect(() => () => running.current?.stop(), []);

  if (!isDrawn) return null;
  // The repeated 0.5 makes the indicator jump back, so one cycle holds two passes. With a track of
  // 300 and an indicator of 100 it goes from -75 to 300, then from -100 to 300.
  const translateX = time.interpolate({
    inputRange: [0, 0.5, 0.5, 1],
    outputRange: [-0.75 * indicatorWidth, trackWidth, -indicatorWidth, trackWidth],
  });
  // Full width is held from 0.4 to 0.6; at 0.2 the scale is about 0.5.
  const scaleX = time.interpolate({ inputRange: [0, 0.4, 0.6, 1], outputRange: [0.01, 1, 1, 0.01] });
  // The caller's background colours the track, while the bar around it takes the theme's ground
  // instead.
  const trackColor = StyleSheet.flatten(style)?.backgroundColor ?? Color.MAIN_ORANGE_LIGHT;

  return (
    <View
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      style={[styles.bar, style, { backgroundColor: ground }]}
    >
      <Animated.View style={{ transform: [{ scaleY: height }] }}>
        <View style={[styles.track, { backgroundColor: trackColor }]} testID="horizontal_loading_bar">
          <Animated.View
            style={{
              width: indicatorWidth,
              height: '100%',
              backgroundColor: indicatorColor,
              transform: [{ translateX }, { scaleX }],
            }}
          />
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', height: ElementSize.ProgressBarHeight },
  track: { width: '100%', height: ElementSize.ProgressBarHeight, overflow: 'hidden' },
});
