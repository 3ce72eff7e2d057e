/*
 * Tests the way of a truck post from form values to what is sent, and back. It covers which fields
 * count as wrong, what a post that follows the phone may leave out, and whether a sent post fills
 * the form with the same values again.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { LocationType } from '@/util/domain/region';
import { TruckAvailabilityStatus, TruckAvailabilityType } from '@/util/domain/truck';
import { ANYWHERE_LOCATION, type LoadLocation } from '@/util/location/types';
import {
  areFieldsValid,
  initialValues,
  newPostFrom,
  placesOf,
  upcomingDates,
  updateFrom,
  valuesOf,
} from './postValues';

const dallas: LoadLocation = { type: LocationType.CITY, city: 'Dallas', states: ['TX'], radius: 50 };
const southEast: LoadLocation = { type: LocationType.STATE, states: ['NC', 'GA'], radius: 150 };
const values = { ...initialValues, truckId: '7', equipmentType: EquipmentType.Van, displayName: 'Bessie' };
const trip = { origin: dallas, destination: ANYWHERE_LOCATION, dates: ['2131-05-01'] };

/**
 * The overrides win over the fixtures. The result names the invalid fields, so an empty list means
 * a valid post.
 */
const wrongIn = (changes: object, place: object, isRealTime = false) =>
  Object.entries(areFieldsValid({ ...values, ...changes }, { ...trip, ...place }, isRealTime).fields)
    .filter(([, isValid]) => !isValid)
    .map(([name]) => name);

// Rates are judged as typed: "1e1" is refused though JavaScript reads it as 10, "99.99" passes
// while "100" does not, and an empty rate is fine because a post may go without one.
test.each<[string, object, object, readonly string[]]>([
  ['a complete post', {}, {}, []],
  ['an origin in several states', {}, { origin: southEast }, ['origin']],
  ['a post without days', {}, { dates: [] }, ['dates']],
  ['no truck', { truckId: undefined }, {}, ['truckId']],
  ...['-5', '1e1', '0', '100', '2,5', 'two'].map(
    rate => [`a rate of ${rate}`, { minRate: rate }, {}, ['minRate']] as [string, object, object, string[]],
  ),
  ...['', '.5', '99.99', '2.'].map(
    rate => [`a rate of "${rate}"`, { minRate: rate }, {}, []] as [string, object, object, string[]],
  ),
])('%s', (_, changes, place, wrong) => {
  expect(wrongIn(changes, place)).toEqual(wrong);
});

test('a post that follows the phone needs neither place nor day, and names the device', () => {
  const nowhere = { origin: undefined, dates: [] };
  expect(wrongIn({}, nowhere, true)).toEqual([]);
  const post = newPostFrom(values, { ...trip, ...nowhere }, true);
  // `values` sets no rate, length or weight of its own, so these come from the defaults; a rate
  // left out is sent as null, not as 0.
  expect(post).toMatchObject({ type: 'Dynamic', minRate: null, length: 54, weight: 49_000 });
  expect(post).toHaveProperty('trackingDeviceId');
  expect(post.originLocation).toBeUndefined();
});

test('a post comes back into its form as it was sent, except for days that are over', () => {
  const changed = { ...values, minRate: '2.5', anonymous: true, length: 40 };
  const sent = updateFrom(changed, { ...trip, destination: southEast }, false);
  // States go out as one sorted text, so ['NC', 'GA'] is expected back as ['GA', 'NC'].
  expect(sent.destinationLocations[0]?.states).toEqual({ usStates: 'GA, NC' });
  const posted = {
    ...sent,
    displayName: 'Bessie',
    type: TruckAvailabilityType.Static,
    status: TruckAvailabilityStatus.Expired,
  };
  expect(valuesOf(posted)).toEqual(changed);
  expect(placesOf(posted)).toEqual({ origin: dallas, destination: { ...southEast, states: ['GA', 'NC'] } });
  // The date in 2131 is kept and rewritten as "YYYY-MM-DD"; the one in 2024 is dropped.
  expect(upcomingDates(['Wed, 02 May 2131 00:00:00 GMT', 'Fri, 05 Jan 2024 00:00:00 GMT'])).toEqual([
    '2131-05-02',
  ]);
});
