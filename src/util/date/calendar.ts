/*
 * Provides the day and month names from the app's texts, offers them to the date picker's
 * calendar, and writes a picked day as text.
 */
import { T, textsOf } from '@/i18n/t';

export enum TimePeriod {
  AM = 'AM',
  PM = 'PM',
}

/** Sunday first. */
export const dayNames = textsOf(T.common.dates.dayNames);
export const dayNamesShort = textsOf(T.common.dates.dayNamesShort);
export const monthNames = textsOf(T.common.dates.monthNames);
export const monthNamesShort = textsOf(T.common.dates.monthNamesShort);

type CalendarLocale = Record<
  'monthNames' | 'monthNamesShort' | 'dayNames' | 'dayNamesShort',
  readonly string[]
>;

/** The languages that the date picker's calendar can speak. */
const calendarLocales: { defaultLocale: string; locales: Record<string, CalendarLocale> } = {
  defaultLocale: '',
  locales: {},
};

/**
 * Adds the entry before `defaultLocale` names it. A second call writes the same names again and
 * does no harm.
 */
export const setDatePickerCalendarLocale = (): void => {
  calendarLocales.locales.def = { monthNames, monthNamesShort, dayNames, dayNamesShort };
  calendarLocales.defaultLocale = 'def';
};

/**
 * Plain numbers without a time zone, so a picked day cannot shift. Year 2024, month 3 and day 5
 * become 2024-03-05.
 */
type CalendarDay = { year: number; month: number; day: number };

/** A picked day as "YYYY-MM-DD"; months count from 1. */
export const formatDate = ({ year, month, day }: CalendarDay): string =>
  [year, String(month).padStart(2, '0'), String(day).padStart(2, '0')].join('-');
