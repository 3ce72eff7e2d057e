/*
 * Narrows values of unknown type to typed ones, giving undefined for what does not fit instead of
 * throwing. Small parsers handle single values, and createArrayParser and createObjectParser build
 * larger ones from a parser passed to them.
 */
import { isNumber } from '@/util/number/input';

/** Gives the typed value, or nothing when the input does not fit. */
type Parser<Value> = (value: unknown) => Value | undefined;

type EnumTable<Value> = Readonly<Record<string, Value>>;

export const parseString: Parser<string> = value => (typeof value === 'string' ? value : undefined);

/**
 * False is a valid result, so callers must compare with undefined and not test for truth.
 */
export const parseBoolean: Parser<boolean> = value => {
  if (value === true || value === 'true') return true;
  return value === false || value === 'false' ? false : undefined;
};

export const parseNumber = (
  value: unknown,
  { min = -Infinity, max = Infinity }: { min?: number; max?: number } = {},
): number | undefined => {
  // The type is checked first because Number(null) would give 0. A readable number outside the
  // bounds is moved to the nearest one, not refused: "150" with a maximum of 100 gives 100.
  const isReadable = (typeof value === 'number' || typeof value === 'string') && isNumber(value);
  return isReadable ? Math.max(min, Math.min(max, Number(value))) : undefined;
};

export const parseValueIncludedIn = <Value>(value: unknown, list: readonly Value[]): Value | undefined =>
  list.find(item => item === value);

/**
 * Matches the table's values, not its keys, and by strict equality: { Call: 'call' } knows "call"
 * but not "Call".
 */
export const parseValueFrom = <Value>(value: unknown, table: EnumTable<Value>): Value | undefined =>
  parseValueIncludedIn(value, Object.values(table));

/** Drops what the table does not know. */
export const parseArrayOfValuesFrom = <Value>(
  value: unknown,
  table: EnumTable<Value>,
): Value[] | undefined =>
  Array.isArray(value)
    ? value.filter((item): item is Value => parseValueFrom(item, table) !== undefined)
    : undefined;

/** One element that does not fit spoils the list. */
export const createArrayParser =
  <Value>(parseElement: Parser<Value>): Parser<Value[]> =>
  value => {
    if (!Array.isArray(value)) return undefined;
    // Failed elements are removed, so a shorter result shows that at least one did not fit. An
    // empty array stays equal in length and is accepted.
    const parsed = value.map(parseElement).filter(item => item !== undefined);
    return parsed.length === value.length ? parsed : undefined;
  };

export const parseStringArray = createArrayParser(parseString);

/**
 * The tag check refuses null, arrays and dates, which typeof would also call objects.
 */
export const createObjectParser =
  <Value>(parseRecord: (record: Readonly<Record<string, unknown>>) => Value | undefined): Parser<Value> =>
  value =>
    Object.prototype.toString.call(value) === '[object Object]'
      ? parseRecord(value as Record<string, unknown>)
      : undefined;

/**
 * Null values stay; only undefined ones are removed.
 */
export const pickDefinedProperties = <Fields extends object>(record: Fields): Partial<Fields> =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as Partial<Fields>;
