/*
 * Checks how the sync feature keeps list, map, form and nearby search in step, in a real store
 * over a played service. The service answers synchronously through of, so each test dispatches and
 * reads the state right after, without waiting.
 */
import { of } from 'rxjs';
import { ApiResponseSuccess } from '@/network/http/types';
import { companySearch } from '@/store/companySearch';
import { datePicker } from '@/store/datePicker';
import { loadSearch } from '@/store/loadSearch';
import { getNearbyLoads } from '@/store/loadSearch/actions';
import { mapSearch } from '@/store/mapSearch';
import { mapSearchActions } from '@/store/mapSearch/actions';
import { searchForm } from '@/store/searchForm';
import { createTestStore } from '@/store/testStore';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { getLoadLocationString } from '@/util/load/text';
import { sync } from '.';

const point = { latitude: 32, longitude: -96 };
const dallas = { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 50 };
const search: LoadSearchRequest = { ...createDefaultLoadSearchRequest(), origin: dallas, hasRate: true };

/** The service finds 32, -96 in Ennis, and answers a search with what it was asked. */
const setUp = () => {
  const { store } = createTestStore(
    [sync, loadSearch, companySearch, mapSearch, searchForm, datePicker],
    ({ path, data }) => {
      // A search gets its own request back with minOriginRadius added. The list must not take that
      // field over: the strict toEqual of the first test would fail on it.
      const request = data as LoadSearchRequest;
      // Geocoding has to be told apart first, because any other path is answered as a search.
      if (path === '/locations/geocode/reverse')
        return of(new ApiResponseSuccess(200, { city: 'Ennis', stateShortName: 'TX' }));
      return of(
        path.endsWith('nearby')
          ? new ApiResponseSuccess(200, {
              loads: [],
              query: { ...search, origin: { type: LocationType.GEOLOCATION, ...point, radius: 150 } },
            })
          : new ApiResponseSuccess(200, {
              id: 4,
              groups: [],
              metadata: { requestParams: { ...request, minOriginRadius: 1 } },
              status: { saved: true },
            }),
      );
    },
  );
  return { store, state: () => store.getState() };
};

test('the list takes over the criteria of the map, in its own order', () => {
  const { store, state } = setUp();
  // Read before the map is searched, since this is the part of the list's request that has to
  // survive.
  const { metadata } = state().loadSearch.listSearchRequest;
  store.dispatch(mapSearchActions.fetchGeoLoads(search));
  expect(state().loadSearch.listSearchRequest).toEqual({ ...search, metadata });
  // No centre was passed, so this is a plain fetch and the form stays untouched.
  expect(state().loadSearchForm.pickup).toBe('');
});

test('a search where the map was moved to fills the form and becomes the last search', () => {
  const { store, state } = setUp();
  const centre = { type: LocationType.GEOLOCATION as const, geolocation: point, radius: 70 };
  // The centre as second argument makes this a search of a new area, which is what fills the form.
  store.dispatch(mapSearchActions.fetchGeoLoads(search, centre));
  const { loadSearch: list, loadSearchForm: form, companySearchForm } = state();
  expect(form).toMatchObject({ pickup: 'Ennis, TX', hasPickedLocation: true });
  // The position and the radius of 70 come from the centre, not from the 50 around Dallas in the
  // search.
  expect(form.filters.location.origin).toMatchObject({ ...point, radius: 70 });
  expect(list.lastSearchRequest).toMatchObject({ hasRate: true, origin: { ...point, radius: 70 } });
  // It can be saved only by its name.
  expect(getLoadLocationString(list.listSearchRequest.origin)).toBe('Ennis, TX');
  // The answer's status says nothing of an alert, so isAlert falls back to false.
  expect(list.selectedSearch).toMatchObject({ id: 4, isSaved: true, isAlert: false });
  // The company search has an epic and a form of its own, and nothing of the main map may leak
  // into it.
  expect(companySearchForm.pickup).toBe('');
});

test('the nearby search tells the name of its place', () => {
  const { store, state } = setUp();
  store.dispatch(getNearbyLoads({ truckId: 'T' }));
  // The name is added to the position, and the radius of 150 from the query is kept; the single
  // state name becomes a list.
  expect(state().loadSearch.nearbyLoads.searchRequest?.origin).toEqual({
    type: LocationType.GEOLOCATION,
    ...point,
    radius: 150,
    city: 'Ennis',
    states: ['TX'],
  });
});
