import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';

const PATIENCE_MS = 1000;

/** True once the screen has come in, so that heavy content does not make it stumble. Browsers show it at once. */
export const useHasSettled = (): boolean => {
  const navigation = useContext(NavigationContext);
  const [hasSettled, setHasSettled] = useState(Platform.OS === 'web');
  useEffect(() => {
    if (hasSettled) return undefined;
    const settle = () => setHasSettled(true);
    const timer = setTimeout(settle, PATIENCE_MS);
    const unsubscribe = navigation?.addListener('transitionEnd' as never, settle as never);
    return () => {
      clearTimeout(timer);
      unsubscribe?.();
    };
  }, [hasSettled, navigation]);
  return hasSettled;
};
