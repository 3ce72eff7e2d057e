import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard inside the open dialog. `layer` is what the dialog lies in, among the layers of the app. */
export type UseDialogFocus = (layer: RefObject<View | null>, isOpen: boolean) => void;
