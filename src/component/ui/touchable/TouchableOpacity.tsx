/*
 * The platform's fading touchable with a throttled press and the button role by default.
 */
import { useMemo } from 'react';
import { TouchableOpacity as PlatformTouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { throttledOnPress } from '@/util/misc/values';
import { accessibilityState } from './press';
import { useRoom } from './room';

export type { TouchableOpacityProps };

export const TouchableOpacity = ({ onPress, ...rest }: TouchableOpacityProps) => {
  // Kept until onPress changes, so a redraw with the same handler does not start a fresh throttle
  // between two quick taps.
  const press = useMemo(() => throttledOnPress(onPress), [onPress]);
  const room = useRoom(rest);
  return (
    <PlatformTouchableOpacity
      accessibilityRole="button"
      {...rest}
      {...room}
      accessibilityState={accessibilityState(rest.disabled)}
      onPress={press}
    />
  );
};
