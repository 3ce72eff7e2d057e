import { useEffect, useRef, useState } from 'react';
import { Keyboard, type KeyboardEvent, StyleSheet, View, type ViewProps } from 'react-native';
import { Device } from '@/platform/device';

/**
 * Ends where the keyboard begins, wherever on the screen it stands. On Android the whole app does so already, and
 * browsers bring the focused field into view on their own.
 */
export const AboveKeyboard = ({ style, ...rest }: ViewProps) => {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    if (!Device.isiOS) return undefined;
    const makeRoom = (event: KeyboardEvent) =>
      frame.current?.measureInWindow((_x, top, _width, height) => {
        Keyboard.scheduleLayoutAnimation(event);
        setCovered(Math.max(0, top + height - event.endCoordinates.screenY));
      });
    const subscriptions = [
      Keyboard.addListener('keyboardWillChangeFrame', makeRoom),
      Keyboard.addListener('keyboardWillHide', () => setCovered(0)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);

  return <View {...rest} ref={frame} style={[styles.frame, style, { paddingBottom: covered }]} />;
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
