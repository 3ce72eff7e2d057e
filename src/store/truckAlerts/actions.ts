/*
 * Defines the actions around truck alerts: pages of the list, newly arrived alerts, the unread
 * count, the alerts of one load, reading and deleting. Most come in pairs, a request and its
 * answer, and an answer often repeats part of the request so that the reducer knows what it
 * belongs to.
 */
import type { TruckAlertsPage } from '@/network/clients/truckAlertsClient';
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import { createDefaultMessagesRequest, type PageRequest } from '@/util/domain/lists';

type PageAnswer = ActionResponse<TruckAlertsPage | undefined>;

/** The first page, unless another one is named. */
export const fetchMessages = action(
  'FETCH_TRUCK_ALERTS',
  (request: PageRequest = createDefaultMessagesRequest()) => ({ request }),
);
/**
 * Carries no page: the effect works out the offset from the list and sends fetchMessages.
 */
export const fetchMoreMessages = action('FETCH_MORE_TRUCK_ALERTS');
/**
 * The request comes along because its offset decides between replacing and appending, and its
 * limit tells whether the page was full.
 */
export const messagesFetched = action(
  'TRUCK_ALERTS_FETCHED',
  (messagesResponse: PageAnswer, { request }: { request: PageRequest }) => ({ messagesResponse, request }),
);

/** There is at least one more. */
export const newTruckAlert = action('NEW_TRUCK_ALERT');
export const newMessagesFetched = action('NEW_TRUCK_ALERTS_FETCHED', (messagesResponse: PageAnswer) => ({
  messagesResponse,
}));

export const fetchUnreadMessagesCount = action('FETCH_UNREAD_TRUCK_ALERTS_COUNT');
export const unreadMessagesCountFetched = action(
  'UNREAD_TRUCK_ALERTS_COUNT_FETCHED',
  (response: ActionResponse<{ unreadMessagesCount?: number } | undefined>) => ({ response }),
);

export const fetchLoadInfoMessages = action('FETCH_LOAD_INFO_TRUCK_ALERTS', (loadID: string) => ({ loadID }));
/**
 * The loadID is the key under which the reducer files the answer, even a failed one.
 */
export const loadInfoMessagesFetched = action(
  'LOAD_INFO_TRUCK_ALERTS_FETCHED',
  (response: PageAnswer, { loadID }: { loadID: string }) => ({ response, loadID }),
);

/**
 * Without isRead the alert is marked as read; false marks it as unread.
 */
export const readMessage = action('READ_ALERT', (messageID: string, isRead?: boolean) => ({
  messageID,
  isRead: isRead ?? true,
}));
/**
 * isRead repeats what was asked for, so that a refusal can be turned back.
 */
export const messageRead = action(
  'READ_ALERT_RESPONSE',
  (response: ActionResponse, { messageID, isRead }: { messageID: string; isRead: boolean }) => ({
    outcome: outcomeOf(response, messageID),
    isRead,
  }),
);

export const deleteMessage = action('DELETE_ALERT', (messageID: string) => ({ messageID }));
export const messageDeleted = action(
  'DELETE_ALERT_RESPONSE',
  (response: ActionResponse, { messageID }: { messageID: string }) => ({
    outcome: outcomeOf(response, messageID),
  }),
);
