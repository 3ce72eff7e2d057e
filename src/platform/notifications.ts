/*
 * Wraps expo-notifications: permission, device token, opened notifications and the badge. A
 * response goes through dataOf whether it came while the app ran or started it, so both ways give
 * the same flat record. Listeners are ended by the function that registering them returns.
 */
import * as Push from 'expo-notifications';
import { T, t } from '@/i18n/t';
import { isRecord } from '@/util/misc/values';
import type { NotificationData, Notifications } from './notifications.types';

const dataOf = ({ notification }: Push.NotificationResponse): NotificationData => {
  const { content, trigger } = notification.request;
  // iOS keeps the service's own members beside the text that is shown.
  const payload =
    isRecord(trigger) && 'payload' in trigger && isRecord(trigger.payload) ? trigger.payload : {};
  // Where both have a member of the same name, the one in the content's data wins.
  return { ...payload, ...content.data };
};

const stopping = (subscription: { remove: () => void }) => () => subscription.remove();

export const notifications: Notifications = {
  isAllowed: async () => {
    const { granted, ios } = await Push.getPermissionsAsync();
    // Provisional permission on iOS counts as allowed, even where granted is false.
    return granted || ios?.status === Push.IosAuthorizationStatus.PROVISIONAL;
  },
  isRefused: async () => {
    const { granted, canAskAgain } = await Push.getPermissionsAsync();
    // A refusal after which the system may still ask again is not final and gives false.
    return !granted && !canAskAgain;
  },
  ask: async () => {
    // Android asks nobody before the app has a channel. Elsewhere this does nothing.
    const name = t(T.notifications.preferences.title);
    await Push.setNotificationChannelAsync('default', { name, importance: Push.AndroidImportance.HIGH });
    await Push.requestPermissionsAsync();
  },
  getToken: async () => String((await Push.getDevicePushTokenAsync()).data),
  onTokenChange: listener => stopping(Push.addPushTokenListener(({ data }) => listener(String(data)))),
  onOpened: listener =>
    stopping(Push.addNotificationResponseReceivedListener(response => listener(dataOf(response)))),
  takeOpening: async () => {
    const response = Push.getLastNotificationResponse();
    if (!response) return undefined;
    // Cleared before it is handed out, so a second call finds nothing and the same notification is
    // not acted on twice.
    Push.clearLastNotificationResponse();
    return dataOf(response);
  },
  setBadge: async count => {
    await Push.setBadgeCountAsync(count);
  },
};
