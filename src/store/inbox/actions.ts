/*
 * Defines the inbox's requests to the service. Each has a `done` counterpart that brings back the
 * response and the original request data, which lets the reducer match an answer to its message or
 * page.
 */
import type { InboxPage } from '@/network/clients/inboxClient';
import { apiAction } from '@/store/core/actions';
import type { InternalMessage } from '@/util/domain/message';

type OfMessage = { messageId: string };

/** Without a token the first page. */
export const fetchInboxMessages = apiAction<InboxPage | undefined, { token?: string }>(
  'FETCH_INBOX_MESSAGES',
);
export const fetchInboxMessage = apiAction<InternalMessage | undefined, OfMessage>('FETCH_INBOX_MESSAGE');
export const deleteInboxMessage = apiAction<unknown, OfMessage>('DELETE_INBOX_MESSAGE');
export const clearInboxMessages = apiAction('CLEAR_INBOX_MESSAGES');
export const markAsRead = apiAction<unknown, OfMessage>('MARK_AS_READ');
