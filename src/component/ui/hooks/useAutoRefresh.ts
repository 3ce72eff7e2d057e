import { useEffect, useMemo } from 'react';
import { AutoRefreshManager } from '@/util/misc/autoRefreshManager';
import { useLatest } from './rendering';
import { useBlur, useFocus, useIsFocused } from './screenFocus';
import { useSelector } from './store';
import { useTimer } from './useTimer';

const DEFAULT_SECONDS = 30;

/** Always calls the newest callback. Another manager takes over only when the interval changes. */
export const useAutoRefreshManager = (callback: () => void, seconds: number): AutoRefreshManager => {
  const newest = useLatest(callback);
  return useMemo(() => new AutoRefreshManager(newest, seconds), [newest, seconds]);
};

export const useStartAutoRefresh = (manager: AutoRefreshManager, enabled: boolean) => {
  useEffect(() => {
    manager.enabled = enabled;
    if (enabled) manager.startAutoRefresh();
    return () => manager.pauseTimer();
  }, [manager, enabled]);
};

/** Keeps what the screen shows fresh; a screen that was covered for longer than an interval refreshes on return. */
export const useAutoRefresh = (callback: () => void, enabled: boolean) => {
  const seconds = useSelector(
    state => state.settings.userSettings?.liveLoadRefreshInterval ?? DEFAULT_SECONDS,
  );
  const manager = useAutoRefreshManager(callback, seconds);
  const isFocused = useIsFocused();
  // An answer that arrives while the screen is covered must not start the calls again.
  useStartAutoRefresh(manager, enabled && isFocused);

  const coveredFor = useTimer();
  useBlur(
    useLatest(() => {
      manager.pauseTimer();
      coveredFor.start();
    }),
  );
  useFocus(
    useLatest(() => {
      manager.refreshTimer();
      if (coveredFor.isExpired(seconds)) callback();
      coveredFor.clear();
    }),
  );
};
