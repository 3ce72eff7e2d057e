/*
 * Checks when alert polling asks the service, when it waits and when it ends, on a test store with
 * fake timers. Each test sets the alert settings, starts polling, lets time pass and looks at the
 * requests sent or at the polling flag. The time of the last answer lies in AsyncStorage, which
 * outlives a store and is therefore cleared before each test.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { resetAppState } from '@/store/core/reset';
import { loadSearch } from '@/store/loadSearch';
import { settings } from '@/store/settings';
import { alertSettingsFetched } from '@/store/settings/actions';
import { createTestStore } from '@/store/testStore';
import { startLoadAlertPolling, stopLoadAlertPolling } from './actions';

const counts = (...ids: number[]): ApiResult =>
  new ApiResponseSuccess(200, {
    totalAlertCount: ids.length,
    alertSearches: ids.map(searchId => ({ searchId, alertCount: 1 })),
  });

/**
 * The settings must be in the store before polling starts, since a cycle that finds alerts
 * inactive ends the polling. An interval of 0 makes the code fall back to its own 30 seconds.
 */
const setUp = ({ answer = counts(1), interval = 0, isActive = true } = {}) => {
  const { store, requests } = createTestStore([loadSearch, settings], () => of(answer));
  store.dispatch(
    alertSettingsFetched({
      success: true,
      payload: { isSearchAlertsActive: isActive, searchAlertIntervalInSeconds: interval },
    }),
  );
  return { store, requests, alerts: () => store.getState().loadSearch.loadSearchAlerts };
};

/**
 * The async variant also lets promises settle between timers, which the storage reads within a
 * cycle depend on.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1_000);

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['once an answer is older than half a minute', 0, 2],
  ['as rarely as the service wishes', 100, 1],
])('asks again %s', async (_, interval, times) => {
  const { store, requests, alerts } = setUp({ interval });
  store.dispatch(startLoadAlertPolling(0, true));
  // Cycles come at about 0, 30, 60 and 90 seconds. An age of exactly 30 seconds is not yet over
  // the limit, so the default interval asks at 0 and 60; with 100 seconds just the first cycle
  // asks.
  await pass(95);
  expect(alerts()).toMatchObject({ isPolling: true, totalCount: 1 });
  expect(requests).toHaveLength(times);
  store.dispatch(stopLoadAlertPolling());
});

test('a start asks at once, however fresh the last answer; the pace goes on from there', async () => {
  const first = setUp({ interval: 60 });
  first.store.dispatch(startLoadAlertPolling(0, true));
  await pass(5);
  first.store.dispatch(resetAppState());
  // Shares nothing with the first store but the device storage. The answer time there is about
  // five seconds old, well within the 60 seconds, so the unforced start sends no request.
  const second = setUp({ interval: 60 });
  second.store.dispatch(startLoadAlertPolling(0));
  await pass(1);
  expect(second.requests).toHaveLength(0);
  second.store.dispatch(startLoadAlertPolling(0, true));
  await pass(1);
  expect(second.requests).toHaveLength(1);
  // Long enough for several more cycles, in which the store that was reset must not ask again.
  await pass(300);
  expect(first.requests).toHaveLength(1);
  second.store.dispatch(stopLoadAlertPolling());
});

// An empty but successful answer ends polling just as a 429 does, while a 500 leaves the next
// cycle in place.
test.each<[string, Parameters<typeof setUp>[0], boolean]>([
  ['the service asks for a rest', { answer: new ApiError(429) }, false],
  ['no search has an alert', { answer: counts() }, false],
  ['alerts are off', { isActive: false }, false],
  ['an answer fails', { answer: new ApiError(500) }, true],
])('when %s, polling goes on: %s', async (_, options, goesOn) => {
  const { store, alerts } = setUp(options);
  store.dispatch(startLoadAlertPolling(0, true));
  await pass(1);
  expect(alerts().isPolling).toBe(goesOn);
  store.dispatch(stopLoadAlertPolling());
});
