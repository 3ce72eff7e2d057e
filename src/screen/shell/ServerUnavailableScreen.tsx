/*
 * Uses the version check as the probe for the server. The timer, the return to the foreground and
 * the button all dispatch the same check, and the result is read from isServerDown in the store.
 * Until that flag turns false the Android back button stays blocked.
 */
import { useCallback, useEffect, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useAppStateChange } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { SERVER_MAINTENANCE_URL } from '@/platform/config';
import { WebPage } from '@/platform/webPage';
import { checkApplicationVersion, setServerStatusDown } from '@/store/status/actions';
import { AutoRefreshManager } from '@/util/misc/autoRefreshManager';
import { navigatePop } from '@/wiring/navigateUtil';

const SECONDS_BETWEEN_CHECKS = 30;

/** Lies over the app while the service is down, and goes away by itself when it answers again. */
export const ServerUnavailableScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isServerDown = useSelector(state => state.status.isServerDown);
  const check = useCallback(() => void dispatch(checkApplicationVersion()), [dispatch]);
  // The initializer function makes one manager for the life of the screen. Built directly in the
  // body, a new one would be created on each render.
  const [manager] = useState(() => new AutoRefreshManager(check, SECONDS_BETWEEN_CHECKS));

  // Marking the server as down on opening gives the flag a state to change from. The screen leaves
  // on a change to false, so a flag that was false all along would not close it.
  useEffect(() => {
    manager.startAutoRefresh();
    dispatch(setServerStatusDown());
    return () => manager.pauseTimer();
  }, [dispatch, manager]);

  useAppStateChange(
    useCallback(
      (state: AppStateStatus) => {
        // Timers are of little use in the background, so coming back checks at once and then
        // renews the timer. The iOS state "inactive" matches neither branch and leaves the timer
        // as it is.
        if (state === 'active') {
          check();
          manager.refreshTimer();
        } else if (state === 'background') manager.pauseTimer();
      },
      [check, manager],
    ),
  );

  useDidUpdate(() => {
    if (!isServerDown) navigatePop(navigation);
  }, [isServerDown]);

  // Serves as the whole page when no maintenance address is configured, and as the fallback of the
  // web page when one is.
  const message = <FullScreenMaintenanceMessage onButtonPress={check} />;
  return (
    <AndroidBackButtonBlocker>
      <ScreenView testID="server_unavailable">
        {SERVER_MAINTENANCE_URL ? (
          <WebPage
            fallback={message}
            title={t(T.general.genericErrorPage.title)}
            url={SERVER_MAINTENANCE_URL}
          />
        ) : (
          message
        )}
      </ScreenView>
    </AndroidBackButtonBlocker>
  );
};
