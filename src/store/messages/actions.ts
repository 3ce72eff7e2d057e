import type { ConversationsPage, ConversationsRequest } from '@/network/clients/communicationClient';
import { action, type ActionResponse, apiAction } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type {
  ChatAttachment,
  ChatConversation,
  ChatMessage,
  ChatUserStatus,
  MessageReader,
} from '@/util/domain/conversation';
import type { AttachDocumentsForm, SentContent } from './types';

type InConversation = { conversationID: string };

export const getConversationsSummary = apiAction<{ unreadConversationsCount?: number } | undefined>(
  'FETCH_CONVERSATIONS_SUMMARY',
);

/** Is messaging switched on for this user? */
export const getCommunicationStatus = apiAction<{ disabled?: boolean } | undefined>(
  'FETCH_CONVERSATIONS_STATUS',
);

/** Without a token the first page. */
export const getConversationList = apiAction<ConversationsPage | undefined, ConversationsRequest>(
  'FETCH_CONVERSATIONS',
);

export const getLoadConversations = apiAction<
  { conversations?: ChatConversation[] } | undefined,
  { loadID: string; originUI: string; inquireBroker: boolean }
>('FETCH_LOAD_CONVERSATIONS');

/** One record, wherever it is shown; the list stays as it is. */
export const getConversation = apiAction<ChatConversation | undefined, InConversation>('FETCH_CONVERSATION');

/** The service says that these have changed. */
export const getConversationsByID = apiAction<
  (ChatConversation | undefined)[],
  { conversationIds: readonly string[]; userId?: string }
>('CONVERSATIONS_BY_IDS');

export const getMessagesList = apiAction<{ messages?: ChatMessage[] } | undefined, InConversation>(
  'FETCH_MESSAGES',
);

export const getConversationUserStatus = apiAction<ChatUserStatus | undefined, InConversation>(
  'COMMUNICATION_USER_STATUS',
);

export const markMessageRead = apiAction<unknown, InConversation & { messageID: string }>('MESSAGE_READ');

export type MessageContent = { text?: string; documents?: ChatAttachment[] };

/** The same for the same message. */
export const sentContentOf = (
  conversationID: string,
  { text = '', documents = [] }: MessageContent,
): SentContent => ({ conversationID, text: text.trim(), documentIDs: documents.map(({ id }) => id) });

/**
 * The key goes along with the message, so that its sender and the hub's delivery find each other. Screens send with
 * `useSendMessage`, which gives a message its key again when it is sent again. The store tells the user of a failure.
 */
export const sendMessage = action(
  'INITIATE.SEND_MESSAGE',
  (
    conversationID: string,
    userID: string,
    content: MessageContent,
    keySuffix: string,
    earlierKey?: string,
  ) => {
    const now = new Date();
    const key = earlierKey ?? `${now.getTime()}_${keySuffix}`;
    return { data: { ...content, conversationID, userID, key, sentAt: now.toISOString() } };
  },
);
export const messageSent = action(
  'COMPLETE.SEND_MESSAGE',
  (
    response: ActionResponse<{ messageId?: string } | undefined>,
    asked: { data: InConversation & { key: string; documents?: ChatAttachment[] } },
  ) => ({
    response,
    conversationID: asked.data.conversationID,
    hasAttachments: !!asked.data.documents?.length,
    outcome: outcomeOf(response, asked.data.key),
  }),
);

export const keepDraft = action(
  'KEEP_MESSAGE_DRAFT',
  (conversationID: string, text: string, key?: string) => ({
    conversationID,
    draft: { text, key },
  }),
);

export const markAllMessagesAsRead = apiAction('MARK_ALL_MESSAGES_AS_READ');

export const onNewMessage = action(
  'NEW_MESSAGE_ACTION_TYPE',
  (conversationID: string, message: ChatMessage) => ({
    conversationID,
    message,
    delivered: outcomeOf({ success: true }, message.clientMessageId),
  }),
);

/** Who has read a message by now. The event does not say in which conversation. */
export const onMessageUpdate = action(
  'UPDATE_MESSAGE_ACTION_TYPE',
  (messageId: string, users: MessageReader[] = []) => ({ messageId, users }),
);

export const onUnreadConversationUpdate = action(
  'UNREAD_COUNT_UPDATE_TYPE',
  (unreadConversations: number) => ({
    unreadConversations,
  }),
);

export const updateAttachDocumentsForm = action(
  'UPDATE_ATTACH_DOCUMENTS_FORM',
  (data: Partial<AttachDocumentsForm>) => ({ data }),
);

export const emptyAttachDocumentsForm: AttachDocumentsForm = {
  conversationID: undefined,
  selectedDocuments: [],
  text: '',
  isAddNewDocument: false,
};
export const resetAttachDocumentsForm = () => updateAttachDocumentsForm(emptyAttachDocumentsForm);
