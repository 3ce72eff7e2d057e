/*
 * Draws a ripple by hand on top of a Pressable. Layout events keep the surface's size; a touch
 * places a circle by that size and lets it grow, and the release fades it out. The press itself
 * takes another path, through the shared handler that throttles it, drops stray double taps and
 * logs it.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { Color } from '@/component/ui/theme/colors';
import { useOnPressWithAnalytics } from './press';
import { useRoom } from './room';
import type { PressSurfaceProps } from './surfaceProps';

/**
 * Growing takes longer than fading, so after a very quick tap the circle fades while it still
 * grows.
 */
const SPREAD_MS = 250;
const FADE_MS = 200;

/** Where the kit has no ripple of its own: a circle that grows from the touched point. */
export const MaterialRipple = ({
  children,
  onPress,
  eventData,
  rippleColor = Color.GRAY_LIGHT,
  borderless,
  onPressIn,
  onPressOut,
  onLayout,
  ...rest
}: PressSurfaceProps) => {
  const { testID, accessibilityLabel } = rest;
  const press = useOnPressWithAnalytics({ onPress, eventData, testID, accessibilityLabel });
  // A ref, since the size is read only at a touch and a change needs no redraw. It is zero until
  // the first layout.
  const size = useRef({ width: 0, height: 0 });
  // The initialiser runs once, so redraws keep the same animated value and do not cut off a
  // running ripple.
  const [spread] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const [circle, setCircle] = useState({ left: 0, top: 0, radius: 0 });

  // onLayout is taken out of the props above, so the caller's own handler has to be called from
  // here.
  const measure = (event: LayoutChangeEvent) => {
    size.current = event.nativeEvent.layout;
    onLayout?.(event);
  };
  const room = useRoom({ hitSlop: rest.hitSlop, onLayout: measure });
  const grow = (event: GestureResponderEvent) => {
    const { locationX, locationY } = event.nativeEvent;
    // The diagonal, because no corner is farther than that from a touch inside. On a surface of 30
    // by 40 the radius is 50; a touch at 10, 20 puts the circle at left -40, top -30, and it
    // covers everything at full scale.
    const radius = Math.hypot(size.current.width, size.current.height);
    setCircle({ left: locationX - radius, top: locationY - radius, radius });
    // Setting a value also stops its running animation, so a new touch during the fade starts
    // again small and opaque.
    spread.setValue(0.1);
    opacity.setValue(1);
    // The native driver can animate transforms and opacity but not width or height, which is why
    // the circle has its full size from the start and only its scale grows.
    Animated.timing(spread, { toValue: 1, duration: SPREAD_MS, useNativeDriver: true }).start();
    onPressIn?.(event);
  };
  const fade = (event: GestureResponderEvent) => {
    Animated.timing(opacity, { toValue: 0, duration: FADE_MS, useNativeDriver: true }).start();
    onPressOut?.(event);
  };

  return (
    <Pressable
      accessibilityRole={rest.accessible === false ? undefined : 'button'}
      {...rest}
      {...room}
      onPress={press}
      onPressIn={grow}
      onPressOut={fade}
    >
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, !borderless && styles.clipped]}>
        <Animated.View
          style={{
            position: 'absolute',
            left: circle.left,
            top: circle.top,
            width: circle.radius * 2,
            height: circle.radius * 2,
            borderRadius: circle.radius,
            backgroundColor: rippleColor,
            opacity,
            transform: [{ scale: spread }],
          }}
        />
      </View>
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
