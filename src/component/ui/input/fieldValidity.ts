import type { ValidationResult, Validator } from '@/util/validation/validator';

export type ValidatedInputState = {
  isValid: boolean;
  value: string;
  /** Left out when the user has finished editing. */
  errors?: string[];
};

export type TextChange = (text: string) => string;

export type FieldRules = {
  validate?: Validator;
  sanitizer?: TextChange;
  maxLength?: number;
  /** The screen still loads what belongs into the field. */
  isLoadingInfo?: boolean;
};

/** What the field shows: `isValid` is unset as long as nobody judged the text. */
export type FieldValidity = { isValid?: boolean; errors: string[] };

const check = ({ validate, isLoadingInfo }: FieldRules, text = ''): ValidationResult =>
  isLoadingInfo || !validate ? { isValid: true, error: [] } : validate(text);

const sanitized = ({ sanitizer }: FieldRules, text = '') => (sanitizer ? sanitizer(text) : text);

export const checkSanitized = (rules: FieldRules, text?: string) => check(rules, sanitized(rules, text));

export const startValidity = (rules: FieldRules, value?: string): FieldValidity => ({
  isValid: value ? check(rules, value).isValid : undefined,
  errors: [],
});

export const acceptTyped = (rules: FieldRules, typed: string) => {
  const text = sanitized(rules, typed).slice(0, rules.maxLength);
  return { text, result: check(rules, text) };
};

/** A first text is left in peace until it is finished; what was good turns red at once; seen messages follow each key. */
export const validityAfterTyping = (shown: FieldValidity, result: ValidationResult): FieldValidity => {
  if (result.isValid) return shown.isValid ? shown : { isValid: true, errors: [] };
  if (shown.isValid) return { ...shown, isValid: false };
  return shown.errors.length ? { ...shown, errors: result.error } : shown;
};

type ValueUpdate = {
  previous?: string;
  value?: string;
  initialValue?: string;
  isTyping: boolean;
  displayErrorMessageWhileTyping?: boolean;
};

/** Whether a value that the screen put into the field is to be judged at once. */
export const shouldJudgeUpdate = (update: ValueUpdate): boolean => {
  const { previous, value, initialValue, isTyping, displayErrorMessageWhileTyping } = update;
  if (previous === value) return false;
  if (isTyping && !displayErrorMessageWhileTyping) return false;
  if (initialValue !== undefined && previous === initialValue) return false;
  return value !== '' || !!previous;
};
