/** Also true for nothing at all, but not for the empty text. */
export const isNumber = (value: unknown): boolean =>
  value !== '' && !Number.isNaN(Number(String(value ?? '')));

/**
 * The detour through a number also drops trailing zeros, "007.50" becoming "7.5", and turns the
 * empty text into "0".
 */
export const removeLeadingZeroes = (value?: string | number): string | undefined =>
  value === undefined ? undefined : String(Number(value));

/** "007.50" as "7.50". */
export const removeUnnecessaryZero = (text: string, fallback = ''): string => {
  const [wholePart = '', ...decimals] = text.split('.');
  // Only the whole part is parsed, so the decimals keep their zeros. In ".5" it is empty, and the
  // fallback takes its place.
  const n = parseInt(wholePart, 10);
  return [Number.isNaN(n) ? fallback : String(n), ...decimals].join('.');
};

export const cleanNumberOnlyInput = (text: string): string => text.replace(/[^0-9]/g, '').replace(/^0/, '');
export const cleanSpaces = (text: string): string => text.replace(/\s/g, '');
export const cleanAlphaCharacters = (text: string): string => text.replace(/[a-z]/gi, '');
export const removeComma = (text: string): string => text.replace(',', '');
