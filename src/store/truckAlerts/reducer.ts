/*
 * Keeps the list of truck alerts, the unread count, the alerts of single loads and the deletions
 * still awaiting an answer. Reading and deleting change the list and the count at once; the answer
 * then either confirms this or undoes it. While a deletion is pending, its alert is held in
 * deleting, which also keeps fetched pages from bringing it back.
 */
import { createReducer } from '@/store/core/reducer';
import type { TruckAlertMessage } from '@/util/domain/message';
import {
  deleteMessage,
  fetchMessages,
  loadInfoMessagesFetched,
  messageDeleted,
  messageRead,
  messagesFetched,
  newMessagesFetched,
  readMessage,
  unreadMessagesCountFetched,
} from './actions';
import type { TruckAlertsState } from './types';

export const initialState: TruckAlertsState = {
  isLoadingMessages: false,
  isLoadingMore: false,
  hasFailed: false,
  isLastResult: false,
  resultCount: 0,
  unreadMessagesCount: 0,
  deleting: {},
  loadInfoMessages: {},
};

/**
 * An unreadable time becomes 0, the oldest, because comparisons with NaN are always false.
 */
const timeOf = ({ time }: TruckAlertMessage) => Date.parse(time ?? '') || 0;

/** Of two copies the first stays. */
const unique = (alerts: readonly TruckAlertMessage[]) => {
  const ids = new Set<string>();
  // Set.add returns the set, which is truthy, so the first alert with an ID passes the filter and
  // is noted in the same step.
  return alerts.filter(({ id }) => !ids.has(id) && ids.add(id));
};

const count = (state: TruckAlertsState, change: number) => {
  state.unreadMessagesCount = Math.max(0, state.unreadMessagesCount + change);
};

const setRead = (state: TruckAlertsState, id: string | undefined, isRead: boolean) => {
  const alert = state.messages?.find(message => message.id === id);
  // An alert that is unknown or already as wanted must not touch the count.
  if (!alert || alert.read === isRead) return;
  alert.read = isRead;
  count(state, isRead ? -1 : 1);
};

export const truckAlertsReducer = createReducer<TruckAlertsState>(initialState, on => {
  on(fetchMessages, (state, { request }) => {
    state.isLoadingMessages = request.offset === 0;
    state.isLoadingMore = request.offset > 0;
    state.hasFailed = false;
  });
  on(messagesFetched, (state, { messagesResponse: response, request }) => {
    state.isLoadingMessages = false;
    state.isLoadingMore = false;
    state.hasFailed = !response.success;
    if (!response.success) return;
    const messages = response.payload?.messages ?? [];
    const earlier = request.offset === 0 ? [] : (state.messages ?? []);
    // In an overlap the copy already in the list wins.
    state.messages = unique([...earlier, ...messages.filter(({ id }) => !state.deleting[id])]);
    // Measured before deleted alerts are filtered out, or a full page could pass for the last: 4
    // alerts for a limit of 10 end the list, 10 do not.
    state.isLastResult = messages.length < request.limit;
    state.resultCount = response.payload?.resultCount ?? 0;
    state.unreadMessagesCount = response.payload?.unreadMessagesCount ?? 0;
  });
  on(newMessagesFetched, (state, { messagesResponse: response }) => {
    // Without a list these few alerts must not become one: it would look like a loaded first page.
    if (!response.success || !state.messages) return;
    const added = (response.payload?.messages ?? []).filter(({ id }) => !state.deleting[id]);
    // Here the fresh copy stands first and replaces the older one: 4, 3 before 3, 1 gives 4, 3, 1.
    state.messages = unique([...added, ...state.messages]);
  });
  on(unreadMessagesCountFetched, (state, { response }) => {
    if (response.success)
      state.unreadMessagesCount = response.payload?.unreadMessagesCount ?? state.unreadMessagesCount;
  });
  on(loadInfoMessagesFetched, (state, { response, loadID }) => {
    // A failure is stored as an empty list, which differs from a load that has no entry yet.
    state.loadInfoMessages[loadID] = response.success ? (response.payload?.messages ?? []) : [];
  });

  on(readMessage, (state, { messageID, isRead }) => setRead(state, messageID, isRead));
  on(messageRead, (state, { outcome, isRead }) => {
    // A success needs nothing more, since readMessage has already changed the list.
    if (!outcome.isSuccess) setRead(state, outcome.id, !isRead);
  });
  on(deleteMessage, (state, { messageID }) => {
    const alert = state.messages?.find(({ id }) => id === messageID);
    if (!alert) return;
    // Kept whole, as a refusal has to put it back.
    state.deleting[messageID] = alert;
    state.messages = state.messages?.filter(({ id }) => id !== messageID);
    if (!alert.read) count(state, -1);
  });
  on(messageDeleted, (state, { outcome: { id = '', isSuccess } }) => {
    const alert = state.deleting[id];
    delete state.deleting[id];
    if (isSuccess || !alert) return;
    const messages = state.messages ?? [];
    // The list runs from newest to oldest, so the alert goes before the first older one: minute 2
    // returns to 3, 1 at index 1. If none is older, it goes to the end.
    const after = messages.findIndex(other => timeOf(other) < timeOf(alert));
    messages.splice(after === -1 ? messages.length : after, 0, alert);
    if (!alert.read) count(state, 1);
  });
});
