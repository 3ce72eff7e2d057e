/*
 * Signs a user in with Google and hands back the id token as accessToken. Each call of library
 * configures GoogleSignin before it returns the module, so signing in, signing out and the mapping
 * of errors can each come first without a separate setup step.
 */
import { AppConfig, GOOGLE_WEB_CLIENT_ID } from '@/platform/config';
import { Device } from '@/platform/device';
import { type ExternalSignInResult, type SocialSignIn, SocialSignInCause } from './types';

const library = async () => {
  const google = await import('@react-native-google-signin/google-signin');
  google.GoogleSignin.configure({
    webClientId: GOOGLE_WEB_CLIENT_ID,
    iosClientId: AppConfig.GoogleIosClientId,
  });
  return google;
};

const causeOf = async (error: unknown): Promise<SocialSignInCause> => {
  const { isErrorWithCode, statusCodes } = await library();
  // An error without a code becomes undefined here and so falls through to Unknown.
  switch (isErrorWithCode(error) ? error.code : undefined) {
    case statusCodes.SIGN_IN_CANCELLED:
      return SocialSignInCause.Cancelled;
    case statusCodes.IN_PROGRESS:
      return SocialSignInCause.InProgress;
    case statusCodes.PLAY_SERVICES_NOT_AVAILABLE:
      return SocialSignInCause.PlayServicesMissing;
    default:
      return SocialSignInCause.Unknown;
  }
};

const signInWithGoogle = async (): Promise<ExternalSignInResult> => {
  try {
    const { GoogleSignin } = await library();
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const answer = await GoogleSignin.signIn();
    if (answer.type === 'cancelled') return { success: false, cause: SocialSignInCause.Cancelled };
    const { idToken } = answer.data;
    // A sign-in that brings no id token fails with neither a cause nor an error.
    return idToken ? { success: true, accessToken: idToken } : { success: false };
  } catch (error) {
    // causeOf loads the library again, and that load may be the very thing that failed; catching
    // here keeps signIn from rejecting.
    const cause = await causeOf(error).catch(() => SocialSignInCause.Unknown);
    return { success: false, cause, error };
  }
};

export const google: SocialSignIn = {
  isAvailable: (Device.isiOS ? AppConfig.GoogleIosClientId : GOOGLE_WEB_CLIENT_ID) !== '',
  signIn: signInWithGoogle,
  signOut: async () => {
    await (await library()).GoogleSignin.revokeAccess();
  },
};
