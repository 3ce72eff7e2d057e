/*
 * Runs the search form's actions through a test store that holds the real form and date picker
 * features, and checks the resulting state. The first tests cover location edits, the converters
 * between request and form, and the truck defaults. The last group covers refilling from a
 * request, where fake timers fix the current day and control when the lookups of place names
 * answer. Tests of the converters call them directly with filters taken from a request or from the
 * store.
 */
import { map, of, timer } from 'rxjs';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { datePicker } from '@/store/datePicker';
import { createTestStore } from '@/store/testStore';
import { EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { CA_PROVINCES, LocationType } from '@/util/domain/region';
import {
  createDefaultLoadSearchRequest,
  type LoadSearchRequest,
  LoadSortCategory,
} from '@/util/domain/searchRequest';
import { ANYWHERE_LOCATION, EMPTY_ORIGIN_LOCATION, type LoadLocation } from '@/util/location/types';
import { KeysSortByPickupDate } from '@/util/search/sortOptions';
import { NavigationRoutes } from '@/wiring/routes';
import { searchForm } from '.';
import { loadSearchFormActions as form } from './actions';
import { applyFiltersToRequest, loadSearchRequestToFormFilters, searchRequestFrom } from './converters';
import { Focus } from './types';

/**
 * Neither city carries a radius, so a radius in the results must have been added by the form.
 */
const dallas: LoadLocation = { type: LocationType.CITY, city: 'Dallas', states: ['TX'] };
const chicago: LoadLocation = { type: LocationType.ZIP, zipCode: '60601', city: 'Chicago', states: ['IL'] };
/**
 * A position without a city, which makes a refill look up its name. The latitude tells one request
 * from another.
 */
const near = (latitude: number): LoadLocation => ({
  type: LocationType.GEOLOCATION,
  latitude,
  longitude: -96,
  radius: 40,
});
const request = (changes: Partial<LoadSearchRequest>): LoadSearchRequest => ({
  ...createDefaultLoadSearchRequest(),
  ...changes,
});

/**
 * The optional answer stands in for the network. state is a function because the store replaces
 * its state on a change, and a value read earlier would be out of date.
 */
const open = (answer?: Parameters<typeof createTestStore>[1]) => {
  const { store, ...rest } = createTestStore([searchForm, datePicker], answer);
  return { ...rest, store, state: () => store.getState().loadSearchForm };
};

test('both ends get a radius, and only then the search can start', () => {
  const { store, state } = open();
  store.dispatch(form.setLocation(Focus.pickup, chicago));
  expect(state().hasPickedLocation).toBe(false);
  store.dispatch(form.setLocation(Focus.dropoff, dallas));
  expect(state()).toMatchObject({
    pickup: '60601 Chicago',
    dropoff: 'Dallas, TX',
    hasPickedLocation: true,
    filters: { location: { origin: { radius: 150 }, destination: { radius: 150 } } },
  });
  // The order matters here: the origin is cleared first, so the radius then set for pickup finds
  // no place and must leave origin undefined, while the destination keeps its 50.
  store.dispatch(form.setRadius(Focus.dropoff, 50));
  store.dispatch(form.setLocation(Focus.pickup, EMPTY_ORIGIN_LOCATION));
  store.dispatch(form.setRadius(Focus.pickup, 50));
  expect(state()).toMatchObject({ pickup: '', hasPickedLocation: false });
  expect(state().filters.location).toEqual({ origin: undefined, destination: { ...dallas, radius: 50 } });
});

test.each<[string, LoadLocation | undefined, object]>([
  [
    'Canada by its provinces',
    { type: LocationType.ANY_CA },
    { type: LocationType.STATE, states: CA_PROVINCES },
  ],
  ['a city', chicago, chicago],
])('a search can be turned round from %s', (_, destination, origin) => {
  const { store, state } = open();
  store.dispatch(form.setLocation(Focus.pickup, dallas));
  store.dispatch(form.setLocation(Focus.dropoff, destination));
  // Read before the swap, since the expected pickup text is the dropoff text of that moment.
  const { dropoff } = state();
  store.dispatch(form.swapLocations());
  expect(state()).toMatchObject({ pickup: dropoff, dropoff: 'Dallas, TX', hasPickedLocation: true });
  expect(state().filters.location).toMatchObject({ origin, destination: dallas });
});

test('nothing starts anywhere, and a search that loses its start by turning cannot be run', () => {
  const { store, state } = open();
  store.dispatch(form.setLocation(Focus.pickup, dallas));
  store.dispatch(form.setLocation(Focus.dropoff, ANYWHERE_LOCATION));
  // toBe compares identity: a refused swap must hand back the very same state object, not an equal
  // copy.
  const before = state();
  store.dispatch(form.swapLocations());
  expect(state()).toBe(before);
  // With the destination unset, the swap is allowed but moves an empty end to the origin, so the
  // form no longer has both ends.
  store.dispatch(form.setLocation(Focus.dropoff, undefined));
  store.dispatch(form.swapLocations());
  expect(state()).toMatchObject({ pickup: '', hasPickedLocation: false });
});

test('a request keeps its criteria on the way through the form', () => {
  const original = request({
    origin: dallas,
    minLength: 10,
    length: 48,
    minWeight: 1_000,
    loadSize: LoadSize.LTL,
    equipmentTypes: [EquipmentType.Reefer],
    minMileage: 201,
    maxMileage: 700,
    pickupDates: ['2131-05-01'],
    hasRate: true,
    saveAsRecentSearch: false,
  });
  // The request names no greatest weight, so the form shows 48001, the value that stands for no
  // upper limit, and the way back must leave it out again.
  const filters = loadSearchRequestToFormFilters(original);
  expect(filters).toMatchObject({ length: [10, 48], weight: [1_000, 48_001] });
  // The page token belongs to the results of the earlier search. Applying the filters has to drop
  // it, or the outcome would not equal the original.
  const paged = { ...original, metadata: { ...original.metadata, nextToken: 'page 3' } };
  expect(applyFiltersToRequest(filters, paged)).toEqual(original);
});

test('what means no limit is not sent', () => {
  const { store, state } = open();
  store.dispatch(form.setLocation(Focus.dropoff, chicago));
  store.dispatch(
    form.updateFormFields({
      trailerTypes: [EquipmentType.Van, EquipmentType.All, EquipmentType.Reefer],
      mileage: [0, 200],
    }),
  );
  // Length and weight were not touched, so their upper ends still mean no limit and are left
  // undefined, while the lower ends are sent as 0. All among the trailer types outweighs Van and
  // Reefer and gives an empty list.
  const search = searchRequestFrom(state().filters, KeysSortByPickupDate);
  expect(search).toMatchObject({ minLength: 0, minWeight: 0, equipmentTypes: [] });
  expect(search.metadata.sortBy?.field).toBe(LoadSortCategory.PICKUP_DATE);
  // Between two places the way is as long as it is.
  for (const field of ['length', 'weight', 'loadSize', 'maxMileage'] as const)
    expect(search[field]).toBeUndefined();
});

// The first truck has no sizes and gets the full range. The second one's 49000 pounds lie above
// the greatest weight on offer and end up as 48001.
test.each([
  [{}, [0, 54], [0, 48_001]],
  [{ defaultLength: 48, defaultWeight: 49_000 }, [0, 48], [0, 48_001]],
])('a truck of %j sets the capacity', (size, length, weight) => {
  const { store, state } = open();
  store.dispatch(
    form.applyTruckFilters({ displayName: 'Pete', equipmentType: EquipmentType.Flatbed, ...size }),
  );
  expect(state().filters).toMatchObject({ length, weight, trailerTypes: ['Flatbed'] });
});

describe('refilling the form from a request', () => {
  // Months count from 0, so this is 10 May 2024 at nine in the morning, local time. The day itself
  // must still count as valid, not just the days after it.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 10, 9) }));
  // Restores the real clock so that the fixed date does not leak into other tests.
  afterEach(() => jest.useRealTimers());

  test('drops past days, in the date picker too, and the radius of states', () => {
    const { store, state } = open();
    // The radius is set on purpose: a state is an area, and the refill has to remove it.
    const texas = { type: LocationType.STATE, states: ['TX'], radius: 150 };
    store.dispatch(
      form.updateFormData(
        request({ origin: texas, pickupDates: ['2024-05-09', '2024-05-10', '2024-05-11'] }),
      ),
    );
    const days = ['2024-05-10', '2024-05-11'];
    expect(state()).toMatchObject({ pickup: 'TX', dropoff: 'Anywhere', hasPickedLocation: true });
    expect(state().filters).toMatchObject({ datesSelected: days });
    expect(state().filters.location.origin).toEqual({ type: LocationType.STATE, states: ['TX'] });
    expect(store.getState().datePicker.datesMap).toEqual({ [NavigationRoutes.LoadSearch]: days });
  });

  test('asks for a start when the request has none', () => {
    const { store, state } = open();
    store.dispatch(form.updateFormData(request({})));
    expect(state()).toMatchObject({ pickup: '', hasPickedLocation: false });
  });

  test('shows the request that was chosen last, however long its places take to be named', () => {
    // The first lookup takes 300 ms and the second 100 ms. If the first were still listened to,
    // its answer would come last and put City 0 into the form.
    const { store, state } = open((_, index) =>
      timer(index === 0 ? 300 : 100).pipe(
        map(() => new ApiResponseSuccess(200, { city: `City ${index}`, stateShortName: 'TX' })),
      ),
    );
    store.dispatch(form.updateFormData(request({ origin: near(30) })));
    store.dispatch(form.updateFormData(request({ origin: near(32) })));
    jest.advanceTimersByTime(1_000);
    expect(state().pickup).toBe('City 1, TX');
    expect(state().filters.location.origin).toEqual({ ...near(32), city: 'City 1', states: ['TX'] });
  });

  test('leaves alone what was changed while a place was looked up', () => {
    const { store, state } = open(() => timer(300).pipe(map(() => new ApiResponseSuccess(200, {}))));
    store.dispatch(form.updateFormData(request({ origin: near(30), pickupDates: ['2024-05-11'] })));
    // This edit falls before the answer at 300 ms and sets isEdited. The refill must then bring
    // neither the place nor the dates, which is why datesSelected stays empty although the request
    // had a day.
    store.dispatch(form.setLocation(Focus.pickup, dallas));
    jest.advanceTimersByTime(1_000);
    expect(state()).toMatchObject({ pickup: 'Dallas, TX', filters: { datesSelected: [] } });
  });

  test('keeps a place that cannot be named', () => {
    // After a failed lookup the place goes on without a city. It is shown as the current location
    // and still counts as a start.
    const { store, state } = open(() => of(new ApiError(500)));
    store.dispatch(form.updateFormData(request({ origin: near(30) })));
    expect(state()).toMatchObject({ pickup: 'Current location', hasPickedLocation: true });
  });
});
