import { useMemo } from 'react';
import type { GestureResponderEvent } from 'react-native';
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

export const addOnPressAnalytics =
  ({ onPress, eventData, testID, accessibilityLabel }: PressInputs): PressHandler =>
  event => {
    onPress?.(event);
    if (eventData) {
      logEvent(eventData.feature, eventData.location, eventData.action, eventData.extraInfo);
    } else {
      logEvent(testID ?? '', accessibilityLabel ?? '', AnalyticsEvent.ButtonClick, {
        buttonLocation: testID,
        label: accessibilityLabel,
      });
    }
  };

/** The handler lives as long as its inputs do, so a redraw does not open the way for a double tap. */
export const useOnPressWithAnalytics = ({ onPress, eventData, testID, accessibilityLabel }: PressInputs) =>
  useMemo(
    () => throttledOnPress(addOnPressAnalytics({ onPress, eventData, testID, accessibilityLabel })),
    [onPress, eventData, testID, accessibilityLabel],
  );
