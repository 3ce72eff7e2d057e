import type { ActionResponse } from '@/store/core/actions';
import type { ExternalGrantProvider } from '@/util/domain/application';
import type { SignInAnswer } from './types';

export const LOGIN_FULFILLED = 'LOGIN_FULFILLED';
export const STARTUP_LOGIN_FULFILLED = 'STARTUP_LOGIN_FULFILLED';

export enum AuthenticationAction {
  Login = 'LOGIN_USER',
  ExternalLogin = 'EXTERNAL_LOGIN_USER',
  CheckLogin = 'CHECK_LOGIN',
  LoginCheckFailed = 'LOGIN_CHECK_FAILED',
  InvalidateLogin = 'INVALIDATE_LOGIN',
  LoggedOut = 'USER_LOGGED_OUT',
  ResetPassword = 'RESET_PASSWORD_WITH_EMAIL',
  ResetPasswordFulfilled = 'RESET_PASSWORD_WITH_EMAIL_FULFILLED',
  ResetEmail = 'RESET_EMAIL',
  ResendConfirmationEmail = 'RESEND_CONFIRMATION_EMAIL',
  ConfirmationEmailSent = 'CONFIRMATION_EMAIL_SENT',
}

export const loginUser = (username: string, password: string) => ({
  type: AuthenticationAction.Login,
  username,
  password,
});

export const externalLogin = (externalGrantProvider: ExternalGrantProvider) => ({
  type: AuthenticationAction.ExternalLogin,
  externalGrantProvider,
});

export const loginFulfilled = (auth: ActionResponse<SignInAnswer>) => ({ type: LOGIN_FULFILLED, auth });

/** Is the sign-in of the last run still good? */
export const checkLogin = () => ({ type: AuthenticationAction.CheckLogin });

export const startupLoginFulfilled = (isLoggedIn: boolean) => ({ type: STARTUP_LOGIN_FULFILLED, isLoggedIn });

export const loginCheckFailed = () => ({ type: AuthenticationAction.LoginCheckFailed });

/** Forgets the tokens at once and tells the service. */
export const invalidateLogin = () => ({ type: AuthenticationAction.InvalidateLogin });

export const userLoggedOut = () => ({ type: AuthenticationAction.LoggedOut });

export const resetPasswordWithEmail = (email: string) => ({
  type: AuthenticationAction.ResetPassword,
  email,
});

export const resetPasswordFulfilled = (isSuccessful: boolean, errorCode?: number) => ({
  type: AuthenticationAction.ResetPasswordFulfilled,
  isSuccessful,
  errorCode,
});

/** Forgets the e-mail of the last password reset. */
export const resetEmail = () => ({ type: AuthenticationAction.ResetEmail });

export const resendConfirmationEmail = () => ({ type: AuthenticationAction.ResendConfirmationEmail });

export const confirmationEmailSent = (isSuccessful: boolean) => ({
  type: AuthenticationAction.ConfirmationEmailSent,
  isSuccessful,
});
