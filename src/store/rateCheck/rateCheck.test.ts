/*
 * Runs the rate check's reducers and effects in a store whose requests are answered by hand, so
 * that answers can arrive late, in the wrong order or not at all. The index given to `reply` and
 * `fail` is the position of the request, counted from 0 in the order of sending. The load details
 * feature is included to show that a load's rate does not disturb the tool. Two tests need no
 * store and call their function directly.
 */
import { loadDetails } from '@/store/loadDetails';
import { loadRateCheckFetched } from '@/store/loadDetails/actions';
import { createScriptedStore } from '@/store/scriptedStore';
import { Focus } from '@/store/searchForm/types';
import { EquipmentType } from '@/util/domain/equipment';
import { LocationType } from '@/util/domain/region';
import { serializeRequest } from '@/util/rateCheck/requests';
import type { RateCheckRequest } from '@/util/rateCheck/types';
import { rateCheck } from '.';
import * as actions from './actions';
import { createFeedback } from './feedback';
import { filterOldAndFailed } from './reducer';

const lane = (city: string, equipment = EquipmentType.Flatbed): RateCheckRequest => ({
  from: { city: 'Dallas', state: 'TX' },
  to: { city, state: 'CO' },
  equipment,
});

const setUp = () => {
  const { store, requests, reply, fail } = createScriptedStore([rateCheck, loadDetails]);
  return {
    store,
    requests,
    // A function, because the state is replaced as actions come in; a value read once would grow
    // old.
    state: () => store.getState().rateCheck,
    reply,
    fail,
  };
};

test('the tool shows the rate of the lane that was asked for last, and nothing after Clear', () => {
  const { store, state, reply } = setUp();
  store.dispatch(actions.fetchRateCheck(lane('Denver')));
  store.dispatch(actions.fetchRateCheck(lane('Pueblo')));
  // The second request is answered first. The late answer for Denver must then change neither the
  // rate nor the loading flag.
  reply(1, { avgRatePerMile: 2 });
  reply(0, { avgRatePerMile: 1 });
  expect(state()).toMatchObject({ isLoading: false, rateCheck: { avgRatePerMile: 2 } });

  // A rate fetched for a load belongs to the load's details and leaves the tool's rate of 2 in
  // place.
  const ofLoad = { success: true as const, payload: { avgRatePerMile: 9 } };
  store.dispatch(loadRateCheckFetched(ofLoad, { loadID: '1' }));
  expect(state().rateCheck).toEqual({ avgRatePerMile: 2 });

  store.dispatch(actions.fetchRateCheck(lane('Denver')));
  // Clearing forgets the request, so the answer that follows, the third in the list, is no longer
  // awaited.
  store.dispatch(actions.clearRateCheck());
  reply(2, { avgRatePerMile: 3 });
  expect(state()).toMatchObject({ isLoading: false });
  expect(state().rateCheck).toBeUndefined();
});

test('a history has the current rate of its own lane as the point of this month', () => {
  const { store, state, reply } = setUp();
  const rate = (avgRatePerMile: number) => ({ avgRatePerMile, ratePerMileMin: 1, ratePerMileMax: 4 });
  store.dispatch(actions.fetchLoadRateCheckHistory('7', rate(2.5)));
  store.dispatch(actions.fetchRateCheckHistory(lane('Denver'), rate(3)));
  // Answered in reverse order, so that a mix-up of the two ids would show. Neither answer has past
  // points, so each average consists of the current rate alone: 2.5 for the load, 3 for the lane.
  reply(1, { revenues: [] });
  reply(0, {});
  const averages = (id: string) => state().history[id]?.data?.averageRatePerMileData.map(({ rate }) => rate);
  expect([averages('7'), averages(serializeRequest(lane('Denver')))]).toEqual([[2.5], [3]]);
});

test('feedback that was refused or never sent is asked for again with the next load', () => {
  const { store, state, requests, reply, fail } = setUp();
  const result = { avgRatePerMile: 2 };
  // Three kinds of entry: '1' will be accepted, 'lane' will be refused, and '2' is filled in but
  // not sent.
  store.dispatch(actions.sendLoadRateCheckFeedback('1', { isRateCheckAccurate: true }, result, 'flow'));
  store.dispatch(actions.sendRateCheckFeedback('lane', { isRateCheckAccurate: true }, result));
  store.dispatch(actions.updateRateCheckFeedback({ isRateCheckAccurate: false }, '2'));
  // The load's id goes into the path, while the rate that was judged travels in the body.
  expect(requests[0]).toMatchObject({
    path: '/loads/1/ratechecks/feedbacks',
    data: { userAccurate: true, response: result },
  });
  reply(0, {});
  fail(1);
  // A refusal leaves the entry marked as submitted, so failure shows only in `isSuccess`.
  expect(state().feedback.lane).toMatchObject({ isSubmitted: true, isSuccess: false, isLoading: false });
  store.dispatch(actions.dropOldFeedback());
  // Both the refused and the unsent entry have `isSuccess` false, so only '1' remains.
  expect(Object.keys(state().feedback)).toEqual(['1']);
});

// The unit goes out only along with an expected rate.
test('an expected rate is one for each mile', () => {
  expect(createFeedback({ isRateCheckAccurate: false, expectedRate: 3 }, {})).toEqual({
    amountType: 'PerMile',
    expectedRate: 3,
    userAccurate: false,
    response: {},
  });
});

test('keeps what succeeded for a day', () => {
  const entry = (timeAdded: number, isSuccess?: boolean) => ({ timeAdded, isSuccess });
  // At 86,400,000 ms 'old' is exactly one day old and goes, while 'young' is one millisecond short
  // of it and stays. 'failed' and 'running' are recent, but neither has succeeded.
  const entries = { old: entry(0, true), young: entry(1, true), failed: entry(9, false), running: entry(9) };
  expect(Object.keys(filterOldAndFailed(entries, 86_400_000))).toEqual(['young']);
});

// The empty end must move as well, or Dallas would stand at both ends.
test('swapping half a lane moves its one end', () => {
  const { store } = setUp();
  store.dispatch(
    actions.setLocation(Focus.pickup, { type: LocationType.CITY, city: 'Dallas', states: ['TX'] }),
  );
  store.dispatch(actions.swapLocations());
  expect(store.getState().rateCheckForm).toMatchObject({
    pickup: '',
    dropoff: 'Dallas, TX',
    hasPickedLocation: false,
  });
});
