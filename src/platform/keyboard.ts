/*
 * Passes on the phone's keyboard state. One listener hears both showing and hiding, and asks
 * isOpen which of the two it was.
 */
import { Keyboard } from 'react-native';
import type { KeyboardState } from './keyboard.types';

export const keyboard: KeyboardState = {
  isOpen: () => Keyboard.isVisible(),
  subscribe: onChange => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', onChange),
      Keyboard.addListener('keyboardDidHide', onChange),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
