type Text = string | null | undefined;

/** Keeps digits and points, which is all that a number field takes. */
export const removeNonNumberCharacters = <Value extends Text>(text: Value): Value =>
  (text ? text.replace(/[^0-9.]/g, '') : text) as Value;

/** What is no number counts as 0. */
export const parseNumber = (text: Text): number => {
  const n = Number(removeNonNumberCharacters(text) ?? '');
  return Number.isFinite(n) ? n : 0;
};

/** With at least `min` and at most `max` decimals. */
export const formatNumber = (n: number, min = 2, max = 2): string =>
  n.toLocaleString('en-US', { minimumFractionDigits: min, maximumFractionDigits: max });

/** "1234.5" as "1,234.50". */
export const formatNumberWithDecimals = (text: Text): string => formatNumber(parseNumber(text));

/** "1200" as "1,200", and "2.5" as it is. */
export const formatNumberNoDecimals = (text: Text): string =>
  text ? formatNumber(parseNumber(text), 0, 2) : '';

/** As a field holds it. A tiny number would come as "1e-7", and be read as 17. */
export const textOfNumber = (n: number): string => {
  const text = String(n);
  return text.includes('e') ? n.toFixed(10) : text;
};
