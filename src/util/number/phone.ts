/*
 * Formats, completes and compares North American phone numbers. Formatting looks at the digits
 * alone, whereas adding or dropping the country code looks at the text as it stands and so expects
 * no punctuation.
 */
import { T, t } from '@/i18n/t';
import { COUNTRY_CODE } from '@/util/domain/links';
import { areOptionalValuesSemanticallyEqual } from '@/util/misc/values';

/** The digits that a phone field keeps: a pasted or filled-in number may come with its country. */
export const typedPhoneDigits = (text: string): string => text.replace(/\D/g, '').replace(/^1(?=\d{10})/, '');

type Phone = { number?: string | null; extension?: string | null };

/** "(800) 555-1234"; what is no North American number stays as it is. */
export const formatPhoneNumber = <Text extends string | null | undefined>(text: Text): Text | string => {
  // The leading 1 is optional, so "1005551234" still matches as ten digits and gives "(100)
  // 555-1234". A missing text is matched as an empty one, fails, and is returned as it came.
  const parts = /^1?(\d{3})(\d{3})(\d{4})$/.exec(text?.replace(/\D/g, '') ?? '');
  return parts ? `(${parts[1]}) ${parts[2]}-${parts[3]}` : text;
};

export const addCountryCodeIfNecessary = (text: string): string => {
  if (text.startsWith(COUNTRY_CODE)) return text;
  return text.startsWith('1') ? `+${text}` : COUNTRY_CODE + text;
};

export const phoneNumberWithoutAreaCode = (phone?: Phone | null): string => {
  const number = phone?.number ?? '';
  // Only a text of more than ten characters can carry a country code; a shorter one keeps its
  // leading 1.
  return number.length > 10 ? number.replace(/^\+?1/, '') : number;
};

export const formatPhoneNumberWithExtension = (number = '', extension = ''): string => {
  if (!number.trim()) return '';
  return formatPhoneNumber(number) + (extension.trim() && ` ext ${extension}`);
};

/**
 * Numbers are compared as written, so "+18005551234" and "8005551234" differ, while a missing
 * extension equals an empty one.
 */
export const arePhonesDefinedAndMatching = (a?: Phone | null, b?: Phone | null): boolean =>
  !!a && !!b && a.number === b.number && areOptionalValuesSemanticallyEqual(a.extension, b.extension);

export const formatPhoneNumberExt = (phone = '', extension?: string): string =>
  formatPhoneNumber(phone) + (extension ? ` ${t(T.common.phone_ext)} ${extension}` : '');
