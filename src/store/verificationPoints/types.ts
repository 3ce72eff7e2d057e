import type { Outcome } from '@/store/core/outcome';
import type { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';

export type TaskStatuses = Partial<Record<VerificationPointsTask, VerificationPointsTaskStatus>>;

export type VerificationPointsState = {
  /** Absent until the service has told the status of every task. */
  taskStatuses?: TaskStatuses;
  /** The last request of them brought none. */
  didLoadingFail: boolean;
  /** The service wants these to be left out, whatever their status. */
  hiddenTasks: VerificationPointsTask[];
  /** The last answer that the user gave about himself. */
  reviewed?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    verificationPoints: VerificationPointsState;
  }
}
