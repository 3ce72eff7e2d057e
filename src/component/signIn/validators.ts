import { EMAIL_MAX_LENGTH, PASSWORD_MAX_LENGTH } from '@/util/domain/links';
import {
  validateEmailBlockingEmpty,
  validateLengthGreaterThanOrEqualTo,
  validateMaxLength,
  validateStringLengthNotZero,
  validateStringNoWhitespace,
} from '@/util/validation/fields';
import { blocking, combineValidators } from '@/util/validation/validator';

const PASSWORD_MIN_LENGTH = 6;

export const validatePassword = combineValidators(
  blocking(validateStringLengthNotZero),
  blocking(validateStringNoWhitespace),
  validateLengthGreaterThanOrEqualTo(PASSWORD_MIN_LENGTH),
);

// The fields cut nothing: a password that lost its end without a word would lock its owner out.
export const validateNewPassword = combineValidators(
  validatePassword,
  validateMaxLength(PASSWORD_MAX_LENGTH),
);
export const validateNewEmail = combineValidators(
  validateEmailBlockingEmpty,
  validateMaxLength(EMAIL_MAX_LENGTH),
);
