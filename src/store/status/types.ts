import type { DeviceFacts } from '@/platform/device';

/** The data of a push notification; whoever opens it checks what is in there. */
export type StartupNotification = Readonly<Record<string, unknown>>;

export type ApplicationStatusState = {
  /** False once the service insists on an update. */
  isCurrentVersionSupported: boolean;
  /** An update is offered now. */
  isNewVersionAvailable: boolean;
  isCheckingVersion: boolean;
  isServerDown: boolean;
  /** When an update was offered last, in milliseconds. */
  dateOfPrompt?: number;
  updateLink?: string;
  /** With the token that push notifications are sent to. */
  device: DeviceFacts & { token?: string };
  hasNotificationPermission: boolean;
  /** From a link that signs in; waits until it is used. Empty when the link named nobody. */
  verifiedLoginEmail?: string;
  /** The notification that started the app. */
  startupNotification?: StartupNotification;
  hasCompletedPostLoginTasks: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    status: ApplicationStatusState;
  }
}
