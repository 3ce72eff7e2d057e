import './rippleLayer';
import { Platform } from 'react-native';
import { TouchableRipple as KitTouchableRipple } from 'react-native-paper';
import { Device } from '@/platform/device';
import { accessibilityState, selectedState, useOnPressWithAnalytics } from './press';
import { useRoom } from './room';
import type { PressSurfaceProps } from './surfaceProps';

/** The kit's own `supported` flag does not reach its exported component. */
export const isKitRippleSupported = !Device.isiOS;

export const TouchableRipple = ({
  borderless,
  children,
  onPress,
  eventData,
  disabled,
  ...rest
}: PressSurfaceProps) => {
  const { testID, accessibilityLabel } = rest;
  const room = useRoom(rest);
  const press = useOnPressWithAnalytics({ onPress, eventData, testID, accessibilityLabel });
  return (
    <KitTouchableRipple
      accessibilityRole={rest.accessible === false ? undefined : 'button'}
      {...rest}
      {...room}
      {...selectedState(rest)}
      accessibilityState={accessibilityState(disabled)}
      // In a browser all it does is to cut off the room around.
      borderless={borderless && Platform.OS !== 'web'}
      disabled={disabled}
      onPress={press}
    >
      <>{children}</>
    </KitTouchableRipple>
  );
};
