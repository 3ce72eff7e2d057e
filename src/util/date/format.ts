/*
 * Turns dates into the texts shown on screen. Input mostly passes through readDate, is moved to
 * the phone's clock, to UTC or to neither, and ends in writeDate, which gives the no-information
 * symbol for an unreadable date. A few helpers work on the text alone, and those for lists choose
 * between writing out the days and a general word. Which zone applies is the main difference
 * between formatters that look alike.
 */
import { T, t } from '@/i18n/t';
import { NO_INFORMATION_SYMBOL_LONG } from '@/util/misc/values';
import { type DateInput, type DateTime, now, parseMomentDate, readDate, writeDate } from './dateTime';

/**
 * readDate makes a new moment even from a moment, so the switch to local time doesn't alter the
 * caller's object.
 */
const onPhoneClock = (pattern: string) => (date: DateInput) => writeDate(readDate(date).local(), pattern);
/**
 * No conversion here: a moment in UTC is written with its UTC hours.
 */
const inOwnZone = (pattern: string) => (date: DateTime) => writeDate(date, pattern);

export const formatDateHHMMA = onPhoneClock('h:mm a');
export const formatDateHHmm = onPhoneClock('HH:mm');
export const formatDateMMMDDYYYY = onPhoneClock('MMM DD, YYYY');
export const formatDateDotSeparated = onPhoneClock('MM.DD.YYYY');
export const formatDateDotSeparatedWithTime = onPhoneClock('MM.DD.YYYY hh:mm A');
/** "June 9, 2026 8:30 PM" */
export const formatDateLLL = onPhoneClock('LLL');
export const formatDateMMMdd = onPhoneClock('MMM DD');
export const formatDateMMMD = onPhoneClock('MMM D');
export const formatDateTimeMMMDDhhmma = onPhoneClock('MMM DD, hh:mm A');
export const formatEpochMsToTimeDate: (milliseconds: number) => string = onPhoneClock('h:mm a, MMM DD');
export const formatDateToMMDD: (date: Date) => string = onPhoneClock('MM/DD');
export const formatDateToMMMDD: (date: Date) => string = formatDateMMMdd;

export const formatTime = inOwnZone('h:mm A');
export const formatMomentYYYYMMDD = inOwnZone('YYYY-MM-DD');
/**
 * A moment that is in UTC keeps its UTC day here, unlike with the formatters on the phone's clock.
 */
export const formatDateDDDMMdd = (date: DateInput) => writeDate(readDate(date), 'ddd, MMM DD');

/**
 * The day is the one in UTC: 8 PM on March 5 at five hours behind UTC gives 03/06.
 */
export const formatDateMMDDYYYY = (date: DateInput) => writeDate(readDate(date).utc(), 'MM/DD/YYYY');

export const formatDateYYYYMMDDTHHmm = (text: string) => {
  const date = readDate(text);
  // A text marked GMT keeps the hour it states, on whatever phone; others are written in phone
  // time. The result carries no zone mark, so the two can't be told apart afterwards.
  return writeDate(text.includes('GMT') ? date.utc() : date.local(), 'YYYY-MM-DDTHH:mm');
};

/** "Today at 02:30 pm", "Yesterday at 09:05 am", else the day. */
export const displayDate = (date: DateInput): string => {
  const shown = readDate(date).local();
  const at = `${t(T.common.at)} ${writeDate(shown, 'hh:mm a')}`;
  if (shown.isSame(now(), 'day')) return `${t(T.common.dates.today)} ${at}`;
  // Calendar days count, not 24 hours: 23:50 seen at 00:10 is already yesterday. subtract changes
  // its moment, hence a fresh now().
  if (shown.isSame(now().subtract(1, 'day'), 'day')) return `${t(T.common.dates.yesterday)} ${at}`;
  return writeDate(shown, 'ddd, MMM DD');
};

/** "Tue, 05 Mar 2024" as "Mar 05". */
export const formatDateStringToMMMDD = (text: string): string => {
  // Only the words are reordered, with no date parsed, so no zone can shift the day.
  const [, day, month] = text.split(' ');
  return day && month ? `${month} ${day}` : '';
};

/** "Tue, 05 Mar 2024" as "Tue, Mar 5". */
export const simplifyDateString = (text: string): string => {
  // The comma stays attached to the weekday, and Number drops the leading zero of the day.
  const [weekday, day, month] = text.split(' ');
  return day && month ? `${weekday} ${month} ${Number(day)}` : NO_INFORMATION_SYMBOL_LONG;
};

export const convert12HoursFormatTo24HoursFormat = (text: string, pattern = 'HH:mm'): string | undefined =>
  parseMomentDate(text, 'h:mm A')?.format(pattern);

export const convert24HoursFormatTo12HoursFormat = (text: string): string | undefined =>
  parseMomentDate(text, 'HH:mm')?.format('h:mm A');

/**
 * Up to three dates are written out; from the fourth on, one word replaces them.
 */
const formatSeveral = (dates: readonly DateInput[], separator: string): string =>
  dates.length > 3 ? t(T.general.multiple) : dates.map(formatDateDDDMMdd).join(separator);

export const formatDates = (dates: readonly DateInput[], blankWhenEmpty = false): string => {
  if (dates.length === 0) return blankWhenEmpty ? '' : t(T.common.any);
  return formatSeveral(dates, '. ');
};

export const formatDatesForSearchCriteriaSummary = (dates: readonly DateInput[]): string =>
  dates.length === 0 ? t(T.common.any) : formatSeveral(dates, '; ');

export const formatPickupDates = (dates?: readonly DateInput[] | null): string => {
  const label = t(T.loadSearch.header.pickupDate);
  // Missing, null and empty lists all leave first undefined and give the bare label. Unlike
  // formatSeveral, two dates are already "multiple".
  const [first, ...others] = dates ?? [];
  if (first === undefined) return label;
  return `${label}: ${others.length > 0 ? t(T.general.multiple) : formatDateMMMdd(first)}`;
};
