/*
 * Presets the validated inputs for e-mail and password. The caller's props are spread last, so
 * they win over a preset such as `testID`, even when passed as undefined.
 */
import { ValidatedPasswordInput } from '@/component/ui/input/ValidatedPasswordInput';
import { ValidatedTextInput, type ValidatedTextInputProps } from '@/component/ui/input/ValidatedTextInput';

export const EmailInput = (props: ValidatedTextInputProps) => (
  <ValidatedTextInput
    autoCapitalize="none"
    autoComplete="email"
    autoCorrect={false}
    keyboardType="email-address"
    testID="email_input"
    textContentType="emailAddress"
    {...props}
  />
);

export const PasswordInput = (props: ValidatedTextInputProps) => (
  <ValidatedPasswordInput testID="password_input" {...props} />
);
