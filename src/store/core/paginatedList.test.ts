/*
 * Runs a paged list in a store whose service answers only when a test says so. Each request gets a
 * Subject of its own, kept in the order of asking, so index 2 settles the third request even after
 * newer ones have gone out. The tests then compare the pages asked for, the entries and the flags
 * with what they expect.
 */
import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { createTestStore } from '@/store/testStore';
import { extractId } from '@/util/misc/ids';
import type { Feature } from './feature';
import { createPaginatedListReducer, type PagingRequest } from './paginatedList';

type Entry = { id: number; version?: number };
type Request = PagingRequest & { filter?: string };

const setUp = (defaultEntries?: Entry[]) => {
  const list = createPaginatedListReducer<Entry, Request, Entry[]>({
    reducerKey: 'things',
    firstRequest: { offset: 0, limit: 20 },
    getEntriesFromResponse: payload => payload,
    keyOf: extractId,
    defaultEntries,
  });
  const answers: Subject<ApiResult>[] = [];
  const feature = {
    slices: { things: list.reducer },
    effects: ({ standardApiService }) => [
      list.fetchPages(request => standardApiService.get$<Entry[]>('/things', request)),
    ],
  } as Feature;
  const { store, requests, actions } = createTestStore([feature], () => {
    answers.push(new Subject());
    return answers[answers.length - 1];
  });
  const state = () => (store.getState() as unknown as { things: typeof list.initialState }).things;
  return {
    state,
    asked: () => requests.map(({ data }) => [(data as Request).offset, (data as Request).limit]),
    types: () => actions.map(({ type }) => type),
    open: (filter?: string) => store.dispatch(list.actions.fetchEntries({ offset: 0, limit: 20, filter })),
    refresh: () => store.dispatch(list.actions.fetchEntries()),
    more: () => store.dispatch(list.actions.fetchMoreEntries()),
    // Makes `count` entries with ids from `from` on; fewer than the request's limit mark the end
    // of the list.
    answer: (index: number, from: number, count: number) =>
      answers[index].next(
        new ApiResponseSuccess(
          200,
          Array.from({ length: count }, (_, place) => ({ id: from + place })),
        ),
      ),
    fail: (index: number) => answers[index].next(new ApiError(500)),
  };
};

test('pages follow without a gap, also after one that failed', () => {
  const list = setUp();
  list.open();
  list.answer(0, 0, 20);
  list.more();
  list.fail(1);
  // The failed page did not become `arrivedRequest`, so the next one again follows the first: 0 +
  // 20 = 20, with a limit of 10.
  list.more();
  list.answer(2, 20, 10);
  list.more();
  // Nine entries for a limit of 10 make this the last page.
  list.answer(3, 30, 9);
  expect(list.asked()).toEqual([
    [0, 20],
    [20, 10],
    [20, 10],
    [30, 10],
  ]);
  expect(list.state().entries?.map(({ id }) => id)).toEqual(Array.from({ length: 39 }, (_, id) => id));
  expect(list.state()).toMatchObject({ isLoadingMore: false, isLastResult: true });

  list.more();
  expect(list.asked()).toHaveLength(4);
  expect(list.types().at(-1)).toBe('THINGS_LAST_RESULT_REACHED');
  expect(list.state().didLoadingFail).toBe(false);

  list.refresh();
  // Fetches nothing while the refresh runs. After the refresh has failed the list still counts as
  // complete, so the next `more` asks for nothing either and the total stays at five requests.
  list.more();
  expect(list.state().isRefreshing).toBe(true);
  list.fail(4);
  list.more();
  expect(list.asked()).toHaveLength(5);
});

test('asking for more while something loads changes nothing', () => {
  const list = setUp();
  list.open();
  list.more();
  list.answer(0, 0, 20);
  list.more();
  // The reducer returns the same state, and since `fetchRequest` is still the same object,
  // `distinctUntilChanged` holds back a second call.
  list.more();
  list.answer(1, 20, 10);
  list.refresh();
  list.more();
  list.answer(2, 0, 20);
  expect(list.asked()).toEqual([
    [0, 20],
    [20, 10],
    [0, 20],
  ]);
  expect(list.state().entries).toHaveLength(20);
});

test('only the answer to the newest request counts', () => {
  const list = setUp();
  list.open();
  list.answer(0, 0, 20);
  list.refresh();
  list.more();
  list.open('vans');
  // This answers the refresh, whose request object `open('vans')` has replaced, so it is dropped.
  list.answer(1, 0, 20);
  expect(list.state()).toMatchObject({ entries: undefined, isLoading: true });
  list.answer(2, 100, 3);
  expect(list.state().entries).toHaveLength(3);
});

test('a repeated entry keeps its place, a refresh drops what is gone', () => {
  const list = setUp();
  list.open();
  list.answer(0, 0, 20);
  list.more();
  // Ids 18 to 27 repeat two of the known 0 to 19, so 20 + 8 = 28 entries remain.
  list.answer(1, 18, 10);
  expect(list.state().entries?.map(({ id }) => id)).toEqual(Array.from({ length: 28 }, (_, id) => id));
  list.refresh();
  expect(list.state()).toMatchObject({ isLoading: true, isRefreshing: true });
  expect(list.state().entries).toHaveLength(28);
  list.answer(2, 5, 2);
  expect(list.state().entries).toEqual([{ id: 5 }, { id: 6 }]);
});

test('a list has failed only when there is nothing to show', () => {
  const bare = setUp();
  bare.open();
  bare.fail(0);
  expect(bare.state().didLoadingFail).toBe(true);

  // An empty array is still something to show: only absent entries make the list a failed one.
  const empty = setUp([]);
  empty.open();
  empty.fail(0);
  expect(empty.state()).toMatchObject({ didLoadingFail: false, entries: [], isLoading: false });
});
