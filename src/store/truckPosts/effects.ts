/*
 * Sends truck post requests to the service and tells the user how they ended. An `answer` entry
 * turns a request action into a client call and then into the answering action; a `follow` entry
 * reacts to that answer with a toast, a dialog or fresh loads. A post refused because its truck is
 * in use leads to a dialog that can dispatch the same request again with `override`. Clearing the
 * expired posts is a chain of its own: it collects ids page by page, then deletes them in one
 * call.
 */
import { exhaustMap, of, switchMap } from 'rxjs';
import { T, t, type TextKey } from '@/i18n/t';
import type { PostTruckClient } from '@/network/clients/postTruckClient';
import { ApiResponseSuccess, type ApiResult$ } from '@/network/http/types';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { FinishedOutcome } from '@/store/core/outcome';
import type { AppAction, Epic, RootState } from '@/store/core/types';
import { displayToast } from '@/store/toast/actions';
import { truckDeleted } from '@/store/trucks/actions';
import {
  INITIAL_TRUCK_AVAILABILITY_LIMIT,
  PostsFilter,
  PostTruckAvailabilityError,
  Statuses,
  TRUCK_AVAILABILITY_LIMIT_APPENDING,
  Types,
} from '@/util/domain/truck';
import {
  addNewTruckAvailability,
  allExpiredTrucksDeleted,
  deleteAllExpiredTrucks,
  deleteTruckAvailability,
  getMoreTruckAvailabilities,
  getTruckAvailabilities,
  getTruckAvailabilityCount,
  moreTruckAvailabilitiesFetched,
  truckAvailabilitiesFetched,
  truckAvailabilityAdded,
  truckAvailabilityCounted,
  truckAvailabilityDeleted,
  truckAvailabilityUpdated,
  updateTruckAvailability,
} from './actions';
import { showTruckInUseDialog } from './truckInUseDialog';

/**
 * What the service is asked for under each filter. Scheduled and expired posts are both static and
 * differ by status alone, whereas real-time posts are asked for without a status.
 */
const kindOf = {
  [PostsFilter.RealTimePosts]: { types: Types.Dynamic },
  [PostsFilter.ScheduledPosts]: { types: Types.Static, statuses: Statuses.Active },
  [PostsFilter.ExpiredPosts]: { types: Types.Static, statuses: Statuses.Expired },
};

/**
 * Without a token the service is asked for the start of the list.
 */
type Paging = { paginationLimit: number; paginationToken?: string };
const first: Paging = { paginationLimit: INITIAL_TRUCK_AVAILABILITY_LIMIT };
/**
 * The token comes from the page before. Called without one, this would ask for the start of the
 * list again, so callers that walk through pages must check it first.
 */
const next = (paginationToken?: string): Paging => ({
  paginationLimit: TRUCK_AVAILABILITY_LIMIT_APPENDING,
  paginationToken,
});

/** Reads the whole list first: deleting half of it would not be what the user asked for. */
const deleteAllExpired$ = (
  client: PostTruckClient,
  paging: Paging = first,
  known: readonly string[] = [],
): ApiResult$ =>
  client.getTruckAvailabilities$(kindOf[PostsFilter.ExpiredPosts], paging).pipe(
    switchMap(result => {
      // A failed page ends the chain with that failure. The ids gathered so far are dropped and no
      // deletion is sent.
      if (!result.success) return of(result);
      // An answer without data counts as an empty last page.
      const { items = [], paginationToken, hasMore } = result.data ?? {};
      // Posts without an id are left out, as `flatMap` drops the empty array: known ['a'] and
      // items [{ id: 'b' }, {}] give ['a', 'b'].
      const ids = [...known, ...items.flatMap(({ id }) => id ?? [])];
      // Both are needed to go on: `hasMore` without a token would fetch the first page again, and
      // so on without end.
      if (hasMore && paginationToken) return deleteAllExpired$(client, next(paginationToken), ids);
      // With nothing to delete no request is sent; a made-up 204 lets the user hear of a success
      // all the same.
      return ids.length > 0 ? client.bulkDeleteAvailability$(ids) : of(new ApiResponseSuccess(204));
    }),
  );

const { snackBar } = T.common.postTruck;

/** The user may have left the form or the list before the answer came. */
const tell = ({ isSuccess, time }: FinishedOutcome, success: TextKey, failure: TextKey) =>
  displayToast(t(isSuccess ? success : failure), time);

/**
 * A truck in use is a question to the user and not a plain failure, so the dialog takes the place
 * of the toast. `postAnyway` must be the refused request with `override` set; other outcomes get
 * one of the two texts.
 */
const tellOfPost = (
  outcome: FinishedOutcome,
  texts: { success: TextKey; failure: TextKey },
  postAnyway: AppAction,
) =>
  outcome.error?.httpStatus === PostTruckAvailabilityError.TruckInUse
    ? showTruckInUseDialog(outcome.error.message, postAnyway)
    : tell(outcome, texts.success, texts.failure);

const created = { success: snackBar.saved, failure: snackBar.failedToSave };
const updated = { success: snackBar.updated, failure: snackBar.failedToUpdate };

/** What the user may still see of the lists, and their totals. */
const refreshPosts = (state: RootState) => [
  ...Object.values(PostsFilter)
    .filter(filter => state.postTruck.lists[filter].posts)
    .map(filter => getTruckAvailabilities(filter)),
  getTruckAvailabilityCount(),
];

/**
 * The repeated post keeps its form's key, so its outcome lands where the refused one stood. For
 * counts, switchMap lets a newer request replace an older one; for clearing expired posts,
 * exhaustMap ignores a repeat while the first still runs. Deleting a single post loads nothing
 * again, because the reducer takes it off the list and the counts itself. The other changes reload
 * the counts and those lists that have been loaded before.
 */
export const truckPostEffects = ({ clients: { postTruck } }: Services): readonly Epic[] => [
  answer(
    getTruckAvailabilityCount,
    () => postTruck.getTruckAvailabilityCount$(),
    truckAvailabilityCounted,
    switchMap,
  ),
  answer(
    getTruckAvailabilities,
    ({ filter }) => postTruck.getTruckAvailabilities$(kindOf[filter], first),
    truckAvailabilitiesFetched,
  ),
  answer(
    getMoreTruckAvailabilities,
    ({ filter }, state) =>
      postTruck.getTruckAvailabilities$(kindOf[filter], next(state.postTruck.lists[filter].paginationToken)),
    (response, { filter }, _result, state) =>
      moreTruckAvailabilitiesFetched(response, filter, state.postTruck.lists[filter].paginationToken),
  ),

  answer(
    addNewTruckAvailability,
    ({ post, override }) => postTruck.addTruckAvailability$(post, override),
    truckAvailabilityAdded,
  ),
  follow(truckAvailabilityAdded, ({ post, outcome }) =>
    tellOfPost(outcome, created, addNewTruckAvailability(post, outcome.id ?? '', true)),
  ),
  answer(
    updateTruckAvailability,
    ({ update, id, override }) => postTruck.updateTruckAvailability$(id, update, override),
    truckAvailabilityUpdated,
  ),
  follow(truckAvailabilityUpdated, ({ update, id, outcome }) =>
    tellOfPost(outcome, updated, updateTruckAvailability(update, id, true)),
  ),
  // The posts of a deleted truck are gone with it. A failure may be a success that nobody heard of.
  follow([truckAvailabilityAdded, truckAvailabilityUpdated, truckDeleted], (_, state) => refreshPosts(state)),

  answer(
    deleteTruckAvailability,
    ({ id }) => postTruck.deleteTruckAvailability$(id),
    truckAvailabilityDeleted,
  ),
  follow(truckAvailabilityDeleted, ({ outcome }) =>
    tell(outcome, snackBar.postDeleted, snackBar.failedToDelete),
  ),
  answer(deleteAllExpiredTrucks, () => deleteAllExpired$(postTruck), allExpiredTrucksDeleted, exhaustMap),
  follow(allExpiredTrucksDeleted, ({ outcome }, state) => [
    tell(outcome, snackBar.expiredPostsDeleted, snackBar.expiredPostsFailedToDelete),
    ...refreshPosts(state),
  ]),
];
