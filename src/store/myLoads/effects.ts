/*
 * Sends the requests behind the load lists and turns their answers into actions for the reducer,
 * toasts and dialogs. A change that may move a load between lists, made here or on the load
 * itself, leads to `fetchMyLoadsTotalCount` after a quiet spell, and the answer to that updates
 * the totals. Clearing all saved or hidden loads is one request by query, so no ids are needed.
 * Its failure opens a dialog whose button sends the same action again.
 */
import { forkJoin, map, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import type { Services } from '@/network/services';
import { toActionResponse } from '@/store/core/actions';
import { afterQuiet, answer, follow, onlyIf } from '@/store/core/effects';
import { withFailure } from '@/store/core/missing';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic } from '@/store/core/types';
import { dismissDialog } from '@/store/dialog/actions';
import {
  bidPlacedOnParadeLoad,
  callLoadFulfilled,
  hideLoadFulfilled,
  saveLoadFulfilled,
} from '@/store/loadDetails/actions';
import { LOAD_FEEDBACK_CATEGORY, receiveLoadFeedbackResponse } from '@/store/loadDetails/feedback';
import { displayToast } from '@/store/toast/actions';
import { createDefaultMyLoadsRequest } from '@/util/domain/lists';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import {
  fetchMyLoadsTotalCount,
  fetchSavedLoadsCount,
  fetchSavedLoadsCountResponse,
  myLoadsList,
  myLoadsTotalCountsFetched,
  unhideMyLoad,
  unhideMyLoads,
  unsaveMyLoads,
} from './actions';
import { showFailedToClearSavedLoadsDialog } from './dialogs';
import { myLoadsRequestFromFilter } from './filters';

/** Calls, saves and hides often come together: the totals are asked for once they are all told. */
const QUIET_MS = 300;

/** Every answer that may move a load from one list to another. */
const changes = [
  saveLoadFulfilled,
  hideLoadFulfilled,
  callLoadFulfilled,
  bidPlacedOnParadeLoad,
  receiveLoadFeedbackResponse,
  unsaveMyLoads.done,
  unhideMyLoads.done,
  unhideMyLoad.done,
] as const;

const { CALLED, EMAILED, HIDDEN, PROGRESS } = LOAD_FEEDBACK_CATEGORY;
/**
 * Typed as `unknown` so that `includes` accepts whatever category an action carries.
 */
const countedFeedback: readonly unknown[] = [CALLED, EMAILED, HIDDEN, PROGRESS];

/**
 * A failed answer moves nothing. An action without a category passes on success alone; feedback of
 * a category outside the four above does not start a new count.
 */
const movesLoad = (told: ReturnType<(typeof changes)[number]>) =>
  told.response.success && (!('category' in told) || countedFeedback.includes(told.category));

/**
 * The buttons are pressed later, outside the stream of the effect, so they dispatch through
 * `ReduxRegistry` instead of emitting an action.
 */
const offerAgain = (clearing: AppAction) =>
  showFailedToClearSavedLoadsDialog({
    onCancel: () => ReduxRegistry.dispatch(dismissDialog()),
    onTryAgain: () => {
      // Goes first, so that the dialog of a second failure is not the one dismissed.
      ReduxRegistry.dispatch(dismissDialog());
      ReduxRegistry.dispatch(clearing);
    },
  });

/**
 * The totals use `forkJoin`: one answer once every request has completed, in the order of the
 * filters, which the reducer relies on. With no filters it completes without a value, so no answer
 * action follows. A newer ask cancels the round under way through `switchMap`. With the quiet time
 * before it, a save, a call and a hide in quick succession cost one round of six requests instead
 * of three.
 */
export const myLoadsEffects = ({ clients: { loads, myLoads } }: Services): readonly Epic[] => [
  myLoadsList.fetchPages(request => myLoads.fetchMyLoads$(request)),
  answer(
    fetchSavedLoadsCount,
    () =>
      myLoads.fetchMyLoads$({
        ...createDefaultMyLoadsRequest(),
        isSaved: true,
        fields: 'metadata{totalResultCount}',
      }),
    fetchSavedLoadsCountResponse,
    switchMap,
  ),
  action$ =>
    action$.pipe(
      ofType(fetchMyLoadsTotalCount),
      switchMap(asked =>
        forkJoin(
          asked.filters.map(filter =>
            myLoads.fetchMyLoads$({ ...myLoadsRequestFromFilter(filter), fields: 'metadata' }),
          ),
        ).pipe(
          map(results =>
            results.reduce(
              (told, result) => withFailure(asked, result, told),
              myLoadsTotalCountsFetched(results.map(toActionResponse), asked.filters),
            ),
          ),
        ),
      ),
    ),
  onlyIf(
    changes,
    movesLoad,
    follow(changes, () => fetchMyLoadsTotalCount(), afterQuiet(QUIET_MS)),
  ),

  answer(
    unsaveMyLoads,
    () =>
      myLoads.patchLoadsUserdata$({
        searchQuery: { isSaved: true },
        patchDocument: { isSaved: false },
        excludeIds: [],
      }),
    unsaveMyLoads.done,
  ),
  answer(
    unhideMyLoads,
    () =>
      myLoads.patchLoadsUserdata$({
        searchQuery: { isHidden: true },
        patchDocument: { isHidden: false },
        excludeIds: [],
      }),
    unhideMyLoads.done,
  ),
  answer(
    unhideMyLoad,
    ({ data: loadID }) => loads.setHiddenLoad$(loadID, undefined, false),
    unhideMyLoad.done,
  ),

  // The user may have left the list before the answer.
  follow(unsaveMyLoads.done, ({ outcome: { isSuccess, time } }) =>
    isSuccess ? displayToast(t(T.common.load.Loads_are_unsaved), time) : offerAgain(unsaveMyLoads()),
  ),
  follow(unhideMyLoads.done, ({ outcome: { isSuccess, time } }) =>
    isSuccess ? displayToast(t(T.common.load.Loads_unhidden), time) : offerAgain(unhideMyLoads()),
  ),
  follow(unhideMyLoad.done, ({ outcome: { isSuccess, time } }) =>
    displayToast(t(isSuccess ? T.common.load.Load_unhidden : T.common.load.Status_not_updated), time),
  ),
];
