import type { JsonPatchOperation } from '@/util/misc/jsonPatch';

/** Sets each of these fields, in their order. */
export const replace = (changes: object): JsonPatchOperation[] =>
  Object.entries(changes).map(([field, value]) => ({ op: 'replace', path: `/${field}`, value }));
