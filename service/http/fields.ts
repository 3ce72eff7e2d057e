/*
 * Reads members out of unchecked records and turns a wrong type into a 400 that names the member.
 * The optional readers give `undefined` for a missing or null member, and the strict ones build on
 * them and refuse it. Further down, records are merged with a patch or cut to the members a caller
 * asked for; both build new records and leave their input as it was.
 */
import { badRequest } from './errors';

/** A received record whose members nobody has checked yet. */
export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const optionalText = (fields: Fields, name: string): string | undefined => {
  const value = fields[name];
  if (value == null) return undefined;
  if (typeof value !== 'string') throw badRequest(`"${name}" must be a text.`);
  return value;
};

export const text = (fields: Fields, name: string): string => {
  // A text of nothing but spaces counts as missing.
  const value = optionalText(fields, name)?.trim();
  if (!value) throw badRequest(`"${name}" is required.`);
  return value;
};

/** Queries and forms bring numbers as texts. */
export const optionalNumber = (fields: Fields, name: string): number | undefined => {
  const value = fields[name];
  if (value == null || value === '') return undefined;
  // `Number(true)` would be 1, so booleans are turned away explicitly.
  const number = typeof value === 'boolean' ? NaN : Number(value);
  if (!Number.isFinite(number)) throw badRequest(`"${name}" must be a number.`);
  return number;
};

export const number = (fields: Fields, name: string): number => {
  const value = optionalNumber(fields, name);
  // Compared with `undefined`, so that 0 passes as a given number.
  if (value === undefined) throw badRequest(`"${name}" is required.`);
  return value;
};

export const flag = (fields: Fields, name: string): boolean | undefined => {
  const value = fields[name];
  if (value == null) return undefined;
  if (value === true || value === 'true') return true;
  if (value === false || value === 'false') return false;
  throw badRequest(`"${name}" must be true or false.`);
};

export const record = (fields: Fields, name: string): Fields => {
  const value = fields[name];
  if (!isRecord(value)) throw badRequest(`"${name}" must be a record.`);
  return value;
};

/** A list, one value, or texts joined with commas. */
export const texts = (fields: Fields, name: string): string[] => {
  const value = fields[name];
  if (value == null) return [];
  const list = Array.isArray(value) ? value : typeof value === 'string' ? value.split(',') : undefined;
  // For a value that is neither list nor text, `list` is undefined and the negation sends it into
  // the refusal as well.
  if (!list?.every(entry => typeof entry === 'string'))
    throw badRequest(`"${name}" must be a list of texts.`);
  return list.map(entry => entry.trim()).filter(Boolean);
};

/** The members that a merge patch (RFC 7386) leaves: null removes one, records are merged. */
export const mergePatched = (target: Fields, patch: Fields): Fields => {
  const result = { ...target };
  for (const [name, value] of Object.entries(patch)) {
    // With {a: {b: 1, c: 2}} and the patch {a: {b: null, d: 3}} the result is {a: {c: 2, d: 3}}.
    // If the old value is no record, the patch is merged into an empty one, which still drops its
    // nulls.
    const old = result[name];
    if (value === null) delete result[name];
    else result[name] = isRecord(value) ? mergePatched(isRecord(old) ? old : {}, value) : value;
  }
  return result;
};

/**
 * A name that maps to `undefined` is kept whole; one with an inner map is cut down further.
 */
type Selection = Map<string, Selection | undefined>;

const parseSelection = (source: string): Selection => {
  // Shared by all levels of the recursion: an inner level stops on its closing brace, and the
  // outer loop's `at++` steps over it.
  let at = 0;
  const level = (): Selection => {
    const names: Selection = new Map();
    let name = '';
    for (; at < source.length && source[at] !== '}'; at++) {
      if (source[at] === '{') {
        at++;
        names.set(name.trim(), level());
        name = '';
      } else if (source[at] === ',') {
        if (name.trim()) names.set(name.trim(), undefined);
        name = '';
      } else name += source[at];
    }
    if (name.trim()) names.set(name.trim(), undefined);
    return names;
  };
  return level();
};

const pick = (value: unknown, selection: Selection | undefined): unknown => {
  if (!selection) return value;
  // A selection applies to each entry of a list, so "stops{city}" needs no sign that `stops` is a
  // list.
  if (Array.isArray(value)) return value.map(entry => pick(entry, selection));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    [...selection].flatMap(([name, inner]) => (name in value ? [[name, pick(value[name], inner)]] : [])),
  );
};

/** What a "fields" text such as "id,mq{truckTracking{hash}}" leaves of a record. */
export const selectFields = (value: unknown, fields: string | undefined): unknown =>
  !fields || fields === 'all' ? value : pick(value, parseSelection(fields));
