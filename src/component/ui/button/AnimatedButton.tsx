/*
 * Draws a raised button whose shadow grows while a finger is on it. Touchable's press events start
 * a timing on an Animated.Value, a listener copies each step into React state, and the render
 * applies that number as elevation to both the surface and the touchable.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Surface } from 'react-native-paper';
import { Color } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize } from '@/component/ui/theme/tokens';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';

/**
 * Elevation at rest and while pressed. REST also seeds both the animated value and the state,
 * which must start out equal.
 */
const REST = 4;
const RAISED = 8;

type Props = {
  /** Colours, not roles: social sign-in buttons carry those of their makers. */
  color: string;
  highlightColor?: string;
  disabled?: boolean;
  isElevationZero?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  onPress?: PressHandler;
  children?: ReactNode;
};

/** Rises towards the finger while it is pressed. */
export const AnimatedButton = ({
  color,
  highlightColor,
  disabled,
  isElevationZero,
  style,
  children,
  ...rest
}: Props) => {
  // The initialiser function makes the value once, so it survives the re-renders that its own
  // steps cause.
  const [height] = useState(() => new Animated.Value(REST));
  const [raised, setRaised] = useState(REST);

  useEffect(() => {
    const listener = height.addListener(({ value }) => setRaised(value));
    return () => height.removeListener(listener);
  }, [height]);

  // Returns a handler and starts nothing yet. A release halfway through the rise moves down from
  // the height reached, since both timings drive the same value.
  const moveTo = (toValue: number, duration: number) => () =>
    Animated.timing(height, { toValue, duration, useNativeDriver: false }).start();
  // Disabled or flat buttons stay at 0, even while the value underneath still moves.
  const elevation = disabled || isElevationZero ? 0 : raised;

  return (
    <Surface style={[styles.surface, { elevation }, style]}>
      <Touchable
        {...rest}
        disabled={disabled}
        onPressIn={moveTo(RAISED, 200)}
        onPressOut={moveTo(REST, 150)}
        rippleColor={highlightColor}
        style={[
          styles.touchable,
          { backgroundColor: disabled ? Color.PALE_GRAY : color, borderColor: color, elevation },
        ]}
      >
        {children}
      </Touchable>
    </Surface>
  );
};

const styles = StyleSheet.create({
  surface: { height: ElementSize.ButtonHeight, backgroundColor: 'transparent' },
  touchable: { flex: 1, borderRadius: BorderRadius.Button },
});
