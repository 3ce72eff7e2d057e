/*
 * Keeps a bar at the bottom of the screen and, on iOS, above the keyboard. There, changes of the
 * keyboard's height drive an animated shift of an absolutely placed view; elsewhere the children
 * are returned without a view around them.
 */
import { type ReactNode, useCallback, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardWillChangeHeightIOS } from '@/component/ui/hooks/keyboard';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { Device } from '@/platform/device';

type Props = { children?: ReactNode };

/** Rides on top of the iOS keyboard. */
const RisingBar = ({ children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  // Created once and kept across renders, so a new animation starts from where the bar stands.
  const [translateY] = useState(() => new Animated.Value(0));
  const follow = useCallback(
    (keyboardHeight: number) => {
      // With an inset of 34 and a keyboard of 336 the bar moves by -302. A height of 0 needs its
      // own case, or the bar would sink by 34.
      const toValue = keyboardHeight === 0 ? 0 : bottom - keyboardHeight;
      Animated.timing(translateY, { toValue, duration: 250, useNativeDriver: true }).start();
    },
    [translateY, bottom],
  );
  useKeyboardWillChangeHeightIOS(follow, useIsFocused());
  return <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>{children}</Animated.View>;
};

const PlainBar = ({ children }: Props) => children;

/**
 * Chosen once, when the module loads, so the hooks of `RisingBar` run only on iOS.
 */
export const BottomBar = Device.isiOS ? RisingBar : PlainBar;

const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0, width: '100%' } });
