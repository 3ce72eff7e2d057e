import { useEffect, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { Device } from '@/platform/device';
import { keyboard } from '@/platform/keyboard';

/** 0 while the keyboard is away. Browsers tell no height, so there it stays 0. */
export const useKeyboardHeight = (enabled = true): number => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!enabled) return undefined;
    const hide = () => setHeight(0);
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, [enabled]);
  return height;
};

/** Tells how much of the window the iOS keyboard is about to cover. */
export const useKeyboardWillChangeHeightIOS = (onChange: (height: number) => void, enabled = true) => {
  useEffect(() => {
    if (!enabled) return undefined;
    const subscription = Keyboard.addListener('keyboardWillChangeFrame', event =>
      onChange(Device.height - event.endCoordinates.screenY),
    );
    return () => subscription.remove();
  }, [onChange, enabled]);
};

export const useIsKeyboardOpen = () => useSyncExternalStore(keyboard.subscribe, keyboard.isOpen);
