import { TouchableRipple as KitTouchableRipple } from 'react-native-paper';
import { Device } from '@/platform/device';
import { accessibilityState, useOnPressWithAnalytics } from './press';
import './rippleLayer';
import type { PressSurfaceProps } from './surfaceProps';

/** The kit's own `supported` flag does not reach its exported component. */
export const isKitRippleSupported = !Device.isiOS;

export const TouchableRipple = ({ children, onPress, eventData, disabled, ...rest }: PressSurfaceProps) => {
  const { testID, accessibilityLabel } = rest;
  const press = useOnPressWithAnalytics({ onPress, eventData, testID, accessibilityLabel });
  return (
    <KitTouchableRipple
      accessibilityRole={rest.accessible === false ? undefined : 'button'}
      {...rest}
      accessibilityState={accessibilityState(disabled)}
      disabled={disabled}
      onPress={press}
    >
      <>{children}</>
    </KitTouchableRipple>
  );
};
