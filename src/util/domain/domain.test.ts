/*
 * Checks the lookup tables, default requests, sorting, partner requests and link builders of this
 * folder against each other. Most tests guard a relation rather than a single value: a code table
 * must be reversible, a conversion must survive the way back, and a request must not share nested
 * objects with another one. The tests call the functions directly, without mocks or shared setup,
 * so they can run in any order.
 */
import { STATES_HASH, stateToName } from '@/util/location/states';
import {
  EquipmentCode,
  EquipmentSpecification,
  EquipmentSpecificationCode,
  EquipmentType,
} from './equipment';
import { getGoogleMapsLink, websiteAddress } from './links';
import { createDefaultMyLoadsRequest } from './lists';
import { fuelAdvanceQuoteToRequest, getPaidFasterQuoteToRequest } from './partnerQuote';
import {
  CA_PROVINCES,
  getStatesFromSortCategory,
  LoadAvailabilitySortCategory,
  LocationType,
  STATES,
} from './region';
import {
  createDefaultLoadSearchRequest,
  LoadSortCategory,
  LoadSortDirection,
  LoadSortField,
  loadSortFor,
  sortFieldFor,
  supportsTripLength,
  updateRequestForSorting,
} from './searchRequest';

// The set counts distinct codes, so a state listed under two regions counts once. The comparison
// with `STATES_HASH` also fixes the order, states first and then provinces. Names are found for
// lower-case codes too, while an unknown or missing code gives an empty string.
test('the regions make up 50 codes without Hawaii, and every code has a name', () => {
  const usa = getStatesFromSortCategory(LoadAvailabilitySortCategory.USA);
  expect(new Set(usa).size).toBe(50);
  expect(usa).not.toContain('HI');
  expect(getStatesFromSortCategory(LoadAvailabilitySortCategory.Canada)).toHaveLength(13);
  expect(STATES_HASH.map(row => row.abbreviation)).toEqual([...STATES, ...CA_PROVINCES]);
  expect([stateToName('on'), stateToName('HI'), stateToName()]).toEqual(['Ontario', '', '']);
});

// Two members with the same code would make the set smaller than the number of keys, and the way
// back from that code would be ambiguous.
test('a code leads back to one member of its table', () => {
  expect(new Set(Object.values(EquipmentCode)).size).toBe(Object.keys(EquipmentType).length);
  expect(new Set(Object.values(EquipmentSpecificationCode)).size).toBe(
    Object.keys(EquipmentSpecification).length,
  );
});

test('every sort choice survives the way to the service and back', () => {
  // A numeric enum also lists its member names among its values; the filter leaves the numbers.
  const choices = Object.values(LoadSortField).filter(value => typeof value === 'number');
  // The fixed count keeps the round trip below from passing on an empty list, and makes a new
  // choice show up here.
  expect(choices).toHaveLength(15);
  expect(choices.map(choice => sortFieldFor(loadSortFor(choice)))).toEqual(choices);
  expect(sortFieldFor({ field: LoadSortCategory.DEADHEAD, direction: LoadSortDirection.Asc })).toBe(
    LoadSortField.DeadheadMiles,
  );
});

// Changes a nested array and two nested objects of one request; if a default were a shared
// constant, the next request would show 'TX', the other type or the limit of 1.
test('default requests share nothing', () => {
  const first = createDefaultLoadSearchRequest();
  first.origin?.states?.push('TX');
  first.destination.type = LocationType.NONE;
  first.metadata.limit = 1;
  expect(createDefaultLoadSearchRequest()).toMatchObject({
    origin: { type: 'City', city: '', states: [] },
    destination: { type: 'Anywhere' },
    metadata: { limit: 20 },
  });
  expect({ ...createDefaultMyLoadsRequest(), isSaved: true }).toMatchObject({
    isViewed: true,
    isSaved: true,
  });
});

test('another order starts at the first page and leaves the old request alone', () => {
  const request = createDefaultLoadSearchRequest();
  // Leaves out `limit` on purpose: the update has to bring back 20 as well as drop the token,
  // which belongs to the old order.
  request.metadata = { fields: 'all', type: request.metadata.type, nextToken: 'page 2' };
  const sortBy = loadSortFor(LoadSortField.Weight);
  expect(updateRequestForSorting(request, sortBy).metadata).toEqual({
    fields: 'all',
    type: 'Regular',
    limit: 20,
    sortBy,
  });
  expect(request.metadata.nextToken).toBe('page 2');
});

// The row with 'AL' twice has as many entries as `STATES` but lacks the first one, so comparing
// lengths alone would wrongly accept it.
test.each([
  ['all provinces', LocationType.STATE, CA_PROVINCES, true],
  ['all but one province', LocationType.STATE, CA_PROVINCES.slice(1), false],
  ['as many states, one of them twice', LocationType.STATE, [...STATES.slice(1), 'AL'], false],
  ['both countries', LocationType.STATE, [...STATES, ...CA_PROVINCES], true],
  ['anywhere', LocationType.ANY, undefined, true],
  ['a city', LocationType.CITY, ['TX'], false],
])('trip length for %s', (_, type, states, expected) => {
  expect(supportsTripLength({ type, states })).toBe(expected);
});

// 'Gone' is not among the offered options, so the builder gets no funding type instead of a
// made-up one. With neither an invoice document nor the partner's own invoice, the invoice step
// stays undefined, that is, unanswered.
test('a listed partner request fills its builder again', () => {
  const offered = [{ name: 'Ach', friendlyName: 'Bank transfer' }];
  expect(
    fuelAdvanceQuoteToRequest({ id: '1', desiredAmount: 250, fundingType: 'Gone' }, offered),
  ).toMatchObject({
    desiredAmount: '250',
    fundingType: undefined,
  });
  const steps = (quote: object) => getPaidFasterQuoteToRequest({ id: '1', ...quote }, offered);
  expect(steps({ paymentSchedule: 'Ach' })).toMatchObject({
    paymentSchedule: offered[0],
    invoiceType: undefined,
  });
  // `toEqual` ignores the `invoiceDocument` key, which is present but undefined; `toStrictEqual`
  // would fail here.
  expect(steps({ tfCreatesInvoice: true }).invoiceType).toEqual({ isVavoravFundingInvoice: true });
});

test('map links name the destination first and take plain text', () => {
  expect(getGoogleMapsLink('Dallas, TX', 'A & B, OK')).toMatch(
    /\/maps\/dir\/\?api=1&destination=A%20%26%20B%2C%20OK&origin=Dallas%2C%20TX&travelmode=driving&zoom=15$/,
  );
});

// The port and the script both have a colon after a word; the digit behind it makes the first one
// a host.
test.each([
  ['www.acme.example', 'https://www.acme.example'],
  ['http://acme.example/a', 'http://acme.example/a'],
  ['acme.example:8080', 'https://acme.example:8080'],
  ['javascript:alert(1)', undefined],
  ['tel:+19005550100', undefined],
])('the website "%s" leads to %s', (written, address) => {
  expect(websiteAddress(written)).toBe(address);
});
