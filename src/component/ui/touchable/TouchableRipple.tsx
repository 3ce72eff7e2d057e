import { TouchableRipple as KitTouchableRipple } from 'react-native-paper';
import { accessibilityState, useOnPressWithAnalytics } from './press';
import './rippleLayer';
import type { PressSurfaceProps } from './surfaceProps';

export const isKitRippleSupported = KitTouchableRipple.supported;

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
