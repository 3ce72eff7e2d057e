/*
 * Pins the labels that searches and load cards show, largely as tables of input and expected text.
 * The cases sit at the edges where a label changes: missing parts of a place, bounds that are zero
 * or past the scale, and ages on either side of a unit.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { PayRateUnit } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import { ANYWHERE_LOCATION, EMPTY_ORIGIN_LOCATION, type LoadLocation } from '@/util/location/types';
import {
  formatEquipmentTypes,
  formatLength,
  formatWeight,
  getLoadLocationString,
  ratePerMileFormatted,
  shortStringifyAge,
  valueForDestLocation,
} from './text';

const { GEOLOCATION, ZIP, STATE, CITY } = LocationType;

// The GEOLOCATION rows walk through its fallbacks in order: city, state alone, formatted address,
// fixed text.
test.each<[LoadLocation | string | undefined, string]>([
  [undefined, ''],
  ['Home', 'Home'],
  [{ type: STATE, states: ['TX', 'AL'] }, 'TX, AL'],
  [{ type: CITY, city: 'Dallas', states: ['TX'] }, 'Dallas, TX'],
  [{ type: GEOLOCATION, city: 'Dallas' }, 'Dallas, '],
  [{ type: GEOLOCATION, states: ['TX'] }, 'TX'],
  [{ type: GEOLOCATION, formattedAddress: 'I-35' }, 'I-35'],
  [{ type: GEOLOCATION }, 'Current location'],
  [{ type: ZIP, zipCode: '75201' }, '75201'],
  [{ type: ZIP, zipCode: '75201', city: 'Dallas' }, '75201 Dallas'],
])('%j reads "%s"', (location, label) => {
  expect(getLoadLocationString(location)).toBe(label);
});

test('an incomplete place stays out of a search', () => {
  expect(valueForDestLocation(EMPTY_ORIGIN_LOCATION)).toBeUndefined();
  expect(valueForDestLocation(ANYWHERE_LOCATION)).toBe(ANYWHERE_LOCATION);
});

// A maximum of 54 counts as no limit: alone it reads "Any ft", and after a minimum of 20 the range
// ends at "53 ft+".
test.each([
  [0, undefined, 'Any ft'],
  [undefined, 54, 'Any ft'],
  [undefined, 40, '40 ft'],
  [20, 40, '20 ft - 40 ft'],
  [20, undefined, '20 ft - 53 ft+'],
  [20, 54, '20 ft - 53 ft+'],
])('length from %s to %s', (minLength, length, text) => {
  expect(formatLength({ minLength, length })).toBe(text);
});

test.each([
  [0, 48001, 'Any lbs'],
  [0, 20000, '20,000 lbs'],
  [1000, undefined, '1,000 lbs - 48,000 lbs+'],
])('weight from %s to %s', (minWeight, weight, text) => {
  expect(formatWeight({ minWeight, weight })).toBe(text);
});

// 28,799 seconds are one short of eight hours and round down to 7h.
test.each([
  [0, '0s'],
  [59, '59s'],
  [60, '1m'],
  [28_799, '7h'],
  [28_800, '8h+'],
  [90_000, '8h+'],
])('%i seconds are %s', (seconds, text) => {
  expect(shortStringifyAge(seconds)).toBe(text);
});

test('trailers and pay of a card', () => {
  const { All, Van, Reefer } = EquipmentType;
  // One type is spelled out and several become codes, expected as "R, V" although Van is given
  // first.
  expect([[], [All], [Van], [Van, Reefer]].map(formatEquipmentTypes)).toEqual([
    'Any type',
    'Any',
    'Van',
    'R, V',
  ]);
  // A flat 1000 over 400 computed miles is 2.50 a mile; with no rate the label is empty.
  expect(
    ratePerMileFormatted({ id: '1', rate: { amount: 1000, type: PayRateUnit.Flat }, computedMileage: 400 }),
  ).toBe('$2.50/mi');
  expect(ratePerMileFormatted({ id: '1' })).toBe('');
});
