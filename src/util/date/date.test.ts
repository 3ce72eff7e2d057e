/** @jest-environment ./tools/jest/timeZones.js */
import { formatDate } from './calendar';
import { formatSecondsToDuration } from './duration';
import {
  displayDate,
  formatDateDDDMMdd,
  formatDateDotSeparatedWithTime,
  formatDateMMMdd,
  formatDates,
  formatDateYYYYMMDDTHHmm,
  formatPickupDates,
  formatTime,
} from './format';
import {
  currentDateIfExpired,
  filterPastDates,
  formatDateYYYYMMDDFromNow,
  formatTimeFromNow,
  isDateExceeding,
  isDateExpired,
  isTodayOrAfter,
  todayInUtcIsoString,
  uniqDates,
} from './fromNow';
import {
  convertDateAndTimeListToDateTimeIsoFormat,
  convertISOToRFCAndStripTimeIfMidnight,
  extractTimeFromDateTimeIfPresent,
  formatAsServerDate,
  formatDateYYYYMMDD,
  parseAPIDateWithoutTime,
  serverGMTRFCToLocalTZAndFormatISO,
  serverGMTRFCToUserLocalTZ,
  serverRFCDateToYYYYMMDD,
  stripTimeIfMidnight,
} from './serverDates';

/**
 * A global and not an import: the test environment named at the top has to provide it.
 */
declare const setTimeZone: (zone: string) => void;

const NEW_YORK = 'America/New_York';
const TOKYO = 'Asia/Tokyo';
/**
 * One zone behind UTC, UTC itself and one ahead, so a date that slips by a day in either direction
 * shows up.
 */
const zones = [NEW_YORK, 'UTC', TOKYO];

// `jest.setSystemTime` needs fake timers. Going back to real ones after each test keeps a set time
// from reaching the next.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe.each(zones)('on a phone in %s', zone => {
  beforeAll(() => setTimeZone(zone));

  // A text with an offset is read by its UTC day: 23:30 at -05:00 is 04:30 UTC on 6 March. A text
  // without a time keeps its date in every zone, a wrong weekday is ignored, and unreadable text
  // gives a dash.
  test.each([
    ['Tue, 05 Mar 2024 23:30:00 GMT', '2024-03-05'],
    ['Tue, 05 Mar 2024 00:00:00 GMT', '2024-03-05'],
    ['2024-03-05T23:30:00Z', '2024-03-05'],
    ['2024-03-05T23:30:00-05:00', '2024-03-06'],
    ['Tue, 05 Mar 2024', '2024-03-05'],
    ['2024-03-05', '2024-03-05'],
    ['2024-3-5', '2024-03-05'],
    ['Wed, 05 Mar 2024 23:30:00 GMT', '2024-03-05'],
    ['soon', '-'],
  ])('reads the calendar date of %s', (text, date) => {
    expect(serverRFCDateToYYYYMMDD(text)).toBe(date);
    // The parsed date must also show that same day in local time.
    if (date !== '-') expect(formatDateMMMdd(parseAPIDateWithoutTime(text))).toBe(`Mar ${date.slice(-2)}`);
  });

  test('keeps the wall clock of a pickup', () => {
    const text = 'Tue, 05 Mar 2024 14:30:00 GMT';
    // The hours are kept and not converted: 14:30 GMT reads 2:30 PM in all three zones.
    expect(formatTime(serverGMTRFCToUserLocalTZ(text))).toBe('2:30 PM');
    expect(extractTimeFromDateTimeIfPresent(text)).toBe('14:30');
    expect(formatDateYYYYMMDDTHHmm(text)).toBe('2024-03-05T14:30');
  });

  test.each([
    ['Tue, 05 Mar 2024 00:00:00 GMT', 'Tue, 05 Mar 2024'],
    ['Tue, 05 Mar 2024 00:30:00 GMT', 'Tue, 05 Mar 2024 00:30:00 GMT'],
    ['Tue, 05 Mar 2024', 'Tue, 05 Mar 2024'],
    [undefined, undefined],
  ])('drops only midnight from %s', (text, shown) => expect(stripTimeIfMidnight(text)).toBe(shown));

  test('turns typed days and times into the forms of a truck post and back', () => {
    // What is not a date is left out, so the result can be shorter than the input.
    expect(convertDateAndTimeListToDateTimeIsoFormat(['2024-03-05', 'never', '2024-03-06'], '14:30')).toEqual(
      ['2024-03-05T14:30', '2024-03-06T14:30'],
    );
    expect(convertDateAndTimeListToDateTimeIsoFormat(['2024-03-05'], '')).toEqual(['2024-03-05T00:00']);
    // The typed time is only labelled GMT, not shifted. Midnight stands for no time and is
    // dropped.
    expect(convertISOToRFCAndStripTimeIfMidnight('2024-03-05T14:30')).toBe('Tue, 05 Mar 2024 14:30:00 GMT');
    expect(convertISOToRFCAndStripTimeIfMidnight('2024-03-05T00:00')).toBe('Tue, 05 Mar 2024');
  });

  // Months count from 0, and day 0 is the last day of the month before: [2024, 2, 0] is the day
  // before 1 March, 29 February in a leap year. Month 12 rolls over into January 2025. Nothing is
  // padded with zeros.
  test.each([
    [[2024, 2, 5], '2024-3-5'],
    [[2012, 0, 0], '2011-12-31'],
    [[2024, 2, 0], '2024-2-29'],
    [[2024, 12, 1], '2025-1-1'],
  ] as const)('asks the service for the range end %j', ([year, month, day], text) =>
    expect(formatAsServerDate(year, month, day)).toBe(text),
  );

  // The first and the last minute of a day: today has to remain in both.
  test.each([
    [0, 1],
    [23, 59],
  ])('drops past pickup days at %i:%i', (hour, minute) => {
    jest.setSystemTime(new Date(2024, 2, 5, hour, minute));
    expect(filterPastDates(['2024-03-04', '2024-03-05', '2024-03-06'])).toEqual(['2024-03-05', '2024-03-06']);
    expect(isTodayOrAfter('Tue, 05 Mar 2024')).toBe(true);
  });

  test('names near dates and gives the weekday of others', () => {
    // It is 16:00 on Tuesday, so 14:30 is already past and must still be called today.
    jest.setSystemTime(new Date(2024, 2, 5, 16, 0));
    const at = (day: number, hour = 14) => new Date(2024, 2, day, hour, 30);
    expect([3, 4, 5, 6, 9].map(day => formatDateYYYYMMDDFromNow(at(day)))).toEqual([
      'Sun, Mar 03',
      'Yesterday at 2:30 PM',
      'Today at 2:30 PM',
      'Tomorrow at 2:30 PM',
      'Sat, Mar 09',
    ]);
    expect([3, 4, 5].map(day => displayDate(at(day, 9)))).toEqual([
      'Sun, Mar 03',
      'Yesterday at 09:30 am',
      'Today at 09:30 am',
    ]);
  });

  test('keeps one date of each calendar day', () => {
    const [morning, evening, next] = [
      new Date(2024, 2, 5, 0, 5),
      new Date(2024, 2, 5, 23, 55),
      new Date(2024, 2, 6),
    ];
    // The first date of a day is kept: 23:55 goes although it is almost 24 hours after 00:05,
    // while midnight, five minutes later, starts a new day.
    expect(uniqDates([morning, evening, next])).toEqual([morning, next]);
  });
});

test('takes the GMT of activity times for Eastern daylight time', () => {
  const text = 'Tue, 05 Mar 2024 14:30:00 GMT';
  // 14:30 taken as UTC-4 is 18:30 UTC. New York is still at UTC-5 on 5 March and shows 13:30.
  // `Etc/GMT+4` means UTC-4 despite its sign and shows 14:30. Tokyo, at UTC+9, shows 03:30 of the
  // next day.
  const shown = [NEW_YORK, 'Etc/GMT+4', TOKYO].map(zone => {
    setTimeZone(zone);
    return serverGMTRFCToLocalTZAndFormatISO(text);
  });
  expect(shown).toEqual(['2024-03-05 13:30:00', '2024-03-05 14:30:00', '2024-03-06 03:30:00']);
});

describe('against now, in New York', () => {
  beforeEach(() => {
    setTimeZone(NEW_YORK);
    // This is 03:00 UTC on 5 March, so the phone's date and the UTC date differ.
    jest.setSystemTime(new Date('2024-03-04T22:00:00-05:00'));
  });

  test('expires dates by the day that it is in UTC', () => {
    expect(todayInUtcIsoString()).toBe('2024-03-05T00:00:00.000-05:00');
    // 4 March is still today on the phone but over in UTC, so it has expired. A missing date
    // counts as expired too.
    expect(['2024-03-04', '2024-03-05', '', undefined].map(isDateExpired)).toEqual([true, false, true, true]);
    // Today steps in for expired dates unless the second argument is false; an empty list stays
    // empty.
    expect(currentDateIfExpired(['2024-03-01'])).toEqual([todayInUtcIsoString()]);
    expect(currentDateIfExpired(['2024-03-01'], false)).toEqual([]);
    expect(currentDateIfExpired([])).toEqual([]);
  });

  // Only the largest unit is shown, rounded down: 23 hours and 59 minutes give 23h.
  test.each([
    [59, '59m'],
    [23 * 60 + 59, '23h'],
    [24 * 60, '1d'],
  ])('tells how far %i minutes are, before and after', (minutes, text) => {
    const offset = minutes * 60_000;
    expect(formatTimeFromNow(new Date(Date.now() - offset))).toBe(text);
    expect(formatTimeFromNow(new Date(Date.now() + offset))).toBe(text);
  });

  test('counts a day as over within its last hour', () => {
    const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000);
    // With a limit of one day, 23.5 hours are already too many and 22.5 are not.
    expect([25, 23.5, 22.5].map(hours => isDateExceeding(ago(hours), 1))).toEqual([true, true, false]);
    expect(isDateExceeding(undefined, 1)).toBe(false);
  });
});

test('labels lists of dates', () => {
  expect(formatPickupDates([])).toBe('Pickup date');
  expect(formatPickupDates(['2024-03-05'])).toBe('Pickup date: Mar 05');
  expect(formatPickupDates(['2024-03-05', '2024-03-06'])).toBe('Pickup date: Multiple');
  expect(formatDates(['2024-03-05', '2024-03-06'])).toBe('Tue, Mar 05. Wed, Mar 06');
  expect(formatDateDDDMMdd('2024-03-05')).toBe('Tue, Mar 05');
  // The month comes first, so 03.05 is 5 March.
  expect(formatDateDotSeparatedWithTime('2024-03-05T14:05')).toBe('03.05.2024 02:05 PM');
  expect(formatDate({ year: 2024, month: 3, day: 5 })).toBe('2024-03-05');
  expect(formatDateYYYYMMDD(Date.UTC(2024, 2, 5))).toBe('2024-03-05');
});

// Seconds are cut off, not rounded: 3,599 make 59 full minutes. Hours do not turn into days, so
// 90,000 seconds are 25:00.
test.each([
  [59, '0:00'],
  [3_599, '0:59'],
  [3_600, '1:00'],
  [90_000, '25:00'],
])('shows a drive of %i seconds as %s', (seconds, text) =>
  expect(formatSecondsToDuration(seconds)).toBe(text),
);
