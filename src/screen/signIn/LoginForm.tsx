/*
 * Renders the email and password fields of the login without holding any state. Values come in as
 * props, and each change goes out as bare text. The validity that the inputs work out is not
 * passed on, so the parent decides when a login may be sent.
 */
import { EmailInput, PasswordInput } from '@/component/signIn/inputs';
import { validatePassword } from '@/component/signIn/validators';
import { T, t } from '@/i18n/t';
import { validateStringLengthNotZero } from '@/util/validation/fields';

type Props = {
  email: string;
  password: string;
  disabled: boolean;
  onEmailChange: (email: string) => void;
  onPasswordChange: (password: string) => void;
  /**
   * Comes from the keyboard's go key on the password field, so it may be called while a field is
   * still empty.
   */
  onSubmit: () => void;
};

export const LoginForm = ({
  email,
  password,
  disabled,
  onEmailChange,
  onPasswordChange,
  onSubmit,
}: Props) => (
  <>
    <EmailInput
      autoComplete="username"
      changeParameterState={({ value }) => onEmailChange(value)}
      disabled={disabled}
      label={t(T.login.email)}
      placeholder={t(T.login.enterEmail)}
      validate={validateStringLengthNotZero}
      value={email}
    />
    <PasswordInput
      autoComplete="current-password"
      changeParameterState={({ value }) => onPasswordChange(value)}
      disabled={disabled}
      label={t(T.login.password)}
      onSubmitEditing={onSubmit}
      placeholder={t(T.login.enterPassword)}
      returnKeyType="go"
      textContentType="password"
      validate={validatePassword}
      value={password}
    />
  </>
);
