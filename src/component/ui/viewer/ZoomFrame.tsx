/*
 * Lets fingers zoom and move the content. Refs hold the frame, the place of the content and the
 * gesture under way, and three animated values bring the place to the screen, so a moving finger
 * needs no render. A touch records its grip, each move is compared with that grip, and the result
 * goes through `moveTo`, which limits it before it is shown. Layout has to come first, because
 * limits and grips are measured against the frame.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  PanResponder,
  StyleSheet,
  View,
} from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import type { ZoomFrameProps } from './ZoomFrame.types';
import { follow, type Grip, gripOf, limited, type ZoomPlace } from './zoomPlace';

const DOUBLE_TAP_MS = 300;
const TAP_DISTANCE = 10;
const TAPPED_ZOOM = 2.5;

/** Two fingers zoom, one moves, two quick taps go near and back. */
export const ZoomFrame = ({ aspect = 1, children }: ZoomFrameProps) => {
  const frameView = useRef<View>(null);
  const frame = useRef({ width: 0, height: 0 });
  const middle = useRef({ x: 0, y: 0 });
  const place = useRef<ZoomPlace>({ scale: 1, x: 0, y: 0 });
  const grasp = useRef<{ place: ZoomPlace; grip: Grip; fingers: number }>(undefined);
  const tap = useRef({ start: 0, last: 0, moved: 0 });
  const [width, setWidth] = useState(0);
  const [{ scale, x, y }] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  const moveTo = (next: ZoomPlace, duration?: number) => {
    // This is the goal at once, even while an animation is still on its way there. A touch during
    // those 200 ms therefore starts from the goal, not from what is seen.
    place.current = limited(next, frame.current, aspect);
    const goals = [
      [scale, place.current.scale],
      [x, place.current.x],
      [y, place.current.y],
    ] as const;
    for (const [value, toValue] of goals) {
      if (duration) Animated.timing(value, { toValue, duration, useNativeDriver: true }).start();
      else value.setValue(toValue);
    }
  };

  // Each layout sets the zoom back to 1. The infinite `y` is cut to half of what hangs over: with
  // a width of 400, an aspect of 4 and a height of 800 that is (1600 - 800) / 2 = 400.
  const layOut = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    frame.current = layout;
    setWidth(layout.width);
    // Touches come in page coordinates, while a grip is counted from the middle of the frame, so
    // the frame's place in the window is needed.
    frameView.current?.measureInWindow((left, top) => {
      middle.current = { x: left + layout.width / 2, y: top + layout.height / 2 };
    });
    // A long page begins at its top.
    moveTo({ scale: 1, x: 0, y: Infinity });
  };

  const gripIn = ({ nativeEvent: { touches } }: GestureResponderEvent) => ({
    fingers: touches.length,
    grip: gripOf(
      touches.map(({ pageX, pageY }) => ({ x: pageX, y: pageY })),
      middle.current,
    ),
  });
  const start = useLatest((event: GestureResponderEvent) => {
    grasp.current = { place: place.current, ...gripIn(event) };
    tap.current = { ...tap.current, start: Date.now(), moved: 0 };
  });
  const move = useLatest((event: GestureResponderEvent) => {
    const { fingers, grip } = gripIn(event);
    // A finger more or less begins a new move from where the content is.
    if (!grasp.current || grasp.current.fingers !== fingers)
      grasp.current = { place: place.current, grip, fingers };
    const { x: fromX, y: fromY } = grasp.current.grip;
    // A second finger makes this infinite, so a pinch is no tap however still it is. The farthest
    // distance counts, so a finger that comes back to its start has not tapped either.
    tap.current.moved = Math.max(tap.current.moved, fingers > 1 ? Infinity : 0, Math.hypot(grip.x - fromX, grip.y - fromY)); // prettier-ignore
    moveTo(follow(grasp.current.place, grasp.current.grip, grip));
  });
  const end = useLatest(() => {
    const now = Date.now();
    const { start: began, last, moved } = tap.current;
    const isTap = moved < TAP_DISTANCE && now - began < DOUBLE_TAP_MS;
    tap.current.last = isTap ? now : 0;
    // The first tap ends here, as `last` is 0 and lies far back. The second goes on if it is
    // released at most 300 ms after the first.
    if (!isTap || now - last > DOUBLE_TAP_MS || !grasp.current) return;
    // Forgotten, so that a third quick tap begins a new pair instead of zooming back.
    tap.current.last = 0;
    const { grip } = grasp.current;
    const isNear = place.current.scale > 1;
    const factor = isNear ? 1 / place.current.scale : TAPPED_ZOOM;
    // A spread that goes from 1 to `factor` zooms by that factor around the finger: from 1 to 2.5,
    // or from 4 by a quarter back to 1.
    moveTo(follow(place.current, { ...grip, spread: 1 }, { ...grip, spread: factor }), 200);
  });
  // Created once, so it keeps the three handlers of the first render.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // A parent that asks for the gesture, as a scroll view does, is refused, or it could cut a
      // move short.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: start,
      onPanResponderMove: move,
      onPanResponderRelease: end,
    }),
  );

  return (
    <View {...responder.panHandlers} onLayout={layOut} ref={frameView} style={styles.frame}>
      <Animated.View
        style={{
          width,
          height: width * aspect,
          transform: [{ translateX: x }, { translateY: y }, { scale }],
        }}
      >
        {children(1)}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
