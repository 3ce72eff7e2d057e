import type { ExternalGrantProvider } from '@/util/domain/application';

/** What the person trying the app wants the provider to do; the e-mail may be empty, as when a user hides it. */
export type TrialAnswer = { email: string } | 'cancel' | 'fail';

export type AskForTrialAnswer = (provider: ExternalGrantProvider) => Promise<TrialAnswer>;
