import { T, t } from '@/i18n/t';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { displayCurrency } from '@/util/number/currency';

/** "$1,234.50/mi" */
export const formatDollarsPerMile = (rate?: number | null): string =>
  rate === undefined || rate === null
    ? NO_INFORMATION_SYMBOL
    : `${displayCurrency(rate)}${t(T.common.per_miles_short)}`;
