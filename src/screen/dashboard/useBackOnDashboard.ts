import { type RefObject, useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { exitAndroidApp } from '@/store/appActions/exitAndroidApp';

/** So far down the greeting with its search bar is out of sight. */
const GREETING_GONE = 106;

/** The back button leads up to the greeting first, then out of the app. */
export const useBackOnDashboard = (content: RefObject<ScrollView | null>) => {
  const offset = useRef(0);
  useHardwareBackPress(
    useCallback(() => {
      if (offset.current <= GREETING_GONE) return exitAndroidApp();
      content.current?.scrollTo({ y: 0, animated: true });
      return true;
    }, [content]),
  );
  return useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  }, []);
};
