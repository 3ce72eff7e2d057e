/*
 * Signs a user in with Apple, through the native request on iOS and through a web page elsewhere.
 * Both ways load the library on demand and end in the same answer shape, which signInWithApple
 * turns into a result. What either way throws is caught there and mapped to a cause.
 */
import { AppConfig } from '@/platform/config';
import { Device } from '@/platform/device';
import { type ExternalSignInResult, type SocialSignIn, SocialSignInCause } from './types';

type AppleAnswer = { token?: string | null; firstName?: string | null; lastName?: string | null };

/** Loaded at the first sign-in: most starts of the app need none. */
const library = () => import('@invertase/react-native-apple-authentication');

const askPhone = async (): Promise<AppleAnswer> => {
  const { appleAuth } = await library();
  const { identityToken, fullName } = await appleAuth.performRequest({
    requestedOperation: appleAuth.Operation.LOGIN,
    requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
  });
  return { token: identityToken, firstName: fullName?.givenName, lastName: fullName?.familyName };
};

const askWebPage = async (): Promise<AppleAnswer> => {
  const { appleAuthAndroid } = await library();
  appleAuthAndroid.configure({
    clientId: AppConfig.AppleClientId,
    redirectUri: AppConfig.AppleRedirectUri,
    responseType: appleAuthAndroid.ResponseType.ALL,
    scope: appleAuthAndroid.Scope.ALL,
  });
  // An unsupported phone yields an answer without a token, which signInWithApple reports as
  // InvalidResponse rather than as an exception.
  if (!appleAuthAndroid.isSupported) return {};
  const { id_token, user } = await appleAuthAndroid.signIn();
  // Spreading an undefined name adds nothing, so both names stay undefined and signInWithApple
  // fills in its placeholders.
  return { token: id_token, ...user?.name };
};

const CANCELLED_ON_IOS = '1001';
const FAILED_ON_IOS = '1004';

const causeOf = (error: unknown): SocialSignInCause => {
  const { code, message } = error as { code?: string; message?: string };
  // Cancelling is told by the message on the web page and by the code on iOS, so both are looked
  // at.
  if (message === 'E_SIGNIN_CANCELLED_ERROR' || code === CANCELLED_ON_IOS) return SocialSignInCause.Cancelled;
  return code === FAILED_ON_IOS ? SocialSignInCause.Failed : SocialSignInCause.Unknown;
};

const signInWithApple = async (): Promise<ExternalSignInResult> => {
  try {
    const { token, firstName, lastName } = await (Device.isiOS ? askPhone() : askWebPage());
    if (!token) return { success: false, cause: SocialSignInCause.InvalidResponse };
    // Apple names the user only the first time; the service wants names each time.
    return {
      success: true,
      accessToken: token,
      firstName: firstName || 'Firstname',
      lastName: lastName || 'Lastname',
    };
  } catch (error) {
    return { success: false, cause: causeOf(error) };
  }
};

export const apple: SocialSignIn = {
  isAvailable: Device.isiOS || AppConfig.AppleClientId !== '',
  signIn: signInWithApple,
};
