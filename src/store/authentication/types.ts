import type { TokenResponse } from '@/network/clients/authenticationClient';
import type { ActionResponse } from '@/store/core/actions';
import type { Outcome } from '@/store/core/outcome';
import type { ExternalGrantProvider } from '@/util/domain/application';

/** What the app may remember of a successful sign-in: the tokens stay with their holder. */
export type SignInAnswer = Pick<TokenResponse, 'message'>;

export type AuthenticationState = {
  isLoggedIn: boolean;
  /** A sign-in or the start-up check is running. */
  isLoading: boolean;
  isLoginChecked: boolean;
  /** The start-up check got no answer: the stored sign-in may still be good, so it has to be tried again. */
  didLoginCheckFail: boolean;
  signedIn?: Outcome;
  /** What the service or the provider said to the last sign-in. */
  userAuth?: ActionResponse<SignInAnswer>;
  externalGrantProvider?: ExternalGrantProvider;
  /** There after a sign-in with Apple; the message is for the user. */
  appleSignIn?: { promptMessage?: string };
  /** E-mail of the last password reset. */
  email: string;
  passwordReset?: Outcome;
  confirmationEmail?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    authentication: AuthenticationState;
  }
}
