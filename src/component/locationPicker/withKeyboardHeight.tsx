/*
 * Hands a component the keyboard height as a prop, which also serves class components, where hooks
 * cannot be called.
 */
import type { ComponentType } from 'react';
import { useKeyboardHeight } from '@/component/ui/hooks/keyboard';

type KeyboardHeight = { keyboardHeight: number };

/**
 * Call it outside of rendering: each call makes a new component type, which React would mount
 * afresh.
 */
export const withKeyboardHeight = <Props extends object>(View: ComponentType<Props & KeyboardHeight>) => {
  const WithKeyboardHeight = (props: Props) => <View {...props} keyboardHeight={useKeyboardHeight()} />;
  return WithKeyboardHeight;
};
