import type { Outcome } from '@/store/core/outcome';
import type { NumberCategory, PhoneVerificationMethod } from '@/util/domain/verification';

export type CodeRequest = {
  /** Id of the phone. */
  guid: string;
  verificationMethod: PhoneVerificationMethod;
  category: NumberCategory;
};

export type CodeCheck = { guid: string; code: string; category: NumberCategory };

/** Stand in for the service's code of a refused request. */
export enum CreateVerificationError {
  OTHER = 1,
  /** Codes went to another phone before; this one has none. */
  TOO_MANY_ATTEMPTS_DIFFERENT_PHONE = 2,
}

/** Outcomes go by the id of their phone. */
export type VerifyPhoneState = {
  createPhoneVerification?: Outcome;
  createCodeVerification?: Outcome;
  /** The phone that got the last code. */
  currentGuid?: string;
  /** When the last code runs out, in milliseconds since 1970; absent when none is pending. */
  phoneVerificationExpire?: number;
};

declare module '@/store/core/types' {
  interface RootState {
    verifyPhone: VerifyPhoneState;
  }
}
