/*
 * Keeps the lists of truck posts, their counts and the outcomes of changes to them. A request
 * marks its list as loading or its outcome as running, and the answer is taken in only where it
 * still fits. First pages are matched by key, further pages by token, and outcomes by id. Posts
 * and counts already held stay in place when a load fails.
 */
import type { TruckAvailabilityPage } from '@/network/clients/postTruckClient';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { PostsFilter } from '@/util/domain/truck';
import {
  addNewTruckAvailability,
  allExpiredTrucksDeleted,
  deleteAllExpiredTrucks,
  deleteTruckAvailability,
  getMoreTruckAvailabilities,
  getTruckAvailabilities,
  moreTruckAvailabilitiesFetched,
  truckAvailabilitiesFetched,
  truckAvailabilityAdded,
  truckAvailabilityCounted,
  truckAvailabilityDeleted,
  truckAvailabilityUpdated,
  updateTruckAvailability,
} from './actions';
import type { PostsList, PostTruckState } from './types';

/**
 * The three lists start as this one object, so a handler's write must not reach it, or it would
 * show in each of them.
 */
const emptyList: PostsList = {
  isLoading: false,
  isLoadingMore: false,
  didLoadingFail: false,
  hasMore: false,
};

const initialState: PostTruckState = {
  lists: {
    [PostsFilter.RealTimePosts]: emptyList,
    [PostsFilter.ScheduledPosts]: emptyList,
    [PostsFilter.ExpiredPosts]: emptyList,
  },
};

/**
 * Names the count that goes down when a post leaves the list of that filter.
 */
const countOf = {
  [PostsFilter.RealTimePosts]: 'realTimeCount',
  [PostsFilter.ScheduledPosts]: 'scheduledCount',
  [PostsFilter.ExpiredPosts]: 'expiredCount',
} as const;

/**
 * Appends a page and moves the list on to its token. Posts a, b and a page of b, c give a, b, c,
 * with the b that was there first.
 */
const takePage = (
  list: PostsList,
  { items = [], paginationToken, hasMore = false }: TruckAvailabilityPage,
) => {
  // Pages can overlap when posts are added or removed between two requests. With no posts yet the
  // set is empty and the whole page is taken.
  const known = new Set(list.posts?.map(({ id }) => id));
  list.posts = [...(list.posts ?? []), ...items.filter(({ id }) => !known.has(id))];
  list.paginationToken = paginationToken;
  // Without a token there is no way to ask for the next page, so the list counts as finished.
  list.hasMore = hasMore && Boolean(paginationToken);
};

export const postTruckReducer = createReducer<PostTruckState>(initialState, on => {
  on(truckAvailabilityCounted, (state, { response }) => {
    // A count that fails or comes empty leaves the former figures standing.
    if (!response.success || !response.payload) return;
    const { realTimeCount = 0, scheduledCount = 0, expiredCount = 0 } = response.payload;
    const total = realTimeCount + scheduledCount + expiredCount;
    state.count = { realTimeCount, scheduledCount, expiredCount, total };
  });

  // The posts stay in view while they are loaded anew. Clearing `isLoadingMore` makes a further
  // page that is still on its way come too late, and the new key does the same to an earlier first
  // page.
  on(getTruckAvailabilities, ({ lists }, { filter, key }) => {
    Object.assign(lists[filter], {
      isLoading: true,
      isLoadingMore: false,
      didLoadingFail: false,
      awaited: key,
    });
  });
  on(truckAvailabilitiesFetched, ({ lists }, { response, filter, key }) => {
    const list = lists[filter];
    // Of two loads of one list the later sets `awaited`, so the answer to the earlier changes
    // nothing, whichever comes first.
    if (list.awaited !== key) return;
    list.isLoading = false;
    list.didLoadingFail = !response.success;
    if (!response.success) return;
    // Emptied only after a success, so that `takePage` replaces the old posts; an empty answer
    // leaves an empty list and not an absent one.
    list.posts = [];
    takePage(list, response.payload ?? {});
  });
  on(getMoreTruckAvailabilities, ({ lists }, { filter }) => {
    lists[filter].isLoadingMore = true;
  });
  on(moreTruckAvailabilitiesFetched, ({ lists }, { response, filter, token }) => {
    const list = lists[filter];
    // The list has begun anew since then.
    if (!list.isLoadingMore || list.paginationToken !== token) return;
    list.isLoadingMore = false;
    // After a failure the posts and the token stay, so the same page can be asked for again.
    if (response.success) takePage(list, response.payload ?? {});
  });

  on(addNewTruckAvailability, (state, { key }) => {
    state.createAvailability = running(key);
  });
  on(truckAvailabilityAdded, (state, { outcome }) => {
    // Another form may have begun to post meanwhile; its running state must not be overwritten.
    if (state.createAvailability?.id === outcome.id) state.createAvailability = outcome;
  });
  on(updateTruckAvailability, (state, { id }) => {
    state.updateAvailability = running(id);
  });
  on(truckAvailabilityUpdated, (state, { outcome }) => {
    if (state.updateAvailability?.id === outcome.id) state.updateAvailability = outcome;
  });
  on(deleteTruckAvailability, (state, { id }) => {
    state.deleteAvailability = running(id);
  });
  // The outcome is kept only for the latest deletion, but the post goes in either case. If a and
  // then b are being deleted, the answer for a removes a while the state still shows b as running.
  on(truckAvailabilityDeleted, (state, { filter, outcome }) => {
    if (state.deleteAvailability?.id === outcome.id) state.deleteAvailability = outcome;
    if (!outcome.isSuccess) return;
    const list = state.lists[filter];
    list.posts = list.posts?.filter(({ id }) => id !== outcome.id);
    // Before the first count there is nothing to lower. Otherwise 3 scheduled of 4 in total become
    // 2 of 3.
    if (state.count) {
      state.count[countOf[filter]] -= 1;
      state.count.total -= 1;
    }
  });
  on(deleteAllExpiredTrucks, state => {
    state.bulkDelete = running();
  });
  // Has no id to match, and leaves the lists alone: the effects load them again.
  on(allExpiredTrucksDeleted, (state, { outcome }) => {
    state.bulkDelete = outcome;
  });
});
