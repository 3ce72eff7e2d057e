/*
 * Checks the stops sent for a route and the texts and rows made from its directions. The row tests
 * run one set of directions twice, with the middle stop shown and hidden, to show how numbering
 * and toll sums depend on it.
 */
import { ExtraStopLocationType, type Load } from '@/util/domain/load';
import { LocationType } from '@/util/domain/region';
import { directionRows, formatRoutePlace, getSummaryRoadInfo } from './directions';
import { convertLoadToMileageRoutesPostRequest } from './request';

test('asks for the way by all listed stops', () => {
  const load: Load = {
    id: '1',
    originLocation: { type: LocationType.CITY, address: { city: 'DALLAS', state: 'TX' } },
    extraStops: [
      { type: ExtraStopLocationType.ZipCode, address: { city: 'Tulsa', state: 'OK', zipCode: '74103' } },
      { type: ExtraStopLocationType.None, address: { city: 'Wichita', state: 'KS' } },
    ],
  };
  // Going through JSON drops undefined fields, so the comparison sees what would be sent. The load
  // has no destination, which is why the last address is empty.
  expect(JSON.parse(JSON.stringify(convertLoadToMileageRoutesPostRequest(load)))).toEqual({
    stops: [
      { address: { type: 'City', city: 'DALLAS', state: 'TX' } },
      { address: { type: 'ZipCode', city: 'Tulsa', state: 'OK', zipCode: '74103', zip: '74103' } },
      { address: { city: 'Wichita', state: 'KS' } },
      { address: {} },
    ],
  });
  // A mileage of 0 gives an empty text rather than "0", and the missing destination reads as
  // dashes.
  expect(getSummaryRoadInfo(load, { rideTime: '5:07', rideMiles: 0, tollCosts: 1234.5 })).toEqual({
    origin: 'Dallas, TX',
    destination: '—, —',
    mileage: '',
    time: '5h07',
    tollCost: '$1,234.50',
  });
});

// The second place has neither street nor zip code, so neither leaves a stray comma or space.
test.each([
  [{ streetAddress: '100 Main St', zipCode: '75201', city: 'FORT WORTH', state: 'TX' }, '100 Main St, 75201 Fort Worth, TX'],
  [{ city: 'tulsa', state: 'OK' }, 'Tulsa, OK'],
])('%p reads %s', (place, text) => expect(formatRoutePlace(place)).toBe(text)); // prettier-ignore

const directions = {
  rideMiles: 900,
  rideTime: '15:00',
  tollCosts: 30.5,
  directionSteps: [
    { stop: 'Origin: Dallas, TX', routeMiles: 0, routeTime: '0:00' },
    { instruction: 'Go north', miles: 300, time: '5:00', toll: '10.5' },
    { stop: 'Stop 12: Tulsa, OK', routeMiles: 300, routeTime: '5:00' },
    { warning: 'Low bridge' },
    { instruction: 'Go on', miles: 500, time: '8:20', toll: 20 },
    { instruction: 'Exit', miles: 100, time: '1:40', toll: 'none' },
    { stop: 'Dest: Denver, CO', routeMiles: 900, routeTime: '15:00' },
  ],
};

/**
 * Squeezes each row into one text so that order, numbers and tolls can be compared at once.
 */
const short = (shouldShowStops: boolean) =>
  directionRows(directions, shouldShowStops).map(row => {
    if (row.kind === 'warning') return row.text;
    if (row.kind === 'driving') return `${row.number}. ${row.instruction} ${row.toll ?? ''}`.trim();
    return row.kind === 'stop' ? `${row.place} ${row.total?.toll ?? ''}`.trim() : `to ${row.place} ${row.toll}`;
  }); // prettier-ignore

test('each arrival has the tolls since the last stop that is shown', () => {
  // Numbering and tolls start again at Tulsa, so the arrival in Denver has 20, while the last stop
  // has the route's own 30.5. The toll "none" counts as nothing.
  expect(short(true)).toEqual([
    'Origin: Dallas, TX',
    '1. Go north 10.5',
    'to Tulsa, OK 10.5',
    'Stop 12: Tulsa, OK',
    'Low bridge',
    '1. Go on 20',
    '2. Exit',
    'to Denver, CO 20',
    'Dest: Denver, CO 30.5',
  ]);
  // With Tulsa hidden nothing is reset: the steps run on to 3, and the arrival has 10.5 + 20 =
  // 30.5.
  expect(short(false)).toEqual([
    'Origin: Dallas, TX',
    '1. Go north 10.5',
    'Low bridge',
    '2. Go on 20',
    '3. Exit',
    'to Denver, CO 30.5',
    'Dest: Denver, CO 30.5',
  ]);
});
