import type { TokenResponse } from '@/network/clients/authenticationClient';
import type { ActionResponse } from '@/store/core/actions';
import type { ExternalGrantProvider } from '@/util/domain/application';

/** What the app may remember of a successful sign-in: the tokens stay with their holder. */
export type SignInAnswer = Pick<TokenResponse, 'message'>;

export type ResetUpdate = {
  isLoading: boolean;
  updatedSuccessfully?: boolean;
  /** Milliseconds. */
  updateTime?: number;
  /** False when the service knows no account of this e-mail. */
  isEmailFound: boolean;
};

export type ConfirmationEmail = { isSending: boolean; sentTime?: number; sentSuccessfully?: boolean };

export type AuthenticationState = {
  isLoggedIn: boolean;
  /** A sign-in or the start-up check is running. */
  isLoading: boolean;
  isLoginChecked: boolean;
  /** The start-up check got no answer: the stored sign-in may still be good, so it has to be tried again. */
  didLoginCheckFail: boolean;
  /** How the last sign-in ended. */
  userAuth?: ActionResponse<SignInAnswer>;
  /** When it ended; a new time is a new outcome. */
  userLoginTime?: number;
  externalGrantProvider?: ExternalGrantProvider;
  /** There after a sign-in with Apple; the message is for the user. */
  appleSignIn?: { promptMessage?: string };
  /** E-mail of the last password reset. */
  email: string;
  resetUpdate: ResetUpdate;
  confirmationEmail: ConfirmationEmail;
};

declare module '@/store/core/types' {
  interface RootState {
    authentication: AuthenticationState;
  }
}
