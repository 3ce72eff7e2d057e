import type { PendingAction } from '@/network/http/errorCodes';

export type PendingActionState = {
  /** What the service wants the user to read. */
  displayPendingAction?: PendingAction;
};

declare module '@/store/core/types' {
  interface RootState {
    pendingAction: PendingActionState;
  }
}
