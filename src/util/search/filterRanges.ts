/** One row of a range table; without a maximum it is open upwards. */
export type FilterRange = { min: number; max?: number };

/** The rows that a filter offers. Screens show them as texts, and the user always holds a run of neighbours. */
const createRangeTable = (rows: readonly FilterRange[], unit = 1) => {
  // Judged by the last row alone, so an open row has to come last.
  const isOpenUpwards = rows.at(-1)?.max === undefined;

  // Both bounds must match exactly; a range that spans several rows is not found and gives -1.
  const indexOf = (range?: FilterRange, table = rows): number =>
    range ? table.findIndex(({ min, max }) => min === range.min && max === range.max) : -1;

  const toText = ({ min, max }: FilterRange): string =>
    max === undefined ? `${min / unit}+` : `${min / unit}-${max / unit}`;

  const fromText = (text: string): FilterRange => {
    // With a unit of 60, "5-10" becomes 300 to 600. For "60+" the number is read up to the plus
    // sign, which gives a minimum of 3600 and no maximum.
    const [min = 0, max] = text.split('-').map(part => parseFloat(part) * unit);
    return text.endsWith('+') ? { min } : { min, max };
  };

  const textsWithin = (min?: number, max?: number): string[] => {
    // A missing maximum means "and above", which makes sense only in a table whose last row is
    // open.
    if (min === undefined || (max === undefined && !isOpenUpwards)) return [];
    // Only rows that lie wholly inside are kept: 300 to 1800 seconds gives "5-10" and "10-30". The
    // 0–0 of a filter without a range matches no row.
    return rows.filter(row => row.min >= min && (row.max ?? Infinity) <= (max ?? Infinity)).map(toText);
  };

  // Keeps the selection in one unbroken run. With rows 1 to 3 held, tapping 5 also takes in 4.
  // With rows 0 to 4 held, tapping 1 leaves 2 to 4. On a tie the lower side stays, and tapping the
  // only row held leaves nothing.
  const change = (
    tapped: FilterRange,
    selection: readonly FilterRange[],
    setSelection: (selection: FilterRange[]) => void,
  ): void => {
    // A range that is not a row of this table changes nothing.
    const row = indexOf(tapped);
    if (row < 0) return;
    const first = indexOf(selection[0]);
    const last = indexOf(selection.at(-1));
    if (first < 0) setSelection([tapped]);
    else if (row < first) setSelection(rows.slice(row, last + 1));
    else if (row > last) setSelection(rows.slice(first, row + 1));
    // Giving up a row in the middle keeps the longer side.
    else if (last - row > row - first) setSelection(rows.slice(row + 1, last + 1));
    else setSelection(rows.slice(first, row));
  };

  return {
    indexOf,
    toText,
    toTexts: (ranges: readonly FilterRange[]) => ranges.map(toText),
    fromText,
    fromTexts: (texts: readonly string[]) => texts.map(fromText),
    textsWithin,
    change,
  };
};

/**
 * Each row starts where the one before ends, so a run of rows can be stored as a single minimum
 * and maximum.
 */
export const CreditRatingRanges: readonly FilterRange[] = [
  { min: 0, max: 25 },
  { min: 25, max: 50 },
  { min: 50, max: 75 },
  { min: 75, max: 90 },
  { min: 90, max: 100 },
];

export const CreditRatingDaysToPayRanges: readonly FilterRange[] = [
  { min: 0, max: 25 },
  { min: 25, max: 35 },
  { min: 35, max: 45 },
  { min: 45, max: 55 },
  { min: 55, max: 65 },
  { min: 65 },
];

/** Seconds, shown as minutes. */
export const PostedAgeRanges: readonly FilterRange[] = [
  { min: 0, max: 300 },
  { min: 300, max: 600 },
  { min: 600, max: 1_800 },
  { min: 1_800, max: 3_600 },
  { min: 3_600 },
];

/**
 * The functions close over their own table and don't use `this`, so they can be taken out and
 * passed around under these names.
 */
export const {
  indexOf: indexOfRatingRange,
  toText: creditRatingRangeToString,
  toTexts: creditRatingRangesToStrings,
  fromText: creditRatingFromString,
  fromTexts: creditRatingRangesFromStrings,
  textsWithin: creditRatingStringValuesFromMinMax,
  change: handleRangeChange,
} = createRangeTable(CreditRatingRanges);

export const {
  indexOf: indexOfDaysToPayRange,
  toText: creditRatingDaysToPayRangeToString,
  toTexts: creditRatingDaysToPayRangesToStrings,
  fromText: creditRatingDaysToPayRangeFromString,
  fromTexts: creditRatingDaysToPayRangesFromStrings,
  textsWithin: creditRatingDaysToPayStringValuesFromMinMax,
  change: handleDaysToPayRangeChange,
} = createRangeTable(CreditRatingDaysToPayRanges);

/**
 * Bounds are kept in seconds, and 60 turns them into minutes for the texts and back.
 */
export const {
  indexOf: indexOfPostedAgeRange,
  toText: postedAgeToPayRangeToString,
  toTexts: postedAgeToPayRangeToStrings,
  fromText: postedAgeFromString,
  fromTexts: postedAgeRangesFromStrings,
  textsWithin: postedAgeStringValuesFromMinMax,
  change: handlePostedAgeChange,
} = createRangeTable(PostedAgeRanges, 60);

// A filter that is on while no range is chosen yet: the screens show it, no search is sent with it.
export const CREDIT_RATING_ANY = { minTransCreditRating: 0, maxTransCreditRating: 0 };
export const CREDIT_RATING_DAYS_TO_PAY_ANY = { minTransCreditDaysToPay: 0, maxTransCreditDaysToPay: 0 };
export const POSTED_AGE_MINUTES = { minAge: 0, maxAge: 0 };

/**
 * Both must be exactly 0. No row of the tables is that narrow, so a real choice such as 0 to 25 is
 * never mistaken for it, and undefined bounds don't count either.
 */
const isAnyRange = (min?: number, max?: number): boolean => min === 0 && max === 0;

export const isCreditRatingAny = isAnyRange;
export const isCreditRatingDaysToPayAny = isAnyRange;
export const isPostedDateAny = isAnyRange;
