import { useEffect, useMemo } from 'react';
import { AutoRefreshManager } from '@/util/misc/autoRefreshManager';
import { useLatest } from './rendering';
import { useIsActiveAndFocused } from './screenFocus';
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

/** Keeps what the screen shows fresh; one that was out of sight for longer than an interval refreshes on return. */
export const useAutoRefresh = (callback: () => void, enabled: boolean) => {
  const seconds = useSelector(
    state => state.settings.userSettings?.liveLoadRefreshInterval ?? DEFAULT_SECONDS,
  );
  const manager = useAutoRefreshManager(callback, seconds);
  // Neither covered by another screen, nor in a hidden page or an app in the background.
  const isInView = useIsActiveAndFocused();
  useStartAutoRefresh(manager, enabled && isInView);

  const hiddenFor = useTimer();
  const comeBack = useLatest(() => {
    if (hiddenFor.isExpired(seconds)) callback();
    hiddenFor.clear();
  });
  useEffect(() => {
    if (isInView) comeBack();
    else hiddenFor.start();
  }, [comeBack, hiddenFor, isInView]);
};
