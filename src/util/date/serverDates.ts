import moment from 'moment';
import {
  type DateInput,
  type DateTime,
  parseMomentDate,
  readDate,
  SERVER_DATE_PATTERN,
  writeDate,
} from './dateTime';

/** The calendar date that the service means: its own days are days in UTC. */
const calendarDate = (date: DateInput): DateTime => {
  const isDayOnly = typeof date === 'string' && !date.includes(':');
  const read = readDate(date);
  return isDayOnly ? read : read.utc();
};

export const formatDateYYYYMMDD = (date: DateInput): string => writeDate(calendarDate(date), 'YYYY-MM-DD');

export const serverRFCDateToYYYYMMDD = (text: string): string => formatDateYYYYMMDD(text);

export const serverRFCDateToYYYYMMDDAndSortChronologically = (texts: readonly string[]): string[] =>
  texts.map(serverRFCDateToYYYYMMDD).sort();

/** Midnight, on the phone's clock, of the calendar date that the service means. */
export const parseAPIDateWithoutTime = (text: string): Date => {
  const date = calendarDate(text);
  return new Date(date.year(), date.month(), date.date());
};

/** Some of the service's times are local to the place they speak of, although they say GMT. */
export const serverGMTRFCToUserLocalTZ = (text: string): DateTime => readDate(text.replace('GMT', ''));

/** The service writes Eastern daylight time and calls it GMT here. */
export const serverGMTRFCToLocalTZAndFormatISO = (text: string): string =>
  writeDate(readDate(text.replace('GMT', 'EDT')).local(), 'YYYY-MM-DD HH:mm:ss');

export const isTimePresentInDate = (text?: string | null): boolean =>
  !!text && /\d{1,2}:\d{2}:\d{2}/.test(text);

export const extractTimeFromDateTimeIfPresent = (text: string): string | undefined =>
  isTimePresentInDate(text) ? parseMomentDate(text, SERVER_DATE_PATTERN)?.format('HH:mm') : undefined;

/** Midnight stands for "no time given". */
export const stripTimeIfMidnight = <Text extends string | undefined>(text: Text): Text | string => {
  if (text === undefined || !isTimePresentInDate(text)) return text;
  const date = parseMomentDate(text, SERVER_DATE_PATTERN);
  return date && date.hour() === 0 && date.minute() === 0 ? date.format('ddd, DD MMM YYYY') : text;
};

export const convertISOToRFCAndStripTimeIfMidnight = (text: string): string => {
  const date = parseMomentDate(text, 'YYYY-MM-DDTHH:mm');
  return date ? stripTimeIfMidnight(date.format(`${SERVER_DATE_PATTERN}:[00 GMT]`)) : text;
};

/** The form in which the service takes date ranges: no leading zeros; day 0 is the last of the month before. */
export const formatAsServerDate = (year: number, monthIndex: number, day: number): string =>
  formatDateToYMD(new Date(year, monthIndex, day));

export const formatDateToYMD = (date: Date): string => moment(date).format('YYYY-M-D');

/** Joins picked days and one time of day into the form of a truck post. */
export const convertDateAndTimeListToDateTimeIsoFormat = (dates: readonly string[], time: string): string[] =>
  dates.flatMap(
    date =>
      parseMomentDate(`${date} ${time}`, ['YYYY-MM-DD HH:mm', 'YYYY-MM-DD'])?.format('YYYY-MM-DDTHH:mm') ??
      [],
  );
