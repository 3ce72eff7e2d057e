import { T, t } from '@/i18n/t';
import { MAX_BID_AMOUNT, MIN_BID_AMOUNT } from '@/util/bids/limits';
import { validateIsGreaterThan, validateIsLessThan, validateNotEmpty } from './fields';
import { blocking, combineValidators, type Validator, validator } from './validator';

/**
 * Dollars with at most two decimals, and commas only between thousands: what was meant by "99,50" or "1e3" is for
 * the user to say. Whatever is checked, compared or sent goes through here.
 */
export const readBidAmount = (text: string): number | undefined =>
  /^(\d+|\d{1,3}(,\d{3})+)(\.\d{0,2})?$|^\.\d{1,2}$/.test(text.trim())
    ? Number(text.replace(/,/g, ''))
    : undefined;

const validateIsAmount = validator(
  text => text.trim() === '' || readBidAmount(text) !== undefined,
  () => t(T.common.errors.mustBeNumber),
);

export const validateBid = combineValidators(
  blocking(validateNotEmpty),
  blocking(validateIsAmount),
  validateIsLessThan(MAX_BID_AMOUNT),
  validateIsGreaterThan(MIN_BID_AMOUNT),
);

const validateNotTooLow = validator(
  text => (readBidAmount(text) ?? 0) > MIN_BID_AMOUNT,
  () => t(T.common.bids.validation.tooLow),
);

export const validateBidIsNumberAndBoundaries = combineValidators(
  blocking(validateIsAmount),
  blocking(validateNotTooLow),
  validateIsLessThan(MAX_BID_AMOUNT),
);

export const validateDifferentOffer = (previousOffer?: number | null): Validator =>
  validator(
    text => !previousOffer || readBidAmount(text) !== previousOffer,
    () => t(T.common.bids.validation.sameValue),
  );

export const validateInteractiveBid = (previousOffer?: number | null): Validator =>
  combineValidators(validateBidIsNumberAndBoundaries, validateDifferentOffer(previousOffer));
