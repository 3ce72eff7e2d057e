import { useMemo, useRef } from 'react';
import { type GestureResponderEvent, Platform, type ViewProps } from 'react-native';
import { AnalyticsEvent, logEvent } from '@/reporting/analytics';
import { throttledOnPress } from '@/util/misc/values';

export type PressHandler = (event: GestureResponderEvent) => void;

/** How analytics names a press. */
export type PressEventData = {
  feature: string;
  location: string;
  action: string;
  extraInfo?: Record<string, unknown>;
};

export type PressInputs = {
  onPress?: PressHandler;
  eventData?: PressEventData;
  testID?: string;
  accessibilityLabel?: string;
};

export const accessibilityState = (disabled?: unknown, selected = false) => ({
  disabled: Boolean(disabled),
  selected,
});

/** Browsers reach and press a button by key, but not what only has the role of another control. */
export const pressedByKeys = Platform.OS === 'web' && {
  tabIndex: 0 as const,
  onKeyDown: (event: { key: string; preventDefault: () => void; currentTarget: { click: () => void } }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

export const clickOn = (testID?: string, label?: string): PressEventData => ({
  feature: testID ?? '',
  location: label ?? '',
  action: AnalyticsEvent.ButtonClick,
  extraInfo: { buttonLocation: testID, label },
});

type Selected = Pick<ViewProps, 'role' | 'aria-selected'>;

/** In a browser tabs and options are selected, but a button is pressed. */
export const selectedState = ({ role, 'aria-selected': isSelected }: Selected) =>
  Platform.OS === 'web' && !role && isSelected !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isSelected }
    : undefined;

export const addOnPressAnalytics =
  ({ onPress, eventData, testID, accessibilityLabel }: PressInputs): PressHandler =>
  event => {
    onPress?.(event);
    const { feature, location, action, extraInfo } = eventData ?? clickOn(testID, accessibilityLabel);
    logEvent(feature, location, action, extraInfo);
  };

/** Milliseconds and points within which two taps are one double tap. */
const DOUBLE_TAP = { time: 300, distance: 24 };

type Tap = { target: object; time: number; x: number; y: number; clicks?: number };

/** Browsers count the clicks of a double click themselves. */
type TapEvent = { pageX?: number; pageY?: number; detail?: number };

const tapOn = (target: object, event?: GestureResponderEvent): Tap => {
  const { pageX: x = NaN, pageY: y = NaN, detail: clicks }: TapEvent = event?.nativeEvent ?? {};
  return { target, time: performance.now(), x, y, clicks };
};

let lastTap: Tap | undefined;

/** The first half has opened or closed a screen, and the second meets what lies at the same place now. */
const isAstray = (tap: Tap): boolean => {
  const before = lastTap;
  lastTap = tap;
  if (!before || before.target === tap.target) return false;
  if (tap.clicks !== undefined) return tap.clicks > 1;
  const { time, distance } = DOUBLE_TAP;
  return tap.time - before.time < time && Math.hypot(tap.x - before.x, tap.y - before.y) < distance;
};

/** The handler lives as long as its inputs do, so a redraw does not open the way for a double tap. */
export const useOnPressWithAnalytics = ({ onPress, eventData, testID, accessibilityLabel }: PressInputs) => {
  const target = useRef({}).current;
  return useMemo(() => {
    const press = throttledOnPress(addOnPressAnalytics({ onPress, eventData, testID, accessibilityLabel }));
    return (event: GestureResponderEvent) => {
      if (!isAstray(tapOn(target, event))) press(event);
    };
  }, [target, onPress, eventData, testID, accessibilityLabel]);
};
