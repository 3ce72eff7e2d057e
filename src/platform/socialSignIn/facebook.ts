/*
 * Signs a user in with Facebook and then reads the token that the login has left in the library.
 * On iOS the login is a limited one and gives an authentication token; elsewhere the token is an
 * access token. Errors thrown on the way, a missing token included, end up in the result with the
 * cause Unknown.
 */
import { AppConfig, FACEBOOK_READ_PERMISSIONS } from '@/platform/config';
import { Device } from '@/platform/device';
import { type ExternalSignInResult, type SocialSignIn, SocialSignInCause } from './types';

const library = () => import('react-native-fbsdk-next');

const readToken = async () => {
  const { AccessToken, AuthenticationToken } = await library();
  const token = Device.isiOS
    ? (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken
    : (await AccessToken.getCurrentAccessToken())?.accessToken;
  if (!token) throw new Error('Could not retrieve Facebook login token');
  return token;
};

const signInWithFacebook = async (): Promise<ExternalSignInResult> => {
  try {
    const { LoginManager } = await library();
    LoginManager.setLoginBehavior(Device.isiOS ? 'browser' : 'native_with_fallback');
    const answer = await LoginManager.logInWithPermissions(
      [...FACEBOOK_READ_PERMISSIONS],
      Device.isiOS ? 'limited' : 'enabled',
    );
    // An undefined answer fails this check too and lands in the catch below.
    if (typeof answer?.isCancelled !== 'boolean') throw new Error('Facebook login failed');
    // Declining even one permission counts as cancelling: declinedPermissions of ['email'] gives
    // Cancelled although isCancelled is false.
    if (answer.isCancelled || answer.declinedPermissions?.length)
      return { success: false, cause: SocialSignInCause.Cancelled };
    return { success: true, accessToken: await readToken() };
  } catch (error) {
    return { success: false, cause: SocialSignInCause.Unknown, error };
  }
};

const isAvailable = AppConfig.FacebookAppId !== '';

export const facebook: SocialSignIn = {
  isAvailable,
  signIn: signInWithFacebook,
  // Without an id of the app the library is not running.
  signOut: isAvailable ? async () => (await library()).LoginManager.logOut() : undefined,
};
