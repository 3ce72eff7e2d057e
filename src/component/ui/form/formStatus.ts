/*
 * Keeps a form's validity per field key, seeded from the initial values and updated through set,
 * so that isAllValid can answer for the whole form.
 */
import type { Validator } from '@/util/validation/validator';

type StatusField = { key: string; value?: string; required?: boolean; validate?: Validator };

/** Remembers which fields of a form are valid. */
type FormStatus = {
  allFieldsRequired: boolean;
  set: (key: string, isValid: boolean) => void;
  isAllValid: () => boolean;
};

export const createFormStatus = (fields: readonly StatusField[]): FormStatus => {
  // A missing value is validated as empty text; a field without a validator starts valid.
  const validity = new Map(
    fields.map(({ key, value = '', validate }) => [key, validate ? validate(value).isValid : true]),
  );
  return {
    allFieldsRequired: fields.every(field => field.required === true),
    set: (key, isValid) => validity.set(key, isValid),
    isAllValid: () => [...validity.values()].every(Boolean),
  };
};
