/*
 * Defines the actions for signing in and out, the sign-in check at start, password resets and
 * confirmation mails. The authentication effects pick up requests such as loginUser or checkLogin
 * and answer with a second action. loginFulfilled, resetPasswordFulfilled and
 * confirmationEmailSent carry an outcome that is worked out as the action is made.
 */
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { ExternalGrantProvider } from '@/util/domain/application';
import type { SignInAnswer } from './types';

export const loginUser = action('LOGIN_USER', (username: string, password: string) => ({
  username,
  password,
}));
export const externalLogin = action(
  'EXTERNAL_LOGIN_USER',
  (externalGrantProvider: ExternalGrantProvider) => ({ externalGrantProvider }),
);
export const loginFulfilled = action('LOGIN_FULFILLED', (auth: ActionResponse<SignInAnswer>) => ({
  auth,
  outcome: outcomeOf(auth),
}));

/** Is the sign-in of the last run still good? */
export const checkLogin = action('CHECK_LOGIN');
/**
 * Carries false when no token is stored or the service refuses it with 401.
 */
export const startupLoginFulfilled = action('STARTUP_LOGIN_FULFILLED', (isLoggedIn: boolean) => ({
  isLoggedIn,
}));
/**
 * The check gave no clear answer or took too long; startupLoginFulfilled may still follow.
 */
export const loginCheckFailed = action('LOGIN_CHECK_FAILED');

/** Forgets the tokens at once and tells the service. */
export const invalidateLogin = action('INVALIDATE_LOGIN');
/**
 * Sent once the tokens are cleared, in answer to invalidateLogin.
 */
export const userLoggedOut = action('USER_LOGGED_OUT');

export const resetPasswordWithEmail = action('RESET_PASSWORD_WITH_EMAIL', (email: string) => ({ email }));
export const resetPasswordFulfilled = action(
  'RESET_PASSWORD_WITH_EMAIL_FULFILLED',
  (response: ActionResponse) => ({ outcome: outcomeOf(response) }),
);
/** Forgets the e-mail of the last password reset. */
export const resetEmail = action('RESET_EMAIL');

export const resendConfirmationEmail = action('RESEND_CONFIRMATION_EMAIL');
export const confirmationEmailSent = action('CONFIRMATION_EMAIL_SENT', (response: ActionResponse) => ({
  outcome: outcomeOf(response),
}));
