/*
 * Asks through an alert with three buttons how the trial sign-in shall end; the promise resolves
 * when one is pressed, with the answer belonging to that button.
 */
import { showAlert } from '@/platform/alert';
import type { AskForTrialAnswer } from './trialAnswer.types';

const TRIAL_EMAIL = 'rider@trelvix.example';

export const askForTrialAnswer: AskForTrialAnswer = provider =>
  new Promise(resolve =>
    showAlert(`Trial sign-in with ${provider}`, `The account is ${TRIAL_EMAIL}.`, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve('cancel') },
      { text: 'Fail', onPress: () => resolve('fail') },
      { text: 'Sign in', onPress: () => resolve({ email: TRIAL_EMAIL }) },
    ]),
  );
