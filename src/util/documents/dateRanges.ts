/*
 * Builds the choices of the date filter for documents. Periods are first described as pairs of
 * year and month, then each becomes an option with a count and a press handler that hands its
 * first and last day to the caller. Periods may overlap, so the counts of the options don't add up
 * to a total.
 */
import { T, t } from '@/i18n/t';
import { formatAsServerDate } from '@/util/date/serverDates';
import type { DocumentDateRange, DocumentsMetadata } from '@/util/domain/document';

/** The first year that has a range of its own. */
export const ORIGIN_YEAR = 2019;
const OLDEST_YEAR = 2012;

export type DateRangeOption = {
  title: string;
  onPress: () => void;
  filesCount: number;
  key: string;
  isSelected: boolean;
};

type Inputs = {
  currentDate: Date;
  updateDateFilterAction: (range: DocumentDateRange) => void;
  selectedDateTitle?: string;
  originYear: number;
  periodDataCounts?: DocumentsMetadata['periodDataCounts'];
};

/** Months run from 0; `end` is its last month. */
type Period = { key: string; title: string; start: [number, number]; end: [number, number] };

/**
 * Puts months on one line so that they compare across years: December 2023 is 24,287 and January
 * 2024 is 24,288.
 */
const monthNumber = ([year, month]: readonly [number, number]) => year * 12 + month;

const periodsUntil = (now: Date, originYear: number): Period[] => {
  const [year, month] = [now.getFullYear(), now.getMonth()];
  // In January the last month is December of the year before.
  const lastMonth: [number, number] = month === 0 ? [year - 1, 11] : [year, month - 1];
  // Only quarters already begun: in May, month 4, the length is 2, which gives Q2 and then Q1.
  const quarters = Array.from({ length: Math.floor(month / 3) + 1 }, (_, index) => index + 1)
    .reverse()
    .map((quarter): Period => ({
      key: `date_range_sorting_options_q${quarter}`,
      title: `Q${quarter} ${year}`,
      start: [year, quarter * 3 - 3],
      end: [year, quarter * 3 - 1],
    }))
    // They are part of "Older".
    .filter(({ title }) => title !== 'Q1 2019' && title !== 'Q2 2019');
  // Runs from last year down to originYear itself: 2024 with 2019 gives 2023 to 2019.
  const years = Array.from({ length: Math.max(0, year - originYear) }, (_, index) => year - 1 - index).map(
    (past): Period => ({
      key: `date_range_sorting_options_y${past}`,
      title: String(past),
      start: [past, 0],
      end: [past, 11],
    }),
  );
  return [
    { key: 'this_month', title: t(T.common.dates.thisMonth), start: [year, month], end: [year, month] },
    { key: 'last_month', title: t(T.common.dates.lastMonth), start: lastMonth, end: lastMonth },
    ...quarters,
    ...years,
  ];
};

/** The periods that documents are grouped by, the newest first, each with the number of its documents. */
export const generateDateRangeSortingOptions = ({
  currentDate,
  updateDateFilterAction,
  selectedDateTitle,
  originYear,
  periodDataCounts = [],
}: Inputs): DateRangeOption[] => {
  const countBetween = (start: [number, number], end: [number, number]) =>
    periodDataCounts.reduce((sum, { year, month, count = 0 }) => {
      // Entries without a year or month can't be placed and are left out. Months of the counts run
      // from 1, so 1 is taken off to match the periods.
      if (!year || !month) return sum;
      const at = monthNumber([year, month - 1]);
      return at >= monthNumber(start) && at <= monthNumber(end) ? sum + count : sum;
    }, 0);
  const optionOf = ({ key, title, start, end }: Period, dateStart = formatAsServerDate(...start, 1)) => ({
    key,
    title,
    filesCount: countBetween(start, end),
    isSelected: title === selectedDateTitle,
    // Day 0 of the month after the end is the end's last day, whatever its length; for December,
    // month 12 rolls over and still gives December 31.
    onPress: () =>
      updateDateFilterAction({ title, dateStart, dateEnd: formatAsServerDate(end[0], end[1] + 1, 0) }),
  });
  const older: Period = {
    key: 'older',
    title: t(T.common.dates.older),
    start: [OLDEST_YEAR, 0],
    end: [originYear, 5],
  };
  // The arrow around optionOf matters: passed directly to map, it would receive the index as
  // dateStart.
  return [
    ...periodsUntil(currentDate, originYear).map(period => optionOf(period)),
    optionOf(older, formatAsServerDate(OLDEST_YEAR, 0, 0)),
  ];
};
