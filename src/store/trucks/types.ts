import type { Outcome } from '@/store/core/outcome';
import type { Truck } from '@/util/domain/truck';

export type UserTrucksState = {
  isLoading: boolean;
  trucks: Truck[];
  /** Absent until the service has answered: only then does an empty list mean "no truck". */
  didTrucksLoadSuccessfully?: boolean;
  saved?: Outcome;
  edited?: Outcome;
  deleted?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    userTrucks: UserTrucksState;
  }
}
