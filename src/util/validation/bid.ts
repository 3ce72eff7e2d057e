import { t, T } from '@/i18n/t';
import { validateIsGreaterThan, validateIsLessThan, validateIsNumber, validateNotEmpty } from './fields';
import { parseFloatFromString } from './predicates';
import { blocking, combineValidators, validator, type Validator } from './validator';

/** A bid lies between the two; neither is a bid itself. */
export const MIN_BID_AMOUNT = 20;
export const MAX_BID_AMOUNT = 100_000;

export const validateBid = combineValidators(
  blocking(validateNotEmpty),
  blocking(validateIsNumber),
  validateIsLessThan(MAX_BID_AMOUNT),
  validateIsGreaterThan(MIN_BID_AMOUNT),
);

const validateNotTooLow = validator(
  text => parseFloatFromString(text) > MIN_BID_AMOUNT,
  () => t(T.common.bids.validation.tooLow),
);

export const validateBidIsNumberAndBoundaries = combineValidators(
  blocking(validateIsNumber),
  blocking(validateNotTooLow),
  validateIsLessThan(MAX_BID_AMOUNT),
);

export const validateDifferentOffer = (previousOffer?: number | null): Validator =>
  validator(
    text => !previousOffer || parseFloatFromString(text) !== previousOffer,
    () => t(T.common.bids.validation.sameValue),
  );

export const validateInteractiveBid = (previousOffer?: number | null): Validator =>
  combineValidators(validateBidIsNumberAndBoundaries, validateDifferentOffer(previousOffer));
