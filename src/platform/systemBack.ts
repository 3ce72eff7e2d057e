import { BackHandler } from 'react-native';

/** Calls back on every press of the phone's back button; the press is always taken. */
export const subscribeToSystemBack = (onBack: () => void): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
};

export const leaveApp = () => BackHandler.exitApp();
