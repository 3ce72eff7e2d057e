import type { Notifications } from './notifications.types';

const name = typeof document === 'undefined' ? '' : document.title;
const nothing = () => undefined;

/** No notification reaches the page. The badge stands in its title, where the browser shows it on the tab. */
export const notifications: Notifications = {
  isAllowed: async () => typeof Notification !== 'undefined' && Notification.permission === 'granted',
  isRefused: async () => typeof Notification === 'undefined' || Notification.permission === 'denied',
  ask: async () => void (await Notification.requestPermission()),
  getToken: async () => undefined,
  onTokenChange: () => nothing,
  onOpened: () => nothing,
  takeOpening: async () => undefined,
  setBadge: async count => {
    document.title = count > 0 ? `(${count}) ${name}` : name;
  },
};
