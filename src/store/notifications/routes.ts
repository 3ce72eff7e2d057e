/*
 * Turns the id in a notification into a way through the app: first the messages screen on a given
 * tab, then the target pushed on top of it. One factory builds both routes, so a conversation and
 * a load differ just in tab, request and failure texts. Both ways of going there check the id
 * first; when it is missing, nothing opens, but the user is told and the error is reported.
 */
import { T, t, type TextKey } from '@/i18n/t';
import type { NotificationData } from '@/platform/notifications.types';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { showSimplePrompt } from '@/store/dialog/actions';
import { MessagesTab } from '@/util/domain/conversation';
import { navigateRequest, NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import type { NavigationRequest, OpenRequest } from '@/wiring/requests';
import { NavigationRoutes } from '@/wiring/routes';

export type NotificationRoute = {
  /** The way to the target, for the moment when the start is over. */
  routeAfterAppStartup: (data: NotificationData) => readonly NavigationRequest[];
  /** Goes there at once. */
  onResumeApp: (data: NotificationData) => void;
};

type Target = {
  /** Lies beneath, so that the way back leads to the list. */
  tab: MessagesTab;
  open: (id: string) => OpenRequest;
  failure: { title: TextKey; content: TextKey; report: string };
};

const routeTo = ({ tab, open, failure: { title, content, report } }: Target): NotificationRoute => {
  // Gives the id just when `tvx_id` is a string with content; a number, an empty string or nothing
  // at all counts as missing. The texts are translated here, at the moment of the failure, since
  // `title` and `content` are keys.
  const idOf = (data: NotificationData) => {
    const { tvx_id: id } = data;
    if (typeof id === 'string' && id) return id;
    ReduxRegistry.dispatch(showSimplePrompt({ title: t(title), content: t(content) }));
    reportError(new Error(report), data, ErrorReportSeverity.Error);
    return undefined;
  };
  const messages = navigateRequest(NavigationRoutes.Messages, { START_TAB: tab });
  return {
    // With `tvx_id` '42' a conversation gives two requests: the messages screen, then a push with
    // `CONVERSATION_ID` '42'. The order matters, as the last one ends up in front.
    routeAfterAppStartup: data => {
      const id = idOf(data);
      return id ? [messages, open(id)] : [];
    },
    onResumeApp: data => {
      const id = idOf(data);
      if (!id) return;
      // Built anew: a screen that is already there would keep its tab.
      NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.Messages, [], { START_TAB: tab });
      NavigateUtil.navigator.performActions([open(id)]);
    },
  };
};

export const viewConversation = routeTo({
  tab: MessagesTab.Conversations,
  open: id => ({ type: 'push', routeName: NavigationRoutes.Conversation, params: { CONVERSATION_ID: id } }),
  failure: {
    ...T.notifications.conversationNotRecognized,
    report: 'Received ViewConversation Notification without id',
  },
});

export const viewLoadDetails = routeTo({
  tab: MessagesTab.Alerts,
  open: id => ({
    type: 'push',
    routeName: NavigationRoutes.StandaloneLoadDetails,
    params: { loadID: id, LOAD_DETAILS_ORIGIN_UI_PARAM: 'NotificationLoadDetails' },
  }),
  failure: {
    ...T.notifications.loadNotRecognized,
    report: 'Received ViewLoadDetails Notification without id',
  },
});
