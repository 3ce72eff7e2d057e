import moment from 'moment';
import { type DateInput, now, readDate, unitsFromNow, writeDate } from './dateTime';

/** Near dates are told as "Today at 2:30 PM", others as "Tue, Mar 05". */
export const formatDateYYYYMMDDFromNow = (date?: DateInput | null): string | undefined => {
  if (date === undefined || date === null) return undefined;
  const shown = readDate(date).local();
  return shown.isValid() && unitsFromNow(shown, 'hours') <= 36
    ? shown.calendar()
    : writeDate(shown, 'ddd, MMM DD');
};

/** "45m", "5h", "3d": how far away a date is, before or after now. */
export const formatTimeFromNow = <Input extends DateInput | null | undefined>(date: Input) => {
  if (date === undefined) return undefined;
  const then = date === null ? undefined : readDate(date);
  if (!then?.isValid()) return '';
  const hours = unitsFromNow(then, 'hours');
  if (hours < 1) return `${unitsFromNow(then, 'minutes')}m`;
  return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d`;
};

export const formatTimeFromNowInYears = (date: DateInput): number => unitsFromNow(readDate(date), 'years');

export const getTodayDateYYYYMMDD = (): string => now().format('YYYY-MM-DD');

export const momentDashYYYYMMdd = getTodayDateYYYYMMDD;

export const isToday = (date: DateInput): boolean => readDate(date).isSame(now(), 'day');

export const compareDates = (a: Date, b: Date): boolean => moment(a).isSame(b, 'day');

/** True once the date plus the days is reached, the last hour before it included. */
export const isDateExceeding = (date: DateInput | null | undefined, days: number): boolean =>
  date !== undefined && date !== null && now().diff(readDate(date).utc().add(days, 'days'), 'hours') >= 0;

/** Midnight, on the phone's clock, of the day that it is in UTC. */
const startOfTodayInUtc = () => moment(now().utc().format('YYYY-MM-DD'));

export const todayInUtcIsoString = (): string => startOfTodayInUtc().toISOString(true);

export const isDateExpired = (date?: DateInput | null): boolean =>
  !date || readDate(date).isBefore(startOfTodayInUtc());

export const currentDateIfExpired = (dates: readonly string[], fallBackToToday = true): string[] => {
  const today = startOfTodayInUtc();
  const current = dates.filter(date => readDate(date).isSameOrAfter(today));
  return dates.length > 0 && current.length === 0 && fallBackToToday ? [todayInUtcIsoString()] : current;
};

export const isTodayOrAfter = (date: DateInput): boolean => readDate(date).diff(now(), 'days') >= 0;

export const filterPastDates = <Input extends DateInput>(dates: readonly Input[]): Input[] =>
  dates.filter(isTodayOrAfter);

/** Keeps the first date of each calendar day. */
export const uniqDates = <Input extends DateInput>(dates: readonly Input[]): Input[] => {
  const days = new Set<string>();
  return dates.filter(date => {
    const day = readDate(date).local().format('YYYY-MM-DD');
    return !days.has(day) && days.add(day);
  });
};

export const formatDateWithDecrementMinutes = (minutes?: number): string | undefined =>
  minutes === undefined ? undefined : now().subtract(minutes, 'minutes').toISOString();
