/*
 * Runs the inbox in a test store with the user's alerts and the toast, so that effects across the
 * three features are seen as well. Each step sets the service's next answer, dispatches an action
 * and looks at the state that follows.
 */
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import { user } from '@/store/user';
import { fetchUserAlertsFulfilled } from '@/store/user/actions';
import { inbox } from '.';
import {
  clearInboxMessages,
  deleteInboxMessage,
  fetchInboxMessage,
  fetchInboxMessages,
  markAsRead,
} from './actions';

const setUp = () => {
  let result: object = {};
  const { store } = createTestStore([inbox, user, toast], () =>
    of(result instanceof ApiError ? result : new ApiResponseSuccess(200, result)),
  );
  // Returns the inbox right after the dispatch; this works because `of` answers synchronously.
  const send = (action: { type: string }, answer: object = {}) => {
    result = answer;
    store.dispatch(action);
    return store.getState().inbox;
  };
  return { store, send };
};
/**
 * Makes one message per letter: `page('ab', '1')` holds the unread messages a and b and promises a
 * further page under token 1.
 */
const page = (guids: string, token?: string) => ({
  items: guids.split('').map(guid => ({ guid, read: false })),
  hasMore: !!token,
  token,
});

test('a failed page leaves the way open for the next try, and no message stands twice', () => {
  const { send } = setUp();
  expect(send(fetchInboxMessages({}), new ApiError(500))).toMatchObject({
    hasFailed: true,
    didFetchMessages: false,
  });
  send(fetchInboxMessages({}), page('ab', '1'));
  // The failure must keep the token, as the retry below needs it to ask for the same page.
  expect(send(fetchInboxMessages({ token: '1' }), new ApiError(500))).toMatchObject({
    hasFailed: true,
    token: '1',
  });
  const { messages, hasFailed } = send(fetchInboxMessages({ token: '1' }), page('bc'));
  // The second page brings b again along with c; b is already known, so only c is added.
  expect(messages.map(({ guid }) => guid).join('')).toBe('abc');
  expect(hasFailed).toBe(false);
});

test('the count of unread messages follows; a refused deletion keeps the message and says so', () => {
  const { store, send } = setUp();
  send(fetchInboxMessages({}), page('ab'));
  send(fetchInboxMessage({ messageId: 'a' }), { guid: 'a', read: false });
  // Put in after the page has come, because the arrival of a page makes the effects fetch the
  // alerts anew.
  store.dispatch(
    fetchUserAlertsFulfilled({ success: true, payload: { messagesInfo: { unreadMessagesCount: 1 } } }),
  );
  const unread = () => store.getState().user.userAlerts?.payload?.messagesInfo?.unreadMessagesCount;
  // The open message was fetched on its own, apart from the list, and has to be marked too.
  expect(send(markAsRead({ messageId: 'a' })).currentMessage?.message?.read).toBe(true);
  send(markAsRead({ messageId: 'b' }));
  // Two messages were read but the count began at 1, so this also checks that it does not fall
  // below zero.
  expect(unread()).toBe(0);
  // The refused deletion leaves both messages in the list; only the successful one further down
  // removes a.
  expect(send(deleteInboxMessage({ messageId: 'a' }), new ApiError(500)).messages).toHaveLength(2);
  expect(store.getState().toast.messageToDisplay).toContain('error');
  expect(send(deleteInboxMessage({ messageId: 'a' })).messages).toHaveLength(1);
  expect(send(clearInboxMessages()).messages).toEqual([]);
  expect(store.getState().toast.messageToDisplay).toContain('cleared');
});
