/**
 * Gathers small helpers for values that may be missing: checks, fallbacks for display, lookups,
 * and a throttle for presses, whose returned function remembers its last run. Several take a
 * function or a suffix first and return a function of the value, ready to be passed to `map`. They
 * differ in what counts as missing: some mean only null and undefined, others every falsy value,
 * so zero and the empty text fare differently.
 */
export const NO_INFORMATION_SYMBOL = '-';
export const NO_INFORMATION_SYMBOL_LONG = '—';
export const NEGATIVE_SYMBOL = '-';

type Missing = null | undefined;

export const voidFunction = () => {};

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isPresent = (value: unknown) => value !== null;

/** The same JSON value without the members and entries that are `null`. With `keepsPlaces` its own lists keep theirs. */
export const withoutNulls = (value: unknown, keepsPlaces = false): unknown => {
  // Only the list itself keeps its places; its entries are cleaned as usual. [null, { a: null }]
  // becomes [null, {}] with the flag and [{}] without it.
  if (Array.isArray(value))
    return (keepsPlaces ? value : value.filter(isPresent)).map(entry => withoutNulls(entry));
  if (!isRecord(value)) return value;
  const present = Object.entries(value).filter(([, member]) => isPresent(member));
  // The flag reaches only lists that are direct members: { a: [null], b: { c: [null] } } becomes {
  // a: [null], b: { c: [] } }.
  return Object.fromEntries(
    present.map(([name, member]) => [name, withoutNulls(member, keepsPlaces && Array.isArray(member))]),
  );
};

/** Runs the first press at once and drops the ones that follow too soon. */
export const throttledOnPress = <Args extends unknown[]>(
  handler?: (...args: Args) => void,
  interval = 800,
): ((...args: Args) => void) => {
  // Lets the first press through whatever the clock reads; starting from 0 would drop a press
  // within the first 800 ms of the page.
  let lastRun = -Infinity;
  return (...args) => {
    const now = performance.now();
    if (now - lastRun < interval) return;
    // Set only for a press that runs, so dropped ones do not prolong the wait, and set before the
    // handler, so a run that throws counts too.
    lastRun = now;
    handler?.(...args);
  };
};

export const getInitials = (
  person?: { firstName?: string | null; lastName?: string | null } | null,
): string => [person?.firstName, person?.lastName].map(name => name?.trim().charAt(0) ?? '').join('');

export const hasRoles = (userRoles: readonly string[] | Missing, wanted: readonly string[]): boolean =>
  !!userRoles?.some(role => wanted.includes(role));

/**
 * Only undefined is held back; null still reaches the function.
 */
export const doIfValue =
  <Value, Result>(fn: (value: Value) => Result) =>
  (value: Value | undefined): Result | undefined =>
    value === undefined ? undefined : fn(value);

export const dashIfUndefined = <Value>(value: Value | Missing): Value | string =>
  value ?? NO_INFORMATION_SYMBOL;

export const dashIfReturnsUndefined =
  <Value, Result>(fn: (value: Value) => Result | Missing) =>
  (value: Value): Result | string =>
    dashIfUndefined(fn(value));

export const valueOrEmptyString = <Value>(value: Value | Missing): Value | string => value ?? '';

export const addSuffix =
  (suffix: string) =>
  (value: string | number | boolean | Missing): string | undefined =>
    value ? `${value}${suffix}` : undefined;

/** An empty text, zero and nothing at all mean the same to the user. */
export const areOptionalValuesSemanticallyEqual = <Value>(a: Value | Missing, b: Value | Missing): boolean =>
  a === b || (!a && !b);

export const getEnumKey =
  <Value>(table: Readonly<Record<string, Value>>) =>
  (value: unknown): string | undefined =>
    Object.keys(table).find(key => table[key] === value);

/**
 * Gives the first truthy result, not the item it came from; a result of 0 or an empty text is
 * passed over.
 */
export const findMatch = <Item, Result>(
  collection: Iterable<Item>,
  fn: (item: Item) => Result,
): Result | undefined => {
  for (const item of collection) {
    const result = fn(item);
    if (result) return result;
  }
  return undefined;
};
