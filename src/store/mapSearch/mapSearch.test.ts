/*
 * Plays searches against a scripted store and checks what is sent and what stays on the map after
 * late, failed or abandoned requests. The number given to `reply` and `fail` is the place of the
 * request in the order of asking.
 */
import { createScriptedStore } from '@/store/scriptedStore';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import { mapSearch } from '.';
import { mapSearchActions } from './actions';
import type { GeoSearchCentre } from './types';

const request = {
  ...createDefaultLoadSearchRequest(),
  id: 5,
  origin: { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 100 },
};
/**
 * The radius of 0 is there to make the request fall back to the 100 miles of its origin.
 */
const centre: GeoSearchCentre = {
  type: LocationType.GEOLOCATION,
  geolocation: { latitude: 41.88, longitude: -87.63 },
  radius: 0,
};
const found = (count: number, radius: number) => ({
  id: 12,
  groups: [{ geolocation: centre.geolocation, count }],
  metadata: { center: centre.geolocation, radius, requestParams: request },
});

const start = () => {
  const test = createScriptedStore([mapSearch]);
  return { ...test, state: () => test.store.getState().mapSearch };
};

test('a search of the shown area asks for its pins alone', () => {
  const { store, requests, reply, state } = start();
  store.dispatch(mapSearchActions.fetchGeoLoads(request, centre));
  const { data } = requests[0] ?? {};
  expect(data).toMatchObject({
    origin: { type: LocationType.GEOLOCATION, latitude: 41.88, longitude: -87.63, radius: 100 },
  });
  expect(data).toHaveProperty('metadata', { type: 'GeoPanning' });
  expect(data).not.toHaveProperty('id');
  reply(0, found(3, 0));
  // The answer has radius 0 too, so 100 comes from the request it repeats.
  expect(state()).toMatchObject({
    isNewSearch: true,
    isLoadingPins: false,
    radius: 100,
    lastMapSearchID: 12,
  });
});

test('a failed search keeps the pins; an older answer does not bring its own back', () => {
  const { store, reply, fail, state } = start();
  store.dispatch(mapSearchActions.fetchGeoLoads(request));
  store.dispatch(mapSearchActions.fetchGeoLoadsById(12, { type: 'Geo' as never }));
  reply(1, found(2, 75));
  // The request by id has replaced this one, so its single pin and radius of 50 must not show up.
  reply(0, found(1, 50));
  store.dispatch(mapSearchActions.fetchGeoLoads(request, centre));
  fail(2);
  // The radius stays 75 although the last request had 100. `isNewSearch` went up with that request
  // and came down with its failure.
  expect(state()).toMatchObject({
    pins: [{ count: 2 }],
    radius: 75,
    isNewSearch: false,
    isPerformingSearch: false,
  });
});

test('the list of the next pin starts anew, the pins stay', () => {
  const { store, reply, fail, state } = start();
  store.dispatch(mapSearchActions.fetchGeoLoads(request));
  reply(0, found(2, 75));
  store.dispatch(mapSearchActions.searchLoads(request));
  reply(1, { loads: [{ id: 'a' }] });
  // This third request is still open when the list is cleared.
  store.dispatch(mapSearchActions.nextSearchLoads());
  store.dispatch(mapSearchActions.clearLoads());
  // The failure arrives after `clearLoads` has raised `searchNumber`, so it must not mark the new
  // list as searched.
  fail(2);
  expect(state()).toMatchObject({ loads: [], pins: [{ count: 2 }] });
  expect(state().loadSearchState).toBeUndefined();
});
