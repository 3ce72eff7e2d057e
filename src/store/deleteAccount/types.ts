/*
 * `requested` is absent before the first request and after a reset.
 */
import type { Outcome } from '@/store/core/outcome';

export type DeleteAccountState = { requested?: Outcome };

declare module '@/store/core/types' {
  interface RootState {
    deleteAccount: DeleteAccountState;
  }
}
