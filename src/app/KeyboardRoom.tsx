import type { ReactNode } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { Device } from '@/platform/device';

/**
 * Ends the whole app, dialogs included, where Android's keyboard begins: there the window keeps its height. On iOS
 * forms, lists and dialogs follow the keyboard themselves.
 */
export const KeyboardRoom = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" enabled={!Device.isiOS} style={{ flex: 1 }} testID="keyboard_room">
    {children}
  </KeyboardAvoidingView>
);
