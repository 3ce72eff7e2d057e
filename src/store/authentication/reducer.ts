import { ApiErrorCode } from '@/network/http/errorCodes';
import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { ExternalGrantProvider } from '@/util/domain/application';
import {
  AuthenticationAction as Action,
  type confirmationEmailSent,
  type externalLogin,
  LOGIN_FULFILLED,
  type loginFulfilled,
  type resetPasswordFulfilled,
  type resetPasswordWithEmail,
  STARTUP_LOGIN_FULFILLED,
  type startupLoginFulfilled,
} from './actions';
import type { AuthenticationState } from './types';

export const initialState: AuthenticationState = {
  isLoggedIn: false,
  isLoading: false,
  isLoginChecked: false,
  didLoginCheckFail: false,
  email: '',
  resetUpdate: { isLoading: false, isEmailFound: true },
  confirmationEmail: { isSending: false },
};

const startLogin = (state: AuthenticationState, provider?: ExternalGrantProvider) => {
  state.userAuth = undefined;
  state.isLoggedIn = false;
  state.isLoading = true;
  state.userLoginTime = undefined;
  state.externalGrantProvider = provider;
  state.appleSignIn = undefined;
};

const unknownEmailCodes: readonly (number | undefined)[] = [
  ApiErrorCode.EMAIL_NOT_FOUND_NO_USERNAME,
  ApiErrorCode.EMAIL_NOT_FOUND_NO_EMAIL,
];

export const authenticationReducer = createReducer<AuthenticationState>(initialState, {
  [Action.Login]: state => startLogin(state),
  [Action.ExternalLogin]: (state, { externalGrantProvider }: ActionOf<typeof externalLogin>) =>
    startLogin(state, externalGrantProvider),
  [LOGIN_FULFILLED]: (state, { auth }: ActionOf<typeof loginFulfilled>) => {
    state.userLoginTime = Date.now();
    state.userAuth = auth;
    state.isLoggedIn = auth.success;
    state.isLoading = false;
    if (state.externalGrantProvider === ExternalGrantProvider.APPLE) {
      state.appleSignIn = { promptMessage: auth.success ? auth.payload.message : undefined };
    }
  },
  [Action.CheckLogin]: state => {
    state.isLoggedIn = false;
    state.isLoading = true;
    state.isLoginChecked = false;
    state.didLoginCheckFail = false;
  },
  [STARTUP_LOGIN_FULFILLED]: (state, { isLoggedIn }: ActionOf<typeof startupLoginFulfilled>) => {
    state.isLoggedIn = isLoggedIn;
    state.isLoading = false;
    state.isLoginChecked = true;
  },
  [Action.LoginCheckFailed]: state => {
    state.isLoading = false;
    state.didLoginCheckFail = true;
  },
  [Action.LoggedOut]: state => {
    state.userAuth = undefined;
    state.isLoggedIn = false;
    state.isLoading = false;
    state.externalGrantProvider = undefined;
  },
  [Action.ResetPassword]: (state, { email }: ActionOf<typeof resetPasswordWithEmail>) => {
    state.resetUpdate = { isLoading: true, isEmailFound: true };
    state.email = email;
  },
  [Action.ResetPasswordFulfilled]: (
    state,
    { isSuccessful, errorCode }: ActionOf<typeof resetPasswordFulfilled>,
  ) => {
    state.resetUpdate = {
      isLoading: false,
      updatedSuccessfully: isSuccessful,
      updateTime: Date.now(),
      isEmailFound: !unknownEmailCodes.includes(errorCode),
    };
  },
  [Action.ResetEmail]: state => {
    state.email = '';
  },
  [Action.ResendConfirmationEmail]: state => {
    state.confirmationEmail = { isSending: true };
  },
  [Action.ConfirmationEmailSent]: (state, { isSuccessful }: ActionOf<typeof confirmationEmailSent>) => {
    state.confirmationEmail = {
      isSending: false,
      sentTime: Date.now(),
      sentSuccessfully: isSuccessful,
    };
  },
});
