import moment, { type Moment } from 'moment';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';

/** A point in time with the zone in which it is shown: the phone's, or UTC. */
export type DateTime = Moment;
export type DateInput = string | number | Date | DateTime;

/** The service's form up to the minutes; what follows is left unread. */
export const SERVER_DATE_PATTERN = 'ddd, DD MMM YYYY HH:mm';

const PHONE_TIME_PATTERNS = ['DD MMM YYYY HH:mm:ss', 'DD MMM YYYY', 'YYYY-M-D'];

/** Reads the forms the service sends; a text without a zone is the phone's own time. */
export const readDate = (date: DateInput): DateTime => {
  if (typeof date !== 'string') return moment(date);
  const iso = moment(date, moment.ISO_8601);
  if (iso.isValid()) return iso;
  // The day says enough: a wrong name of the weekday would spoil the whole text.
  const text = date.trim().replace(/^[a-z]{3}, */i, '');
  const rfc = moment(text, moment.RFC_2822);
  return rfc.isValid() ? rfc : moment(text, PHONE_TIME_PATTERNS, true);
};

export const writeDate = (date: DateTime, pattern: string): string =>
  date.isValid() ? date.format(pattern) : NO_INFORMATION_SYMBOL;

/** The whole units between a date and now, whichever comes first. */
export const unitsFromNow = (date: DateTime, unit: 'minutes' | 'hours' | 'days' | 'years'): number =>
  Math.abs(moment().diff(date, unit));

export const now = (): DateTime => moment();

export const validOrUndefinedMoment = (date: DateTime): DateTime | undefined =>
  date.isValid() ? date : undefined;

export const parseMomentDate = (
  text: string,
  pattern: string | string[],
  strict = false,
): DateTime | undefined => validOrUndefinedMoment(moment(text, pattern, strict));
