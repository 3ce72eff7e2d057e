/*
 * Checks the chip texts for requests made of the defaults plus the few fields a case names. The
 * table covers open and closed ranges, several equipment codes, dates and an excluded dimension,
 * and the last test covers the single-size reading.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { createDefaultLoadSearchRequest, type LoadSearchRequest } from '@/util/domain/searchRequest';
import { searchChipsFrom } from './searchChips';

const chips = (fields: Partial<LoadSearchRequest>, isRange?: boolean) =>
  searchChipsFrom({ ...createDefaultLoadSearchRequest(), ...fields }, isRange);

test.each([
  [{}, ['Any', 'Any ft', 'Any lbs']],
  [{ minLength: 0, minWeight: 5000 }, ['Any', 'Any ft', '5,000 lbs+']],
  [{ minLength: 20, length: 48, weight: 40000 }, ['Any', '20 - 48 ft', '0 - 40,000 lbs']],
  [
    { equipmentTypes: [EquipmentType.Van, EquipmentType.Flatbed], pickupDates: ['2027-03-05'] },
    ['V', 'F', 'Any ft', 'Any lbs', 'Mar 05'],
  ],
  [{ includeLoadsWithoutLength: false }, ['Any', 'Any ft', 'Any lbs', 'With: ft']],
])('%j reads %j', (fields, expected) => {
  expect(chips(fields)).toEqual(expected);
});

test('a truck shows its size, not a range', () => {
  // With `isRange` false the minimums are left out and the maximum is printed as it stands, so
  // 1000 gets no thousands separator.
  expect(chips({ minWeight: 0, weight: 1000, minLength: 0, length: 20 }, false)).toEqual([
    'Any',
    '20 ft',
    '1000 lbs',
  ]);
});
