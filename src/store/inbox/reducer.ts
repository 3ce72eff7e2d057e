/*
 * Holds the inbox's pages, the open message and the outcomes of deleting and clearing. Requests
 * mark their part as under way, and the `done` actions settle it. Messages leave the list, and are
 * marked as read, only once the service has agreed, so a refusal needs no undoing.
 */
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import {
  clearInboxMessages,
  deleteInboxMessage,
  fetchInboxMessage,
  fetchInboxMessages,
  markAsRead,
} from './actions';
import type { InboxState } from './types';

export const initialState: InboxState = {
  messages: [],
  hasMore: true,
  didFetchMessages: false,
  isLoadingMessages: false,
  hasFailed: false,
};

export const inboxReducer = createReducer<InboxState>(initialState, on => {
  on(fetchInboxMessages, state => {
    state.isLoadingMessages = true;
    state.hasFailed = false;
  });
  on(fetchInboxMessages.done, (state, { response, fetchData }) => {
    state.isLoadingMessages = false;
    state.hasFailed = !response.success;
    // A failed page leaves the list, `token` and `hasMore` as they were, so the same page can be
    // asked for again.
    if (!response.success) return;
    const { items, hasMore, token } = response.payload ?? {};
    // A request without a token starts the list over; one with a token adds to it. Messages may
    // shift between pages, so those already held are skipped: ab followed by bc gives abc.
    const earlier = fetchData.token ? state.messages : [];
    const known = new Set(earlier.map(({ guid }) => guid));
    state.messages = [...earlier, ...(items ?? []).filter(({ guid }) => !known.has(guid))];
    state.didFetchMessages = true;
    // A missing flag counts as the end of the list.
    state.hasMore = hasMore === true;
    state.token = token;
  });

  on(fetchInboxMessage, (state, { data: { messageId: id } }) => {
    // Opening the same message again keeps its text on show while it reloads; a different one
    // starts empty.
    const known = state.currentMessage?.id === id ? state.currentMessage.message : undefined;
    state.currentMessage = { id, isLoading: true, message: known };
  });
  on(fetchInboxMessage.done, ({ currentMessage }, { response, fetchData }) => {
    // The user may have opened another message in the meantime, and a late answer must not fill
    // that one.
    if (currentMessage?.id !== fetchData.messageId) return;
    currentMessage.isLoading = false;
    if (response.success) currentMessage.message = response.payload;
  });

  on(deleteInboxMessage, (state, { data }) => {
    state.deleted = running(data.messageId);
  });
  on(deleteInboxMessage.done, (state, { outcome, fetchData: { messageId } }) => {
    if (outcome.isSuccess) state.messages = state.messages.filter(({ guid }) => guid !== messageId);
    // Only the latest deletion is tracked. If a and then b are deleted, a's answer still removes a
    // from the list but leaves the entry for b running.
    if (state.deleted?.id === messageId) state.deleted = { ...outcome, id: messageId };
  });
  on(clearInboxMessages, state => {
    state.cleared = running();
  });
  on(clearInboxMessages.done, (state, { outcome }) => {
    state.cleared = outcome;
    if (!outcome.isSuccess) return;
    state.messages = [];
    // The old token belongs to the list that was just cleared, so paging ends here until a fresh
    // first page arrives.
    state.hasMore = false;
    state.token = undefined;
  });
  on(markAsRead.done, (state, { response, fetchData: { messageId } }) => {
    if (!response.success) return;
    // The list and the open message can hold separate objects for the same `guid`, so both are
    // marked.
    for (const message of [...state.messages, state.currentMessage?.message])
      if (message?.guid === messageId) message.read = true;
  });
});
