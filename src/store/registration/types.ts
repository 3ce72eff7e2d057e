import type { ActionResponse } from '@/store/core/actions';

export type RegistrationState = {
  isLoading: boolean;
  /** Until the screen has shown it. */
  registrationResponse?: ActionResponse;
  /** E-mail of the last sign-in with a password; empty when none is stored. */
  userEmail: string;
};

declare module '@/store/core/types' {
  interface RootState {
    registration: RegistrationState;
  }
}
