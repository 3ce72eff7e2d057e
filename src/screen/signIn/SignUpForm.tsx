/*
 * Builds the five sign-up fields as controlled inputs. The parent owns the value and validity of
 * each field, and every change is reported to it with the field's name and new state. Names and
 * phone get their props from inputOf, while email and password are wired by hand because their
 * inputs take the bare value.
 */
import type { ComponentProps } from 'react';
import { EmailInput, PasswordInput } from '@/component/signIn/inputs';
import { validateNewEmail, validateNewPassword } from '@/component/signIn/validators';
import type { ValidatedInputState } from '@/component/ui/input/fieldValidity';
import { ValidatedTextInput } from '@/component/ui/input/ValidatedTextInput';
import { T, t } from '@/i18n/t';
import { NAME_MAX_LENGTH, PHONE_MAX_LENGTH } from '@/util/domain/links';
import { formatPhoneNumber, typedPhoneDigits } from '@/util/number/phone';
import { validatePhone, validateStringLengthNotZero } from '@/util/validation/fields';
import { blocking, combineValidators } from '@/util/validation/validator';

const texts = T.signUp.form;
/**
 * Puts the test for an empty number, marked as blocking, ahead of the test of the number itself.
 */
const validatePhoneBlockingEmpty = combineValidators(blocking(validateStringLengthNotZero), validatePhone);

/**
 * The parent keeps just these two parts of an input's state. The value fills the field again, and
 * isValid tells whether it passed its validator.
 */
type FieldState = Pick<ValidatedInputState, 'value' | 'isValid'>;

type InputProps = {
  state: FieldState;
  isLoading: boolean;
  onChange: (state: FieldState) => void;
  onFocus: () => void;
};

type NameInputProps = InputProps &
  Pick<ComponentProps<typeof ValidatedTextInput>, 'autoComplete' | 'label' | 'testID' | 'textContentType'>;

/**
 * Trimming waits until the field loses focus, so a space can be typed between two names. "Ann "
 * becomes "Ann" then, with isValid carried over from the last report. The handler onFocus arrives
 * through the rest props, which are spread first so that the props set here win.
 */
const NameInput = ({ state, isLoading, onChange, ...rest }: NameInputProps) => (
  <ValidatedTextInput
    {...rest}
    changeParameterState={onChange}
    disabled={isLoading}
    maxLength={NAME_MAX_LENGTH}
    onBlur={() => onChange({ ...state, value: state.value.trim() })}
    validate={validateStringLengthNotZero}
    value={state.value}
  />
);

export const FirstNameInput = (props: InputProps) => (
  <NameInput
    {...props}
    autoComplete="given-name"
    label={t(texts.firstName)}
    testID="first_name_input"
    textContentType="givenName"
  />
);

export const LastNameInput = (props: InputProps) => (
  <NameInput
    {...props}
    autoComplete="family-name"
    label={t(texts.lastName)}
    testID="last_name_input"
    textContentType="familyName"
  />
);

/**
 * The sanitizer works on what is typed and the formatter on what is displayed, so the two must
 * agree on the digits they handle.
 */
export const PhoneInput = ({ state, isLoading, onChange, onFocus }: InputProps) => (
  <ValidatedTextInput
    autoComplete="tel"
    changeParameterState={onChange}
    disabled={isLoading}
    formatter={formatPhoneNumber}
    keyboardType="phone-pad"
    label={t(texts.phone)}
    maxLength={PHONE_MAX_LENGTH}
    onFocus={onFocus}
    sanitizer={typedPhoneDigits}
    testID="phone_input"
    textContentType="telephoneNumber"
    validate={validatePhoneBlockingEmpty}
    value={state.value}
  />
);

/**
 * These names are the keys of SignUpFields and the first argument of onChange, so adding one makes
 * the compiler ask the parent for its state.
 */
type Fields = 'firstName' | 'lastName' | 'email' | 'password' | 'phone';

export type SignUpFields = Record<Fields, FieldState>;

type Props = {
  fields: SignUpFields;
  isLoading: boolean;
  onChange: (field: Fields, state: FieldState) => void;
  onFocus: () => void;
};

export const SignUpForm = ({ fields, isLoading, onChange, onFocus }: Props) => {
  // Binds a field's name to the shared handler. A change in inputOf('phone') arrives at the parent
  // as onChange('phone', state), and the input need not know its own name.
  const inputOf = (field: Fields): InputProps => ({
    state: fields[field],
    isLoading,
    onChange: state => onChange(field, state),
    onFocus,
  });
  // The "new-password" and "newPassword" hints let the system offer a fresh password instead of
  // filling in a stored one.
  return (
    <>
      <FirstNameInput {...inputOf('firstName')} />
      <LastNameInput {...inputOf('lastName')} />
      <EmailInput
        changeParameterState={state => onChange('email', state)}
        disabled={isLoading}
        label={t(texts.email)}
        onFocus={onFocus}
        validate={validateNewEmail}
        value={fields.email.value}
      />
      <PasswordInput
        accessibilityLabel={t(texts.passwordPlaceholder)}
        autoComplete="new-password"
        changeParameterState={state => onChange('password', state)}
        disabled={isLoading}
        label={t(texts.password)}
        onFocus={onFocus}
        placeholder={t(texts.passwordPlaceholder)}
        textContentType="newPassword"
        validate={validateNewPassword}
        value={fields.password.value}
      />
      <PhoneInput {...inputOf('phone')} />
    </>
  );
};
