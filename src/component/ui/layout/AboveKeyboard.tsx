import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { Device } from '@/platform/device';

const [SHOWN, HIDDEN] = Device.isiOS
  ? (['keyboardWillChangeFrame', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/**
 * Ends where the phone's keyboard begins, wherever on the screen it stands. Neither iOS nor an Android window that
 * reaches from edge to edge gets smaller by itself. Browsers bring the focused field into view on their own.
 */
export const AboveKeyboard = ({ style, ...rest }: ViewProps) => {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const makeRoom = (event: KeyboardEvent) =>
      frame.current?.measureInWindow((_x, top, _width, height) => {
        if (Device.isiOS) Keyboard.scheduleLayoutAnimation(event);
        setCovered(Math.max(0, top + height - event.endCoordinates.screenY));
      });
    const subscriptions = [
      Keyboard.addListener(SHOWN, makeRoom),
      Keyboard.addListener(HIDDEN, () => setCovered(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  return <View {...rest} ref={frame} style={[styles.frame, style, { paddingBottom: covered }]} />;
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
