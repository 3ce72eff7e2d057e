import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useConnectionReturn } from '@/component/ui/hooks/connection';
import { useDidUpdate, usePrevious } from '@/component/ui/hooks/rendering';
import { useSelector } from '@/component/ui/hooks/store';
import { askOnReturn, useNeeds } from '@/component/ui/hooks/useNeeds';
import { isKeptBack } from '@/store/core/missing';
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

  useNeeds(() => (isSignedIn ? refreshesOn('signIn') : []), [isSignedIn]);
  useEffect(() => {
    if (isSignedIn) void refreshLocationPermission(store);
  }, [isSignedIn, store]);

  const isAtHome = isSignedIn && isLocated;
  useNeeds(() => (isAtHome ? refreshesOn('located') : []), [isAtHome]);
  useEffect(() => {
    if (isAtHome) void refreshNotificationStatus(store);
  }, [isAtHome, store]);

  useConnectionReturn(askOnReturn);
  const connections = useSelector(({ hub }) => hub.connections);
  useDidUpdate(() => {
    // A dead zone does not always look like one to the phone. The first connection comes back from none.
    if (connections > 1) askOnReturn();
  }, [connections]);

  const isCheckingVersion = useSelector(({ status }) => status.isCheckingVersion);
  const wasServerDown = usePrevious(useSelector(({ status }) => status.isServerDown));
  useDidUpdate(() => {
    const { isCurrentVersionSupported, isNewVersionAvailable, hasCompletedPostLoginTasks } =
      store.getState().status;
    if (isCheckingVersion || !isSignedIn || !isCurrentVersionSupported) return;
    refreshesOn('foreground')
      // The outage may go on for some parts: what opened the maintenance page must not open it again.
      .filter(refresh => !wasServerDown || !isKeptBack(store.getState(), refresh))
      .forEach(store.dispatch);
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
