/** One change of a top-level field, as the service takes it in PATCH requests. */
export type JsonPatchOperation = { op: 'replace' | 'remove'; path: string; value?: unknown };

/** Asks a list for its counts instead of its entries. */
export const METADATA_ONLY = { fields: 'metadata' } as const;

/** What turns the stored record into the edited one; records and lists inside count as changed unless identical. */
export const createPatch = <Stored extends object>(
  stored: Stored,
  edited: Partial<Stored>,
): JsonPatchOperation[] =>
  (Object.keys(edited) as (keyof Stored & string)[])
    .filter(field => edited[field] !== stored[field])
    .map(field => {
      const value = edited[field];
      const path = `/${field}`;
      return value === undefined
        ? { op: 'remove', path }
        : { op: value === null ? 'remove' : 'replace', path, value };
    });
