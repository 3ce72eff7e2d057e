import { type SocialSignIn, SocialSignInCause, type SocialSignIns } from './types';

/** The providers know the phone app only. */
const unavailable: SocialSignIn = {
  isAvailable: false,
  signIn: async () => ({ success: false, cause: SocialSignInCause.Unknown }),
};

export const providers: SocialSignIns = {
  APPLE: unavailable,
  FACEBOOK: unavailable,
  GOOGLE: unavailable,
};
