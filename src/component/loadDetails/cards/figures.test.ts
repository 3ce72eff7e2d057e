/*
 * Checks the texts that figuresOf and shownRating produce for typical, missing and zero input.
 * Most cases are tables whose rows name just the fields they care about.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { type Load, PayRateUnit } from '@/util/domain/load';
import { shownRating } from './creditRatings';
import { figuresOf } from './figures';

const { Flat, PerMile } = PayRateUnit;

// The first case divides 1500 by 500 miles to get $3.00. In the market case the total mileage of 0
// gives way to the computed 1234, and 1234 times 2 is 2468.
test.each<[string, Partial<Load>, Partial<ReturnType<typeof figuresOf>>]>([
  [
    'a flat rate',
    { rate: { amount: 1500, type: Flat }, computedMileage: 500 },
    { postedRate: '$1,500', postedPerMile: '$3.00/mi', hasRate: true, distance: '500 mi' },
  ],
  [
    'a rate per mile without miles',
    { rate: { amount: 2.5, type: PerMile } },
    { postedRate: '$-', postedPerMile: '$2.50/mi', hasRate: true, distance: '- mi' },
  ],
  ['no rate', {}, { postedRate: '$-', postedPerMile: '', hasRate: false, averageRevenue: '$-' }],
  [
    'market figures',
    { rateCheck: { avgRatePerMile: 2, totalMileage: 0 }, computedMileage: 1234 },
    { averageRevenue: '$2,468.00', averagePerMile: '$2.00/mi' },
  ],
  [
    'sizes',
    { length: 53, weight: 45000, equipments: [{ equipmentType: EquipmentType.Van }] },
    { length: '53 ft', weight: '45,000 lbs', trailer: 'V', loadSize: '-' },
  ],
  ['zeros', { length: 0, weight: 0, computedMileage: 0 }, { length: '-', weight: '-', distance: '- mi' }],
])('figures of %s', (_, load, expected) => {
  // Matches a subset, so fields that a row does not list are not checked. The id is added here to
  // save repeating it.
  expect(figuresOf({ id: '1', ...load })).toMatchObject(expected);
});

// 420 seconds are 7 minutes and 9000 are 2 hours 30; 0 counts as unknown.
test.each([
  [420, '0:07'],
  [9000, '2:30'],
  [0, '-'],
])('a drive of %d seconds reads %s', (driveTime, expected) => {
  expect(figuresOf({ id: '1' }, { driveTime }).drivingTime).toBe(expected);
});

// The entry with id 12 matches neither type asked for and must not leak into the result.
test('a rating shows its score and days, in whatever order they come', () => {
  const ratingInfo = [
    { id: 12, value: '40' },
    { id: 10, value: '85' },
    { id: 11, value: '31' },
  ];
  expect(shownRating({ ratingInfo })).toMatchObject({ score: '85', daysToPay: '31' });
  expect(shownRating({})).toMatchObject({ score: '-', daysToPay: '-' });
});
