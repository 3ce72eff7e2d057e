/*
 * Checks the location helpers together, mostly as tables of input and expected output. The
 * conversions are tested as round trips through the wire form, so a change in one direction shows
 * up as a mismatch in the other. Further tables cover recent places, reading state texts,
 * equality, radius defaults and labels. `toEqual` ignores keys that are undefined, so these tests
 * do not show whether an absent field was left out.
 */
import { CA_PROVINCES, LocationType, RecentLocationType, STATES } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import {
  convertBaseLocationToLoadLocation,
  convertBaseLocationToServerBaseLocation,
  convertLoadLocationToBaseLocation,
  convertOriginLocationToBaseLocation,
  convertRecentLocationToLoadLocation,
  isBaseLocationEqual,
  toAddress,
} from './convert';
import { addRadius } from './radius';
import { getAmericanStates, getStatesFromBaseLocation } from './states';
import { recentLocationFormatter, stringifyLocation, textFromLocation } from './text';
import type { BaseLocation, LoadLocation, RecentLocation, ServerBaseLocation } from './types';

const { STATE, CITY, ZIP, GEOLOCATION, ANY, ANY_CA, ANY_US, NONE } = LocationType;

// The third row puts Canada first to show that the order of the codes does not matter.
test.each([
  ['the whole USA', STATES, { type: ANY_US }],
  ['all of Canada', CA_PROVINCES, { type: ANY_CA }],
  ['both', [...CA_PROVINCES, ...STATES], { type: ANY }],
])('%s as states becomes one word, here and on the wire', (_, states, expected) => {
  const location = convertLoadLocationToBaseLocation({ type: STATE, states });
  expect(location).toEqual(expected);
  // The wire form adds an empty `states` object, which must not show up in the result.
  expect(convertBaseLocationToLoadLocation(convertBaseLocationToServerBaseLocation(location))).toEqual(
    expected,
  );
});

// The codes stand in alphabetical order across both countries because the way back sorts them;
// ['TX', 'AL'] would return changed. Each row names its radius, since a missing one would come
// back as 150.
test.each<[string, LoadLocation]>([
  ['states', { type: STATE, radius: 150, states: ['AL', 'ON', 'TX'] }],
  ['a city', { type: CITY, radius: 50, city: 'Dallas', states: ['TX'] }],
  ['a zip code', { type: ZIP, radius: 50, city: 'Dallas', states: ['TX'], zipCode: '75201' }],
])('%s come back unchanged from a truck post', (_, location) => {
  const sent = convertBaseLocationToServerBaseLocation(convertLoadLocationToBaseLocation(location));
  expect(convertBaseLocationToLoadLocation(sent)).toEqual(location);
});

test('places that lack what they need select nothing', () => {
  const point = { latitude: 1, longitude: 2 };
  // A point without an address cannot fill the city and states of the form.
  expect(convertBaseLocationToLoadLocation({ type: GEOLOCATION, geolocation: point })).toBeUndefined();
  expect(
    convertBaseLocationToLoadLocation({ type: ZIP, address: { city: 'A', state: 'TX' } }),
  ).toBeUndefined();
  // No place at all differs from an incomplete one: it means anywhere.
  expect(convertBaseLocationToLoadLocation()).toEqual({ type: ANY });
  // The origin converter has no branch for states; only convertLoadLocationToBaseLocation does.
  expect(convertOriginLocationToBaseLocation({ type: STATE, states: ['TX'] })).toEqual({ type: NONE });
  expect(toAddress({ type: CITY, city: '', states: ['TX'] })).toBeUndefined();
});

// Each row gives the recent place, the expected form value and the expected label. The label shows
// the codes as stored, so 'XX' stays in the text although the conversion drops it and sorts the
// rest.
test.each<[string, RecentLocation, LoadLocation | undefined, string | undefined]>([
  [
    'states, unknown ones left out',
    { type: RecentLocationType.States, address: { states: ['TX', 'ON', 'XX'] } },
    { type: STATE, states: ['ON', 'TX'] },
    'TX, ON, XX',
  ],
  [
    'a city that names its state only in the list',
    { type: RecentLocationType.City, radius: 100, address: { city: 'Dallas', states: ['TX'] } },
    { type: CITY, radius: 100, city: 'Dallas', states: ['TX'] },
    'Dallas, TX',
  ],
  [
    'a zip code alone',
    { type: RecentLocationType.ZipCode, address: { zipCode: '75201', state: 'TX', states: ['TX'] } },
    { type: ZIP, city: '', states: ['TX'], zipCode: '75201' },
    '75201',
  ],
  ['everything', { type: RecentLocationType.All, address: {} }, undefined, undefined],
])('recent location: %s', (_, recent, location, label) => {
  expect(convertRecentLocationToLoadLocation(recent)).toEqual(location);
  expect(recentLocationFormatter(recent)).toBe(label);
});

// The result is sorted, so the first row also relies on STATES being in alphabetical order.
test.each<[ServerBaseLocation['states'], string[]]>([
  [{ usStates: 'All' }, STATES],
  [{ usStates: 'None', canadaStates: 'QC, ON' }, ['ON', 'QC']],
  [{ usStates: 'AL, AZ', canadaStates: 'AB' }, ['AB', 'AL', 'AZ']],
  [undefined, []],
])('the states text %j', (states, expected) => {
  expect(getStatesFromBaseLocation({ type: STATE, states })).toEqual(expected);
});

test('typed states are cleaned', () => {
  // Spaces around a code are removed, but case is not changed: 'al' is dropped just like the
  // unknown 'XX'.
  expect(getAmericanStates(' TX , al,XX ,AZ')).toEqual(['AZ', 'TX']);
});

const dallas = { city: 'Dallas', state: 'TX' };
// The radius counts for a city but not for a point. The first row uses 150 on purpose: equality
// does not fill in the default, so 150 and no radius differ.
test.each<[string, BaseLocation | undefined, BaseLocation | undefined, boolean]>([
  [
    'a city with another radius',
    { type: CITY, address: dallas, radius: 150 },
    { type: CITY, address: dallas },
    false,
  ],
  [
    'a point with another radius',
    { type: GEOLOCATION, geolocation: { latitude: 1, longitude: 2 }, radius: 5 },
    { type: GEOLOCATION, geolocation: { latitude: 1, longitude: 2 }, address: dallas },
    true,
  ],
  [
    'other states',
    { type: STATE, states: { usStates: ['TX'] } },
    { type: STATE, states: { usStates: ['AL'] } },
    false,
  ],
  ['nothing and something', undefined, { type: ANY }, false],
  ['nothing twice', undefined, undefined, true],
])('equality: %s', (_, a, b, expected) => {
  expect(isBaseLocationEqual(a, b)).toBe(expected);
});

// Run with defaults of 75. Areas lose their radius, even one of 0; a city with 0 takes the 75; a
// zip code with 10 keeps it.
test.each<[LoadLocation, LoadLocation]>([
  [{ type: ANY, radius: 0 }, { type: ANY }],
  [
    { type: STATE, states: ['TX'], radius: 100 },
    { type: STATE, states: ['TX'] },
  ],
  [
    { type: CITY, radius: 0 },
    { type: CITY, radius: 75 },
  ],
  [
    { type: ZIP, radius: 10 },
    { type: ZIP, radius: 10 },
  ],
])('a search for %j sends %j', (origin, expected) => {
  // The same place serves as both ends, so each row checks origin and destination at once.
  const request = { ...createDefaultLoadSearchRequest(), origin, destination: origin };
  expect(addRadius(request, { origRadius: 75, destRadius: 75 })).toEqual({
    ...request,
    origin: expected,
    destination: expected,
  });
  // Without defaults from the caller, the general 150 applies.
  expect(addRadius({ ...request, origin: { type: CITY } }).origin).toEqual({ type: CITY, radius: 150 });
});

test('labels', () => {
  // Two Canadian codes are always added, so three American ones make five, one more than a label
  // lists, and two make exactly four with no remainder.
  const states = (usStates: string) =>
    textFromLocation({ type: STATE, states: { usStates, canadaStates: 'AB, BC' } });
  expect(states('AL, AZ, CA')).toBe('AB, AL, AZ, BC, +1');
  expect(states('AL, AZ')).toBe('AB, AL, AZ, BC');
  expect([textFromLocation(undefined), textFromLocation(undefined, true)]).toEqual([
    'Current location',
    'Current location unknown',
  ]);
  // 'New York' has 8 letters, over the limit of 5, so the label is cut to 'New Y...' while
  // cityName keeps the full name.
  expect(stringifyLocation({ city: 'new york', state: 'NY' }, 5)).toEqual({
    locationName: 'New Y..., NY',
    cityName: 'New York',
    needsTooltip: true,
  });
  expect(stringifyLocation(undefined).locationName).toBe('—, —');
});
