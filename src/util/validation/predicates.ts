/*
 * Holds plain yes-or-no checks on text, along with the small readers they rely on, without any
 * messages. Some judge a finished value, others a value still being typed, and these accept an
 * empty text.
 */
import { parseMomentDate } from '@/util/date/dateTime';
import { isNumber, removeComma } from '@/util/number/input';

export const isStringValid = (text?: string | null): boolean => !!text?.trim();

export const isEmailValid = (text?: string | null): boolean =>
  /^[\w+-]+(\.[\w+-]+)*@[a-z0-9-]+(\.[a-z0-9-]+)*\.[a-z]{2,}$/i.test(text ?? '');

export const cleanPhoneNumber = (text?: string | null): string => text?.replace(/\D/g, '') ?? '';

/** Ten digits, with or without the leading 1 of the country; no area code begins with a 1. */
export const isPhoneValid = (text?: string | null, required = true): boolean =>
  (!required && !text) || /^1?[02-9]\d{9}$/.test(cleanPhoneNumber(text));

/** Reads "1,234.50 a load" as 1234.5. */
export const parseFloatFromString = (text: string): number => parseFloat(text.replace(/,/g, ''));

/**
 * Text without a leading number becomes NaN and fails both comparisons.
 */
export const isValidUsDotNumber = (text: string): boolean => {
  const n = parseInt(text, 10);
  return n >= 100 && n <= 99_999_999;
};

export const isNumberFieldValid = (text: string): boolean => {
  const digits = removeComma(text);
  return text === '' || (isNumber(digits) && Number(digits) >= 0);
};

/**
 * The limit itself is allowed: "99999" passes a maximum of 99,999, "100000" does not.
 */
const fieldUpTo = (max: number) => (text: string) =>
  isNumberFieldValid(text) && Number(removeComma(text)) <= max;

export const shouldDistanceChange = fieldUpTo(99_999);
export const shouldRateChange = fieldUpTo(99_999);
export const shouldCostPerMileChange = fieldUpTo(99.99);

/**
 * Strict parsing wants both digits of the hour: "07:30" passes, "7:30" does not.
 */
export const isTimeFieldValid = (text: string): boolean =>
  text === '' || !!parseMomentDate(text, 'HH:mm', true);

/**
 * The patterns follow the stages of typing: "7", "7:", "7:3" and ":30" all pass.
 */
export const isPartialTimeFieldValid = (text: string): boolean =>
  text === '' || ['h:m', 'h', 'h:', ':m'].some(pattern => parseMomentDate(text, pattern, true));

/**
 * Stricter than isPhoneValid, as brackets, spaces and a plus sign are refused here.
 */
export const isPhoneFieldValid = (text: string, required: boolean): boolean =>
  /^\d*$/.test(text) && isPhoneValid(text, required);
