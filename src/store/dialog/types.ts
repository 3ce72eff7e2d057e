import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { DialogButton } from './buttons';

/** One request for the app's dialog. */
export type DialogPayload = {
  title: string;
  content?: string;
  subtitle?: string;
  /** No button closes the dialog by itself: its action dispatches `dismissDialog`. */
  buttons: readonly DialogButton[];
  /** Whether a tap outside or the back button closes it. */
  dismissable: boolean;
  hasCloseButton?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  contentTextStyle?: StyleProp<TextStyle>;
  withoutContentPadding?: boolean;
  renderContent?: () => ReactNode;
  /** Takes the place of closing the dialog. */
  onDismiss?: () => void;
};

export type DialogState = DialogPayload & { show: boolean };

declare module '@/store/core/types' {
  interface RootState {
    dialog: DialogState;
  }
}
