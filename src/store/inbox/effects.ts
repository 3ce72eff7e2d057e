/*
 * Connects the inbox's actions to its client and to the rest of the store. The first group calls
 * the service and answers with the `done` actions. The second reacts to those: toasts tell how a
 * deletion or clearing went, and the user's alerts are kept in step with the inbox. An answered
 * page leads to a fetch of the alerts, while reading and clearing adjust the known count without
 * another request.
 */
import { switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { RootState } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import { fetchUserAlerts, fetchUserInboxMessageUpdated } from '@/store/user/actions';
import { MessageAction } from '@/util/domain/message';
import {
  clearInboxMessages,
  deleteInboxMessage,
  fetchInboxMessage,
  fetchInboxMessages,
  markAsRead,
} from './actions';

/**
 * Undefined as long as no alerts with a count are in the state. The followers below then leave the
 * count alone instead of inventing one.
 */
const unreadCount = ({ user }: RootState) => user.userAlerts?.payload?.messagesInfo?.unreadMessagesCount;

export const inboxEffects = ({ clients: { inbox } }: Services) => [
  // A refresh makes a page under way useless.
  answer(
    fetchInboxMessages,
    ({ data: { token } }) => inbox.fetchAllInboxMessages$(token),
    fetchInboxMessages.done,
    switchMap,
  ),
  answer(
    fetchInboxMessage,
    ({ data: { messageId } }) => inbox.fetchMessage$(messageId),
    fetchInboxMessage.done,
  ),
  answer(
    deleteInboxMessage,
    ({ data: { messageId } }) =>
      inbox.updateInboxMessage$({ action: MessageAction.delete, messageIds: [messageId] }),
    deleteInboxMessage.done,
  ),
  answer(clearInboxMessages, () => inbox.clearAllMessage$(), clearInboxMessages.done),
  answer(markAsRead, ({ data: { messageId } }) => inbox.readMessage$(messageId), markAsRead.done),

  // The user has left the message before its deletion is answered.
  follow(deleteInboxMessage.done, ({ outcome: { isSuccess, time } }) =>
    displayToast(t(isSuccess ? T.common.inbox.deleteSuccess : T.common.inbox.deleteFailure), time),
  ),
  follow(clearInboxMessages.done, ({ outcome: { isSuccess, time } }) =>
    displayToast(t(isSuccess ? T.common.inbox.clearSuccess : T.common.inbox.clearFailure), time),
  ),

  follow(fetchInboxMessages.done, () => fetchUserAlerts()),
  follow(markAsRead.done, ({ response }, state) => {
    // The count may lag behind the list, so it is held at zero or above: from 1, reading two
    // messages gives 0 and then max(0, -1) = 0.
    const count = unreadCount(state);
    return response.success && count !== undefined && fetchUserInboxMessageUpdated(Math.max(0, count - 1));
  }),
  follow(
    clearInboxMessages.done,
    ({ response }, state) =>
      response.success && unreadCount(state) !== undefined && fetchUserInboxMessageUpdated(0),
  ),
];
