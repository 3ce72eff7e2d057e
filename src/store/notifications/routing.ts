/*
 * Picks the route for a notification by its action and hands the data on to it, either to get
 * requests for after the start or to move at once. Without data nothing happens; with an unknown
 * action the error is reported and there is no way to go.
 */
import type { NotificationData } from '@/platform/notifications.types';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import type { NavigationRequest } from '@/wiring/requests';
import { type NotificationRoute, viewConversation, viewLoadDetails } from './routes';

/** By `tvx_action`. The feature that shows the target adds its entry. */
export const notificationRoutes: Partial<Record<string, NotificationRoute>> = {
  view_conversation: viewConversation,
  view_load_details: viewLoadDetails,
};

const routeOf = (data: NotificationData) => {
  const { tvx_action: action } = data;
  // An action such as 'toString' would be found on the prototype, so just own entries count.
  const route =
    typeof action === 'string' && Object.hasOwn(notificationRoutes, action)
      ? notificationRoutes[action]
      : undefined;
  if (!route)
    reportError(
      new Error('Received notification with bad or absent action'),
      data,
      ErrorReportSeverity.Error,
    );
  return route;
};

export const routeNotificationAfterAppStartup = (data?: NotificationData): readonly NavigationRequest[] =>
  (data && routeOf(data)?.routeAfterAppStartup(data)) ?? [];

export const routeNotificationOnResumeApp = (data?: NotificationData) => {
  if (data) routeOf(data)?.onResumeApp(data);
};
