/*
 * Translates actions about a load or its poster into one LoadUpdate and passes it to the slices
 * that show loads. The map updateOf is filled while the module loads, one translation for each
 * action type; spreadUpdate looks an action up there, once isTaken has let it through, and emits
 * one action for each entry of loadHolders. What an update in place cannot settle is left to the
 * follow epics: they search lists again, refresh counts and redraw pins after brokers are
 * favorited or hidden and after a load is hidden.
 */
import { mergeMap } from 'rxjs';
import { backhaulsInstance } from '@/store/backhauls/actions';
import { bidPosted } from '@/store/bids/actions';
import { brokersFavorited, brokersHidden, brokersOnboarded } from '@/store/companies/actions';
import type { ActionCreator, ActionResponse } from '@/store/core/actions';
import { follow } from '@/store/core/effects';
import type { AppAction, Epic, RootState } from '@/store/core/types';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import * as loadInfo from '@/store/loadDetails/actions';
import { LOAD_FEEDBACK_CATEGORY, receiveLoadFeedbackResponse } from '@/store/loadDetails/feedback';
import { loadDetailsSlices } from '@/store/loadDetails/shownLoad';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import { companyLoadSearch, mainSearch } from '@/store/loadSearch/searches';
import { unsaveMyLoads, updateMyLoads } from '@/store/myLoads/actions';
import type { LoadProgress } from '@/util/domain/load';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { type LoadUpdate, UpdateCategory } from '@/util/load/update';

/** A list joins by its own line. */
const searchedLists: readonly LoadList[] = [
  mainSearch.list,
  backhaulsInstance,
  companyLoadSearch.list,
  mainSearch.map,
  companyLoadSearch.map,
  loadAvailabilityInstance,
];

/** A search finds no loads of a blocked company; the user's own lists keep what he saved or hauls. */
const asSearched = (update: LoadUpdate): LoadUpdate =>
  update.category === UpdateCategory.BLOCKED ? { ...update, shouldRemoveLoad: true } : update;

/** Everything that may show a load. Whatever else comes to show loads adds its own line. */
const loadHolders: readonly ((update: LoadUpdate) => AppAction)[] = [
  ...searchedLists.map(
    ({ actions }) =>
      (update: LoadUpdate) =>
        actions.updateLoads(asSearched(update)),
  ),
  ...loadDetailsSlices.map(({ actions }) => actions.updateLoadDetails),
  updateMyLoads,
];

const { SAVED, VIEWED, NOTE, CALLED, EMAILED, PROGRESS, HIDDEN, PARADE_BID_SENT, INITIAL_BID_SENT } =
  UpdateCategory;
const { FAVORITE, ONBOARDED, BLOCKED, ALL_UNSAVED } = UpdateCategory;

/** What an action means for the loads that are shown. The feature that sends such an action adds its line. */
const updateOf = new Map<string, (action: AppAction) => LoadUpdate | undefined>();

/**
 * Files the translation under the creator's type; a second call for the same creator would replace
 * the first. The cast is needed because one map holds functions of different actions, and each is
 * looked up by the type it was filed under.
 */
const means = <C extends ActionCreator>(
  creator: C,
  update: (action: ReturnType<C>) => LoadUpdate | undefined,
) => updateOf.set(creator.type, update as (action: AppAction) => LoadUpdate | undefined);

means(loadInfo.removeLoad, ({ loadID }) => ({ loadID, category: HIDDEN, isHidden: true }));
means(loadInfo.hideLoadFulfilled, ({ loadID }) => ({ loadID, category: HIDDEN, isHidden: true }));
means(loadInfo.saveLoadFulfilled, ({ loadID, didSave }) => ({ loadID, category: SAVED, isSaved: didSave }));
means(unsaveMyLoads.done, () => ({ category: ALL_UNSAVED }));
means(loadInfo.addNoteFulfilled, ({ loadID, note }) => ({ loadID, category: NOTE, note }));
means(loadInfo.callLoadFulfilled, ({ loadID, isCalled }) => ({ loadID, category: CALLED, isCalled }));
means(loadInfo.sendEmailToBrokerFulfilled, ({ loadID }) => ({ loadID, category: EMAILED, isEmailed: true }));
// A refused bid is already stopped by isTaken, so the check of success here mainly lets the
// payload be read.
means(loadInfo.bidPlacedOnParadeLoad, ({ loadID, response }) => ({
  loadID,
  category: PARADE_BID_SENT,
  quote: response.success ? response.payload : undefined,
}));
// A bid that follows a previous one yields no update: only the first marks the load.
means(bidPosted, ({ fetchData: { loadId, previousBidId } }) =>
  previousBidId ? undefined : { loadID: loadId, category: INITIAL_BID_SENT },
);
// The category that comes in belongs to the feedback and is translated to an UpdateCategory;
// feedback of other kinds changes no shown load.
means(receiveLoadFeedbackResponse, ({ loadID, category, value }) => {
  if (category === LOAD_FEEDBACK_CATEGORY.CALLED) return { loadID, category: CALLED, isCalled: true };
  if (category !== LOAD_FEEDBACK_CATEGORY.PROGRESS) return undefined;
  return { loadID, category: PROGRESS, progress: value as LoadProgress };
});
// Each details slice has a creator of its own, so each needs its own entry; arrived details count
// as a view.
for (const { actions } of loadDetailsSlices) {
  means(actions.loadDetailsFetched, ({ loadID, response }) => ({
    loadID,
    category: VIEWED,
    poster: response.success ? response.payload?.poster : undefined,
  }));
}
// Only the first changed broker is passed on; with an empty list first is undefined and no update
// goes out.
means(
  brokersFavorited,
  ({ updated: [first] }) => first && { posterID: first.id, category: FAVORITE, isFavorited: first.value },
);
means(
  brokersOnboarded,
  ({ updated: [first] }) => first && { posterID: first.id, category: ONBOARDED, isOnboarded: first.value },
);
means(
  brokersHidden,
  ({ updated: [first] }) => first && { posterID: first.id, category: BLOCKED, isBlocked: first.value },
);

/** The service has refused: nothing changed. A call was made whether or not the service took note of it. */
const isTaken = ({ type, response, category }: AppAction) =>
  type === loadInfo.callLoadFulfilled.type ||
  category === LOAD_FEEDBACK_CATEGORY.CALLED ||
  (response as ActionResponse | undefined)?.success !== false;

const spreadUpdate: Epic = action$ =>
  action$.pipe(
    mergeMap(action => {
      const update = isTaken(action) ? updateOf.get(action.type)?.(action) : undefined;
      // The emitted actions come through this epic again, but none of them has an entry in
      // updateOf, so no loop arises.
      return update ? loadHolders.map(tell => tell(update)) : [];
    }),
  );

const searchedIn = (state: RootState) => searchedLists.filter(({ key }) => state[key].loadSearchState);

const searchAgainWhere = (state: RootState, isStale: (request: LoadSearchRequest) => boolean) =>
  searchedIn(state)
    .filter(({ key }) => isStale(state[key].listSearchRequest))
    .map(({ actions }) => actions.searchLoads());

/**
 * A map without pins is skipped; the others fetch with the request of the list beside them, so
 * pins and list follow the same criteria.
 */
const redrawPins = (state: RootState): AppAction[] =>
  [mainSearch, companyLoadSearch]
    .filter(({ map: { key } }) => state[key].pins.length > 0)
    .map(({ list, map: { actions } }) => actions.fetchGeoLoads(state[list.key].listSearchRequest));

/** Totals and pins count loads that the lists do not hold yet. */
const countAgain = (state: RootState): AppAction[] => [
  ...searchedIn(state).map(({ key, actions }) => actions.refreshLoadCount(state[key].listSearchRequest)),
  ...redrawPins(state),
];

/** A change to a load, or to its poster, reaches every place that shows it. */
export const loadUpdateEpics: readonly Epic[] = [
  spreadUpdate,
  follow(
    brokersFavorited,
    ({ response, updated }, state) =>
      response.success &&
      updated.length > 0 &&
      searchAgainWhere(state, ({ isFavoriteBroker }) => isFavoriteBroker === true),
  ),
  follow(brokersHidden, ({ response, updated: [first] }, state) => {
    if (!response.success || !first) return undefined;
    // Loads of a hidden broker are taken out of the searched lists by the update itself, so new
    // totals and pins are enough. Once he is shown again, his loads are missing there and only a
    // new search brings them.
    return first.value ? countAgain(state) : [...searchAgainWhere(state, () => true), ...redrawPins(state)];
  }),
  follow(loadInfo.hideLoadFulfilled, ({ response }, state) => response.success && countAgain(state)),
];
