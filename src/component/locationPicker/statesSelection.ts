export const toggleState = (selected: readonly string[], code: string): string[] =>
  selected.includes(code) ? selected.filter(each => each !== code) : [...selected, code].sort();

/** Completes a region that is chosen in part; gives up one that is chosen as a whole. */
export const toggleRegion = (selected: readonly string[], region: readonly string[]): string[] =>
  region.every(code => selected.includes(code))
    ? selected.filter(code => !region.includes(code))
    : [...new Set([...selected, ...region])].sort();
