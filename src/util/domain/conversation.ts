import type { BaseLocation } from '@/util/location/types';

/** Characters. */
export const MAX_MESSAGE_LENGTH = 256;

/** What the Messages screen shows, in the order of its tabs. */
export enum MessagesTab {
  Conversations,
  Alerts,
}

export type ConversationUser = {
  userId: string;
  firstName?: string;
  lastName?: string;
  company?: { name?: string; companyId?: string };
};

/** What a conversation says about the load that it is about. */
export type ConversationLoad = {
  id: string;
  postReference?: string;
  originLocation?: Pick<BaseLocation, 'address'>;
  destinationLocation?: Pick<BaseLocation, 'address'>;
  pickupDateTime?: string;
};

export type ChatConversation = {
  conversationId: string;
  createdBy?: string;
  users?: ConversationUser[];
  metadata?: { load?: ConversationLoad };
  /** Absent until somebody has written. */
  mostRecentMessageId?: string;
  mostRecentMessageDate?: string;
  unreadMessagesCount?: number;
};

/** `name` ends in a point and the extension. */
export type ChatAttachment = { id: string; name?: string };

export type MessageReader = Record<string, unknown>;

export type ChatMessage = {
  /** Empty while an own message is on its way. */
  messageId: string;
  /** Made up by the sending phone, which knows its message by it. */
  clientMessageId?: string;
  text: string;
  sentAt: string;
  sentBy: string;
  read: boolean;
  documents: ChatAttachment[];
  users?: MessageReader[];
  /** On the phone only. */
  isSending?: boolean;
};

export type ChatUserStatus = {
  users: { userId: string; online?: boolean; mostRecentActivity?: string | null }[];
};

export enum ConversationListViewType {
  All = 'All',
  Unread = 'Unread',
}
