/*
 * Checks the rules for a single load and for lists of them: updates, pay, age, stops, progress and
 * repaired times. Many cases compare object identity, because an update must replace only the
 * loads it touches. Null fields are used on purpose, since the service sends them.
 */
import { type Load, LoadProgress, LoadStatus, PayRateUnit } from '@/util/domain/load';
import { isLoadNew, refreshRate } from './age';
import { removeLoadDatesTimesIfMidnight, withoutTimeShift } from './dates';
import { getLoadMatchFrom, similarLoadsFrom } from './match';
import { getFlatRateAmount, getPricePerMileRate } from './rate';
import { getLoadProgress, isLoadBooked, isWithManualPostedExtraStops } from './status';
import {
  type LoadUpdate,
  UpdateCategory,
  updateLoad,
  updateLoadsList,
  updateSimilarLoadsList,
} from './update';

/** The service sends null where the types say that a field may be missing. */
const fromService = (fields: object): Load => ({ id: '1', ...fields });

const blocked = { favoriteBroker: false, hiddenBroker: true };
/**
 * Loads 1 and 3 share a poster, so an update by poster must reach both. Load 4 has null for poster
 * and metadata: a search by poster must pass over it, and a note must still find a place in it.
 */
const loads: Load[] = [
  { id: '1', poster: { id: 'A', metaData: blocked } },
  { id: '2', poster: { id: 'B' } },
  { id: '3', poster: { id: 'A' } },
  fromService({ id: '4', poster: null, metadata: null }),
];

test.each<[string, LoadUpdate, string[]]>([
  ['saved', { category: UpdateCategory.SAVED, loadID: '2', isSaved: true }, ['2']],
  ['note on a load without user data', { category: UpdateCategory.NOTE, loadID: '4', note: 'x' }, ['4']],
  ['favourite poster', { category: UpdateCategory.FAVORITE, posterID: 'A', isFavorited: true }, ['1', '3']],
  ['a load of another list', { category: UpdateCategory.CALLED, loadID: '9', isCalled: true }, []],
])('%s: all other loads stay the same objects', (_, update, changed) => {
  // The last case names a load that is not in the list. Then even the array must be the same one,
  // not just an equal copy.
  const after = updateLoadsList(loads, update);
  expect(after.filter((load, index) => load !== loads[index]).map(({ id }) => id)).toEqual(changed);
  expect(after === loads).toBe(!changed.length);

  // The same update runs over loads wrapped as matches. A wrapper may be replaced only if the load
  // inside it changed.
  const matches = loads.map(load => ({ load, nonMatching: { fields: [], equipments: [] } }));
  const matchesAfter = updateSimilarLoadsList(matches, update);
  expect(matchesAfter.filter((match, i) => match !== matches[i]).map(({ load }) => load.id)).toEqual(changed);
});

// Hiding removes the load even with `isHidden` false. Blocking removes both loads of poster A,
// while unblocking keeps all four although `shouldRemoveLoad` is set.
test.each<[string, LoadUpdate, string[]]>([
  [
    'hidden, whatever the flag',
    { category: UpdateCategory.HIDDEN, loadID: '2', isHidden: false },
    ['1', '3', '4'],
  ],
  [
    'blocked for good',
    { category: UpdateCategory.BLOCKED, posterID: 'A', isBlocked: true, shouldRemoveLoad: true },
    ['2', '4'],
  ],
  [
    'unblocked',
    { category: UpdateCategory.BLOCKED, posterID: 'A', isBlocked: false, shouldRemoveLoad: true },
    ['1', '2', '3', '4'],
  ],
])('%s: what is left of the list', (_, update, left) => {
  expect(updateLoadsList(loads, update).map(({ id }) => id)).toEqual(left);
});

test('marks that contradict each other exclude each other', () => {
  // Reads the marks of load 1, which starts out blocked. Every call begins again with the same
  // `loads`, so no update builds on the one before.
  const marks = (update: LoadUpdate) => updateLoadsList(loads, update)[0]?.poster?.metaData;
  const favorite = { category: UpdateCategory.FAVORITE, posterID: 'A' } as const;
  expect(marks({ ...favorite, isFavorited: true })).toMatchObject({
    favoriteBroker: true,
    hiddenBroker: false,
  });
  // Taking the favourite mark away does not lift the block; only setting it does.
  expect(marks({ ...favorite, isFavorited: false })).toMatchObject(blocked);
  expect(marks({ category: UpdateCategory.ONBOARDED, posterID: 'A', isOnboarded: true })).toMatchObject({
    onboarded: true,
    hiddenBroker: false,
  });
});

// The load already has a value in most places that an update writes to, so the cases also show
// what must survive next to the new value.
test('what an update writes into a load', () => {
  const load: Load = {
    id: '1',
    poster: { name: '' },
    parade: { actions: ['bid'] },
    rateNegotiations: { numberOfBids: 2 },
    metadata: { userdata: { isSaved: true, isContacted: true } },
  };
  const loadID = '1';
  const poster = { name: 'Acme' };
  const apply = (update: LoadUpdate) => updateLoad(load, update);

  expect(apply({ category: UpdateCategory.VIEWED, loadID, poster }).poster).toEqual(poster);
  // Withdrawing the call also clears `isContacted`, but leaves `isSaved` alone.
  expect(apply({ category: UpdateCategory.CALLED, loadID, isCalled: false }).metadata?.userdata).toEqual({
    isSaved: true,
    isCalled: false,
    isContacted: false,
  });
  // Progress touches `isSaved` only when the update carries that flag: without it the old true
  // stays, with false it is overwritten.
  const progress = LoadProgress.Booked;
  expect(apply({ category: UpdateCategory.PROGRESS, loadID, progress }).metadata?.userdata?.isSaved).toBe(
    true,
  );
  expect(
    apply({ category: UpdateCategory.PROGRESS, loadID, progress, isSaved: false }).metadata?.userdata
      ?.isSaved,
  ).toBe(false);
  // The quote is added beside the existing actions instead of replacing the whole `parade`.
  expect(apply({ category: UpdateCategory.PARADE_BID_SENT, loadID, quote: { amount: 5 } }).parade).toEqual({
    actions: ['bid'],
    quote: { amount: 5 },
  });
  // The count goes up from 2 to 3.
  expect(apply({ category: UpdateCategory.INITIAL_BID_SENT, loadID }).rateNegotiations?.numberOfBids).toBe(3);
  // A load without metadata gets a full set of ten user fields, of which only the saved one is
  // truthy.
  const bare = updateLoad({ id: '1' }, { category: UpdateCategory.SAVED, loadID, isSaved: true });
  expect(Object.values(bare.metadata?.userdata ?? {}).filter(Boolean)).toEqual([true]);
  expect(Object.keys(bare.metadata?.userdata ?? {})).toHaveLength(10);
});

// Each case gives the total, then the rate per mile. Stated miles of 0 count as unknown, so 2 per
// mile over the computed 500 makes 1000. For flat pay computed miles win over stated ones: 1000 /
// 400 = 2.5, not 1000 / 500 = 2. A price per mile from the service beats both, and an amount of 0
// counts as no pay at all.
test.each([
  [
    'per mile, miles unknown',
    { rate: { amount: 2, type: PayRateUnit.PerMile }, mileage: null },
    undefined,
    2,
  ],
  [
    'per mile, stated miles 0',
    { rate: { amount: 2, type: PayRateUnit.PerMile }, mileage: 0, computedMileage: 500 },
    1000,
    2,
  ],
  [
    'flat, by computed miles',
    { rate: { amount: 1000, type: PayRateUnit.Flat }, mileage: 500, computedMileage: 400 },
    1000,
    2.5,
  ],
  ['the service knows better', { rate: { amount: 1000 }, computedMileage: 400, pricePerMile: 3 }, 1000, 3],
  ['no amount', { rate: { amount: 0, type: PayRateUnit.Flat }, computedMileage: 400 }, undefined, undefined],
  ['no rate', { rate: null, pricePerMile: null }, undefined, undefined],
])('pay: %s', (_, fields, total, perMile) => {
  expect(getFlatRateAmount(fromService(fields))).toBe(total);
  expect(getPricePerMileRate(fromService(fields))).toBe(perMile);
});

// The ages sit on both sides of each limit: at 60 seconds the label moves from steps of a second
// to steps of a minute, at 300 the load stops being new, and at 3600 the steps become an hour.
test.each([
  [59, 1, true],
  [60, 60, true],
  [299, 60, true],
  [300, 60, false],
  [3600, 3600, false],
])('a load of %i seconds is drawn again after %i', (age, rate, isNew) => {
  const load: Load = {
    id: '1',
    age: 10,
    fetchedAt: 1000,
    isFromAutorefresh: true,
    status: LoadStatus.Online,
  };
  // Chosen so that the computed age is exactly `age`: the load was 10 seconds old when fetched at
  // 1000, and the rest has passed since. The extra 999 milliseconds must be rounded down; for 59
  // they would otherwise reach the next step.
  const now = (1000 + age - 10) * 1000 + 999;
  expect([refreshRate(load, now), isLoadNew(load, now)]).toEqual([rate, isNew]);
  expect(isLoadNew({ ...load, metadata: { userdata: { isViewed: true } } }, now)).toBe(false);
  // Without a fetch time the age is unknown, and the slowest rate applies.
  expect(refreshRate({ ...load, fetchedAt: 0 }, now)).toBe(3600);
});

// Two listed stops against three declared give true, against two false. One declared stop without
// a list is not enough, and neither is a declared 0.
test.each([
  [undefined, 1, false],
  [[], 2, true],
  [[{}, {}], 3, true],
  [[{}, {}], 2, false],
  [[{}], 0, false],
])('stops %j, declared %i', (stops, declared, expected) => {
  expect(isWithManualPostedExtraStops(stops, declared)).toBe(expected);
});

// Finer steps fold into the four: a load en route reads as picked up, and null reads as available.
// A missing load is not booked, while one scheduled for pickup already is.
test('progress in four steps', () => {
  const withProgress = (progress: LoadProgress | null) =>
    fromService({ metadata: { userdata: { progress } } });
  expect(getLoadProgress(withProgress(LoadProgress.LoadEnRoute))).toBe(LoadProgress.PickupComplete);
  expect(getLoadProgress(withProgress(null))).toBe(LoadProgress.LoadAvailable);
  expect([isLoadBooked(), isLoadBooked(withProgress(LoadProgress.ScheduledForPickup))]).toEqual([
    false,
    true,
  ]);
});

describe('the times of a fetched load', () => {
  // The shift comes before the midnight step. A delivery sent as 04:00 only becomes 00:00 by the
  // shift, and in the other order it would keep that time.
  const repaired = (pickupDateTime: string, deliveryDateTime?: string) => {
    const load = { id: '1', pickupDateTime, pickupDateTimes: [pickupDateTime], deliveryDateTime };
    return removeLoadDatesTimesIfMidnight(withoutTimeShift(load));
  };

  // The delivery crosses into the day before: 02:00 on the 16th becomes 22:00 on the 15th, and the
  // weekday in the text changes with it.
  test('a pickup at 16 moves everything back by four hours, also over midnight', () => {
    expect(repaired('Tue, 15 Mar 2022 16:30:00 GMT', 'Wed, 16 Mar 2022 02:00:00 GMT')).toMatchObject({
      pickupDateTime: 'Tue, 15 Mar 2022 12:30:00 GMT',
      pickupDateTimes: ['Tue, 15 Mar 2022 12:30:00 GMT'],
      deliveryDateTime: 'Tue, 15 Mar 2022 22:00:00 GMT',
    });
  });

  // 15:59 and 17:00 lie just outside the hour that signals a shift and stay as they are. Midnight
  // loses its time, and a date without a time passes unchanged.
  test.each([
    ['Tue, 15 Mar 2022 15:59:00 GMT', 'Tue, 15 Mar 2022 15:59:00 GMT'],
    ['Tue, 15 Mar 2022 17:00:00 GMT', 'Tue, 15 Mar 2022 17:00:00 GMT'],
    ['Tue, 15 Mar 2022 00:00:00 GMT', 'Tue, 15 Mar 2022'],
    ['Tue, 15 Mar 2022', 'Tue, 15 Mar 2022'],
  ])('%s shows %s', (pickup, expected) => {
    expect(repaired(pickup).pickupDateTime).toBe(expected);
  });
});

// Both kinds end up in the same wrapper with empty lists of differences. What is already a match
// comes back as the same object, so wrapping twice does no harm.
test('plain and similar loads look alike in a list', () => {
  const [match] = similarLoadsFrom({ loads: [{ id: '1' }] });
  expect(match).toEqual({
    load: { id: '1', fetchedAt: expect.any(Number) },
    nonMatching: { fields: [], equipments: [] },
  });
  expect(getLoadMatchFrom(match)).toBe(match);
  expect(getLoadMatchFrom({ id: '1' })?.nonMatching).toEqual(match?.nonMatching);
});
