/*
 * Turns chat operations into HTTP calls on the inherited `api` and returns the result observables
 * the facade makes. Ids enter addresses through the `path` tag, while paging and switches travel
 * as separate arguments. Answers with a body are typed with `undefined` and optional fields, so
 * callers must cope with an empty one. Nothing is kept between calls, so the caller carries the
 * paging token from one page to the next request.
 */
import { BaseClient } from '@/network/http/apiFacade';
import { TVXHeaders } from '@/network/http/requestConfig';
import type { ChatConversation, ChatMessage, ChatUserStatus } from '@/util/domain/conversation';
import { path } from './path';

export type ConversationsPage = { conversations?: ChatConversation[]; isLastPage?: boolean; token?: string };
export type ConversationsRequest = { unread: boolean; token?: string; limit: number };
/**
 * Text and documents are both optional, so a message of documents alone fits the type; only
 * `clientMessageId` is required.
 */
export type NewMessage = Partial<Pick<ChatMessage, 'text' | 'documents'>> & { clientMessageId: string };

/**
 * Goes in the fourth argument, after the request config, which is why its users pass an explicit
 * `undefined` before it.
 */
const quietly = { silentNetworkFailure: true, silentApiFailure: true };

/** Conversations with the posters of loads. */
export class CommunicationClient extends BaseClient {
  /** Where the hub is, and the token for it. */
  negotiate$() {
    return this.api.post$<{ url?: string; accessToken?: string } | undefined>(
      '/conversations/negotiate',
      {},
      undefined,
      quietly,
    );
  }

  getConversationsSummary$() {
    return this.api.get$<{ unreadConversationsCount?: number } | undefined>('/conversations/summary');
  }

  getConversations$({ unread, token, limit }: ConversationsRequest) {
    return this.api.get$<ConversationsPage | undefined>('/conversations', { unread, token, limit });
  }

  getConversation$(conversationId: string) {
    return this.api.get$<ChatConversation | undefined>(path`/conversations/${conversationId}`);
  }

  /** Makes the conversation with the poster where there is none. */
  getLoadConversations$(loadID: string, originUI: string, inquireBroker: boolean) {
    // `originUI` travels as a header, so `inquireBroker` is the sole value in the second argument.
    return this.api.get$<{ conversations?: ChatConversation[] } | undefined>(
      path`/loads/${loadID}/conversations`,
      { inquireBroker },
      { headers: { [TVXHeaders.Referrer]: originUI, [TVXHeaders.FlowID]: '' } },
    );
  }

  getCommunicationStatus$() {
    return this.api.get$<{ disabled?: boolean } | undefined>('conversations/status');
  }

  getMessages$(conversationID: string) {
    return this.api.get$<{ messages?: ChatMessage[] } | undefined>(
      path`/conversations/${conversationID}/messages`,
      { recipients_info: true },
    );
  }

  sendMessage$(conversationID: string, message: NewMessage) {
    return this.api.create$<{ messageId?: string } | undefined>(
      path`/conversations/${conversationID}/messages`,
      message,
    );
  }

  getUserStatus$(conversationID: string) {
    return this.api.get$<ChatUserStatus | undefined>(
      path`/conversations/${conversationID}/user-statuses`,
      undefined,
      undefined,
      quietly,
    );
  }

  /**
   * Leaving out `read` marks the message as read; passing `false` sends `{ read: false }` to the
   * same address.
   */
  markMessageRead$(conversationID: string, messageID: string, read = true) {
    return this.api.mergePatch$(path`/conversations/${conversationID}/messages/${messageID}/status`, {
      read,
    });
  }

  markAllMessagesAsRead$() {
    return this.api.post$('/conversations/mark-as-read', {});
  }
}
