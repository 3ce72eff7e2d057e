/*
 * Runs the whole feature in a scripted store, with replies given by hand, to check what outlives a
 * restart, a sign-out or a change of user, and which headers a search sends. In the restart test
 * several stores use the same AsyncStorage one after another, each new one playing the restarted
 * app. The order matters there: flush the old store, create the new one, wait until it is
 * restored, then read.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { resetAppState } from '@/store/core/reset';
import { createScriptedStore } from '@/store/scriptedStore';
import { fetchUserFulfilled } from '@/store/user/actions';
import type { UserProfile } from '@/util/domain/application';
import { LoadSize } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import { loadSearch } from '.';
import {
  getNearbyLoads,
  searchLoads,
  setNearbyLoadsDraft,
  setSearchReferrer,
  updateLastSearch,
} from './actions';

const search = {
  ...createDefaultLoadSearchRequest(),
  origin: { type: LocationType.CITY, city: 'Dallas', states: ['TX'] },
};

// Storage outlives a single test, so criteria left by one could be restored in the next.
beforeEach(() => AsyncStorage.clear());

test('nearby loads survive a restart but not the sign-out; the last criteria survive both', async () => {
  const first = createScriptedStore([loadSearch]);
  await first.persistor.restored;
  first.store.dispatch(updateLastSearch(search));
  first.store.dispatch(getNearbyLoads({ truckId: 'T' }));
  first.reply(0, {
    loads: [{ id: 'a', age: 5 }],
    query: { ...search, loadSize: LoadSize.TL },
    metadata: { totalCount: 9 },
  });
  // This request gets no reply, so the app closes while it is under way. The restored state must
  // still say isLoading false and hold the first answer.
  first.store.dispatch(getNearbyLoads({ truckId: 'T' }));
  await first.persistor.flush();

  const second = createScriptedStore([loadSearch]);
  await second.persistor.restored;
  const { nearbyLoads, lastSearchRequest } = second.store.getState().loadSearch;
  expect(lastSearchRequest.origin).toEqual(search.origin);
  expect(nearbyLoads).toMatchObject({
    isLoading: false,
    totalCount: 9,
    loads: [{ id: 'a' }],
    searchRequest: { minLength: 0, minWeight: 0 },
  });
  // The query in the answer had loadSize TL, but the request that is kept drops it.
  expect(nearbyLoads.searchRequest).not.toHaveProperty('loadSize');

  second.store.dispatch(resetAppState());
  await second.persistor.flush();
  const third = createScriptedStore([loadSearch]);
  await third.persistor.restored;
  const restored = third.store.getState().loadSearch;
  expect(restored.lastSearchRequest.origin).toEqual(search.origin);
  // Comparing the whole object also rules out a leftover totalCount or searchRequest.
  expect(restored.nearbyLoads).toEqual({ isLoading: false, loads: [] });
});

test('another user on the same phone does not find the criteria of the one before', () => {
  const { store } = createScriptedStore([loadSearch]);
  const signIn = (id: string) =>
    store.dispatch(fetchUserFulfilled({ success: true, payload: { id } as UserProfile }));
  const origin = () => store.getState().loadSearch.lastSearchRequest.origin;
  signIn('1');
  store.dispatch(updateLastSearch(search));
  store.dispatch(resetAppState());
  signIn('1');
  expect(origin()).toEqual(search.origin);
  store.dispatch(resetAppState());
  // The criteria outlast the sign-out itself; it is the sign-in under a different id that drops
  // them.
  signIn('2');
  expect(origin()).not.toEqual(search.origin);
});

test('only the first search tells which screen led to it', () => {
  const { store, reply, requests } = createScriptedStore([loadSearch]);
  // Reads the referrer from the store at each call, so the second run shows whether the first has
  // used it up.
  const run = () =>
    store.dispatch(searchLoads(search, undefined, false, store.getState().loadSearch.searchReferrer));
  store.dispatch(setSearchReferrer('AppDashboard_search'));
  store.dispatch(setNearbyLoadsDraft({ length: 40 }));
  run();
  reply(0, { loads: [] }, 'flow of the search');
  run();
  // Before the first answer there is no flow id, hence the empty TVX-FD; the one that came with
  // that answer goes out with the second search.
  expect(requests.map(({ headers }) => headers)).toEqual([
    { 'TVX-FD': '', 'TVX-Referrer': 'AppDashboard_search' },
    { 'TVX-FD': 'flow of the search' },
  ]);
  expect(store.getState().loadSearch.nearbyLoads.nearbyLoadsDraft).toEqual({ length: 40 });
});
