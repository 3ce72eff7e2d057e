/*
 * Holds what is known of the user's conversations, and decides which news wins when answers and
 * hub pushes cross. Records lie once in `conversations`, while the main list and the lists of
 * loads hold ids, so a fresh record shows everywhere. `conversationTimes` remembers when each
 * record was asked for, which lets `keep` turn away older answers. An own message is shown at once
 * under its key, and whichever comes first settles it: the answer, the hub or a fetch. Handlers
 * and helpers write into the state that they are given.
 */
import { type Outcome, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import type { ChatConversation, ChatMessage } from '@/util/domain/conversation';
import {
  emptyAttachDocumentsForm,
  getCommunicationStatus,
  getConversation,
  getConversationList,
  getConversationsByID,
  getConversationsSummary,
  getConversationUserStatus,
  getLoadConversations,
  getMessagesList,
  keepDraft,
  messageSent,
  onMessageUpdate,
  onNewMessage,
  onUnreadConversationUpdate,
  sendMessage,
  sentContentOf,
  updateAttachDocumentsForm,
} from './actions';
import type { CommunicationState, ConversationMessagesState } from './types';

/**
 * `isCommunicationsEnabled` is left out: until the status is known, messaging counts as off.
 */
export const initialState: CommunicationState = {
  unreadConversationsCount: 0,
  conversationsListIds: [],
  isListUnreadOnly: false,
  isListLoaded: false,
  isLoadingConversations: false,
  didFailToLoadConversations: false,
  isLastPage: false,
  conversations: {},
  conversationTimes: {},
  conversationMessages: {},
  sentMessages: {},
  drafts: {},
  loadConversation: {},
  attachDocuments: emptyAttachDocumentsForm,
};

/**
 * Creates a missing entry and puts it into the state, so changes to the result last. That an entry
 * exists has a meaning for `keepDraft`, so this is not for a mere look.
 */
const messagesOf = (state: CommunicationState, conversationID: string): ConversationMessagesState =>
  (state.conversationMessages[conversationID] ??= {
    messages: [],
    isLoading: false,
    userStatus: { users: [] },
  });

/**
 * The stored record was asked for later than this answer. Equal times do not count, and an unknown
 * conversation has time 0: stored at 5, an answer asked for at 3 is overtaken, one at 5 is not.
 */
const isOvertaken = ({ conversationTimes }: CommunicationState, id: string, askedAt: number) =>
  (conversationTimes[id] ?? 0) > askedAt;

/**
 * Stores the records that are not overtaken and returns the ids of all, since an overtaken record
 * is still part of the page that named it.
 */
const keep = (state: CommunicationState, askedAt: number, answered: readonly ChatConversation[] = []) => {
  for (const conversation of answered) {
    const { conversationId: id } = conversation;
    if (isOvertaken(state, id, askedAt)) continue;
    state.conversations[id] = conversation;
    // Has to change together with the record, or an older answer could overwrite it later.
    state.conversationTimes[id] = askedAt;
  }
  return answered.map(({ conversationId }) => conversationId);
};

/**
 * Either id is enough. Empty ids must not match: messages on their way have an empty `messageId`,
 * and two of them would otherwise be taken for one.
 */
const isSame = (left: ChatMessage, right: ChatMessage) =>
  (!!left.messageId && left.messageId === right.messageId) ||
  (!!left.clientMessageId && left.clientMessageId === right.clientMessageId);

/**
 * Once the service shows an own message, it was sent, whatever has become of the answer. What went along with it is
 * chosen no more, also when its form was left meanwhile.
 */
const settle = ({ sentMessages, attachDocuments: form }: CommunicationState, outcome: Outcome) => {
  // Content marks a message whose arrival is still open. Without it there is nothing to settle:
  // the message is somebody else's, or was settled before.
  const content = sentMessages[outcome.id ?? '']?.content;
  if (!outcome.id || !content) return;
  // The content goes with the old entry, so `selectUnsentKey` no longer finds this message.
  sentMessages[outcome.id] = outcome;
  const { conversationID, text, documentIDs: ids } = content;
  if (ids.length === 0 || conversationID !== form.conversationID) return;
  // Documents chosen since stay: with 1, 2 and 3 chosen and 1 and 2 sent, 3 remains. In the same
  // way, text that was changed meanwhile is not cleared below.
  form.selectedDocuments = form.selectedDocuments.filter(({ id }) => !ids.includes(id));
  if (form.text.trim() === text) form.text = '';
};

/** The service may leave out what a message does not have. */
const complete = (message: ChatMessage): ChatMessage => ({
  ...message,
  text: message.text ?? '',
  documents: message.documents ?? [],
});

/** What was written while the answer was on its way is newer than all of it. */
const withNewer = (known: ChatMessage[], fetched: ChatMessage[]): ChatMessage[] => {
  const isFetched = known.map(message => fetched.some(other => isSame(message, other)));
  // Both lists run from new to old, so this is the newest known message that the answer contains.
  const newest = isFetched.indexOf(true);
  // With `late, 2, 1` known and `2, 1` fetched, `newest` is 1 and `late` stays in front. A known
  // message further down that the answer lacks is dropped. Messages still sending stay in any
  // case, and without an overlap all known ones do.
  return [
    ...known.filter(
      ({ isSending }, index) => !isFetched[index] && (isSending || newest === -1 || index < newest),
    ),
    ...fetched,
  ];
};

export const communicationReducer = createReducer<CommunicationState>(initialState, on => {
  on(getConversationsSummary.done, (state, { response }) => {
    if (response.success) state.unreadConversationsCount = response.payload?.unreadConversationsCount ?? 0;
  });
  on(onUnreadConversationUpdate, (state, { unreadConversations }) => {
    state.unreadConversationsCount = unreadConversations;
  });
  on(getCommunicationStatus.done, (state, { response }) => {
    // A failure leaves the last known value, which is also the field that is persisted.
    if (response.success) state.isCommunicationsEnabled = !response.payload?.disabled;
  });

  on(getConversationList, (state, { data: { unread } }) => {
    state.isLoadingConversations = true;
    // With the same filter the list stays visible while it is refreshed or continued. With another
    // filter its ids and token no longer fit. `isListLoaded` goes too, so that pushes do not fill
    // the new list before its first page.
    if (unread === state.isListUnreadOnly) return;
    state.isListUnreadOnly = unread;
    state.isListLoaded = false;
    state.conversationsListIds = [];
    state.token = undefined;
  });
  on(getConversationList.done, (state, { response, fetchData, askedAt }) => {
    state.isLoadingConversations = false;
    state.didFailToLoadConversations = !response.success;
    if (!response.success) return;
    const { conversations, isLastPage, token } = response.payload ?? {};
    const ids = keep(state, askedAt, conversations);
    // Changed since: these came to the top, and the page may not have them.
    const earlier = state.conversationsListIds.filter(
      id => fetchData.token || isOvertaken(state, id, askedAt),
    );
    // A page asked for with a token is added to what is there, and a `Set` keeps the first place
    // of an id: `abc` and `cd` give `abcd`.
    state.conversationsListIds = [...new Set([...earlier, ...ids])];
    state.isListLoaded = true;
    state.isLastPage = isLastPage ?? !token;
    state.token = token;
  });
  on(getConversation.done, (state, { response, askedAt }) => {
    if (response.success && response.payload) keep(state, askedAt, [response.payload]);
  });
  on(getConversationsByID.done, (state, { response, askedAt, fetchData: { userId } }) => {
    if (!response.success) return;
    // Each one that qualifies goes to the top in turn, so after `a, b` the list begins with `b,
    // a`.
    for (const conversation of response.payload) {
      if (!conversation) continue;
      const { conversationId, mostRecentMessageId, createdBy } = conversation;
      // `keep` would refuse the old record too, but the conversation would still jump to the top.
      if (isOvertaken(state, conversationId, askedAt)) continue;
      const unreadMessagesCount = conversation.unreadMessagesCount ?? 0;
      const isListed = state.conversationsListIds.includes(conversationId);
      // Somebody has opened it, and nobody has written yet.
      const isEmpty = !mostRecentMessageId && !!userId && createdBy !== userId;
      if (!isListed && isEmpty) continue;
      // The record is stored even if the main list does not want it, because the lists of loads
      // read the same records.
      keep(state, askedAt, [conversation]);
      const isWanted = state.isListLoaded && (!state.isListUnreadOnly || unreadMessagesCount > 0);
      // A conversation already listed stays and moves up, even in the unread list when it has
      // nothing unread.
      if (!isListed && !isWanted) continue;
      state.conversationsListIds = [
        conversationId,
        ...state.conversationsListIds.filter(id => id !== conversationId),
      ];
    }
  });

  on(getLoadConversations, (state, { data: { loadID } }) => {
    // The ids known so far stay visible during the request, and also if it fails.
    const known = state.loadConversation[loadID];
    state.loadConversation[loadID] = {
      isLoading: true,
      conversationsListIds: known?.conversationsListIds ?? [],
      hasError: false,
    };
  });
  on(getLoadConversations.done, (state, { response, askedAt, fetchData: { loadID } }) => {
    state.loadConversation[loadID] = {
      isLoading: false,
      conversationsListIds: response.success
        ? keep(state, askedAt, response.payload?.conversations)
        : (state.loadConversation[loadID]?.conversationsListIds ?? []),
      hasError: !response.success,
    };
  });

  on(getMessagesList, (state, { data: { conversationID } }) => {
    const entry = messagesOf(state, conversationID);
    entry.isLoading = true;
    // Until the next answer, `getConversationStatusForTracking` has nothing to conclude from.
    entry.response = undefined;
  });
  on(getMessagesList.done, (state, { response, outcome, fetchData: { conversationID } }) => {
    const entry = messagesOf(state, conversationID);
    entry.isLoading = false;
    entry.response = { success: response.success };
    if (!response.success) return;
    entry.isLoaded = true;
    const fetched = (response.payload?.messages ?? []).map(complete);
    entry.messages = withNewer(entry.messages, fetched);
    // A fetched own message proves that it was sent. A failure that arrives afterwards finds it no
    // longer running and changes nothing.
    for (const { clientMessageId: id } of fetched) settle(state, { ...outcome, id });
  });
  on(getConversationUserStatus.done, (state, { response, fetchData: { conversationID } }) => {
    if (response.success)
      messagesOf(state, conversationID).userStatus = { users: response.payload?.users ?? [] };
  });

  on(sendMessage, (state, { data: { conversationID, userID, key, text = '', documents = [], sentAt } }) => {
    // The content is kept to recognise the same message if it is sent again, and to clear the form
    // once it has arrived.
    state.sentMessages[key] = {
      ...running(key),
      content: sentContentOf(conversationID, { text, documents }),
    };
    // Shown before the service has it. `messageId` is empty until then, so the key is what a
    // pushed or fetched copy is matched by.
    messagesOf(state, conversationID).messages.unshift({
      messageId: '',
      clientMessageId: key,
      text: text.trim(),
      documents,
      sentAt,
      sentBy: userID,
      read: true,
      isSending: true,
    });
  });
  on(messageSent, (state, { response, conversationID, outcome }) => {
    const key = outcome.id ?? '';
    const sent = state.sentMessages[key];
    // The hub or a fetch was faster, or the state was reset meanwhile; a late answer, even a
    // failure, no longer counts.
    if (!sent?.isRunning) return;
    if (response.success) settle(state, outcome);
    else state.sentMessages[key] = { ...outcome, content: sent.content };
    const entry = messagesOf(state, conversationID);
    const own = entry.messages.find(({ clientMessageId }) => clientMessageId === key);
    if (response.success && own?.isSending) {
      own.isSending = false;
      // From here on, updates that name the message by the service's id find it.
      own.messageId = response.payload?.messageId ?? '';
    }
    // The text disappears from the conversation, but the entry above keeps its content, so a later
    // delivery can still turn the failure into a success.
    if (!response.success) entry.messages = entry.messages.filter(message => message !== own);
  });
  on(keepDraft, (state, { conversationID, draft }) => {
    // Left by the sign-out: nobody comes back to it.
    if (!state.conversationMessages[conversationID]) return;
    if (draft.text) state.drafts[conversationID] = draft;
    else delete state.drafts[conversationID];
  });
  on(onNewMessage, (state, { conversationID, message: received, delivered }) => {
    const message = complete(received);
    const { messages, userStatus } = messagesOf(state, conversationID);
    // A copy of a known message replaces it in its place, which also ends its sending state; an
    // unknown one is the newest and goes to the front.
    const index = messages.findIndex(known => isSame(known, message));
    if (index === -1) messages.unshift(message);
    else messages[index] = message;
    settle(state, delivered);
    // Who writes is there.
    const sender = userStatus.users.find(({ userId }) => userId === message.sentBy);
    if (sender) sender.online = true;
  });
  on(onMessageUpdate, (state, { messageId, users }) => {
    // The update names no conversation, so all of them are searched.
    for (const { messages } of Object.values(state.conversationMessages)) {
      for (const message of messages) if (message.messageId === messageId) message.users = users;
    }
  });

  on(updateAttachDocumentsForm, (state, { data }) => {
    Object.assign(state.attachDocuments, data);
  });
});
