import { formatDate, monthNames } from '@/util/date/calendar';
import { now } from '@/util/date/dateTime';
import { formatMomentYYYYMMDD } from '@/util/date/format';

const MONTHS_AHEAD = 2;

export type Month = {
  /** "March 2024". */
  title: string;
  /** Days as "YYYY-MM-DD", each week from Sunday; nothing where the month has no day. */
  weeks: (string | undefined)[][];
};

const monthOf = (year: number, month: number): Month => {
  const blanks = new Date(year, month, 1).getDay();
  const length = new Date(year, month + 1, 0).getDate();
  const dayAt = (place: number) => {
    const day = place - blanks + 1;
    return day < 1 || day > length ? undefined : formatDate({ year, month: month + 1, day });
  };
  return {
    title: `${monthNames[month]} ${year}`,
    weeks: Array.from({ length: Math.ceil((blanks + length) / 7) }, (_week, week) =>
      Array.from({ length: 7 }, (_day, day) => dayAt(week * 7 + day)),
    ),
  };
};

/** The months to choose from, and the first and last day that can be chosen. */
export const calendarFromToday = () => {
  const today = now();
  const months = Array.from({ length: MONTHS_AHEAD + 1 }, (_, ahead) => {
    const first = today.clone().startOf('month').add(ahead, 'months');
    return monthOf(first.year(), first.month());
  });
  return {
    months,
    firstDay: formatMomentYYYYMMDD(today),
    // The same day two months on, or the last one of a shorter month.
    lastDay: formatMomentYYYYMMDD(today.clone().add(MONTHS_AHEAD, 'months')),
  };
};
