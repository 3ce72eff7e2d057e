/*
 * Checks the date filter's options, the names given to exported files, the type found for a picked
 * file and the size limit for sending. Dates are fixed through currentDate, so the results don't
 * depend on the day of the run.
 */
import { generateDateRangeSortingOptions, ORIGIN_YEAR } from './dateRanges';
import { doDocumentsExceedSizeLimitForSending, exportedName, typeOfPickedFile } from './records';

/**
 * Noon without a zone is local time, so the day is the same wherever the tests run.
 */
const periods = (now: string) => {
  const ranges: string[] = [];
  const options = generateDateRangeSortingOptions({
    currentDate: new Date(`${now}T12:00:00`),
    updateDateFilterAction: ({ title, dateStart, dateEnd }) =>
      ranges.push(`${title}: ${dateStart}/${dateEnd}`),
    originYear: ORIGIN_YEAR,
    periodDataCounts: [
      { year: 2024, month: 4, count: 2 },
      { year: 2019, month: 3, count: 5 },
      { year: 2019, month: 7, count: 1 },
    ],
  });
  // Pressing the options in order fills ranges in that same order.
  options.forEach(({ onPress }) => onPress());
  return { ranges, counts: Object.fromEntries(options.map(({ title, filesCount }) => [title, filesCount])) };
};

test('documents are grouped by whole months, quarters and years', () => {
  const { ranges, counts } = periods('2024-05-15');
  expect(ranges.slice(0, 5)).toEqual([
    'This month: 2024-5-1/2024-5-31',
    'Last month: 2024-4-1/2024-4-30',
    'Q2 2024: 2024-4-1/2024-6-30',
    'Q1 2024: 2024-1-1/2024-3-31',
    '2023: 2023-1-1/2023-12-31',
  ]);
  expect(ranges.at(-1)).toBe('Older: 2011-12-31/2019-6-30');
  // March 2019 counts both in its year and in Older, which ends with June; July counts in the year
  // alone, hence 6 and 5.
  expect(counts).toMatchObject({ 'Last month': 2, 'Q2 2024': 2, '2019': 6, Older: 5, '2021': 0 });
  expect(periods('2025-01-10').ranges[1]).toBe('Last month: 2024-12-1/2024-12-31');
});

// The limit is in bytes: "é" takes two, so 230 bytes hold 115 of them.
test.each([
  ['Rate Con #12', 'rate_con_12.pdf'],
  ['BOLsigned2nd', 'bolsigned_2_nd.pdf'],
  ['../León/etc', 'león_etc.pdf'],
  ['***', 'document.pdf'],
  ['é'.repeat(200), `${'é'.repeat(115)}.pdf`],
])('%p leaves the app as %p', (displayName, name) => {
  expect(exportedName({ displayName, extension: 'pdf' })).toBe(name);
});

// A known ending wins over the reported type, as with the csv; "final" is not one, so there the
// reported type decides.
test.each([
  ['scan.PDF', '', 'PDF', 'application/pdf'],
  ['Load report v2.final', 'application/pdf', 'pdf', 'application/pdf'],
  ['photo', 'image/jpeg', 'jpg', 'image/jpeg'],
  ['miles.csv', 'application/vnd.ms-excel', 'csv', 'text/csv'],
  ['thing', 'application/octet-stream', '', ''],
])('%p of type %p is a .%s', (name, contentType, extension, type) => {
  expect(typeOfPickedFile(name, contentType)).toEqual({ extension, type });
});

test('25 MB can be sent, and not a byte more', () => {
  // A document without a size counts as 0 bytes.
  const sized = (fileSize?: number) => ({ fileSize }) as never;
  expect(doDocumentsExceedSizeLimitForSending([sized(25_000_000), sized()])).toBe(false);
  expect(doDocumentsExceedSizeLimitForSending([sized(25_000_000), sized(1)])).toBe(true);
});
