/*
 * Asks for the notification permission and brings the store and the service up to date with the
 * result. A refused permission or a failed request leads to a popup that points to the app
 * settings, and then the status is not refreshed.
 */
import type { Store } from 'redux';
import { T, t } from '@/i18n/t';
import { notifications } from '@/platform/notifications';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { promptOpenAppSettings } from '@/store/appActions/appSettings';
import type { AppAction, RootState } from '@/store/core/types';
import {
  saveIdToken,
  sendNotificationStatusToServer,
  updateNotificationPermission,
} from '@/store/status/actions';
import { NotificationHelper } from './notificationHelper';

type AppStore = Pick<Store<RootState, AppAction>, 'dispatch' | 'getState'>;

/** Lets the service know whether notifications reach this phone, and under which address. */
export const refreshNotificationStatus = async ({ dispatch, getState }: AppStore) => {
  const isAllowed = await NotificationHelper.checkNotificationStatus();
  dispatch(updateNotificationPermission(isAllowed));
  if (isAllowed) NotificationHelper.addListenersIfUnset();
  dispatch(saveIdToken(await NotificationHelper.getIdToken()));
  // Comes last, so that the permission and the token are in the store by then; the login is read
  // after the waits because it may have changed.
  if (getState().authentication.isLoggedIn) dispatch(sendNotificationStatusToServer());
};

const showRetryNotificationPopup = () => {
  const { title, message, okButton } = T.truckPostingScreen.notificationPopup;
  promptOpenAppSettings({ title: t(title), message: t(message), buttonTitle: t(okButton) });
};

export const requestNotificationPermission = async (store: AppStore) => {
  try {
    // After an earlier refusal `ask` is skipped and the popup takes its place.
    if (await notifications.isRefused()) return showRetryNotificationPopup();
    await notifications.ask();
  } catch (error) {
    reportError(error, {}, ErrorReportSeverity.Warning);
    return showRetryNotificationPopup();
  }
  return refreshNotificationStatus(store);
};
