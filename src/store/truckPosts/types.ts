import type { TruckPostCounts } from '@/network/clients/postTruckClient';
import type { Outcome } from '@/store/core/outcome';
import type { LocationPickerState } from '@/store/searchForm/types';
import type { PostsFilter, TruckAvailability } from '@/util/domain/truck';

export type TruckAvailabilityCounts = TruckPostCounts & { total: number };

export type PostsList = {
  /** Absent until the service has answered. */
  posts?: TruckAvailability[];
  isLoading: boolean;
  isLoadingMore: boolean;
  /** The last first page did not come. */
  didLoadingFail: boolean;
  /** Names the first page that is awaited; any other comes too late. */
  awaited?: string;
  paginationToken?: string;
  hasMore: boolean;
};

export type PostTruckState = {
  /** Absent until the service has answered. */
  count?: TruckAvailabilityCounts;
  /** Each kind of post in a list of its own. */
  lists: Record<PostsFilter, PostsList>;
  createAvailability?: Outcome;
  updateAvailability?: Outcome;
  deleteAvailability?: Outcome;
  bulkDelete?: Outcome;
};

/** Where the truck that is being posted stands and wants to go. */
export type TruckPostingState = { key?: string; form: LocationPickerState };

declare module '@/store/core/types' {
  interface RootState {
    postTruck: PostTruckState;
    truckPosting: TruckPostingState;
  }
}
