import { StyleSheet, View, type ViewStyle } from 'react-native';
import { T, t } from '@/i18n/t';
import type { ActivityIndicatorProps } from './ActivityIndicator.types';
import { Color } from './colors';

const DIAMETERS = { small: 24, large: 48 };

/**
 * The kit's wheel, turned by the browser itself: the kit draws each step with the app's own code, just while that has
 * an answer to work on.
 */
export const ActivityIndicator = ({
  color = Color.MAIN_ORANGE,
  size = 'small',
  style,
  testID,
}: ActivityIndicatorProps) => {
  const width = DIAMETERS[size];
  const half = { width, height: width / 2 };
  const arc = (
    <View style={[styles.arc, half, { borderColor: color, borderWidth: width / 10, borderBottomWidth: 0 }]} />
  );
  return (
    <View
      accessibilityLabel={t(T.general.accessibility.loading)}
      aria-busy
      role="progressbar"
      style={[styles.container, style]}
      testID={testID}
    >
      <View style={styles.wheel}>
        <View style={[styles.half, half]}>{arc}</View>
        <View style={[styles.half, styles.mirrored, half]}>{arc}</View>
      </View>
    </View>
  );
};

const turning = {
  animationDuration: '2.4s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
  animationKeyframes: { '0%': { transform: 'rotate(45deg)' }, '100%': { transform: 'rotate(765deg)' } },
} as ViewStyle;

/** Out of its half and back, so that the two together grow and shrink. */
const growing = {
  ...turning,
  animationKeyframes: {
    '0%': { transform: 'rotate(-165deg)', animationTimingFunction: 'cubic-bezier(0.4, 0, 0.7, 1)' },
    '50%': { transform: 'rotate(-15deg)', animationTimingFunction: 'cubic-bezier(0.3, 0, 0.6, 1)' },
    '100%': { transform: 'rotate(-165deg)' },
  },
} as ViewStyle;

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  wheel: turning,
  half: { overflow: 'hidden' },
  mirrored: { transform: 'scaleY(-1)' },
  arc: {
    ...growing,
    borderTopLeftRadius: 999,
    borderTopRightRadius: 999,
    transformOrigin: 'bottom',
  },
});
