/*
 * Turns a query string into nested records, creating each level when a key first needs it; a
 * repeated key becomes a list.
 */
import type { Fields } from './fields';
import { isRecord } from './fields';

/** Reads "a=1&list[]=x&list[]=y&request[origin][city]=Dallas" into records and lists. */
export const parseQuery = (search: string): Fields => {
  const result: Fields = {};
  for (const [key, value] of new URLSearchParams(search)) {
    // "request[origin][city]" becomes request, origin, city; "list[]" ends in an empty part, which
    // makes even a single value a list.
    const [name = '', ...path] = key.replace(/\]/g, '').split('[');
    let owner = result;
    let last = name;
    for (const part of path.filter(Boolean)) {
      const inner = owner[last];
      owner = isRecord(inner) ? inner : ((owner[last] = {}) as Fields);
      last = part;
    }
    const old = owner[last];
    if (path.at(-1) === '' || old !== undefined) {
      owner[last] = [...(Array.isArray(old) ? old : old === undefined ? [] : [old]), value];
    } else owner[last] = value;
  }
  return result;
};
