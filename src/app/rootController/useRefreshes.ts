import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import type { AppAction, RootState } from '@/store/core/types';
import { refreshNotificationStatus } from '@/store/notifications/permission';
import { sendLocationStatusToServer } from '@/store/status/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { refreshLocationPermission } from './deviceState';
import { refreshesOn } from './refreshes';

/** Keeps what the service and the phone say about the user fresh while he is signed in. */
export const useRefreshes = () => {
  const store = useStore<RootState, AppAction>();
  const isSignedIn = useSelector(({ authentication }) => authentication.isLoggedIn);
  const isLocated = useSelector(({ applicationSettings }) => applicationSettings.hasEnteredInitialLocation);

  useEffect(() => {
    if (!isSignedIn) return;
    refreshesOn('signIn').forEach(store.dispatch);
    void refreshLocationPermission(store);
  }, [isSignedIn, store]);

  useEffect(() => {
    if (!isSignedIn || !isLocated) return;
    refreshesOn('located').forEach(store.dispatch);
    void refreshNotificationStatus(store);
  }, [isLocated, isSignedIn, store]);

  const isCheckingVersion = useSelector(({ status }) => status.isCheckingVersion);
  useDidUpdate(() => {
    const { isCurrentVersionSupported, isNewVersionAvailable, hasCompletedPostLoginTasks } =
      store.getState().status;
    if (isCheckingVersion || !isSignedIn || !isCurrentVersionSupported) return;
    refreshesOn('foreground').forEach(store.dispatch);
    void refreshLocationPermission(store);
    void refreshNotificationStatus(store);
    if (isNewVersionAvailable && hasCompletedPostLoginTasks)
      NavigateUtil.navigator.push(NavigationRoutes.OptionalUpgradeVersion);
  }, [isCheckingVersion]);

  const permissionStatus = useSelector(({ location }) => location.permissionStatus);
  useDidUpdate(() => {
    if (isSignedIn) store.dispatch(sendLocationStatusToServer());
  }, [permissionStatus]);
};
