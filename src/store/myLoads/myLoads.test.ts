/*
 * Runs the feature in a test store together with load details, sync, toasts and dialogs, against
 * requests that the test answers by hand. `open` starts a list with one filter and returns helpers
 * that answer, refuse or count. Because nothing is answered by itself, a test can let a load leave
 * the list while a page is still under way. `take`, `refuse` and `page` default to the latest
 * request, so the order of dispatches and answers matters.
 */
import { Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { dialog } from '@/store/dialog';
import { loadDetails } from '@/store/loadDetails';
import { callLoad, hideLoad, saveLoad } from '@/store/loadDetails/actions';
import { sync } from '@/store/sync';
import { createTestStore } from '@/store/testStore';
import { toast } from '@/store/toast';
import type { MyLoadsRequest } from '@/util/domain/lists';
import type { Load } from '@/util/domain/load';
import { myLoads } from '.';
import {
  fetchMoreMyLoads,
  fetchMyLoads,
  fetchMyLoadsTotalCount,
  unhideMyLoad,
  unsaveMyLoads,
} from './actions';
import { Filter, MYLOADS_FILTERS_LIST, myLoadsRequestFromFilter } from './filters';

type Asked = { path: string; data: MyLoadsRequest; answer: Subject<ApiResult> };

/** Each request waits until the test answers it. */
const open = (filter: Filter) => {
  const asked: Asked[] = [];
  const { store, actions } = createTestStore([myLoads, loadDetails, sync, toast, dialog], request => {
    const answer = new Subject<ApiResult>();
    asked.push({ path: request.path, data: request.data as MyLoadsRequest, answer });
    return answer;
  });
  // Completing matters as much as the value: `forkJoin` in the totals effect waits until each
  // request has completed.
  const reply = (request: Asked | undefined, result: ApiResult) => {
    request?.answer.next(result);
    request?.answer.complete();
  };
  const ok = (data?: unknown) => new ApiResponseSuccess(200, data);
  const last = () => asked[asked.length - 1];
  const state = () => store.getState().myLoads;
  store.dispatch(fetchMyLoads(myLoadsRequestFromFilter(filter)));
  return {
    store,
    state,
    last,
    asked,
    ids: () => state().entries?.map(({ id }) => Number(id)),
    // The rows carry the mark of a saved or hidden list, so the reducer takes them for loads that
    // belong there. `last()` is evaluated at each call; pass `request` to answer an older one.
    page: (from: number, count: number, total = 50, request = last()) => {
      const userdata = { isSaved: filter === Filter.Saved, isHidden: filter === Filter.Hidden };
      const loads = Array.from({ length: count }, (_, place) => ({
        id: `${from + place}`,
        metadata: { userdata },
      }));
      reply(request, ok({ loads: loads as Load[], metadata: { totalResultCount: total } }));
    },
    take: (request = last()) => reply(request, ok()),
    refuse: (request = last()) => reply(request, new ApiError(500)),
    /** Answers the totals that are being asked for. */
    count: (total: number) => {
      // `metadata` alone marks a total; the saved count asks for other fields.
      for (const request of asked.filter(({ data, answer }) => data.fields === 'metadata' && !answer.closed))
        reply(request, ok({ metadata: { totalResultCount: total } }));
    },
    toasts: () => actions.flatMap(({ type, message }) => (type === 'DISPLAY_TOAST' ? [message] : [])),
  };
};

/**
 * `upTo(5, [3])` gives 0, 1, 2, 4.
 */
const upTo = (end: number, without: number[] = []) =>
  Array.from({ length: end }, (_, id) => id).filter(id => !without.includes(id));

// The totals wait for 300 ms of quiet; with fake timers they are asked for only when a test moves
// the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the next page leaves no gap when loads leave the list before or while it is read', () => {
  const { store, page, take, last, ids, asked } = open(Filter.Saved);
  page(0, 20);
  store.dispatch(hideLoad('3'));
  take();
  store.dispatch(fetchMoreMyLoads());
  // Twenty rows came and load 3 left, so the next page starts at 19, not 20.
  const next = last();
  expect(next?.data).toMatchObject({ offset: 19, limit: 10, isSaved: true, isViewed: true });

  store.dispatch(saveLoad('5', false));
  take();
  // The page was asked for before load 5 was unsaved, so it is named here; the last request is by
  // now another.
  page(20, 10, 49, next);
  expect(ids()).toEqual(upTo(30, [3]));
  store.dispatch(fetchMoreMyLoads());
  // Load 5 still has its card but is no longer counted: 30 rows less loads 3 and 5 make 28.
  expect(last()?.data.offset).toBe(28);
  // The clock has not moved, so no request for totals is among these.
  expect(asked.filter(({ path }) => path === '/loads/search/userdata')).toHaveLength(3);
});

test('an unsaved card stays until the totals agree; then it goes and the rest keeps its place', () => {
  const { store, state, page, take, refuse, count, ids } = open(Filter.Saved);
  page(0, 20, 20);
  store.dispatch(saveLoad('7', false));
  refuse();
  expect(state().entries?.[7]?.metadata?.userdata?.isSaved).toBe(true);
  store.dispatch(saveLoad('7', false));
  take();
  // The service has agreed, yet the card waits for the totals.
  expect(ids()).toEqual(upTo(20));
  jest.advanceTimersByTime(1000);
  count(19);
  expect(ids()).toEqual(upTo(20, [7]));
  expect(state()).toMatchObject({ listTotal: 19, savedLoadsCount: 19, totalCount: { saved: 19 } });
});

test('a burst of changes asks once for each total that is shown; one that fails changes none', () => {
  const { store, state, asked, take, refuse, count } = open(Filter.Viewed);
  const totals = () => asked.filter(({ data }) => data.fields === 'metadata');
  store.dispatch(saveLoad('1', true));
  take();
  store.dispatch(callLoad('1', true));
  take();
  store.dispatch(hideLoad('2'));
  take();
  jest.advanceTimersByTime(1000);
  expect(totals()).toHaveLength(MYLOADS_FILTERS_LIST.length);
  expect(state().isLoadingTotalCount).toBe(true);
  // One of six requests fails, the other five succeed, and still no total changes.
  refuse();
  count(4);
  expect(state()).toMatchObject({ isLoadingTotalCount: false, totalCount: {} });

  // No requests means no answer, so the flag must not be raised at all.
  store.dispatch(fetchMyLoadsTotalCount([]));
  expect(state().isLoadingTotalCount).toBe(false);
});

test('all saved loads go once the service agrees; until then another try is offered', () => {
  const { store, state, page, take, refuse, ids, toasts } = open(Filter.Saved);
  page(0, 20);
  store.dispatch(unsaveMyLoads());
  refuse();
  expect([ids()?.length, toasts()]).toEqual([20, []]);
  expect(store.getState().dialog).toMatchObject({ show: true, title: 'Failed to remove' });

  // This page stays unanswered: `take` below answers the later unsave.
  store.dispatch(fetchMoreMyLoads());
  store.dispatch(unsaveMyLoads());
  take();
  expect(state()).toMatchObject({ entries: [], totalCount: { saved: 0 }, savedLoadsCount: 0 });
  expect(toasts()).toEqual(['Loads are unsaved']);
});

test('an unhidden load leaves the hidden ones; a refusal is told', () => {
  const { store, page, take, refuse, ids, toasts } = open(Filter.Hidden);
  page(0, 3, 3);
  store.dispatch(unhideMyLoad('1'));
  refuse();
  expect(ids()).toEqual([0, 1, 2]);
  store.dispatch(unhideMyLoad('1'));
  take();
  expect(ids()).toEqual([0, 2]);
  expect(toasts()).toEqual(['Status is not updated', 'Load unhidden']);
});
