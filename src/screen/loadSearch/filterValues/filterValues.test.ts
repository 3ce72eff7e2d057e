/*
 * Checks how taps change the trip length and posted age selections, and what mileage or age bounds
 * result. Single letters stand for trip lengths so that each case fits on a row. The posted age
 * cases replay a series of taps, write the result into a draft and read it back.
 */
import { handlePostedAgeChange, PostedAgeRanges } from '@/util/search/filterRanges';
import { computeMinMax, LengthRange } from '@/util/search/tripLength';
import { selectedPostedAges, withPostedAges } from './postedAgeSelection';
import { toggleTripLength } from './tripLengthSelection';

const lengths = { S: LengthRange.short, M: LengthRange.medium, L: LengthRange.long };
type Length = keyof typeof lengths;
const parse = (letters: string) => [...letters].map(letter => lengths[letter as Length]);

// A selection has to stay without gaps. Adding L to S therefore fills in M, and removing M from
// SML keeps only S, the lower end.
test.each([
  ['', 'S', 'S'],
  ['', 'M', 'M'],
  ['', 'L', 'L'],
  ['S', 'M', 'SM'],
  ['S', 'L', 'SML'],
  ['M', 'S', 'SM'],
  ['M', 'L', 'ML'],
  ['L', 'S', 'SML'],
  ['L', 'M', 'ML'],
  ['SM', 'L', 'SML'],
  ['ML', 'S', 'SML'],
  ['SM', 'S', 'M'],
  ['SM', 'M', 'S'],
  ['ML', 'M', 'L'],
  ['ML', 'L', 'M'],
  ['SML', 'S', 'ML'],
  ['SML', 'M', 'S'],
  ['SML', 'L', 'SM'],
  ['S', 'S', ''],
  ['M', 'M', ''],
  ['L', 'L', ''],
])('trip lengths "%s", a tap on %s: "%s"', (before, tapped, after) =>
  expect(toggleTripLength(parse(before), lengths[tapped as Length])).toEqual(parse(after)),
);

test.each([
  ['', undefined, undefined],
  ['S', 0, 200],
  ['M', 201, 700],
  ['L', 701, undefined],
  ['SM', 0, 700],
  ['ML', 201, undefined],
  ['SML', 0, undefined],
])('trip lengths "%s" are %s to %s miles', (selected, minMileage, maxMileage) =>
  expect(computeMinMax(parse(selected))).toEqual({ minMileage, maxMileage }),
);

/**
 * Replays taps on rows of PostedAgeRanges, starting with nothing selected and feeding each result
 * into the next tap.
 */
const tapAges = (...rows: number[]) =>
  rows.reduce<(typeof PostedAgeRanges)[number][]>((selected, row) => {
    // If the handler doesn't report a change, the selection stays as it was.
    let next = selected;
    handlePostedAgeChange(PostedAgeRanges[row] ?? { min: -1 }, selected, changed => (next = changed));
    return next;
  }, []);

// Bounds are in seconds, so 10 minutes are 600. Selecting everything gives 0 and 0, just like
// selecting nothing.
test.each([
  ['nothing', [], 0, 0],
  ['10-30, then 60+', [2, 4], 600, undefined],
  ['the middle one of three', [1, 3, 2], 300, 600],
  ['the lowest of three', [1, 3, 1], 600, 3600],
  ['the only one twice', [3, 3], 0, 0],
  ['all', [0, 4], 0, 0],
])('posted ages after taps on %s', (_, rows, minAge, maxAge) => {
  const draft = withPostedAges({ hasRate: true }, tapAges(...rows));
  expect(draft).toEqual({ hasRate: true, minAge, maxAge });
  // A minimum of 0 here means no age filter, so even the "all" case reads back as an empty
  // selection.
  expect(selectedPostedAges(draft)).toEqual(minAge === 0 ? [] : tapAges(...rows));
});
