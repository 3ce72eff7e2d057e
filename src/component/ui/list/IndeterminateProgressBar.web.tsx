/*
 * Draws a thin bar with an indicator running across it, moved by CSS keyframes, so that no script
 * has to run for each frame. Two flags share the work: isVisible picks the growing or the
 * shrinking animation, and isDrawn keeps the bar mounted until the shrinking has had its time.
 * Inside, a box as wide as the track crosses it again and again, and the indicator moves and
 * stretches within that box; their durations have to stay at one to two for the sweeps to join up.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { IndeterminateProgressBarProps } from './IndeterminateProgressBar.types';

/**
 * Used by both the height animations and the timer that unmounts the bar, so the two end together.
 */
const GROWING_MS = 500;

/** The phone's bar, moved by the browser itself while the app works on the answer. */
export const IndeterminateProgressBar = ({
  isVisible,
  iterationDuration = 3000,
  indicatorColor = Color.MAIN_ORANGE,
  indicatorWidth = ElementSize.ProgressIndicatorWidth,
  style,
}: IndeterminateProgressBarProps) => {
  const ground = getColor(useTheme(), ColorGroup.BACKGROUND);
  const [isDrawn, setDrawn] = useState(isVisible);
  // Set while rendering rather than in an effect: React renders again at once, and the bar doesn't
  // miss its first frame.
  if (isVisible && !isDrawn) setDrawn(true);
  useEffect(() => {
    // If the bar is shown again within the 500 ms, the cleanup stops the timer, which would
    // otherwise remove a visible bar.
    if (isVisible) return undefined;
    const shrinking = setTimeout(() => setDrawn(false), GROWING_MS);
    return () => clearTimeout(shrinking);
  }, [isVisible]);

  if (!isDrawn) return null;
  // The outer view gets the same style, but its ground colour comes last and wins, so a background
  // from the caller shows on the track alone.
  const trackColor = StyleSheet.flatten(style)?.backgroundColor ?? Color.MAIN_ORANGE_LIGHT;
  // With the default 3000 the box crosses in 1500 ms and the indicator's cycle takes 3000, which
  // makes two crossings for each cycle. The indicator's jump just after 50% falls on the moment
  // when the box starts again from the left.
  const lasting = (milliseconds: number) => ({ animationDuration: `${milliseconds}ms` }) as ViewStyle;
  return (
    <View style={[styles.bar, style, { backgroundColor: ground }]}>
      <View style={isVisible ? styles.growing : styles.shrinking}>
        <View style={[styles.track, { backgroundColor: trackColor }]} testID="horizontal_loading_bar">
          <View style={[styles.crossing, lasting(iterationDuration / 2)]}>
            <View
              style={[
                styles.indicator,
                lasting(iterationDuration),
                { width: indicatorWidth, backgroundColor: indicatorColor },
              ]}
            />
          </View>
        </View>
      </View>
    </View>
  );
};

const animated = (animationKeyframes: Record<string, { transform: string }>, more?: object) =>
  ({ animationKeyframes, animationTimingFunction: 'linear', ...more }) as ViewStyle;
const endless = { animationIterationCount: 'infinite' };
/**
 * Without 'forwards' a shrunken bar would spring back to full height if the timer came a little
 * late.
 */
const once = { animationDuration: `${GROWING_MS}ms`, animationFillMode: 'forwards' };

const styles = StyleSheet.create({
  bar: { width: '100%', height: ElementSize.ProgressBarHeight },
  track: { width: '100%', height: ElementSize.ProgressBarHeight, overflow: 'hidden' },
  growing: animated({ '0%': { transform: 'scaleY(0)' }, '100%': { transform: 'scaleY(1)' } }, once),
  shrinking: animated({ '0%': { transform: 'scaleY(1)' }, '100%': { transform: 'scaleY(0.01)' } }, once),
  crossing: {
    height: '100%',
    ...animated(
      { '0%': { transform: 'translateX(0%)' }, '100%': { transform: 'translateX(100%)' } },
      endless,
    ),
  },
  // Each crossing begins out of sight: the first one small and near the edge, the second one in full.
  indicator: {
    height: '100%',
    ...animated(
      {
        '0%': { transform: 'translateX(-75%) scaleX(0.01)' },
        '40%': { transform: 'translateX(-15%) scaleX(1)' },
        '50%': { transform: 'translateX(0%) scaleX(1)' },
        '50.001%': { transform: 'translateX(-100%) scaleX(1)' },
        '60%': { transform: 'translateX(-80%) scaleX(1)' },
        '100%': { transform: 'translateX(0%) scaleX(0.01)' },
      },
      endless,
    ),
  },
});
