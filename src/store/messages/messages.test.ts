/*
 * Runs the messaging feature in a real store against a fake hub and a network that answers when
 * told to. `setUp` holds every request open, so a test decides in which order answers, failures
 * and hub pushes arrive, and then checks the state. That order is the point of most tests: late,
 * lost or overtaken answers must not undo what is already known. The tests share no store, since
 * each calls `setUp` anew.
 */
import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestHub } from '@/network/hub/testHub';
import { CommunicationTopic } from '@/network/hub/topics';
import { applicationSettings } from '@/store/applicationSettings';
import { authentication } from '@/store/authentication';
import { startupLoginFulfilled } from '@/store/authentication/actions';
import { resetAppState } from '@/store/core/reset';
import { hub } from '@/store/hub';
import { createTestStore } from '@/store/testStore';
import { user } from '@/store/user';
import { fetchUserFulfilled } from '@/store/user/actions';
import type { ChatMessage } from '@/util/domain/conversation';
import { messages } from '.';
import {
  getCommunicationStatus,
  getConversationList,
  getConversationUserStatus,
  getLoadConversations,
  getMessagesList,
  sendMessage,
} from './actions';
import { selectConversationList } from './selectors';

/**
 * Leaves the user `me` signed in with messaging switched on, and hands out the means to answer
 * requests and push hub messages.
 */
const setUp = () => {
  const test = createTestHub();
  // Open requests by verb and path, the oldest first. A request that `switchMap` has given up
  // stays in here too, so a test can answer it late and show that nothing comes of it.
  const answers = new Map<string, Subject<ApiResult>[]>();
  const { store, requests } = createTestStore(
    [hub, authentication, applicationSettings, user, messages],
    ({ verb, path }) => {
      const answer = new Subject<ApiResult>();
      const key = `${verb} ${path}`;
      answers.set(key, [...(answers.get(key) ?? []), answer]);
      return answer;
    },
    { hub: test.hub },
  );
  /** The oldest open request unless another one is meant. */
  const answer = (request: string, result: object, index = 0) => {
    // The request is taken out, so an index counts the open ones. With two open, index 1 answers
    // the newer, and the next call without an index the older.
    const [subject] = answers.get(request)?.splice(index, 1) ?? [];
    // This makes `answer` a check as well: it fails the test if the request was not made.
    if (!subject) throw new Error(`Nobody asked for ${request}`);
    subject.next(result instanceof ApiError ? result : new ApiResponseSuccess(200, result));
    // `forkJoin` in `getConversationsByID` waits for completion; without this its answer would not
    // come.
    subject.complete();
  };
  store.dispatch(startupLoginFulfilled(true));
  // With an id in the profile, reading messages does not send a request for the user, and own
  // conversations can be told from those of others.
  store.dispatch(fetchUserFulfilled({ success: true, payload: { id: 'me' } } as never));
  // The hub's messages are ignored until this is answered. The answer also triggers a request for
  // the summary, which stays open.
  store.dispatch(getCommunicationStatus());
  answer('GET conversations/status', { disabled: false });
  const state = () => store.getState().communication;
  // Undefined until the conversation has an entry; the newest text comes first.
  const texts = () => state().conversationMessages.c?.messages.map(({ text }) => text);
  // The caller has to give a `messageId`, because the effect drops a message without one.
  const deliver = (message: Partial<ChatMessage>) =>
    test.push(CommunicationTopic.NewMessage, { conversationId: 'c', sentBy: 'me', ...message });
  return { ...test, store, requests, answer, state, texts, deliver };
};

/**
 * One conversation for each letter, so `ab` gives `a` and `b`. They have a most recent message, so
 * they do not count as empty, and a page without a token is the last.
 */
const page = (ids: string, token?: string) => ({
  conversations: ids.split('').map(conversationId => ({ conversationId, mostRecentMessageId: '1' })),
  token,
  isLastPage: !token,
});
/**
 * The request for the first page of all conversations. Tests add a token for the next page or turn
 * on `unread`.
 */
const first = { unread: false, limit: 20 };

describe('an own message', () => {
  const send = 'POST /conversations/c/messages';
  const fetch = 'GET /conversations/c/messages';
  const sent = { messageId: '7', text: 'Still there?' };
  type Test = ReturnType<typeof setUp> & { key: string };
  // The events that can follow a send, in whatever order a row of the table names them.
  const steps = {
    answered: ({ answer }: Test) => answer(send, { messageId: '7' }),
    lost: ({ answer }: Test) => answer(send, new ApiError(-1)),
    // The key ties the pushed copy to the message still shown as sending, which has no `messageId`
    // yet.
    delivered: ({ deliver, key }: Test) => deliver({ ...sent, clientMessageId: key }),
    fetched: ({ store, answer, key }: Test) => {
      store.dispatch(getMessagesList({ conversationID: 'c' }));
      answer(fetch, { messages: [{ ...sent, clientMessageId: key }] });
    },
    // The service read its messages before it had this one. The text must survive a fetch that
    // does not contain it.
    fetchedBefore: ({ store, answer }: Test) => {
      store.dispatch(getMessagesList({ conversationID: 'c' }));
      answer(fetch, { messages: [] });
    },
  };

  // A row holds the events, whether the send counts as a success, and the texts left. After
  // `delivered`, `lost` the late failure is ignored, because delivery has settled the message.
  // After `lost`, `delivered` the text was removed and comes back, and the failure turns into a
  // success.
  test.each<[(keyof typeof steps)[], boolean, string[]]>([
    [['answered', 'delivered'], true, ['Still there?']],
    [['delivered', 'answered'], true, ['Still there?']],
    [['delivered', 'lost'], true, ['Still there?']],
    [['fetched', 'lost'], true, ['Still there?']],
    [['fetchedBefore', 'answered', 'delivered'], true, ['Still there?']],
    [['fetched', 'delivered', 'answered'], true, ['Still there?']],
    [['answered', 'fetched', 'delivered'], true, ['Still there?']],
    [['lost'], false, []],
    [['lost', 'delivered'], true, ['Still there?']],
    [['lost', 'fetched'], true, ['Still there?']],
  ])('%j: success %p, and it stands there as %j', (order, isSuccess, expected) => {
    const test = setUp();
    // The spaces around the text must be gone in the request, and in the conversation too.
    const { key } = test.store.dispatch(sendMessage('c', 'me', { text: ' Still there? ' }, 'phone')).data;
    expect(test.requests.at(-1)?.data).toEqual({ text: 'Still there?', clientMessageId: key });
    for (const step of order) steps[step]({ ...test, key });
    expect(test.state().sentMessages[key]).toMatchObject({ isRunning: false, isSuccess });
    expect(test.texts()).toEqual(expected);
    // Whichever copy won, none may be left as sending.
    expect(test.state().conversationMessages.c?.messages.filter(({ isSending }) => isSending)).toEqual([]);
  });
});

// Two fetches overlap, and the newer is answered first. The older answer lacks `late`, which has
// to stay because it stands before the newest message that the answer contains.
test('what the partner writes during a fetch stays, once, and he counts as online', () => {
  const { store, answer, deliver, texts, state } = setUp();
  store.dispatch(getConversationUserStatus({ conversationID: 'c' }));
  answer('GET /conversations/c/user-statuses', { users: [{ userId: 'broker', online: false }] });
  store.dispatch(getMessagesList({ conversationID: 'c' }));
  store.dispatch(getMessagesList({ conversationID: 'c' }));
  const late = { messageId: '2', text: 'late', sentBy: 'broker' };
  deliver(late);
  answer('GET /conversations/c/messages', { messages: [late, { messageId: '1', text: 'old' }] }, 1);
  answer('GET /conversations/c/messages', { messages: [{ messageId: '1', text: 'old' }] });
  expect(texts()).toEqual(['late', 'old']);
  expect(state().conversationMessages.c?.userStatus.users).toEqual([{ userId: 'broker', online: true }]);

  // A failed fetch must leave the messages as they were.
  store.dispatch(getMessagesList({ conversationID: 'c' }));
  answer('GET /conversations/c/messages', new ApiError(500));
  expect(texts()).toEqual(['late', 'old']);
});

test('a page fits only the list that it was asked for; a failure keeps the list', () => {
  const { store, answer, state } = setUp();
  const ids = () => state().conversationsListIds.join('');
  const list = 'GET /conversations';
  store.dispatch(getConversationList(first));
  answer(list, page('ab', 'next'));
  store.dispatch(getConversationList({ ...first, token: 'next' }));
  // The token stays as well, so the same page can be asked for again.
  answer(list, new ApiError(500));
  expect(ids()).toBe('ab');
  expect(state()).toMatchObject({ didFailToLoadConversations: true, token: 'next' });

  // The next page is under way when the list is refreshed. Its answer `cd` comes first and must
  // not be added.
  store.dispatch(getConversationList({ ...first, token: 'next' }));
  store.dispatch(getConversationList(first));
  answer(list, page('cd'));
  answer(list, page('ab', 'next'));
  expect(ids()).toBe('ab');

  // Changing the filter empties the list at once, before an answer. Changing it back does so
  // again, and the answer `a` for the unread list is then ignored.
  store.dispatch(getConversationList({ ...first, unread: true }));
  expect(ids()).toBe('');
  store.dispatch(getConversationList(first));
  answer(list, page('a'));
  answer(list, page('abc', 'next'));
  expect(ids()).toBe('abc');
  store.dispatch(getConversationList({ ...first, token: 'next' }));
  // The second page repeats `c`, as happens when the list shifts between two requests; it may
  // stand there once.
  answer(list, page('cd'));
  expect(ids()).toBe('abcd');
});

test('a changed conversation comes to the top, unless a stranger opened it and wrote nothing', () => {
  const { store, answer, push, state, requests } = setUp();
  // Pushes a change, answers the request that it causes, and returns the order of the list
  // afterwards.
  const change = (conversationId: string, fields: object = { mostRecentMessageId: '9' }) => {
    push(CommunicationTopic.UpdatedConversations, { conversationIds: [conversationId] });
    answer(`GET /conversations/${conversationId}`, { conversationId, ...fields });
    return selectConversationList(store.getState()).map(record => record.conversationId);
  };
  // The list was not opened yet and `x` is unknown, so the push must not cause a request.
  push(CommunicationTopic.UpdatedConversations, { conversationIds: ['x'] });
  expect(requests.at(-1)?.path).not.toContain('x');
  store.dispatch(getConversationList(first));
  answer('GET /conversations', page('abc'));
  expect(change('b')).toEqual(['b', 'a', 'c']);
  // Created by somebody else and without a message: it stays out. The same without a message but
  // created by `me` comes in.
  expect(change('d', { createdBy: 'broker' })).toEqual(['b', 'a', 'c']);
  expect(change('e', { createdBy: 'me' })).toEqual(['e', 'b', 'a', 'c']);
  store.dispatch(getConversationList({ ...first, unread: true }));
  answer('GET /conversations', page('a'));
  // The unread list does not take in `b` while it has no unread messages; with one it comes to the
  // top.
  expect(change('b')).toEqual(['a']);
  expect(change('b', { mostRecentMessageId: '10', unreadMessagesCount: 1 })).toEqual(['b', 'a']);
  // A change of filter removes ids from the list, not the records, which other views still read.
  expect(state().conversations.c).toBeDefined();
});

test('an answer that was overtaken brings back neither unread messages nor an old list', () => {
  const { store, answer, push, state } = setUp();
  const record = (conversationId: string, unreadMessagesCount: number) => ({
    conversationId,
    mostRecentMessageId: '9',
    unreadMessagesCount,
  });
  const unread = (id: string) => state().conversations[id]?.unreadMessagesCount;
  const change = (conversationId: string) =>
    push(CommunicationTopic.UpdatedConversations, { conversationIds: [conversationId] });
  store.dispatch(getConversationList(first));
  answer('GET /conversations', { conversations: [record('a', 0), record('b', 0)] });
  // Two requests for `b`, answered in reverse: the newer says 2, so the older 1 is ignored.
  change('b');
  change('b');
  answer('GET /conversations/b', record('b', 2), 1);
  answer('GET /conversations/b', record('b', 1));
  expect(unread('b')).toBe(2);

  // The list is asked for first and both changes come after it. Its answer is therefore too old
  // for `b`, whose count stays 0, and it lacks `new`, which stays on top. `a` was not changed
  // since and takes its place from the page.
  store.dispatch(getConversationList(first));
  change('b');
  change('new');
  answer('GET /conversations/b', record('b', 0));
  answer('GET /conversations/new', record('new', 1));
  answer('GET /conversations', { conversations: [record('b', 2), record('a', 0)] });
  expect(unread('b')).toBe(0);
  expect(state().conversationsListIds).toEqual(['new', 'b', 'a']);
});

test('a load keeps its conversations while they are read anew, and when that fails', () => {
  const { store, answer, state } = setUp();
  const ask = () => store.dispatch(getLoadConversations({ loadID: '5', originUI: 'X', inquireBroker: true }));
  const path = 'GET /loads/5/conversations';
  ask();
  answer(path, page('ab'));
  // Asking again shows the load as loading, but with the conversations that it had.
  ask();
  expect(state().loadConversation[5]).toEqual({
    isLoading: true,
    conversationsListIds: ['a', 'b'],
    hasError: false,
  });
  answer(path, new ApiError(500));
  expect(state().loadConversation[5]).toEqual({
    isLoading: false,
    conversationsListIds: ['a', 'b'],
    hasError: true,
  });
});

test('the count follows the hub while messaging is on; the next user begins with nothing', () => {
  const { store, answer, connect, push, state, requests } = setUp();
  const summaries = () => requests.filter(({ path }) => path === '/conversations/summary').length;
  connect();
  // Earlier requests for the summary are still open, so their number is also the index of the one
  // that the next connection sends.
  const before = summaries();
  connect();
  expect(summaries()).toBe(before + 1);
  answer('GET /conversations/summary', { unreadConversationsCount: 3 }, before);
  push(CommunicationTopic.UpdateConversationCount, { unreadConversationsCount: 4 });
  expect(state().unreadConversationsCount).toBe(4);
  store.dispatch(getCommunicationStatus());
  // With messaging off, the push of 5 is not heard and the count stays at 4.
  answer('GET conversations/status', { disabled: true });
  push(CommunicationTopic.UpdateConversationCount, { unreadConversationsCount: 5 });
  expect(state().unreadConversationsCount).toBe(4);
  store.dispatch(resetAppState());
  expect(state()).toMatchObject({ unreadConversationsCount: 0, conversations: {}, sentMessages: {} });
});
