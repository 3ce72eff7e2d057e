/*
 * Provides the validators for form fields, each joining a test on the text to a translated
 * message. A missing value reaches the tests as an empty text, and the validators differ in
 * whether they accept that, so check this before swapping one for another. Where several checks
 * are combined, the first is blocking, so that a text of the wrong form gets one message and not a
 * row of them.
 */
import { T, t } from '@/i18n/t';
import { isAmericanState, isCanadianState } from '@/util/location/states';
import { cleanSpaces, removeLeadingZeroes } from '@/util/number/input';
import {
  isEmailValid,
  isPhoneValid,
  isStringValid,
  isValidUsDotNumber,
  parseFloatFromString,
} from './predicates';
import { blocking, combineValidators, type Validator, validator } from './validator';

const errors = T.common.errors;

/**
 * Text of spaces alone fails here and in validateNotEmpty; the two differ only in their message.
 */
export const validateStringLengthNotZero = validator(isStringValid, () => t(errors.required));
export const validateNotEmpty = validator(isStringValid, () => t(errors.empty));

/**
 * The pattern alone would accept an empty text, hence the first condition. A letter with an umlaut
 * fails.
 */
export const validateStringLengthNotZeroAndAsciiOnly = validator(
  text => isStringValid(text) && /^[a-z0-9 ]*$/i.test(text),
  () => t(errors.requiredAsciiOnly),
);

export const validateStringLengthNotZeroAndNumberOnly = validator(
  text => isStringValid(text) && /^[0-9 ]*$/.test(text),
  () => t(errors.requiredNumbersOnly),
);

export const validateStringNoWhitespace = validator(
  text => !/\s/.test(text),
  () => t(errors.noSpaces),
);

/**
 * Spaces count towards this minimum, while validateMaxLength ignores those at either end.
 */
export const validateLengthGreaterThanOrEqualTo = (length: number): Validator =>
  validator(
    text => text.length >= length,
    () => t(errors.minLength, { length }),
  );

export const validateMaxLength = (max: number): Validator =>
  validator(
    text => text.trim().length <= max,
    () => t(errors.max, { max }),
  );

export const validateEmail = validator(
  text => isEmailValid(text.trim()),
  () => t(errors.email),
);
/**
 * Only a truly empty text is excused; a single space is trimmed and then fails as an address.
 */
export const validateEmailCanBeEmpty = validator(
  text => text === '' || isEmailValid(text.trim()),
  () => t(errors.email),
);
export const validateEmailBlockingEmpty = combineValidators(
  blocking(validateStringLengthNotZero),
  validateEmail,
);

export const validatePhone = validator(isPhoneValid, () => t(errors.phone));
export const validatePhoneShortMessage = validator(isPhoneValid, () => t(errors.invalidPhoneShortError));
export const validatePhoneCanBeEmpty = validator(
  text => isPhoneValid(text, false),
  () => t(errors.phone),
);

/**
 * Numbers of up to three digits pass without the range check: "0012" becomes "12" and is accepted,
 * while "123456789" is above the upper limit and fails.
 */
const isDotNumberOrShort = (text: string) => {
  const digits = removeLeadingZeroes(text) ?? '';
  return digits.length <= 3 || isValidUsDotNumber(digits);
};

export const validateDOTNumber = validator(isDotNumberOrShort, () => t(errors.validDOT));
export const validateMCNumber = validator(isDotNumberOrShort, () => t(errors.validMC));

export const validateState = validator(
  text => text === '' || isAmericanState(text) || isCanadianState(text),
  () => t(errors.state),
);

/**
 * Only the length without spaces counts: five for a US code, six for a Canadian one such as "K1A
 * 0B1".
 */
export const validateZipCode = validator(
  text => text === '' || [5, 6].includes(cleanSpaces(text).length),
  () => t(errors.state),
);

export const validatedStreetNumber = validator(
  text => text.length <= 6,
  () => t(errors.streetNumberError),
);

/**
 * Number('') is 0, so an empty text passes. Commas go first, since Number cannot read them.
 */
export const validateIsNumber = validator(
  text => Number.isFinite(Number(text.replace(/,/g, ''))),
  () => t(errors.mustBeNumber),
);

/**
 * The limit itself fails: with a minimum of 20, "20" is refused and "20.01" accepted. Text without
 * a leading number gives NaN, which fails this comparison and the one in validateIsLessThan. As
 * parseFloat ignores what follows the number, the form needs a check of its own.
 */
export const validateIsGreaterThan = (min: number): Validator =>
  validator(
    text => parseFloatFromString(text) > min,
    () => t(errors.greaterThanValue, { value: min }),
  );

export const validateIsLessThan = (max: number): Validator =>
  validator(
    text => parseFloatFromString(text) < max,
    () => t(errors.lessThanValue, { value: max }),
  );

/**
 * An empty text passes the first check but fails the second, where it is read as NaN.
 */
export const validateIsNumberAndLessThan = (max: number): Validator =>
  combineValidators(blocking(validateIsNumber), validateIsLessThan(max));

/**
 * Accepts "2.50" and ".5", but not "12." or "2.505"; commas and signs fail as well.
 */
const validatePriceForm = validator(
  text => /^(\d+|\d*\.\d{1,2})$/.test(text.trim()),
  () => t(errors.requiredPrice),
);

export const isPriceAndLessThanOneHundred = combineValidators(
  blocking(validatePriceForm),
  validateIsGreaterThan(0),
  validateIsLessThan(100),
);
