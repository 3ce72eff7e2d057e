/*
 * Turns numbers into texts with US grouping, using three formatters that are created once and
 * shared. The plain functions expect a number, the safe ones hand back undefined for a missing
 * one, and the dash variants build on those. The other helpers shorten, pad or cut numbers, and
 * some of them return a number instead of a text.
 */
import { dashIfUndefined } from '@/util/misc/values';

type Missing = null | undefined;

const groupedDigits = (minimum: number, maximum: number) =>
  new Intl.NumberFormat('en-US', { minimumFractionDigits: minimum, maximumFractionDigits: maximum });

const asNeeded = groupedDigits(0, 2);
const withCents = groupedDigits(2, 2);
const whole = groupedDigits(0, 0);

export const formatNumber = (n: number, twoDecimals = false): string =>
  (twoDecimals ? withCents : asNeeded).format(n);

export const formatPrice = (n: number, noDecimals = false): string =>
  (noDecimals ? whole : withCents).format(n);

export const safeFormatPrice = (n?: number | null): string | undefined =>
  n === undefined || n === null ? undefined : formatPrice(n);

export const formatMileage = (n: number): string => formatNumber(n);

export const safeFormatMileage = (n?: number | null): string | undefined =>
  n === undefined || n === null ? undefined : formatMileage(n);

export const formatMileageOrDash = (n?: number | null): string => dashIfUndefined(safeFormatMileage(n));
export const formatPriceOrDash = (n?: number | null): string => dashIfUndefined(safeFormatPrice(n));

export const treatUndefinedAsZero = (value: number | Missing): number => value ?? 0;
export const treatZeroAsUndefined = (value: number | Missing): number | undefined => value || undefined;

/** 23,999 is "23k"; what is below 1,000 stays a number. */
export const formatThousands = (n?: number): string | number | undefined =>
  n === undefined || n < 1000 ? n : `${Math.floor(n / 1000)}k`;

/**
 * Keeps the last two characters, 5 as "05" and 12 as "12", so it suits whole numbers from 0 to 99.
 */
export const formatTo2Digit = (n: number): string => `0${n}`.slice(-2);

/**
 * A missing number counts as having decimals; 1200 has none, 1200.5 leaves a rest of 0.5.
 */
export const hasDecimal = (n?: number | null): boolean => n === undefined || n === null || n % 1 !== 0;

/** Cuts off decimals while somebody types; rounding would change what he wrote. */
export const formatFloat = (value: string | number, digits: number): string => {
  const [wholePart = '', decimals] = String(value).split('.');
  // The point survives even with no digits allowed: 12.5 becomes "12.".
  return decimals === undefined ? wholePart : `${wholePart}.${decimals.slice(0, digits)}`;
};

export const getNormalizedText = (n: number, twoDecimals = false): string =>
  n === 0 ? '' : formatNumber(n, twoDecimals);

export const shouldShow4DigitsAfterComma = (value: number): boolean => value > 0 && value < 0.01;

export const show4DigitsAfterComma = (value: number): string | number => {
  if (!shouldShow4DigitsAfterComma(value)) return value;
  // One significant digit is kept, so 0.0012 becomes 0.001. Below 0.0001 four decimals would show
  // only zeros, hence the ellipsis.
  return value < 0.0001 ? '0.0000…' : Number(value.toPrecision(1));
};
