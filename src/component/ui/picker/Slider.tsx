/*
 * Shows a track with one handle or two and moves them among the allowed values. A handle reports a
 * drag as a share of the track and a key as a number of steps; dragHandle or stepHandle turns that
 * into the next values, which are stored and announced only if they differ from those shown. Moves
 * take effect here without waiting for the caller, whose own new values still win.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { SliderHandle } from './SliderHandle';
import {
  areSameValues,
  clampToOptions,
  dragHandle,
  shareOf,
  type SliderValues,
  stepHandle,
} from './sliderValues';

type Props = {
  /** One value, or two for a range. */
  values: SliderValues;
  /** The allowed values, ascending. They need not be evenly spaced. */
  optionsArray: readonly number[];
  onChange: (values: number[]) => void;
  onTouchStart?: () => void;
  /**
   * Comes from the touch events of the view and also from a handle's release or step, so one
   * gesture can call it more than once.
   */
  onTouchEnd?: () => void;
  isDisabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export const Slider = ({
  values,
  optionsArray: options,
  onChange,
  onTouchStart,
  onTouchEnd,
  isDisabled = false,
  testID,
  accessibilityLabel,
  style,
}: Props) => {
  const theme = useTheme();
  // Zero until the first layout; handles ignore drags as long as it is.
  const [trackWidth, setTrackWidth] = useState(0);
  const [given, setGiven] = useState(values);
  const [current, setCurrent] = useState(values);
  const [round, setRound] = useState(0);

  // Compares with the last values given, not with the current ones. Say [2] was given and a drag
  // has led to [5]: nothing is reset. If the caller then passes [5], only the record changes and
  // the drag goes on; if he passes [3], the handles jump there.
  if (!areSameValues(values, given)) {
    setGiven(values);
    if (!areSameValues(values, current)) {
      setCurrent(values);
      // The screen has set other values: new handles, so that a drag in progress ends.
      setRound(round + 1);
    }
  }

  // Handles show the clamped values, and drags and steps start from them; the state itself is not
  // rewritten until a move.
  const shown = clampToOptions(current, options);
  const shares = shown.map(value => shareOf(value, options));
  // A single value fills the track from its left end, a range only between its handles: shares
  // 0.25 and 0.5 give left 25% and right 50%.
  const start = shares.length > 1 ? (shares[0] ?? 0) : 0;
  const end = shares[shares.length - 1] ?? 0;
  const isRange = shown.length > 1;

  const report = (next: SliderValues) => {
    // Many small moves of a drag lead to the same option, and those end here.
    if (areSameValues(next, shown)) return;
    setCurrent(next);
    // The caller gets a copy, so changing it cannot alter the state.
    onChange([...next]);
  };
  const nameOf = (handle: number) => {
    const side = handle === 0 ? t(T.general.from) : t(T.general.to);
    return [accessibilityLabel, isRange && side].filter(Boolean).join(' ');
  };

  return (
    <View
      onTouchEnd={onTouchEnd}
      onTouchStart={onTouchStart}
      style={[styles.slider, { pointerEvents: isDisabled ? 'none' : 'auto' }, style]}
      testID={testID}
    >
      <View
        key={round}
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        style={styles.track}
      >
        <View style={[styles.line, { backgroundColor: getColor(theme, ColorGroup.BORDER_GRAY) }]} />
        <View
          style={[
            styles.line,
            {
              left: `${start * 100}%`,
              right: `${(1 - end) * 100}%`,
              backgroundColor: getColor(theme, isDisabled ? ColorGroup.BORDER_GRAY : ColorGroup.MAIN_GREEN),
            },
          ]}
        />
        {shown.map((value, handle) => (
          <SliderHandle
            accessibilityLabel={nameOf(handle)}
            isDisabled={isDisabled}
            // Where both meet, the one that still has room to go must be the one to grasp.
            isOnTop={handle === (end > 0.5 ? 0 : 1)}
            key={handle}
            max={options[options.length - 1] ?? value}
            min={options[0] ?? value}
            onDrag={share => report(dragHandle(shown, handle, share, options))}
            onEnd={() => onTouchEnd?.()}
            onStep={steps => report(stepHandle(shown, handle, steps, options))}
            share={shares[handle] ?? 0}
            trackWidth={trackWidth}
            value={value}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  slider: { paddingHorizontal: 9 },
  track: { height: ElementSize.SliderMarkerArea, justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 4, borderRadius: 2 },
});
