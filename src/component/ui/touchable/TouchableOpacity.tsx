import { useMemo } from 'react';
import { TouchableOpacity as PlatformTouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { throttledOnPress } from '@/util/misc/values';
import { accessibilityState } from './press';

export type { TouchableOpacityProps };

export const TouchableOpacity = ({ onPress, ...rest }: TouchableOpacityProps) => {
  const press = useMemo(() => throttledOnPress(onPress), [onPress]);
  return (
    <PlatformTouchableOpacity
      accessibilityRole="button"
      {...rest}
      accessibilityState={accessibilityState(rest.disabled)}
      onPress={press}
    />
  );
};
