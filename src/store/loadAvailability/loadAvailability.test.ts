/*
 * Runs the feature in a scripted store, where requests are answered or failed by their index and
 * in whatever order a test wants. The tests cover late answers, the reading of counts and queries,
 * what a failure leaves standing, and the borders between the levels of availability.
 */
import { createScriptedStore } from '@/store/scriptedStore';
import { EquipmentType } from '@/util/domain/equipment';
import {
  LoadAvailabilitySortCategory as Region,
  LoadAvailabilityType,
  LocationType,
} from '@/util/domain/region';
import { createDefaultBaseLoadSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { availabilityLevel } from '@/util/search/availability';
import { loadAvailability } from '.';
import { fetchLoadAvailabilities, searchLoads, showNoLoads } from './actions';

const setUp = () => {
  const { store, requests, reply, fail } = createScriptedStore([loadAvailability]);
  return {
    store,
    requests,
    state: () => store.getState().loadAvailability,
    reply,
    fail,
  };
};

const { INBOUND, OUTBOUND } = LoadAvailabilityType;
const query = (states: string[]): LoadSearchRequest => ({
  ...createDefaultBaseLoadSearchRequest(),
  destination: { type: LocationType.STATE, states },
});
const outbound = (state: string, count: number, more = {}) => ({
  state,
  availabilities: [{ type: OUTBOUND, count, ...more }],
});

test('shows the region that was chosen last', () => {
  const { store, state, requests, reply } = setUp();
  store.dispatch(fetchLoadAvailabilities([EquipmentType.Van, EquipmentType.Reefer], Region.USA));
  store.dispatch(fetchLoadAvailabilities([EquipmentType.All], Region.Other));
  expect(requests[1]?.data).toMatchObject({ equipmentTypes: 'All', statesToInclude: ['AK'] });
  // The answers come in reverse order: the later request gets its 10 first, and the late 99 of the
  // earlier one must not replace it.
  reply(1, { stateAvailabilities: [outbound('AK', 10)] });
  reply(0, { stateAvailabilities: [outbound('TX', 99)] });
  expect(state()).toMatchObject({
    isLoading: false,
    loadAvailabilities: [{ state: 'AK' }],
    outboundAverage: 10,
  });
});

test('reads counts and searches of each state; nothing has an average of 0', () => {
  const { store, state, reply, fail } = setUp();
  store.dispatch(fetchLoadAvailabilities([EquipmentType.All], Region.USA));
  reply(0, {
    stateAvailabilities: [
      outbound('CA', 10, { query: query(['CA', 'HI', 'NV']) }),
      { state: 'TX', availabilities: [{ type: INBOUND, count: 3 }] },
    ],
  });
  const [california, texas] = state().loadAvailabilities ?? [];
  // Hawaii is filtered out of the states, and opening the figure must not leave a recent search
  // behind.
  expect(california?.outboundQuery).toMatchObject({
    destination: { states: ['CA', 'NV'] },
    saveAsRecentSearch: false,
  });
  expect(texas).toMatchObject({ inbound: 3, outbound: 0, intrastate: 0, outboundQuery: undefined });
  // California has 10 outbound loads and Texas none, so the average is (10 + 0) / 2 = 5.
  expect(state().outboundAverage).toBe(5);

  store.dispatch(fetchLoadAvailabilities([EquipmentType.All], Region.USA, true));
  expect(state()).toMatchObject({ isLoading: false, isRefreshing: true, outboundAverage: 5 });
  // A refresh that fails keeps the old figures and reports no error.
  fail(1);
  expect(state()).toMatchObject({ isRefreshing: false, outboundAverage: 5, errorCode: undefined });
  store.dispatch(fetchLoadAvailabilities([EquipmentType.All], Region.West));
  fail(2);
  // A failed request that was no refresh does clear the figures.
  expect(state()).toMatchObject({ loadAvailabilities: undefined, outboundAverage: 0, errorCode: 500 });
  store.dispatch(fetchLoadAvailabilities([EquipmentType.All], Region.USA));
  // Success without any states gives an empty list, not undefined, so it counts as fetched.
  reply(3, {});
  expect(state()).toMatchObject({ loadAvailabilities: [], outboundAverage: 0, errorCode: undefined });
});

test('the loads of one state never stand under the name of another', () => {
  const { store, state, reply } = setUp();
  store.dispatch(searchLoads(query(['TX'])));
  // This raises the search number while the Texas search is still open, so the answer below
  // belongs to an outdated search.
  store.dispatch(showNoLoads(query(['AK'])));
  reply(0, { loads: [{ id: '1' }] });
  expect(state()).toMatchObject({ loads: [], isPerformingSearch: false, outboundAverage: 0 });
});

// Beside an average of 20, medium starts at half of it, 10, and high at the average itself. With
// nothing anywhere, 0 reaches the average of 0 and yet stays low.
test.each([
  [0, 20, 'low'],
  [9, 20, 'low'],
  [10, 20, 'medium'],
  [19, 20, 'medium'],
  [20, 20, 'high'],
  [0, 0, 'low'],
])('%p loads beside an average of %p: %s', (count, average, level) => {
  expect(availabilityLevel(count, average)).toBe(level);
});
