/*
 * Checks a truck's weight, length and height against limits in metric or US units. An empty text
 * passes every check here, so a required field needs another validator besides. The weight check
 * takes its unit as an argument and returns a result at once, while measure builds a validator for
 * fixed bounds.
 */
import { T, t } from '@/i18n/t';
import { removeComma } from '@/util/number/input';
import { type ValidationResult, type Validator, validator } from './validator';

const errors = T.common.errors;

export const validateTruckWeight = (text: string, inPounds: boolean): ValidationResult => {
  if (text === '') return { isValid: true, error: [''] };
  // Text such as "1.2.3" gets past the pattern but becomes NaN, which fails the comparison.
  return {
    isValid: /^[0-9.]*$/.test(text) && Number(text) <= (inPounds ? 132_000 : 59_874),
    error: [t(inPounds ? errors.weightErrorLbs : errors.weightErrorKgs)],
  };
};

/**
 * Both bounds are inclusive: with 5 and 14, "5" and "14" pass.
 */
const measure = (min: number, max: number, characters: RegExp, message: () => string): Validator =>
  validator(text => {
    const n = Number(removeComma(text));
    return text === '' || (characters.test(text) && n >= min && n <= max);
  }, message);

const LENGTH = /^[0-9.]*$/;
const HEIGHT = /^[0-9,.]*$/;

export const validateStringLengthNotZeroAndNumberOnlyMetricLength = measure(2.4384, 21, LENGTH, () =>
  t(errors.lengthErrorMetric),
);
export const validateStringLengthNotZeroAndNumberOnlyMetricHeight = measure(1.524, 4.2, HEIGHT, () =>
  t(errors.heightErrorMetric),
);
export const validateStringLengthNotZeroAndNumberOnlyFeetHeight = measure(5, 14, HEIGHT, () =>
  t(errors.heightErrorFeet),
);
export const validateStringLengthNotZeroAndNumberOnlyFeetLength = measure(8, 69, HEIGHT, () =>
  t(errors.lengthErrorFeet),
);
