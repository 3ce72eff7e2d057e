/*
 * Asks through the browser's prompt how the trial sign-in shall end.
 */
import type { AskForTrialAnswer } from './trialAnswer.types';

export const askForTrialAnswer: AskForTrialAnswer = async provider => {
  const question = [
    `Trial sign-in with ${provider}`,
    'Type the e-mail of the account, nothing for an account that hides it, or "fail" for a failure.',
  ].join('\n\n');
  const typed = window.prompt(question, 'rider@trelvix.example')?.trim();
  // A dismissed prompt gives null, which ?. turns into undefined; an empty field gives an empty
  // e-mail instead.
  if (typed === undefined) return 'cancel';
  return typed === 'fail' ? 'fail' : { email: typed };
};
