/*
 * Ties the notification helper to the store for as long as the component is mounted. One effect
 * sets up the listeners and passes new tokens on, two more hand over the sign-in state and the sum
 * of unread messages and bids.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useSelector } from '@/component/ui/hooks/store';
import { countUnreadBids, countUnreadMessages } from '@/navigation/tabbar/attention';
import type { AppAction, RootState } from '@/store/core/types';
import { NotificationHelper } from '@/store/notifications/notificationHelper';
import { saveIdToken, sendNotificationStatusToServer } from '@/store/status/actions';

/** Keeps the push service, the app's badge and the signed-in user together. */
export const useNotifications = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();

  useEffect(() => {
    void NotificationHelper.parseStartupNotification();
    void NotificationHelper.addListenersIfNotificationsAllowed();
    const stop = NotificationHelper.registerForTokenUpdates(token => {
      dispatch(saveIdToken(token));
      // The sign-in is read when a token arrives, not when the effect ran. Without a user the
      // token is only saved.
      if (getState().authentication.isLoggedIn) dispatch(sendNotificationStatusToServer());
    });
    // Both kinds of listeners go together, or a second mount would add to those of the first.
    return () => {
      stop();
      NotificationHelper.unsubscribeListenersIfSet();
    };
  }, [dispatch, getState]);

  const isSignedIn = useSelector(({ authentication }) => authentication.isLoggedIn);
  useEffect(() => {
    NotificationHelper.isUserLoggedIn = isSignedIn;
  }, [isSignedIn]);

  const unreadCount = useSelector(state => countUnreadMessages(state) + countUnreadBids(state));
  useEffect(() => NotificationHelper.setBadgeCount(unreadCount), [unreadCount]);
};
