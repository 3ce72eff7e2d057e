import { ExternalGrantProvider } from '@/util/domain/application';
import { askForTrialAnswer } from './trialAnswer';
import { type ExternalSignInResult, type SocialSignIn, SocialSignInCause, type SocialSignIns } from './types';

const signInAs = async (provider: ExternalGrantProvider): Promise<ExternalSignInResult> => {
  const answer = await askForTrialAnswer(provider);
  if (answer === 'cancel') return { success: false, cause: SocialSignInCause.Cancelled };
  if (answer === 'fail')
    return { success: false, cause: SocialSignInCause.Unknown, error: new Error('Trial sign-in failed') };
  return { success: true, accessToken: `local:${answer.email}` };
};

const trial = (provider: ExternalGrantProvider): SocialSignIn => ({
  isAvailable: true,
  signIn: () => signInAs(provider),
});

/** Stands in for the providers where only the local service answers: the person trying the app says what they do. */
export const trialProviders: SocialSignIns = {
  APPLE: trial(ExternalGrantProvider.APPLE),
  FACEBOOK: trial(ExternalGrantProvider.FACEBOOK),
  GOOGLE: trial(ExternalGrantProvider.GOOGLE),
};
