import type { Outcome } from '@/store/core/outcome';
import type { ChatConversation, ChatMessage, ChatUserStatus } from '@/util/domain/conversation';
import type { Document } from '@/util/domain/document';

export type ConversationMessagesState = {
  /** The newest first. */
  messages: ChatMessage[];
  isLoading: boolean;
  /** Absent until a fetch has ended. A failure keeps the messages. */
  response?: { success: boolean };
  /** They have been there once, so a failure now is none of the user's business. */
  isLoaded?: boolean;
  userStatus: ChatUserStatus;
};

export type LoadConversationsState = {
  isLoading: boolean;
  /** In the service's order. */
  conversationsListIds: string[];
  hasError: boolean;
};

/** The documents being chosen for a message. */
export type AttachDocumentsForm = {
  conversationID?: string;
  selectedDocuments: Document[];
  text: string;
  /** The user makes the document on the way. */
  isAddNewDocument: boolean;
};

export type SentContent = { conversationID: string; text: string; documentIDs: string[] };

/** What was written is known until it has arrived: the same again is the same message. */
export type SentMessage = Outcome & { content?: SentContent };

export type CommunicationState = {
  unreadConversationsCount: number;
  /** The list of the Messages tab, in its order. */
  conversationsListIds: string[];
  /** What the list was asked for: all, or only the unread. */
  isListUnreadOnly: boolean;
  /** The service has answered once; before that, an empty list means nothing. */
  isListLoaded: boolean;
  isLoadingConversations: boolean;
  didFailToLoadConversations: boolean;
  isLastPage: boolean;
  /** Brings the next page. */
  token?: string;
  /** Every record fetched so far. */
  conversations: Record<string, ChatConversation>;
  /** When each record was asked for. */
  conversationTimes: Record<string, number>;
  conversationMessages: Record<string, ConversationMessagesState>;
  /** How each own message ended, by its client key. */
  sentMessages: Record<string, SentMessage>;
  /** What was typed and had not arrived when the chat was left. With a key it was sent. */
  drafts: Record<string, { text: string; key?: string }>;
  /** By load. */
  loadConversation: Record<string, LoadConversationsState>;
  attachDocuments: AttachDocumentsForm;
  /** Absent counts as off. */
  isCommunicationsEnabled?: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    communication: CommunicationState;
  }
}
