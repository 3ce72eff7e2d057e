import { type ReactNode, useCallback, useEffect } from 'react';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { addBackHandler, type BackHandler } from '@/platform/backHandlers';

/** Asked on a press of the back button, phone's or browser's, while the screen is in view; true takes the press. */
export const useHardwareBackPress = (handler: BackHandler) => {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? addBackHandler(handler, 'screen') : undefined), [isFocused, handler]);
};

type Props = { children?: ReactNode; onBackPress?: BackHandler };

/** Keeps the back button from leaving the screen. */
export const AndroidBackButtonBlocker = ({ children, onBackPress }: Props) => {
  useHardwareBackPress(useCallback(() => onBackPress?.() ?? true, [onBackPress]));
  return children;
};
