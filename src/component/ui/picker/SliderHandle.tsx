/*
 * Draws one handle of a slider and turns what is done to it into onDrag, onStep and onEnd, without
 * keeping a value of its own. A drag runs from grasp through move to release, always reckoned from
 * the share at which it began. Keys and screen reader actions go through stepBy instead, where
 * each step is finished at once.
 */
import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, PanResponder, StyleSheet, View } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useDarkMode } from '@/component/ui/theme/useTheme';
import { SliderMarker } from './SliderMarker';

/**
 * The infinite steps mean as far as it goes, so whoever handles onStep must keep the result within
 * the options.
 */
const stepOfKey: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -5,
  PageUp: 5,
  Home: -Infinity,
  End: Infinity,
};

type Props = {
  /** Place on the track, from 0 to 1. */
  share: number;
  trackWidth: number;
  value: number;
  min: number;
  max: number;
  isDisabled: boolean;
  isOnTop: boolean;
  accessibilityLabel?: string;
  onDrag: (share: number) => void;
  onStep: (steps: number) => void;
  onEnd: () => void;
};

/** Follows the finger or the mouse, the arrow keys and the gestures of a screen reader. */
export const SliderHandle = (props: Props) => {
  const { share, value, min, max, isDisabled, isOnTop, accessibilityLabel, onStep, onEnd } = props;
  const [isDragged, setDragged] = useState(false);
  const isDarkMode = useDarkMode();
  const startShare = useRef(0);

  // The responder is made once and keeps the functions it was given, so these go through useLatest
  // to work with the props of the latest render.
  const grasp = useLatest(() => {
    startShare.current = share;
    setDragged(true);
  });
  // The distance counts from the start of the drag, so it is added to the stored share: 0.4 with
  // 50 of a 200 wide track gives 0.65. Adding it to the present share would count earlier moves
  // twice.
  const move = useLatest((distance: number) => {
    // Before the layout the width is 0 and cannot be divided by.
    if (props.trackWidth) props.onDrag(startShare.current + distance / props.trackWidth);
  });
  // Serves a normal end and a drag taken away by the system, so the highlight cannot stay on after
  // either.
  const release = useLatest(() => {
    setDragged(false);
    onEnd();
  });
  // Kept in state because a new responder on each render would lose the gesture in progress.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // A scrolling list around the slider must not take the drag away.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: grasp,
      onPanResponderMove: (_event, { dx }) => move(dx),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    }),
  );

  // Tells whether there was a step to make, so the browser keeps its own action for other keys,
  // such as Tab.
  const stepBy = (steps: number | undefined) => {
    if (steps === undefined) return false;
    onStep(steps);
    onEnd();
    return true;
  };
  /** Only browsers send keys to a view. */
  const keyboard = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (stepBy(stepOfKey[event.key])) event.preventDefault();
    },
  };

  return (
    <View
      {...responder.panHandlers}
      {...keyboard}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="adjustable"
      accessible
      aria-disabled={isDisabled}
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      onAccessibilityAction={(event: AccessibilityActionEvent) =>
        stepBy(event.nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      style={[styles.handle, touchAction, { left: `${share * 100}%`, zIndex: isOnTop ? 1 : 0 }]}
      tabIndex={isDisabled ? -1 : 0}
    >
      <SliderMarker disabled={isDisabled} isDarkMode={isDarkMode} isDragged={isDragged} testID="marker" />
    </View>
  );
};

/** Leaves sideways moves to us and vertical ones to the page. */
const touchAction = { touchAction: 'pan-y', cursor: 'pointer' } as object;

/**
 * The share places the left edge; the negative margin of half the marker's width brings its centre
 * there.
 */
const styles = StyleSheet.create({
  handle: { position: 'absolute', top: 0, marginLeft: -ElementSize.SliderMarkerArea / 2 },
});
