/*
 * Checks how actions on loads and companies spread over several lists at once. Every test starts
 * with two filled lists, the load search and the backhauls, then dispatches an action or the
 * answer to one and compares both lists. The recorded requests show whether a change was made
 * locally or needed the service.
 */
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { backhauls } from '@/store/backhauls';
import { backhaulsActions } from '@/store/backhauls/actions';
import { backhaulsFilters } from '@/store/backhaulsFilters';
import { brokersFavorited, brokersHidden } from '@/store/companies/actions';
import { companySearch } from '@/store/companySearch';
import { loadAvailability } from '@/store/loadAvailability';
import * as loadInfo from '@/store/loadDetails/actions';
import { loadSearch } from '@/store/loadSearch';
import { searchLoads } from '@/store/loadSearch/actions';
import { mapSearch } from '@/store/mapSearch';
import { unsaveMyLoads } from '@/store/myLoads/actions';
import { searchForm } from '@/store/searchForm';
import { createTestStore } from '@/store/testStore';
import type { Load } from '@/util/domain/load';
import { createDefaultLoadPostSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { sync } from '.';

const poster = { id: 'B', name: 'Broker', metaData: {} };
/**
 * Only load 1 has a poster, so whatever concerns company B must leave load 2 in place. The cast
 * allows records with just the fields used here.
 */
const loads = [
  { id: '1', status: 'Online', poster },
  { id: '2', status: 'Online' },
] as Load[];
const anywhere = createDefaultLoadPostSearchRequest();
/**
 * Stands for the service's consent, and `refused` for its failure; they are passed straight into
 * the answer actions, without a request.
 */
const taken = { success: true, payload: undefined } as const;
const refused = { success: false, error: new ApiError(500) } as const;

const open = (criteria: Partial<LoadSearchRequest> = {}) => {
  const lists = [loadSearch, backhauls, backhaulsFilters, companySearch, mapSearch, loadAvailability];
  const features = [sync, ...lists, searchForm];
  // Paths that end in `/metadata` get a total, all others the same two loads, so a repeated search
  // finds both again.
  const { store, requests } = createTestStore(features, ({ path }) =>
    of(new ApiResponseSuccess(200, path.endsWith('/metadata') ? { totalResultCount: 7 } : { loads })),
  );
  store.dispatch(searchLoads({ ...anywhere, ...criteria }));
  // Has no extra criteria, so `criteria` makes the load search differ from the backhauls.
  store.dispatch(backhaulsActions.searchBackhaulsLoads(anywhere));
  // Forgets the two searches above, so that tests count just what their own actions cause. The
  // array is emptied in place because the store goes on recording into it.
  requests.length = 0;
  const idsIn = (slice: 'loadSearch' | 'backhauls') => store.getState()[slice].loads.map(({ id }) => id);
  // Reads load 1 from the backhauls, as long as it heads that list.
  return { store, requests, idsIn, first: () => store.getState().backhauls.loads[0]?.metadata?.userdata };
};

test('a load that is taken off one list leaves them all, without a request', () => {
  const { store, requests, idsIn } = open();
  store.dispatch(loadInfo.removeLoad('1'));
  expect([idsIn('loadSearch'), idsIn('backhauls')]).toEqual([['2'], ['2']]);
  expect(requests).toEqual([]);
});

test('a hidden load leaves the lists and their totals once the service has hidden it', () => {
  const { store, idsIn } = open();
  // A refusal must leave the load where it is.
  store.dispatch(loadInfo.hideLoadFulfilled(refused, { loadID: '1' }));
  expect(idsIn('loadSearch')).toEqual(['1', '2']);
  store.dispatch(loadInfo.hideLoadFulfilled(taken, { loadID: '1' }));
  expect(idsIn('backhauls')).toEqual(['2']);
  expect(store.getState().loadSearch.totalLoadsCount).toBe(7);
});

test('what the user does with a load shows in every list, but not what the service refuses', () => {
  const { store, first } = open();
  store.dispatch(loadInfo.saveLoadFulfilled(refused, { loadID: '1', willSave: true }));
  // `toBeFalsy` also accepts a load that has no user data yet.
  expect(first()?.isSaved).toBeFalsy();
  store.dispatch(loadInfo.saveLoadFulfilled(taken, { loadID: '1', willSave: true }));
  // A call counts as made even if the service refuses to record it, unlike saving.
  store.dispatch(loadInfo.callLoadFulfilled(refused, { loadID: '1', isCalled: true }));
  expect(first()).toMatchObject({ isSaved: true, isCalled: true });
  // No load is named here, yet the saved mark goes from the list, while the mark of the call
  // stays.
  store.dispatch(unsaveMyLoads.done(taken, unsaveMyLoads()));
  expect(first()).toMatchObject({ isSaved: false, isCalled: true });
});

test('loads of a blocked company go at once and come back when it is welcome again', () => {
  const { store, requests, idsIn } = open();
  // Neither consent without changed companies nor a refused change may touch the lists or send a
  // request.
  store.dispatch(brokersHidden(taken, { tag: 'hiddenBroker', updated: [] }));
  store.dispatch(brokersHidden(refused, { tag: 'hiddenBroker', updated: [{ id: 'B', value: true }] }));
  expect([requests.length, idsIn('loadSearch').length]).toEqual([0, 2]);
  // Blocks company B, which takes away load 1 and leaves the load without a poster.
  store.dispatch(brokersHidden(taken, { tag: 'hiddenBroker', updated: [{ id: 'B', value: true }] }));
  expect(idsIn('loadSearch')).toEqual(['2']);
  // The value false lifts the block, and both lists must show the two loads again.
  store.dispatch(brokersHidden(taken, { tag: 'hiddenBroker', updated: [{ id: 'B', value: false }] }));
  expect([idsIn('loadSearch'), idsIn('backhauls')]).toEqual([
    ['1', '2'],
    ['1', '2'],
  ]);
});

test('a new favourite is searched for only where favourites are shown', () => {
  // The load search is limited to favourite brokers, the backhauls are not. One request in total
  // therefore means that one of the two lists was searched again.
  const { store, requests } = open({ isFavoriteBroker: true });
  store.dispatch(brokersFavorited(taken, { tag: 'favoriteBroker', updated: [{ id: 'B', value: true }] }));
  expect(requests).toHaveLength(1);
});
