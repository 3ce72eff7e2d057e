/*
 * Puts the push platform behind static methods that share one listener and the login flag. Where
 * the platform fails to tell the permission or the token, the error is reported as a warning and
 * the answer is `false` or `undefined`, so callers need not handle that failure themselves. An
 * opened notification is routed only while `isUserLoggedIn` is set.
 */
import { notifications } from '@/platform/notifications';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { setStartupNotification } from '@/store/status/actions';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { routeNotificationOnResumeApp } from './routing';

const warn = (error: unknown, metadata?: object) => reportError(error, metadata, ErrorReportSeverity.Warning);

/** The app's side of push notifications. Without a push service it finds nothing, and nothing fails. */
export class NotificationHelper {
  /** Nobody else may open the target of a notification. */
  static isUserLoggedIn = false;
  private static stopListening?: () => void;

  static checkNotificationStatus(): Promise<boolean> {
    return notifications.isAllowed().catch(error => {
      warn(error);
      return false;
    });
  }

  static getIdToken(): Promise<string | undefined> {
    return notifications.getToken().catch(error => {
      warn(error);
      return undefined;
    });
  }

  static registerForTokenUpdates(callback: (token: string) => void) {
    return notifications.onTokenChange(callback);
  }

  static addListeners() {
    // Drops the earlier listener first; otherwise one opened notification could be routed twice.
    this.unsubscribeListenersIfSet();
    this.stopListening = notifications.onOpened(data => {
      // Checked at the moment of opening, since the login may have changed after listening began.
      if (this.isUserLoggedIn) routeNotificationOnResumeApp(data);
    });
  }

  static async addListenersIfNotificationsAllowed() {
    if (await this.checkNotificationStatus()) this.addListeners();
  }

  static addListenersIfUnset() {
    if (!this.stopListening) this.addListeners();
  }

  static unsubscribeListenersIfSet() {
    this.stopListening?.();
    // Cleared so that `addListenersIfUnset` can listen again.
    this.stopListening = undefined;
  }

  static setBadgeCount(count: number) {
    // A count of -2 is reported and set as 0.
    if (count < 0) warn(new Error('Attempted to set notification badge count to negative number'), { count });
    notifications.setBadge(Math.max(count, 0)).catch(warn);
  }

  /** Keeps the notification that started the app until the start is over. */
  static async parseStartupNotification() {
    const data = await notifications.takeOpening().catch(warn);
    if (data) ReduxRegistry.dispatch(setStartupNotification(data));
  }
}
