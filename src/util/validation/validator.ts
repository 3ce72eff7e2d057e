export type ValidationResult = {
  isValid: boolean;
  /** A single validator always fills in its message: show it only when the value fails. */
  error: string[];
  /** In a combination, nothing after this failure is worth telling. */
  blocking?: boolean;
};

export type Validator = (value?: string) => ValidationResult;

/** The message is looked up with each check, so that it follows the language. */
export const validator =
  (passes: (text: string) => boolean, message: () => string): Validator =>
  (value = '') => ({ isValid: passes(value), error: [message()] });

export const blocking =
  (validate: Validator): Validator =>
  value => ({ ...validate(value), blocking: true });

export const combineValidators =
  (...validators: Validator[]): Validator =>
  value => {
    const error: string[] = [];
    for (const validate of validators) {
      const result = validate(value);
      if (result.isValid) continue;
      error.push(...result.error);
      if (result.blocking) return { isValid: false, error };
    }
    return { isValid: error.length === 0, error };
  };
