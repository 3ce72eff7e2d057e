/*
 * Pins down the helpers for ids, values, timers, patches, form encoding and the bounded cache,
 * mostly as tables of inputs and expected results. The timer tests run on Jest's fake clock, which
 * is put back after each of them, so minutes pass at once. The cache tests share one instance,
 * which works only as long as every change gives a new map.
 */
import { AutoRefreshManager } from './autoRefreshManager';
import { encodeQuery } from './formEncoding';
import { CompactNumber, compareIds, IDGenerator } from './ids';
import { createPatch } from './jsonPatch';
import { ImmutableLRUMap } from './lruMap';
import {
  addSuffix,
  areOptionalValuesSemanticallyEqual,
  dashIfUndefined,
  getInitials,
  throttledOnPress,
} from './values';

describe('ids', () => {
  test('draws the known sequence, wrapping at 32 bits', () => {
    const draw = IDGenerator.LCG(1);
    const draws = [draw(), draw(), draw()];
    // The second draw shows the wrap: 48271 × 48271 is 2,330,089,441, and taking off 2,147,483,648
    // leaves 182,605,793.
    expect(draws).toEqual([48271, 182605793, 1291342511]);
    expect(draws.map(CompactNumber.int32toCompactString)).toEqual(['DPW', 'E5Npt', '1edRFB']);
  });

  // In base 60, 59 is the last number with a single symbol and 60 the first with two. -1 is read
  // as the unsigned 4,294,967,295.
  test.each([
    [0, '0'],
    [59, 'z'],
    [60, '10'],
    [2147483647, '2kh3E7'],
    [-1, '5WP6TF'],
  ])('writes %d as %s', (value, text) => expect(CompactNumber.int32toCompactString(value)).toBe(text));

  // Ids are compared without conversion, so 5 and "5" differ. Two records that both lack an id
  // count as the same, but two missing records do not.
  test.each([
    [{ id: 5 }, { id: 5 }, true],
    [{ id: 5 }, { id: '5' }, false],
    [{}, {}, true],
    [{ id: 5 }, undefined, false],
    [null, null, false],
  ])('compares %j with %j', (a, b, same) => expect(compareIds(a, b)).toBe(same));
});

describe('values', () => {
  test.each([
    [{ firstName: ' ann ', lastName: 'Lee' }, 'aL'],
    [{ firstName: ' Ann', lastName: ' ' }, 'A'],
    [{ firstName: null }, ''],
    [undefined, ''],
  ])('shortens %j', (person, initials) => expect(getInitials(person)).toBe(initials));

  test('keeps zero and the empty text, but shows a dash for nothing', () => {
    expect([0, '', null, undefined].map(dashIfUndefined)).toEqual([0, '', '-', '-']);
    // Zero gets no suffix, although the dash helper above keeps it: one tests for any falsy value,
    // the other only for null and undefined.
    expect([12, 0, undefined].map(addSuffix(' mi'))).toEqual(['12 mi', undefined, undefined]);
    expect(areOptionalValuesSemanticallyEqual('', undefined)).toBe(true);
    expect(areOptionalValuesSemanticallyEqual('1', '2')).toBe(false);
  });
});

describe('timers', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('drops presses that follow too soon, measured from the last one that counted', () => {
    const handler = jest.fn();
    const press = throttledOnPress(handler);
    // With the default interval of 800 ms, 500 is dropped and 900 runs. 1600 comes only 700 after
    // that and is dropped, while 1700 comes exactly 800 after it and runs. If dropped presses
    // counted, 900 would be just 400 after 500 and be lost too.
    for (const time of [0, 500, 900, 1600, 1700]) {
      setTimeout(() => press(time), time);
    }
    jest.runAllTimers();
    expect(handler.mock.calls).toEqual([[0], [900], [1700]]);
  });

  test('refreshes after whole intervals, anew from a restart, and never while disabled', () => {
    const refresh = jest.fn();
    const manager = new AutoRefreshManager(refresh, 30);
    manager.startAutoRefresh();
    jest.advanceTimersByTime(29_999);
    expect(refresh).not.toHaveBeenCalled();
    // A second start must leave the running countdown alone, or the one millisecond that follows
    // would not complete the 30 seconds.
    manager.startAutoRefresh();
    jest.advanceTimersByTime(1);
    expect(refresh).toHaveBeenCalledTimes(1);

    jest.advanceTimersByTime(20_000);
    // The restart discards the 20 seconds already gone, so there is still no second call 49,999 ms
    // after the first.
    manager.refreshTimer();
    jest.advanceTimersByTime(29_999);
    expect(refresh).toHaveBeenCalledTimes(1);

    manager.pauseTimer();
    jest.advanceTimersByTime(90_000);
    // While disabled, even an explicit restart must not set the timer going.
    manager.enabled = false;
    manager.refreshTimer();
    jest.advanceTimersByTime(90_000);
    expect(refresh).toHaveBeenCalledTimes(1);

    manager.enabled = true;
    manager.refreshTimer();
    jest.advanceTimersByTime(30_000);
    expect(refresh).toHaveBeenCalledTimes(2);
  });
});

describe('createPatch', () => {
  type Quote = { price: number; notes?: string; folder?: string | null };
  const stored: Quote = { price: 100, notes: 'a', folder: 'f1' };

  // The strict comparison tells an absent `value` from an undefined one: clearing with undefined
  // sends no `value`, clearing with null sends null. A price of 0 is a replacement, not a removal.
  test.each<[string, Partial<Quote>, unknown[]]>([
    ['nothing changed', { price: 100, notes: 'a' }, []],
    [
      'changes and removals, in the order of the fields',
      { price: 0, notes: undefined, folder: null },
      [
        { op: 'replace', path: '/price', value: 0 },
        { op: 'remove', path: '/notes' },
        { op: 'remove', path: '/folder', value: null },
      ],
    ],
  ])('%s', (_, edited, patch) => expect(createPatch(stored, edited)).toStrictEqual(patch));
});

test('encodes the values of a form', () => {
  expect(encodeQuery({ q: 'Main St & 5th', empty: null, rate: 1.5, on: true })).toBe(
    'q=Main%20St%20%26%205th&empty=&rate=1.5&on=true',
  );
});

describe('ImmutableLRUMap', () => {
  const filled = new ImmutableLRUMap<string, number>(2).set('a', 1).set('b', 2);
  const keys = (map: ImmutableLRUMap<string, number>) => [...map.map.keys()];

  test('drops the least recently used entry; storing again is no use', () => {
    // Writing "a" again leaves it in first place, so it is the one to go when "c" arrives; moving
    // it to the end makes "b" go instead.
    expect(keys(filled.set('a', 9).set('c', 3))).toEqual(['b', 'c']);
    expect(keys(filled.moveToLastUsed('a').set('c', 3))).toEqual(['a', 'c']);
    expect(keys(filled)).toEqual(['a', 'b']);
    // With room for nothing, the new entry is itself the oldest and is dropped at once.
    expect(keys(new ImmutableLRUMap<string, number>(0).set('a', 1))).toEqual([]);
  });

  // Identity is what counts here: a store that holds the map sees no change when the key is
  // already last or is not there.
  test('stays the same object when nothing moves', () => {
    expect(filled.moveToLastUsed('b')).toBe(filled);
    expect(filled.moveToLastUsed('z')).toBe(filled);
  });
});
