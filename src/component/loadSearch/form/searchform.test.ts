/*
 * Checks the rules for tapping trailer types and the texts for length and weight ranges, both as
 * pure functions without rendering.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { SearchEquipmentList } from '@/util/search/pickLists';
import { excludeLengthWeightTextFrom, lengthTextFrom, weightTextFrom } from './capacity';
import { onTrailerTypeSelected } from './trailerSelection';

const { All, Van, Flatbed } = EquipmentType;
const allTypes = SearchEquipmentList.map(({ value }) => value);

// Each row holds a name, the selection before, the tapped type and the selection expected after.
// The last row selects all types but the first and then taps that one, so the list becomes
// complete and collapses to "any".
test.each([
  ['a type takes the place of "any"', [All], Van, [Van]],
  ['a second type joins the first', [Van], Flatbed, [Van, Flatbed]],
  ['a second tap takes it back', [Van, Flatbed], Van, [Flatbed]],
  ['without the last type any trailer will do', [Van], Van, [All]],
  ['"any" takes the place of all others', [Van, Flatbed], All, [All]],
  ['all types together are "any"', allTypes.slice(1), allTypes[0] ?? Van, [All]],
])('trailer types: %s', (_name, selection, tapped, expected) => {
  expect(onTrailerTypeSelected(selection, tapped)).toEqual(expected);
});

test('ranges read as a driver would say them', () => {
  // 54 and 48,001 are the no-limit stops, hence the plus sign behind 53 and 48,000.
  const lengths = [[], [0, 54], [20, 54], [0, 40]].map(lengthTextFrom);
  expect(lengths).toEqual(['', 'Any', '20 ft - 53 ft+', '0 ft - 40 ft']);
  const weights = [[], [0, 48_001], [10_000, 48_001], [5_000, 20_000]].map(weightTextFrom);
  expect(weights).toEqual(['', 'Any', '10,000 lbs - 48,000 lbs+', '5,000 lbs - 20,000 lbs']);
  expect(excludeLengthWeightTextFrom(false, false)).toBe('ft, lbs');
  expect(excludeLengthWeightTextFrom(true)).toBeUndefined();
});
