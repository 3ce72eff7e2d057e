import { useCallback, useMemo } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useHardwareBackPress } from './AndroidBackButtonBlocker';
import { HeaderLeftBackButton } from './HeaderButtons';
import { useNavigationOptions } from './useNavigation';

/** Whichever way the user turns back, by the header or the phone's button, he goes through `goBack`. */
export const useWayBack = (goBack: () => void) => {
  const leave = useLatest(goBack);
  useHardwareBackPress(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
  );
  useNavigationOptions(
    useMemo(
      () => ({ gestureEnabled: false, headerLeft: () => <HeaderLeftBackButton onPress={leave} /> }),
      [leave],
    ),
  );
};
