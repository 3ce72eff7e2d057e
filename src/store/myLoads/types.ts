import type { Outcome } from '@/store/core/outcome';
import type { PaginatedListState } from '@/store/core/paginatedList';
import type { MyLoadsRequest } from '@/util/domain/lists';
import type { Load } from '@/util/domain/load';
import type { TotalCount } from './filters';

export type MyLoadsState = PaginatedListState<Load, MyLoadsRequest> & {
  /** The first request of the open list: tells whose list this is. */
  openedWith?: MyLoadsRequest;
  /** What the service counted for the open list, less the rows that have left it since. */
  listTotal?: number;
  /** Places by which the loads behind the page under way have moved since it was asked for. */
  movedWhileLoading: number;
  savedLoadsCount: number;
  totalCount: TotalCount;
  isLoadingTotalCount: boolean;
  /** Taking all loads off the saved or the hidden list. */
  cleared?: Outcome;
};

declare module '@/store/core/types' {
  interface RootState {
    myLoads: MyLoadsState;
  }
}
