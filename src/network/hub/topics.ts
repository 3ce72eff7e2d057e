/*
 * Pairs each name the service pushes with the shape of what comes with it. The keys of the payload
 * type are spelled like the enum's values, so a topic can index its own payload and a new topic
 * needs an entry in both.
 */
import type { ChatMessage, MessageReader } from '@/util/domain/conversation';

/** The events that the service pushes. */
export enum CommunicationTopic {
  NewMessage = 'NewMessage',
  UpdatedConversations = 'UpdatedConversations',
  UpdateConversationCount = 'UpdateConversationCount',
  MessageStatusChange = 'MessageStatusChange',
  UpdateClientStatus = 'UpdateClientStatus',
  SettingsUpdate = 'SettingsUpdate',
  UpdateMessagesState = 'UpdateMessagesState',
  NewBids = 'NewBids',
  UpdatedBids = 'UpdatedBids',
  TruckAlert = 'TruckAlert',
}

/**
 * Unknown members compile only once the reader has narrowed them.
 */
type Nothing = Record<string, unknown>;

/** What an event brings. Nobody has checked it: any member may be missing. */
export type HubEvents = {
  NewMessage: Partial<ChatMessage> & { conversationId?: string };
  UpdatedConversations: { conversationIds?: string[] };
  UpdateConversationCount: { unreadConversationsCount?: number };
  MessageStatusChange: Nothing;
  UpdateClientStatus: Nothing;
  SettingsUpdate: { settings?: { name?: string }[] };
  /**
   * Both the list and each entry's members are optional, so a reader guards at every level.
   */
  UpdateMessagesState: { messages?: { messageId?: string; users?: MessageReader[] }[] };
  NewBids: { bids?: { bidId: string }[] };
  UpdatedBids: { bids?: { bidId: string }[] };
  TruckAlert: Nothing;
};

export enum ClientType {
  iOS = 'ios',
  Android = 'android',
  Web = 'web',
}

export type ClientStatus = 'foreground' | 'background' | 'offline';
