/*
 * Plays the truck alerts through a store with a test hub and a service whose answers the tests
 * release by hand. As each request waits on its own Subject, answers can come late, out of order
 * or as errors, which is how pushes, paging and undone changes are checked.
 */
import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestHub } from '@/network/hub/testHub';
import { CommunicationTopic } from '@/network/hub/topics';
import { applicationSettings } from '@/store/applicationSettings';
import { authentication } from '@/store/authentication';
import { hub } from '@/store/hub';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import type { TruckAlertMessage } from '@/util/domain/message';
import { truckAlerts } from '.';
import { deleteMessage, fetchMessages, fetchMoreMessages, readMessage } from './actions';

/** Alert 5 was sent at minute 5. */
const alert = (minute: number, read = false): TruckAlertMessage => ({
  id: String(minute),
  type: 'LoadAlert',
  time: new Date(Date.UTC(2026, 0, 1, 8, minute)).toISOString(),
  read,
});

const setUp = () => {
  const line = createTestHub();
  const answers: Subject<ApiResult>[] = [];
  const { store, requests } = createTestStore(
    [hub, authentication, applicationSettings, toast, truckAlerts],
    () => {
      const answer = new Subject<ApiResult>();
      answers.push(answer);
      return answer;
    },
    { hub: line.hub },
  );
  // Answers the latest request unless an index is given; the index counts requests from 0 in the
  // order they were sent.
  const answer = (result: object, index = answers.length - 1) => {
    answers[index]?.next(result instanceof ApiError ? result : new ApiResponseSuccess(200, result));
    answers[index]?.complete();
  };
  const state = () => store.getState().truckAlerts;
  // Shows the list as IDs, with an asterisk for unread alerts.
  const shown = () =>
    state()
      .messages?.map(({ id, read }) => (read ? id : `${id}*`))
      .join(' ');
  return { ...line, store, requests, answer, state, shown };
};

test('alerts that arrive together stand once, and the service counts', () => {
  const { store, push, requests, answer, state, shown } = setUp();
  store.dispatch(fetchMessages());
  answer({ messages: [alert(3), alert(1, true)], unreadMessagesCount: 1 });
  push(CommunicationTopic.TruckAlert, {});
  push(CommunicationTopic.TruckAlert, {});
  // Request 0 was the list, so 1 and 2 belong to the two pushes. Both start at alert 3, the newest
  // one known when they were sent.
  expect(requests[1]?.data).toMatchObject({ read: false, startDate: alert(3).time });
  answer({ messages: [alert(4), alert(3)], unreadMessagesCount: 2 }, 1);
  answer({ messages: [alert(5), alert(4), alert(3)], unreadMessagesCount: 3 }, 2);
  // Each answer with new alerts has asked for the count again, and this one goes to the later of
  // those two requests.
  answer({ unreadMessagesCount: 3 });
  expect(shown()).toBe('5* 4* 3* 1');
  expect(state().unreadMessagesCount).toBe(3);
});

test('the next page follows what is there, and the last one is the last', () => {
  const { store, requests, answer, state } = setUp();
  // Counts minutes down from the given one: 59 with a length of 20 runs to 40.
  const page = (from: number, length: number) => ({
    messages: Array.from({ length }, (_, index) => alert(from - index, true)),
  });
  store.dispatch(fetchMessages());
  answer(page(59, 20));
  store.dispatch(deleteMessage('59'));
  answer({});
  store.dispatch(fetchMoreMessages());
  store.dispatch(fetchMoreMessages());
  // Of 20 alerts one was deleted, so the next page starts at 19. The second call was ignored
  // because the first was still loading.
  expect(requests.at(-1)?.data).toMatchObject({ offset: 19, limit: 10 });
  answer(new ApiError(500));
  store.dispatch(fetchMoreMessages());
  // The failed page ended the loading and left the list as it was, so the same page can be asked
  // for again.
  expect(requests.at(-1)?.data).toMatchObject({ offset: 19, limit: 10 });
  // Four alerts are fewer than the limit of 10, which marks the last page; 19 and 4 make the 23
  // below.
  answer(page(39, 4));
  const sent = requests.length;
  store.dispatch(fetchMoreMessages());
  expect(requests).toHaveLength(sent);
  expect(state()).toMatchObject({ isLastResult: true, isLoadingMore: false });
  expect(state().messages).toHaveLength(23);
});

test('what the service refuses is put back and told; a refresh meanwhile brings nothing deleted', () => {
  const { store, answer, state, shown } = setUp();
  store.dispatch(fetchMessages());
  answer({ messages: [alert(3), alert(2), alert(1)], unreadMessagesCount: 3 });
  store.dispatch(deleteMessage('2'));
  store.dispatch(fetchMessages());
  // Answers the refresh, request 2, while the deletion, request 1, is still open. The service
  // still lists alert 2, but it is held in deleting and filtered out.
  answer({ messages: [alert(3), alert(2), alert(1)], unreadMessagesCount: 2 });
  expect(shown()).toBe('3* 1*');
  // The refused deletion puts alert 2 back between 3 and 1 and raises the count from 2 to 3.
  answer(new ApiError(500), 1);
  expect(shown()).toBe('3* 2* 1*');
  expect(store.getState().toast.messageToDisplay).toContain('could not be changed');

  store.dispatch(readMessage('1'));
  store.dispatch(readMessage('3'));
  // Both alerts show as read before the service has answered, which takes the count from 3 to 1.
  expect([shown(), state().unreadMessagesCount]).toEqual(['3 2* 1', 1]);
  // Refuses only the latest request, the reading of alert 3; alert 1 stays read.
  answer(new ApiError(-1));
  expect([shown(), state().unreadMessagesCount]).toEqual(['3* 2* 1', 2]);
});

test('an alert that is read on its load, before the list was opened, leaves the count', () => {
  const { store, answer, state } = setUp();
  store.dispatch(readMessage('3'));
  // Without a list the reducer cannot adjust the count, so the success makes the effect ask for
  // it; the next answer goes to that request.
  answer({});
  answer({ unreadMessagesCount: 4 });
  expect(state().unreadMessagesCount).toBe(4);
});
