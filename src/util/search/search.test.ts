/*
 * Checks trip lengths, trailer names, regions and places made from suggestions. The tables mostly
 * go both ways: miles to ranges and back, or a suggestion to a location and on to its text. The
 * expected texts depend on the wording that t returns.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { CA_PROVINCES, LocationType, STATES, SuggestionTypes } from '@/util/domain/region';
import { displaySingleStringValueFor, locationMatchToLoadLocation } from './locations';
import {
  getStringifiedEquipmentType,
  getStringifiedEquipmentTypeAndName,
  isSelectedSmallTrailerOptions,
  SearchEquipmentList,
  SearchEquipmentSpecificationList,
} from './pickLists';
import { CanadaRegionOptions, USARegionOptions } from './regions';
import { computeMinMax, computeRanges, LengthRange, renderMileageText } from './tripLength';

const { short, medium, long } = LengthRange;

// The borders lie between 200 and 201 and between 700 and 701. A trip that only touches a range
// counts for it, so 150 to 300 is short and medium. No limits at all give no range, yet the text
// is "Any", the same as for all three.
test.each([
  [0, 200, [short], 'Short'],
  [201, 700, [medium], 'Medium'],
  [701, undefined, [long], 'Long'],
  [0, 700, [short, medium], 'Custom'],
  [201, undefined, [medium, long], 'Custom'],
  [150, 300, [short, medium], 'Custom'],
  [0, undefined, [short, medium, long], 'Any'],
  [undefined, undefined, [], 'Any'],
])('trips of %s to %s miles are %j, "%s"', (min, max, ranges, text) => {
  expect(computeRanges(min, max)).toEqual(ranges);
  expect(renderMileageText(min, max)).toBe(text);
  const miles = computeMinMax(ranges);
  // Compares ranges and not miles, since the exact miles can be lost: 0 to 700 and 150 to 300 give
  // the same two ranges.
  expect(computeRanges(miles.minMileage, miles.maxMileage)).toEqual(ranges);
});

test('takes no miles at all for any distance', () => {
  expect(computeRanges(0, 0)).toEqual([short, medium, long]);
});

test('fills the gap between short and long trips only when asked to', () => {
  // Without the second argument the result stops at the gap, so the long trips are dropped and 200
  // is the maximum. With it the span runs on to an open end.
  expect(computeMinMax([short, long])).toEqual({ minMileage: 0, maxMileage: 200 });
  expect(computeMinMax([short, long], true)).toEqual({ minMileage: 0, maxMileage: undefined });
});

test('names trailers for lists and trucks', () => {
  // Five popular types and sixteen others.
  expect(SearchEquipmentList).toHaveLength(21);
  // Box trucks have an irregular id and stand last but one in the list.
  expect(SearchEquipmentList.at(-2)).toEqual({
    displayValue: 'Straight box truck (SB)',
    value: 'BoxTruck',
    key: 'BoxTruck',
    id: 'straight_box_truck',
  });
  // Positions 9 and 10 hold one id made by the general rule and one irregular id.
  expect(SearchEquipmentSpecificationList.slice(9, 11)).toMatchObject([
    { displayValue: 'E-Track (ET)', id: 'e_track' },
    { displayValue: 'Hazmat (Z)', id: 'hazmat' },
  ]);
  // MiniVan exists as a type but is not offered in the search.
  expect(getStringifiedEquipmentType(EquipmentType.MiniVan)).toBe('');
  expect(getStringifiedEquipmentTypeAndName(EquipmentType.Flatbed, 'Blue Pete')).toBe('Flatbed (Blue Pete)');
});

const { BoxTruck, CargoVan, MovingVan, Van } = EquipmentType;

// Van is offered along with the small trucks but is not one of them, so it never makes the answer
// true by itself.
test.each([
  [[BoxTruck, Van], true],
  [[BoxTruck, CargoVan, MovingVan], false],
  [[Van], false],
])('%j is some of the small trucks: %s', (types, isSome) => {
  expect(isSelectedSmallTrailerOptions(types)).toBe(isSome);
});

test('puts each state and province into one region', () => {
  // Sorting is done on the new array from flatMap, so the regions keep their order.
  const codesOf = (regions: typeof USARegionOptions) => regions.flatMap(({ value }) => value).sort();
  // A code that is missing or stands in two regions makes the lists differ. STATES has to be in
  // sorted order for this to hold.
  expect(codesOf(USARegionOptions)).toEqual(STATES.filter(code => code !== 'DC'));
  expect(codesOf(CanadaRegionOptions)).toEqual(CA_PROVINCES);
});

/**
 * Has every field filled in, so each row below shows which of them a kind of suggestion keeps. The
 * latitude has more digits than a location keeps.
 */
const suggestion = {
  label: '',
  city: 'Dallas',
  state: 'TX',
  zipCode: '75201',
  latitude: 32.78012345,
  longitude: -96.8,
  stateUrlId: '',
};

// Each row gives the kind of suggestion, the location made from it and the text shown for that
// location. A state drops the city, and a city drops the zip code and the coordinates.
test.each([
  [SuggestionTypes.CityState, { type: LocationType.CITY, city: 'Dallas', states: ['TX'] }, 'Dallas, TX'],
  [SuggestionTypes.State, { type: LocationType.STATE, states: ['TX'] }, 'TX'],
  [
    SuggestionTypes.ZipCode,
    { type: LocationType.ZIP, zipCode: '75201', city: 'Dallas', states: ['TX'] },
    '75201 Dallas',
  ],
  [
    SuggestionTypes.Geolocation,
    {
      type: LocationType.GEOLOCATION,
      latitude: 32.780123,
      longitude: -96.8,
      city: 'Dallas',
      states: ['TX'],
    },
    'Dallas, TX',
  ],
])('makes a place of a %s suggestion', (type, place, text) => {
  const location = locationMatchToLoadLocation({ ...suggestion, type });
  expect(location).toEqual(place);
  expect(displaySingleStringValueFor(location)).toBe(text);
});
