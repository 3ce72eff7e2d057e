/*
 * Turns a failed sign-in into the text to show. The status decides the way: -1 is judged by its
 * cause, 400 may show the service's own message, and other statuses get the general text. What no
 * specific text covers ends in the fallbacks of the last line.
 */
import { T, t, type TextKey } from '@/i18n/t';
import { ErrorUri } from '@/network/http/errorCodes';
import { SocialSignInCause } from '@/platform/socialSignIn/types';
import type { AuthenticationState } from '@/store/authentication/types';
import { ExternalGrantProvider } from '@/util/domain/application';
import { parseValueFrom } from '@/util/validation/parsers';

type FailureTexts = { password: string; external?: string };

const { loginUnexpectedError, loginFacebookEmailError, googleLoginInProcess, googlePlayServicesOutOfDate } =
  T.login;

const { InProgress, InvalidResponse, PlayServicesMissing, Unknown } = SocialSignInCause;

/** What the providers' own failures mean for the user, where the general words would not do. */
const causeTexts: Record<ExternalGrantProvider, Partial<Record<SocialSignInCause, TextKey>>> = {
  APPLE: { [Unknown]: loginUnexpectedError, [InvalidResponse]: loginUnexpectedError },
  FACEBOOK: { [Unknown]: loginUnexpectedError },
  GOOGLE: { [InProgress]: googleLoginInProcess, [PlayServicesMissing]: googlePlayServicesOutOfDate },
};

/** Nothing for a success, and nothing for a user who changed his mind. */
export const signInFailureMessage = (
  { userAuth, externalGrantProvider }: Pick<AuthenticationState, 'userAuth' | 'externalGrantProvider'>,
  texts: FailureTexts,
): string | undefined => {
  if (!userAuth || userAuth.success) return undefined;
  const { httpStatus, error_uri, message, cause } = userAuth.error;

  if (httpStatus === -1) {
    // A cause outside of `SocialSignInCause`, such as a plain `Error`, gives no known cause and so
    // the general text.
    const knownCause = parseValueFrom(cause, SocialSignInCause);
    if (!externalGrantProvider || !knownCause) return t(loginUnexpectedError);
    if (knownCause === SocialSignInCause.Cancelled) return undefined;
    // May be undefined: Google has no entry for `Unknown`, so that case goes on to the fallbacks,
    // while Apple and Facebook answer it here.
    const text = causeTexts[externalGrantProvider][knownCause];
    if (text) return t(text);
  } else if (httpStatus !== 400) {
    return t(loginUnexpectedError);
  } else if (
    externalGrantProvider === ExternalGrantProvider.FACEBOOK &&
    error_uri === ErrorUri.ExternalEmailMissing
  ) {
    return t(loginFacebookEmailError);
  }
  // `||` lets an empty message fall through: a 400 with "" on a password sign-in gives
  // `texts.password`. A provider's failure ends there too if `external` was left out.
  return message || (externalGrantProvider && texts.external) || texts.password;
};
