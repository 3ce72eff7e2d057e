/*
 * Writes dollar amounts with sign, optional cents and an affix. Without an amount, one variant
 * shows the dollar sign and a dash, without the affix; the other shows nothing, and treats zero
 * the same way.
 */
import { T, t } from '@/i18n/t';
import { NEGATIVE_SYMBOL, NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { formatPrice } from './format';

type Affix = { prefix?: string; suffix?: string };

export const displayCurrency = (amount: number, withCents = true): string => {
  // The sign stands before the dollar sign, so the number itself is formatted without it: -1234.5
  // gives "- $1,234.50".
  const sign = amount < 0 ? `${NEGATIVE_SYMBOL} ` : '';
  return `${sign}${t(T.common.dollar_sign)}${formatPrice(Math.abs(amount), !withCents)}`;
};

const displayWithAffix = (amount: number, withCents: boolean, { prefix = '', suffix = '' }: Affix) =>
  `${prefix}${displayCurrency(amount, withCents)}${suffix}`;

export const displayCurrencyOrDash = (amount?: number | null, withCents = true, affix: Affix = {}): string =>
  amount === undefined || amount === null
    ? `${t(T.common.dollar_sign)}${NO_INFORMATION_SYMBOL}`
    : displayWithAffix(amount, withCents, affix);

export const displayCurrencyOrNothing = (
  amount?: number | null,
  withCents = true,
  affix: Affix = {},
): string => (amount ? displayWithAffix(amount, withCents, affix) : '');
