/*
 * Checks how records of stored searches become requests and lookup tables, and which requests are
 * ready to run. Records go in with loose spelling and order and must come out in the form the app
 * searches with. The conversion cases compare just the fields they name, since toMatchObject
 * ignores the rest.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { LocationType } from '@/util/domain/region';
import { createDefaultLoadSearchRequest } from '@/util/domain/searchRequest';
import { isValidSearch } from './requests';
import { loadSearchSettingsToRequest, normalizePersistentSearches } from './storedSearches';

test.each([
  ['equipment', { equipmentTypes: 'Van, All,Spaceship' }, { equipmentTypes: [EquipmentType.Van] }],
  ['no size', { loadSize: 'None' }, { loadSize: undefined }],
  ['a size', { loadSize: 'tl' }, { loadSize: 'TL' }],
  [
    'dates',
    { pickupDates: ['Wed, 16 Mar 2022 00:00:00 GMT', 'Tue, 15 Mar 2022 00:00:00 GMT'] },
    { pickupDates: ['2022-03-15', '2022-03-16'] },
  ],
  [
    'a Canadian origin',
    { origin: { type: LocationType.ZIP, zipCode: ' k1A0b1 ' } },
    { origin: { type: LocationType.ZIP, zipCode: 'k1A 0b1' } },
  ],
  ['its id', { id: 7 }, { id: 7 }],
])('a stored search brings %s', (_name, record, request) => {
  expect(loadSearchSettingsToRequest(record)).toMatchObject(request);
});

test('searches keep their order, and only those with an id can be looked up', () => {
  const { ui, entities } = normalizePersistentSearches([
    { id: 9, status: 'Recent, Saved, Alert' },
    {},
    { id: 3, status: ['Recent'] },
  ]);
  // The record without an id still holds its place in the list, as -1.
  expect(ui).toEqual([9, -1, 3]);
  // Integer-like keys are enumerated in ascending order, so 3 comes before 9 although 9 was sent
  // first; the order of the service survives in ui alone.
  expect(Object.values(entities)).toMatchObject([
    { id: 3, isSaved: false, isAlert: false },
    { id: 9, isSaved: true, isAlert: true },
  ]);
});

test.each([
  ['nothing chosen yet', undefined, false],
  ['a city without its state', { type: LocationType.CITY, city: 'Dallas', states: [] }, false],
  ['a city', { type: LocationType.CITY, city: 'Dallas', states: ['TX'] }, true],
  ['states', { type: LocationType.STATE, states: ['TX'] }, true],
  ['anywhere', { type: LocationType.ANY }, true],
])('a search from %s can run: %#', (_name, origin, isValid) => {
  // Stored and restored, as the last search of an earlier run.
  const request = structuredClone({ ...createDefaultLoadSearchRequest(), ...(origin && { origin }) });
  // The first case leaves the default origin in place, so an untouched request must not count as
  // ready.
  expect(isValidSearch(request)).toBe(isValid);
});
