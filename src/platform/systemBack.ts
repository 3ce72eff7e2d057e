import { BackHandler } from 'react-native';

/** Calls back on every press of the phone's back button, which never closes the app by itself. */
export const subscribeToSystemBack = (onBack: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
};

export const leaveApp = () => BackHandler.exitApp();
