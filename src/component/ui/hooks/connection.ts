import NetInfo from '@react-native-community/netinfo';
import { useEffect } from 'react';

/** Calls back each time when a connection that was lost is there again. */
export const useConnectionReturn = (onReturn: () => void) => {
  useEffect(() => {
    let wasLost = false;
    return NetInfo.addEventListener(({ isConnected }) => {
      if (isConnected && wasLost) onReturn();
      wasLost = isConnected === false;
    });
  }, [onReturn]);
};
