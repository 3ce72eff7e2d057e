/** What the service sent along; whoever uses it checks what is in there. */
export type NotificationData = Readonly<Record<string, unknown>>;

export type Notifications = {
  isAllowed: () => Promise<boolean>;
  /** For good: only the system's settings can change it. */
  isRefused: () => Promise<boolean>;
  ask: () => Promise<void>;
  /** The address that notifications to this device are sent to. */
  getToken: () => Promise<string | undefined>;
  /** Returns the way to stop listening, as the next one does. */
  onTokenChange: (listener: (token: string) => void) => () => void;
  /** The user opened a notification while the app was running. */
  onOpened: (listener: (data: NotificationData) => void) => () => void;
  /** The notification that started the app, once. */
  takeOpening: () => Promise<NotificationData | undefined>;
  setBadge: (count: number) => Promise<void>;
};
