/*
 * Keeps the state of sign-in, start-up check, password reset and confirmation e-mail. Both kinds
 * of sign-in begin with the same clearing and end in loginFulfilled. The start-up check shares
 * isLoggedIn and isLoading with them, and ends in either startupLoginFulfilled or
 * loginCheckFailed. The other two requests each go from running() to the outcome that a second
 * action brings.
 */
import { ApiErrorCode } from '@/network/http/errorCodes';
import { type Outcome, running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { ExternalGrantProvider } from '@/util/domain/application';
import {
  checkLogin,
  confirmationEmailSent,
  externalLogin,
  loginCheckFailed,
  loginFulfilled,
  loginUser,
  resendConfirmationEmail,
  resetEmail,
  resetPasswordFulfilled,
  resetPasswordWithEmail,
  startupLoginFulfilled,
  userLoggedOut,
} from './actions';
import type { AuthenticationState } from './types';

export const initialState: AuthenticationState = {
  isLoggedIn: false,
  isLoading: false,
  isLoginChecked: false,
  didLoginCheckFail: false,
  email: '',
};

/**
 * Drops what the last attempt left. A password sign-in passes no provider, so after one with Apple
 * neither the provider nor the prompt stays behind.
 */
const startLogin = (state: AuthenticationState, provider?: ExternalGrantProvider) => {
  state.userAuth = undefined;
  state.isLoggedIn = false;
  state.isLoading = true;
  state.signedIn = running();
  state.externalGrantProvider = provider;
  state.appleSignIn = undefined;
};

/**
 * The element type admits undefined so that includes accepts the code of a reset that has no
 * error.
 */
const unknownEmailCodes: readonly (number | undefined)[] = [
  ApiErrorCode.EMAIL_NOT_FOUND_NO_USERNAME,
  ApiErrorCode.EMAIL_NOT_FOUND_NO_EMAIL,
];

/** The service knows no account of this e-mail. */
export const isEmailUnknown = (passwordReset?: Outcome) =>
  unknownEmailCodes.includes(passwordReset?.error?.code);

export const authenticationReducer = createReducer<AuthenticationState>(initialState, on => {
  on(loginUser, state => startLogin(state));
  on(externalLogin, (state, { externalGrantProvider }) => startLogin(state, externalGrantProvider));
  on(loginFulfilled, (state, { auth, outcome }) => {
    state.signedIn = outcome;
    state.userAuth = auth;
    state.isLoggedIn = auth.success;
    state.isLoading = false;
    // Relies on the provider that startLogin stored, since loginFulfilled does not name one. A
    // failed sign-in with Apple still sets appleSignIn, without a message.
    if (state.externalGrantProvider === ExternalGrantProvider.APPLE) {
      state.appleSignIn = { promptMessage: auth.success ? auth.payload.message : undefined };
    }
  });
  on(checkLogin, state => {
    state.isLoggedIn = false;
    state.isLoading = true;
    state.isLoginChecked = false;
    state.didLoginCheckFail = false;
  });
  on(startupLoginFulfilled, (state, { isLoggedIn }) => {
    state.isLoggedIn = isLoggedIn;
    state.isLoading = false;
    state.isLoginChecked = true;
  });
  // isLoginChecked stays false from checkLogin, so useLogin goes on reporting busy although
  // isLoading is false.
  on(loginCheckFailed, state => {
    state.isLoading = false;
    state.didLoginCheckFail = true;
  });
  on(userLoggedOut, state => {
    state.userAuth = undefined;
    state.isLoggedIn = false;
    state.isLoading = false;
    state.externalGrantProvider = undefined;
  });
  on(resetPasswordWithEmail, (state, { email }) => {
    state.passwordReset = running();
    state.email = email;
  });
  on(resetPasswordFulfilled, (state, { outcome }) => {
    state.passwordReset = outcome;
  });
  on(resetEmail, state => {
    state.email = '';
  });
  on(resendConfirmationEmail, state => {
    state.confirmationEmail = running();
  });
  on(confirmationEmailSent, (state, { outcome }) => {
    state.confirmationEmail = outcome;
  });
});
