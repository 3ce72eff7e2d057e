/*
 * Tests the posts feature through a real store with a scripted service, joined by the dialog and
 * toast slices. Answers made with `of` arrive during the dispatch, so expectations can follow at
 * once. Where the order of answers matters, each request gets a Subject that the test fires by its
 * index.
 */
import { of, Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult, type ApiResult$ } from '@/network/http/types';
import type { RecordedRequest } from '@/network/recordingFacade';
import { dialog } from '@/store/dialog';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import { truckPosts } from '@/store/truckPosts';
import { PostsFilter, type TruckAvailability } from '@/util/domain/truck';
import { isRecord } from '@/util/misc/values';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import {
  addNewTruckAvailability,
  deleteAllExpiredTrucks,
  deleteTruckAvailability,
  getMoreTruckAvailabilities,
  getTruckAvailabilities,
  getTruckAvailabilityCount,
} from './actions';

const { ScheduledPosts, ExpiredPosts } = PostsFilter;

/**
 * `answer` sees each request with its index and decides what comes back.
 */
const setUp = (answer: (request: RecordedRequest, index: number) => ApiResult$) => {
  const { store, requests } = createTestStore([truckPosts, dialog, toast], answer);
  // The buttons of the dialog dispatch through the registry, so it must know this store.
  ReduxRegistry.connect(store);
  const idsIn = (filter: PostsFilter) => store.getState().postTruck.lists[filter].posts?.map(({ id }) => id);
  return { store, requests, idsIn, toastText: () => store.getState().toast.messageToDisplay };
};

const success = (body?: unknown) => new ApiResponseSuccess(200, body);
/**
 * Builds posts with nothing but an id; `more` can override `hasMore` and add a token.
 */
const pageOf = (ids: readonly string[], more: object = {}) =>
  success({ items: ids.map(id => ({ id })), hasMore: false, ...more });

/** A service with 45 posts that are over and one that is not. */
const playExpired = (brokenPage?: number) => {
  // Tokens are offsets into this list: token '20' with a limit of 10 gives old 20 to old 29 and
  // the next token '30'. `brokenPage` is such an offset too, so it takes effect only if a page
  // starts exactly there.
  const expired = Array.from({ length: 45 }, (_, index) => `old ${index}`);
  const deleted: string[] = [];
  const answer = ({ path, data }: RecordedRequest): ApiResult$ => {
    const { statuses, paginationToken, paginationLimit, availabilityIds } = (data ?? {}) as Record<
      string,
      never
    >;
    // Notes the ids of a bulk deletion before the path is looked at, as that request is answered
    // by the general success below.
    if (availabilityIds) deleted.push(...(availabilityIds as string[]));
    if (path !== '/truckavailability') return of(success({}));
    // The post that is not over; it would turn up in `deleted` if the clearing took more than the
    // expired ones.
    if (statuses !== 'Expired') return of(pageOf(['live']));
    const start = Number(paginationToken ?? 0);
    if (start === brokenPage) return of(new ApiError(500));
    const end = start + Number(paginationLimit);
    // The last page carries a token as well, so `hasMore` has to end the walk.
    return of(pageOf(expired.slice(start, end), { hasMore: end < 45, paginationToken: String(end) }));
  };
  return { expired, deleted, answer };
};

// The count is how many of the 45 must be deleted. In the second row the page at offset 30 fails,
// and the ids read before it must not be deleted either.
test.each([
  ['all of them', undefined, 45, 'All expired were deleted successfully'],
  ['none when one page does not come', 30, 0, 'Failed to delete expired trucks'],
])('clearing the expired posts deletes %s', (_, brokenPage, count, text) => {
  const { expired, deleted, answer } = playExpired(brokenPage);
  const { store, toastText } = setUp(answer);
  store.dispatch(getTruckAvailabilities(ScheduledPosts));
  store.dispatch(deleteAllExpiredTrucks());
  expect(deleted).toEqual(expired.slice(0, count));
  expect(toastText()).toBe(text);
});

test('each kind of post has its own list, and late pages change none', () => {
  const answers: Subject<ApiResult>[] = [];
  const { store, idsIn } = setUp(() => {
    const answer = new Subject<ApiResult>();
    answers.push(answer);
    return answer;
  });
  store.dispatch(getTruckAvailabilities(ScheduledPosts));
  store.dispatch(getTruckAvailabilities(ExpiredPosts));
  store.dispatch(getTruckAvailabilities(ScheduledPosts));
  // The third request is the newest for the scheduled posts, so its page is the one taken.
  answers[2]?.next(pageOf(['a', 'b'], { hasMore: true, paginationToken: '20' }));
  // Answers the first request, whose key was replaced by the third.
  answers[0]?.next(pageOf(['stale']));
  // A failed first load leaves the posts absent, hence `undefined` below and not an empty list.
  answers[1]?.next(new ApiError(500));
  expect([idsIn(ScheduledPosts), idsIn(ExpiredPosts)]).toEqual([['a', 'b'], undefined]);

  store.dispatch(getMoreTruckAvailabilities(ScheduledPosts));
  // Request 3 is the further page and request 4 the new first page, which clears `isLoadingMore`.
  // When 'c' arrives it no longer belongs to the list.
  store.dispatch(getTruckAvailabilities(ScheduledPosts));
  answers[4]?.next(pageOf(['a']));
  answers[3]?.next(pageOf(['c']));
  expect(idsIn(ScheduledPosts)).toEqual(['a']);
});

test('overlapping deletions each take their own post', () => {
  const answers: Subject<ApiResult>[] = [];
  const { store, idsIn } = setUp(({ verb, path }) => {
    // Counts and lists are answered at once, so `answers` holds just the two deletions.
    if (path.endsWith('counts')) return of(success({ scheduledCount: 3, expiredCount: 1 }));
    if (verb === 'GET') return of(pageOf(['a', 'b', 'c']));
    const answer = new Subject<ApiResult>();
    answers.push(answer);
    return answer;
  });
  store.dispatch(getTruckAvailabilityCount());
  store.dispatch(getTruckAvailabilities(ScheduledPosts));
  store.dispatch(deleteTruckAvailability('a', ScheduledPosts));
  store.dispatch(deleteTruckAvailability('b', ScheduledPosts));
  // The state names b as the running deletion by now, yet a has to go.
  answers[0]?.next(success());
  expect(idsIn(ScheduledPosts)).toEqual(['b', 'c']);
  // Counts are not fetched again after a single deletion: 3 scheduled and a total of 4 became 2
  // and 3 in the reducer.
  expect(store.getState().postTruck.count).toMatchObject({ scheduledCount: 2, expiredCount: 1, total: 3 });
  answers[1]?.next(success());
  expect(idsIn(ScheduledPosts)).toEqual(['c']);
});

test('a truck that follows another phone is posted once the user says so', () => {
  const inUse = new ApiError(409, 4090038, 'Posted from another device');
  // Refuses the first request alone, so the repeated post gets through.
  const { store, requests, toastText } = setUp(({ verb }, index) =>
    of(verb === 'POST' && index === 0 ? inUse : success({})),
  );
  store.dispatch(addNewTruckAvailability({ truckId: '7' } as TruckAvailability, 'form'));
  const { content, buttons } = store.getState().dialog;
  expect([content, toastText()]).toEqual(['Posted from another device', '']);
  // The cancel button comes first, which makes this the one that posts anyway.
  buttons[1]?.action();
  // Searched for by `override`, since requests for the counts are recorded among the posts.
  expect(requests.find(({ data }) => isRecord(data) && data.override)).toMatchObject({
    path: '/trucks/7/availability',
    data: { truckId: '7' },
  });
  // The repeated post kept the key 'form', so its success replaced the refusal.
  expect(store.getState().postTruck.createAvailability).toMatchObject({ id: 'form', isSuccess: true });
  expect(toastText()).toBe('Post saved');
});
