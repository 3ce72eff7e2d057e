import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

const useScreenEvent = (event: 'focus' | 'blur', handler: () => void) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener(event, handler), [navigation, event, handler]);
};

/** The screen around the component came into view. */
export const useFocus = (handler: () => void) => useScreenEvent('focus', handler);

/** The screen around the component was covered or left. */
export const useBlur = (handler: () => void) => useScreenEvent('blur', handler);

/** What stands outside of every screen, such as an overlay, always counts as in view. */
export const useIsFocused = (): boolean => {
  const navigation = useContext(NavigationContext);
  return useSyncExternalStore(
    onChange => {
      const subscriptions = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => subscriptions.forEach(unsubscribe => unsubscribe?.());
    },
    () => navigation?.isFocused() ?? true,
  );
};

export const useAppStateChange = (handler: (state: AppStateStatus) => void) => {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', handler);
    return () => subscription.remove();
  }, [handler]);
};

export const useIsActiveAndFocused = (): boolean => {
  const [appState, setAppState] = useState(AppState.currentState);
  useAppStateChange(setAppState);
  const isFocused = useIsFocused();
  return isFocused && appState === 'active';
};
