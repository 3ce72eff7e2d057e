import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { AppAction, RootState } from '@/store/core/types';
import { routeNotificationAfterAppStartup } from '@/store/notifications/routing';
import { clearStartupNotification } from '@/store/status/actions';

/** Gives the way to the target of the notification that started the app, once. */
export const useStartupNavigationActions = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  return useCallback(() => {
    const { startupNotification } = getState().status;
    if (startupNotification) dispatch(clearStartupNotification());
    return routeNotificationAfterAppStartup(startupNotification);
  }, [dispatch, getState]);
};
