import type { ExternalGrantProvider } from '@/util/domain/application';

export enum SocialSignInCause {
  Cancelled = 'CANCELLED',
  Unknown = 'UNKNOWN',
  Failed = 'FAILED',
  InvalidResponse = 'INVALID_RESPONSE',
  InProgress = 'IN_PROGRESS',
  PlayServicesMissing = 'PLAY_SERVICES_NOT_AVAILABLE',
}

/** Whoever asks reports the error, if there is one. */
export type ExternalSignInResult =
  | { success: true; accessToken: string; firstName?: string; lastName?: string }
  | { success: false; cause?: SocialSignInCause; error?: unknown };

export type SocialSignIn = {
  /** This build and this phone can offer it. */
  isAvailable: boolean;
  /** Never fails: what goes wrong is in the result. */
  signIn: () => Promise<ExternalSignInResult>;
  /** Ends what the provider remembers of the user, where it remembers anything. */
  signOut?: () => Promise<void>;
};

export type SocialSignIns = Record<ExternalGrantProvider, SocialSignIn>;
