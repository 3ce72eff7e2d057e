/*
 * Runs the feature in a scripted store, where a test answers each request by its number, counted
 * from 0 in the order of asking. The tests cover the pause in typing, the cache of suggestions and
 * the recent places.
 */
import { createScriptedStore } from '@/store/scriptedStore';
import { locations } from '.';
import { fetchLocationMatch, fetchRecentLocations } from './actions';

// The typing pause runs on timers, so the tests move the clock themselves.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const setUp = () => {
  const { store, requests, ...rest } = createScriptedStore([locations]);
  // Dispatches every beginning from two letters on, as a text field would: "Dal" gives "Da" and
  // "Dal". Only then does the pause pass, so just the last one is asked for.
  const type = (text: string) => {
    for (let length = 2; length <= text.length; length++)
      store.dispatch(fetchLocationMatch(text.slice(0, length)));
    jest.advanceTimersByTime(150);
  };
  return { ...rest, store, type, requests, asked: () => requests.map(({ data }) => data) };
};

test('fast typing asks once, for the whole text', () => {
  const { type, asked } = setUp();
  type('Dallas');
  expect(asked()).toEqual([{ q: 'Dallas', includeStates: false }]);
});

test('a text is asked for again until it has an answer', () => {
  const { type, reply, fail, asked, store } = setUp();
  type('Dal');
  fail(0);
  type('Dal');
  reply(1, { suggestions: [] });
  type('Dal');
  // Typed on the way to "Dal", but never asked for.
  type('Da');
  // "Dal" was asked for twice, as the first request failed, and "Da" once, as it was still marked
  // as loading. The third "Dal" came from the cache.
  expect(asked()).toHaveLength(3);
  expect(store.getState().locationMatches.get('-|Dal')).toEqual({
    matches: { suggestions: [] },
    isLoading: false,
  });
});

test('of a hundred texts the one used longest ago goes first', () => {
  const { type, reply, store } = setUp();
  // Texts of two characters make `type` dispatch once each, so a hundred texts fill exactly a
  // hundred places.
  const texts = Array.from({ length: 100 }, (_, index) => String.fromCharCode(200 + index).repeat(2));
  texts.forEach((text, index) => {
    type(text);
    reply(index, { suggestions: [] });
  });
  // Typing the oldest text again makes it the newest, so "zz" pushes out the second one.
  type(texts[0] ?? '');
  type('zz');
  const { map } = store.getState().locationMatches;
  expect(map.size).toBe(100);
  expect(map.has(`-|${texts[0]}`)).toBe(true);
  expect(map.has(`-|${texts[1]}`)).toBe(false);
});

test('recent places stay when they cannot be read again', () => {
  const { store, reply, fail, asked } = setUp();
  const dallas = { type: 'City', address: { city: 'Dallas', state: 'TX' } };
  store.dispatch(fetchRecentLocations());
  reply(0, { locations: [dallas] });
  store.dispatch(fetchRecentLocations());
  fail(1);
  expect(asked()[0]).toEqual({ locationTypes: 'All' });
  expect(store.getState().recentSearchLocationsState.recentLocations).toEqual([dallas]);
});
