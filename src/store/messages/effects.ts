/*
 * Asks the service for conversations and messages and feeds the hub's pushes into the store. An
 * action goes out as a request through `communication`, and what comes back is dispatched as its
 * done action, which the reducer stores. Some actions lead to others: an answered status asks for
 * the summary once messaging is on, reading a list or messages fetches the user while his id is
 * unknown, and a failed send shows a toast. Hub topics become actions as well, but are passed on
 * just while `isMessagingOn` holds, so the status has to be answered before they count.
 */
import { forkJoin, map, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { ApiResponseSuccess } from '@/network/http/types';
import { CommunicationTopic } from '@/network/hub/topics';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import { catchUp, hear } from '@/store/hub/live';
import { displayToast } from '@/store/toast/actions';
import { fetchUser } from '@/store/user/actions';
import {
  getCommunicationStatus,
  getConversation,
  getConversationList,
  getConversationsByID,
  getConversationsSummary,
  getConversationUserStatus,
  getLoadConversations,
  getMessagesList,
  markAllMessagesAsRead,
  markMessageRead,
  messageSent,
  onMessageUpdate,
  onNewMessage,
  onUnreadConversationUpdate,
  sendMessage,
} from './actions';
import { isMessagingOn, selectUserId } from './selectors';

/**
 * The entries with `switchMap` concern one thing for the whole user, so a newer request may
 * replace an older one. The others concern a single conversation, load or message: there a
 * `switchMap` would drop the answer about one conversation as soon as another is asked for, and an
 * overtaken send would stay running. For `getConversationsByID`, one failed request does not spoil
 * the rest: its place holds undefined, which the reducer skips, and the joined answer counts as a
 * success.
 */
export const messageEffects = ({ clients: { communication }, hub }: Services) => [
  answer(
    getConversationsSummary,
    () => communication.getConversationsSummary$(),
    getConversationsSummary.done,
    switchMap,
  ),
  answer(
    getCommunicationStatus,
    () => communication.getCommunicationStatus$(),
    getCommunicationStatus.done,
    switchMap,
  ),
  follow(getCommunicationStatus.done, (_, state) => isMessagingOn(state) && getConversationsSummary()),
  // A page of the list that the user has left or refreshed would not fit.
  answer(
    getConversationList,
    ({ data }) => communication.getConversations$(data),
    getConversationList.done,
    switchMap,
  ),
  answer(
    getConversation,
    ({ data: { conversationID } }) => communication.getConversation$(conversationID),
    getConversation.done,
  ),
  answer(
    getConversationsByID,
    ({ data: { conversationIds } }) =>
      forkJoin(conversationIds.map(id => communication.getConversation$(id))).pipe(
        map(
          results =>
            new ApiResponseSuccess(
              200,
              results.map(result => (result.success ? result.data : undefined)),
            ),
        ),
      ),
    getConversationsByID.done,
  ),
  answer(
    getLoadConversations,
    ({ data: { loadID, originUI, inquireBroker } }) =>
      communication.getLoadConversations$(loadID, originUI, inquireBroker),
    getLoadConversations.done,
  ),
  answer(
    getMessagesList,
    ({ data: { conversationID } }) => communication.getMessages$(conversationID),
    getMessagesList.done,
  ),
  // Without him nobody could tell his words from the partner's.
  follow(
    [getConversationList, getLoadConversations, getMessagesList],
    (_, state) => selectUserId(state) === undefined && fetchUser(),
  ),
  answer(
    getConversationUserStatus,
    ({ data: { conversationID } }) => communication.getUserStatus$(conversationID),
    getConversationUserStatus.done,
  ),
  answer(
    markMessageRead,
    ({ data: { conversationID, messageID } }) => communication.markMessageRead$(conversationID, messageID),
    markMessageRead.done,
  ),
  answer(
    sendMessage,
    ({ data: { conversationID, text, documents, key } }) =>
      communication.sendMessage$(conversationID, { text: text?.trim(), documents, clientMessageId: key }),
    messageSent,
  ),
  // The user may have left the conversation, or seen the message arrive after all.
  follow(
    messageSent,
    ({ outcome: { id = '', time }, hasAttachments }, { communication: { sentMessages } }) =>
      sentMessages[id]?.isSuccess === false &&
      displayToast(
        t(
          hasAttachments
            ? T.common.conversations.sendAttachments.error
            : T.common.conversations.errorSendingMessage,
        ),
        time,
      ),
  ),
  answer(
    markAllMessagesAsRead,
    () => communication.markAllMessagesAsRead$(),
    markAllMessagesAsRead.done,
    switchMap,
  ),
  follow(markAllMessagesAsRead.done, ({ outcome: { isSuccess, time } }) => {
    // Success is announced too, unlike for a sent message, which the user sees in the
    // conversation. The reducer has no case for this action; the unread count comes from the
    // summary or the hub.
    const { success, failure } = T.common.conversations.markAllAsRead;
    return displayToast(t(isSuccess ? success : failure), time);
  }),

  catchUp(() => getConversationsSummary(), isMessagingOn),
  hear(
    hub,
    CommunicationTopic.UpdateConversationCount,
    ({ unreadConversationsCount }) => onUnreadConversationUpdate(unreadConversationsCount ?? 0),
    isMessagingOn,
  ),
  hear(
    hub,
    CommunicationTopic.UpdatedConversations,
    ({ conversationIds: changed }, state) => {
      const conversationIds = changed ?? [];
      // With the list not loaded, a record may still be known through a load or an opened
      // conversation, and has to stay current. If just `a` is known, a change of `a` and `x` asks
      // for `a` alone.
      const { isListLoaded, conversations } = state.communication;
      // Nobody looks at a list that was never opened; it will begin with the newest.
      const shown = isListLoaded ? conversationIds : conversationIds.filter(id => conversations[id]);
      // `forkJoin` of an empty array completes without a value, so a request without ids would get
      // no answer. The user's id travels with the request because the reducer needs it to tell who
      // created a conversation.
      return shown.length > 0
        ? getConversationsByID({ conversationIds: shown, userId: selectUserId(state) })
        : [];
    },
    isMessagingOn,
  ),
  hear(
    hub,
    CommunicationTopic.NewMessage,
    ({ conversationId, messageId, text, sentAt, sentBy, documents, clientMessageId }) =>
      conversationId && messageId
        ? onNewMessage(conversationId, {
            messageId,
            text: text ?? '',
            sentAt: sentAt ?? '',
            sentBy: sentBy ?? '',
            documents: documents ?? [],
            clientMessageId,
            read: true,
          })
        : [],
    isMessagingOn,
  ),
  hear(
    hub,
    CommunicationTopic.UpdateMessagesState,
    ({ messages }) => (messages ?? []).map(({ messageId = '', users }) => onMessageUpdate(messageId, users)),
    isMessagingOn,
  ),
];
