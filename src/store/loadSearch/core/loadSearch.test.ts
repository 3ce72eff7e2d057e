/*
 * Runs the lists of found loads against a scripted store: actions are dispatched, requests are
 * recorded in order, and `reply` or `fail` answers one of them by its index. Because answers are
 * given by hand, they can arrive late or out of order, which is what many cases are about. The
 * cases check the resulting state and the request bodies, covering paging, failures, automatic
 * refresh, overtaken searches, sort order and live counts. Indexes count all requests of a store,
 * so an additional request in a case shifts those after it.
 */
import { AppErrorCode } from '@/network/http/errorCodes';
import { backhauls } from '@/store/backhauls';
import { backhaulsActions } from '@/store/backhauls/actions';
import { companySearch } from '@/store/companySearch';
import * as company from '@/store/companySearch/actions';
import type { Feature } from '@/store/core/feature';
import { loadSearch } from '@/store/loadSearch';
import * as main from '@/store/loadSearch/actions';
import { createScriptedStore } from '@/store/scriptedStore';
import { type Load, LoadStatus } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import {
  createDefaultLoadSearchRequest,
  type LoadSearchRequest,
  LoadSortCategory,
  LoadSortDirection,
} from '@/util/domain/searchRequest';
import { KeysSortBy, KeysSortByDeadhead, KeysSortByPickupDate } from '@/util/search/sortOptions';
import { SearchState } from './types';

/**
 * An age of 10 is young enough for the load to be marked as new when a refresh brings it; one case
 * sets 300 to get the opposite.
 */
const load = (id: string, more?: Partial<Load>): Load => ({
  id,
  status: LoadStatus.Online,
  age: 10,
  ...more,
});
/**
 * One load for each character: `page('abc')` holds the loads a, b and c, a total of 50 and the
 * token "after abc". `more` is set beside the metadata, for instance the id of a stored search.
 */
const page = (ids: string, metadata: object = {}, more?: object) => ({
  loads: [...ids].map(id => load(id)),
  metadata: { totalResultCount: 50, nextToken: `after ${ids}`, ...metadata },
  ...more,
});
const dallas = { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 150 };
/**
 * Not saved as a recent search by default, so an answer does not select a stored search unless a
 * case asks for it.
 */
const search = (more?: Partial<LoadSearchRequest>): LoadSearchRequest => ({
  ...createDefaultLoadSearchRequest(),
  origin: dallas,
  saveAsRecentSearch: false,
  ...more,
});

/**
 * Only the main list and the company list can be read through `state`; backhauls have a store of
 * their own further down.
 */
const start = (feature: Feature = loadSearch) => {
  const test = createScriptedStore([feature]);
  const state = () => test.store.getState()[feature === companySearch ? 'companySearch' : 'loadSearch'];
  return {
    ...test,
    state,
    // The list as one string, so that order, gaps and repeats show in a single comparison.
    ids: () =>
      state()
        .loads.map(({ id }) => id)
        .join(''),
    // Has the same indexes as `reply` and `fail`.
    bodies: () => test.requests.map(({ data }) => data as LoadSearchRequest),
  };
};

describe('a list', () => {
  test('a refresh drops what is gone, also when the service does not store the search', () => {
    const { store, reply, ids, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    // Without criteria this is a refresh of the same list, so the old loads stay visible until the
    // answer is there.
    store.dispatch(main.searchLoads());
    expect(ids()).toBe('abc');
    expect(state().isRefreshingLoads).toBe(true);
    // The answer replaces the list and is not merged: a is gone, d is new.
    reply(1, page('bcd'));
    expect(ids()).toBe('bcd');
  });

  test('pages follow one another in one order, and a repeated load is listed once', () => {
    const { store, reply, ids, bodies, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    store.dispatch(main.getNextSearchLoads());
    // Load c comes a second time and keeps its first place.
    reply(1, page('cde'));
    expect(ids()).toBe('abcde');
    const { listSearchRequest } = state();
    store.dispatch(main.getNextSearchLoads());
    // The first page asks for 20 loads and has no token; later ones ask for 10 and pass on the
    // token of the page before.
    expect(bodies().map(({ metadata }) => [metadata.limit, metadata.nextToken])).toEqual([
      [20, undefined],
      [10, 'after abc'],
      [10, 'after cde'],
    ]);
    // One distinct value over three requests: a change of order between pages would mix up the
    // list.
    expect(new Set(bodies().map(({ metadata }) => JSON.stringify(metadata.sortBy))).size).toBe(1);
    // Compares identity, not content, because a new request object would make the rows be drawn
    // again.
    expect(state().listSearchRequest).toBe(listSearchRequest);
  });

  // Each row gives the action that fails, the loads left after it and the failure marks. Only the
  // new search empties the list: it changes neither criteria nor order, so there are no earlier
  // loads to bring back.
  test.each([
    ['next page', main.getNextSearchLoads(), 'abc', { didLoadFetchFail: false, didNextPageFail: true }],
    ['refresh', main.searchLoads(), 'abc', { didLoadFetchFail: false, didNextPageFail: false }],
    ['new search', main.searchLoads(search()), '', { didLoadFetchFail: true, didNextPageFail: false }],
    ['automatic refresh', main.performAutoRefresh(), 'abc', { didLoadFetchFail: false }],
  ])('a failed %s keeps what the user may still read', (_name, action, left, marks) => {
    const { store, reply, fail, ids, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    store.dispatch(action);
    fail(1);
    expect(ids()).toBe(left);
    expect(state()).toMatchObject({ ...marks, loadSearchState: SearchState.Failed });
  });

  test('another order that cannot be had leaves the loads in the one that they are in', () => {
    const { store, reply, fail, ids, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    const [byPay] = KeysSortBy.filter(({ field }) => field === LoadSortCategory.AMOUNT);
    // The option changes before the search starts, as when a user picks it, so the state alone no
    // longer tells the order of the shown loads.
    store.dispatch(main.setSortBy(byPay!));
    const metadata = { ...search().metadata, sortBy: { field: byPay!.field, direction: byPay!.direction } };
    store.dispatch(main.searchLoads(search({ metadata })));
    // While the answer is awaited the list is empty; the old loads are kept aside in
    // `shownBefore`.
    expect(ids()).toBe('');
    fail(1);
    expect(ids()).toBe('abc');
    // The sort option goes back too, otherwise the screen would name an order that the loads are
    // not in.
    expect(state()).toMatchObject({
      totalLoadsCount: 50,
      didLoadFetchFail: false,
      sortBy: KeysSortByDeadhead,
    });
    // Paging goes on from the restored list.
    store.dispatch(main.getNextSearchLoads());
    reply(2, page('de'));
    expect(ids()).toBe('abcde');
  });

  test('a lost page is asked for again', () => {
    const { store, reply, fail, ids, bodies } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    store.dispatch(main.getNextSearchLoads());
    fail(1);
    store.dispatch(main.getNextSearchLoads());
    // A failed page leaves the token alone, so the repeated request is equal to the lost one.
    expect(bodies()[2]).toEqual(bodies()[1]);
    reply(2, page('de', { isLastResult: true }));
    expect(ids()).toBe('abcde');
  });

  test('similar loads come after the results, from their own first page', () => {
    const { store, reply, state, requests, bodies } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('a', { isLastResult: true }));
    store.dispatch(main.getNextSearchLoads());
    // The results are at their end and similar loads are not shown yet, so asking for more sends
    // nothing.
    expect(requests).toHaveLength(1);
    store.dispatch(main.showSimilarLoads(true));
    reply(1, page('xy'));
    store.dispatch(main.getNextSearchLoads());
    // Load y is repeated across the two pages and is listed once.
    reply(2, page('yz', { isLastResult: true }));
    expect(state().similarLoads.map(({ load: { id } }) => id)).toEqual(['x', 'y', 'z']);
    // The second request has no token: "after a" belongs to the results and must not be used for
    // similar loads.
    expect(bodies().map(({ metadata }) => metadata.nextToken)).toEqual([undefined, undefined, 'after xy']);
  });
});

describe('an automatic refresh', () => {
  // The answer names its order, shortest first, and new loads are put in place by it.
  const refreshed = (loads: Load[]) => ({
    refreshedLoads: loads,
    metadata: {
      nextToken: 'newer',
      sortOrder: [{ field: LoadSortCategory.LENGTH, direction: LoadSortDirection.Asc }],
    },
  });
  // Gives a, b and c the lengths 10, 20 and 30, which leaves room for loads between them.
  const lengths = (ids: string) => [...ids].map((id, index) => load(id, { length: 10 * (index + 1) }));

  // Columns: the changes, the ids listed afterwards, the ids marked as new, and the total, which
  // starts at 50. In the first row x (5) goes before a (10) and y (25) between b (20) and c (30),
  // so the total is 52. At equal length the load already listed goes first. A changed load keeps
  // its place even if its new length would move it, and a listed load that is gone stays visible
  // but lowers the total.
  test.each<[string, Load[], string, string, number]>([
    ['new loads', [load('y', { length: 25 }), load('x', { length: 5 })], 'xabyc', 'xy', 52],
    ['one that sorts like another', [load('x', { length: 20 })], 'abxc', 'x', 51],
    ['a listed load that changed', [load('b', { length: 99 })], 'abc', '', 50],
    ['a listed load that is gone', [load('b', { status: LoadStatus.Deleted })], 'abc', '', 49],
    ['one that is gone and was never shown', [load('x', { status: LoadStatus.Deleted })], 'abc', '', 49],
    [
      'two new and one gone',
      [load('x', { length: 5 }), load('y', { length: 99 }), load('a', { status: LoadStatus.Deleted })],
      'xabcy',
      'xy',
      51,
    ],
    ['an old one that was posted again', [load('x', { length: 5, age: 300 })], 'xabc', '', 51],
    ['nothing', [], 'abc', '', 50],
  ])('brings %s', (_name, changes, listed, marked, total) => {
    const { store, reply, state, ids } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, { ...page(''), loads: lengths('abc') });
    const before = state().loads;
    store.dispatch(main.performAutoRefresh());
    reply(1, refreshed(changes));
    expect(ids()).toBe(listed);
    expect(state().newLoadIds.join('')).toBe(marked);
    expect(state().totalLoadsCount).toBe(total);
    // Without changes the very same array has to remain, so that nothing is drawn again.
    expect(state().loads === before).toBe(changes.length === 0);
    // A load that is gone and was never listed is not found, and the fallback then stands for its
    // status.
    for (const { id, status } of changes)
      expect(state().loads.find(shown => shown.id === id)?.status ?? LoadStatus.Deleted).toBe(status);
  });

  test('keeps the mark of a new load that changes, and counts one that is gone once', () => {
    const { store, reply, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    // The total goes from 50 to 51 with x, stays there when x changes, and falls to 50 when a is
    // gone. The last round reports a as gone again and must not lower it further.
    const rounds = [
      [load('x')],
      [load('x', { weight: 9 })],
      ...Array(2).fill([load('a', { status: LoadStatus.Deleted })]),
    ];
    rounds.forEach((changes, index) => {
      store.dispatch(main.performAutoRefresh());
      // Request 0 was the search itself, so the first round is request 1.
      reply(index + 1, refreshed(changes));
    });
    expect(state()).toMatchObject({ newLoadIds: ['x'], totalLoadsCount: 50 });
  });

  test('of a stored search names it; of a failed one asks nothing and blocks nothing', () => {
    const { store, reply, fail, requests } = start();
    store.dispatch(main.searchLoads(search({ saveAsRecentSearch: true })));
    reply(0, page('abc', {}, { id: 42 }));
    store.dispatch(main.performAutoRefresh());
    // Under a stored id the metadata fields lie at the top level of the body.
    expect(requests[1]).toMatchObject({
      path: '/loads/searches/42/search',
      data: { type: 'Refresh', nextToken: 'after abc', fields: 'all' },
      options: { silentApiFailure: true },
    });
    expect(requests[1]?.data).not.toHaveProperty('limit');
    // An empty answer ends the refresh, so that the searches after it are not affected.
    reply(1, {});
    store.dispatch(main.searchLoads(search()));
    fail(2);
    // The search before it failed and left no loads, so this sends no request, yet it must finish.
    store.dispatch(main.performAutoRefresh());
    store.dispatch(main.searchLoads(search()));
    // Exactly one request follows the failed one, and it is the new search.
    expect(requests.slice(3)).toMatchObject([{ path: 'loads/search' }]);
  });
});

describe('answers of an earlier search', () => {
  test('change nothing where searches do not wait for one another', () => {
    const { store, reply, fail, ids, state } = start(companySearch);
    store.dispatch(company.fetchCompanySearchLoads(search()));
    reply(0, page('abc'));
    store.dispatch(company.getNextSearchLoads());
    store.dispatch(company.performAutoRefresh());
    store.dispatch(company.refreshCompanySearchLoadCount(search()));
    // Both searches go out at once, as requests 4 and 5, while 1 to 3 are still open.
    store.dispatch(company.fetchCompanySearchLoads(search()));
    store.dispatch(company.fetchCompanySearchLoads(search()));
    reply(1, page('xyz'));
    fail(2);
    reply(3, { totalResultCount: 7 });
    reply(4, page('old'));
    // Late page, failed refresh, late count and overtaken search have all arrived, and the list
    // still waits for the last search.
    expect(state()).toMatchObject({ loads: [], isPerformingSearch: true, totalLoadsCount: 0 });
    reply(5, page('new'));
    expect(ids()).toBe('new');
    expect(state()).toMatchObject({ isPerformingSearch: false, isAutoRefreshing: false });
  });

  test('do not reach the backhauls of the next load', () => {
    const { store, reply } = createScriptedStore([backhauls]);
    store.dispatch(
      backhaulsActions.backhaulsSetQuery(search({ pickupDates: ['Tue, 15 Mar 2022 00:00:00 GMT'] })),
    );
    store.dispatch(backhaulsActions.searchBackhaulsLoads());
    // Clearing while the first search is open is what makes its answer a late one.
    store.dispatch(backhaulsActions.clearBackhauls());
    store.dispatch(backhaulsActions.backhaulsSetQuery(search(), 'flow of the details'));
    store.dispatch(backhaulsActions.searchBackhaulsLoads());
    reply(0, page('old'));
    expect(store.getState().backhauls.loads).toEqual([]);
    reply(1, page('new'));
    // One load for each letter of "new".
    expect(store.getState().backhauls.loads).toHaveLength(3);
  });

  test('a search that was ended for want of an answer can be repeated', () => {
    const { store, fail, state } = start();
    store.dispatch(main.searchLoads(search()));
    // A cancelled request counts as a failure; were it ignored, the list would go on showing that
    // it loads.
    fail(0, AppErrorCode.CANCEL_ERROR);
    expect(state()).toMatchObject({ didLoadFetchFail: true, loadSearchState: SearchState.Failed });
  });
});

describe('criteria', () => {
  const stateSearch = search({ origin: { type: LocationType.STATE, states: ['TX'] } });
  const sortOf = ({ metadata }: LoadSearchRequest) => metadata.sortBy?.field;

  // The first search has two more criteria than the second, and neither may turn up in the page
  // asked for after it.
  test('a new search leaves nothing of the one before in later pages', () => {
    const { store, reply, bodies } = start();
    for (const request of [search({ isFavoriteBroker: true, maxMileage: 200 }), search()]) {
      store.dispatch(main.searchLoads(request));
      store.dispatch(main.updateLastSearch(request));
      // Answers the latest request, whatever its number.
      reply(bodies().length - 1, page('abc'));
    }
    store.dispatch(main.getNextSearchLoads());
    expect(bodies()[2]).toMatchObject({ origin: dallas });
    expect(bodies()[2]).not.toHaveProperty('isFavoriteBroker');
    expect(bodies()[2]).not.toHaveProperty('maxMileage');
  });

  // The actions are made inside functions, so that each case creates its own when it runs.
  test.each([
    ['a search by states', () => main.searchLoads(stateSearch)],
    ['a stored search by states', () => main.searchLoadsById(7, stateSearch.metadata)],
  ])('%s starts with the pickup date, on every page', (_name, run) => {
    const { store, reply, requests, bodies, state } = start();
    // A search by id takes its criteria from the selected search, which therefore has to be set
    // first.
    store.dispatch(main.setSelectedSearch({ id: 7, search: stateSearch, isSaved: true, isAlert: false }));
    store.dispatch(run());
    store.dispatch(main.updateLastSearch(stateSearch));
    reply(0, page('abc'));
    store.dispatch(main.getNextSearchLoads());
    // The search by id has its metadata at the top level and the plain search has it nested, so
    // both places are looked at below.
    const [first] = requests.map(({ data }) => data as LoadSearchRequest & LoadSearchRequest['metadata']);
    expect((first?.metadata ?? first)?.sortBy?.field).toBe(KeysSortByPickupDate.field);
    expect(sortOf(bodies()[1]!)).toBe(KeysSortByPickupDate.field);
    expect(state().sortBy).toEqual(KeysSortByPickupDate);
    // The pickup date is only the starting order: a user who then asks for deadhead gets it,
    // although the search is still by states.
    store.dispatch(
      main.searchLoads({
        ...stateSearch,
        metadata: {
          ...stateSearch.metadata,
          sortBy: { field: KeysSortByDeadhead.field, direction: LoadSortDirection.Asc },
        },
      }),
    );
    reply(1, page('d'));
    expect(sortOf(bodies()[2]!)).toBe(KeysSortByDeadhead.field);
  });

  test('the company search keeps its order when its criteria are stored after it was sent', () => {
    const { store, reply, bodies } = start(companySearch);
    store.dispatch(company.setSortBy(KeysSortBy[6]!));
    store.dispatch(company.fetchCompanySearchLoads(search()));
    // Storing the criteria after the search was sent must not reset the order for later pages.
    store.dispatch(company.updateLastSearch(search()));
    reply(0, page('abc'));
    store.dispatch(company.getNextSearchLoads());
    expect(bodies().map(sortOf)).toEqual([LoadSortCategory.AMOUNT, LoadSortCategory.AMOUNT]);
  });
});

describe('live counts', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a burst asks once, for the last request', () => {
    const { store, bodies } = start(companySearch);
    // Each request comes 100 ms after the last, less than the quiet time of 300 ms, so the wait
    // starts over each time.
    for (const length of [1, 2, 3, 4, 5]) {
      store.dispatch(company.fetchCompanySearchLoadCount(search({ length })));
      jest.advanceTimersByTime(100);
    }
    // The default request is no valid search: it is neither sent nor allowed to prolong the wait
    // of the fifth one.
    store.dispatch(company.fetchCompanySearchLoadCount(createDefaultLoadSearchRequest()));
    expect(bodies()).toEqual([]);
    // Together with the 100 ms at the end of the loop this makes 300 ms since the fifth request.
    jest.advanceTimersByTime(200);
    expect(bodies().map(({ length }) => length)).toEqual([5]);
  });

  test.each([
    ['count', main.fetchLoadCount(search()), { totalResultCount: 7 }],
    ['refresh', main.performAutoRefresh(), { refreshedLoads: [load('x')] }],
    ['next page', main.getNextSearchLoads(), page('de')],
  ])('a new search does not wait for a %s, whose late answer changes nothing', (_name, asked, late) => {
    const { store, reply, requests, ids, state } = start();
    store.dispatch(main.searchLoads(search()));
    reply(0, page('abc'));
    store.dispatch(asked);
    // Lets the quiet time of the count pass, so that in every row request 1 is open when the new
    // search starts.
    jest.advanceTimersByTime(300);
    store.dispatch(main.searchLoads(search({ length: 40 })));
    // First search, the thing asked and the new search: the last did not wait for the second.
    expect(requests).toHaveLength(3);
    expect(ids()).toBe('');
    expect(state()).toMatchObject({ isFetchingCount: false, isAutoRefreshing: false });
    reply(1, late);
    // The answer is not held up by what the user asks next.
    store.dispatch(main.fetchLoadCount(search()));
    jest.advanceTimersByTime(300);
    reply(2, page('fg'));
    expect(ids()).toBe('fg');
    // Still the total of the page, not the 7 of the late count.
    expect(state().totalLoadsCount).toBe(50);
    jest.advanceTimersByTime(300);
    // The count asked for during the search has been sent by now, as the fourth request.
    expect(requests).toHaveLength(4);
  });
});
