/** A path with its inserted ids encoded: some come from links and notifications. */
export const path = (parts: TemplateStringsArray, ...ids: readonly (string | number)[]): string =>
  String.raw({ raw: parts }, ...ids.map(encodeURIComponent));
