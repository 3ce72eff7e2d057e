import { filter, map, merge, mergeMap } from 'rxjs';
import { backhaulsInstance } from '@/store/backhauls/actions';
import { brokersFavorited, brokersHidden, brokersOnboarded } from '@/store/companies/actions';
import type { ActionOf } from '@/store/core/actions';
import { ofType } from '@/store/core/streams';
import type { AppAction, Epic, RootState } from '@/store/core/types';
import { loadAvailabilityInstance } from '@/store/loadAvailability/actions';
import * as loadInfo from '@/store/loadDetails/actions';
import { LOAD_FEEDBACK_CATEGORY, receiveLoadFeedbackResponse } from '@/store/loadDetails/feedback';
import { loadDetailsSlices } from '@/store/loadDetails/shownLoad';
import type { LoadList } from '@/store/loadSearch/core/createLoadSearch';
import { companyLoadSearch, mainSearch } from '@/store/loadSearch/searches';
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
];

type BrokersMarked = ActionOf<typeof brokersFavorited>;

const forFirstBroker =
  (updateFor: (posterID: string, value: boolean) => LoadUpdate) =>
  ({ updated: [first] }: BrokersMarked) =>
    first && updateFor(first.id, first.value);

const { SAVED, VIEWED, NOTE, CALLED, EMAILED, PROGRESS, HIDDEN, PARADE_BID_SENT } = UpdateCategory;
const { FAVORITE, ONBOARDED, BLOCKED } = UpdateCategory;

const updateOfFeedback = ({
  loadID,
  category,
  value,
}: ActionOf<typeof receiveLoadFeedbackResponse>): LoadUpdate | undefined => {
  if (category === LOAD_FEEDBACK_CATEGORY.CALLED) return { loadID, category: CALLED, isCalled: true };
  if (category !== LOAD_FEEDBACK_CATEGORY.PROGRESS) return undefined;
  return { loadID, category: PROGRESS, progress: value as LoadProgress };
};

/** What an action means for the loads that are shown. The feature that sends such an action adds its entry. */
const updateOf: Record<string, (action: never) => LoadUpdate | undefined> = {
  [loadInfo.removeLoad.type]: ({ loadID }: ActionOf<typeof loadInfo.removeLoad>) => ({
    loadID,
    category: HIDDEN,
    isHidden: true,
  }),
  [loadInfo.hideLoadFulfilled.type]: ({ loadID }: ActionOf<typeof loadInfo.hideLoadFulfilled>) => ({
    loadID,
    category: HIDDEN,
    isHidden: true,
  }),
  [loadInfo.saveLoadFulfilled.type]: ({ loadID, didSave }: ActionOf<typeof loadInfo.saveLoadFulfilled>) => ({
    loadID,
    category: SAVED,
    isSaved: didSave,
  }),
  [loadInfo.addNoteFulfilled.type]: ({ loadID, note }: ActionOf<typeof loadInfo.addNoteFulfilled>) => ({
    loadID,
    category: NOTE,
    note,
  }),
  [loadInfo.callLoadFulfilled.type]: ({ loadID, isCalled }: ActionOf<typeof loadInfo.callLoadFulfilled>) => ({
    loadID,
    category: CALLED,
    isCalled,
  }),
  [loadInfo.sendEmailToBrokerFulfilled.type]: ({
    loadID,
  }: ActionOf<typeof loadInfo.sendEmailToBrokerFulfilled>) => ({
    loadID,
    category: EMAILED,
    isEmailed: true,
  }),
  [loadInfo.bidPlacedOnParadeLoad.type]: ({
    loadID,
    response,
  }: ActionOf<typeof loadInfo.bidPlacedOnParadeLoad>) => ({
    loadID,
    category: PARADE_BID_SENT,
    quote: response.success ? response.payload : undefined,
  }),
  [receiveLoadFeedbackResponse.type]: updateOfFeedback,
  ...Object.fromEntries(
    loadDetailsSlices.map(({ actions }) => [
      actions.loadDetailsFetched.type,
      ({ loadID, response }: ActionOf<typeof actions.loadDetailsFetched>) => ({
        loadID,
        category: VIEWED,
        poster: response.success ? response.payload?.poster : undefined,
      }),
    ]),
  ),
  [brokersFavorited.type]: forFirstBroker((posterID, isFavorited) => ({
    posterID,
    category: FAVORITE,
    isFavorited,
  })),
  [brokersOnboarded.type]: forFirstBroker((posterID, isOnboarded) => ({
    posterID,
    category: ONBOARDED,
    isOnboarded,
  })),
  [brokersHidden.type]: forFirstBroker((posterID, isBlocked) => ({
    posterID,
    category: BLOCKED,
    isBlocked,
  })),
};

/** The service has refused: nothing changed. A call was made whether or not the service took note of it. */
const isRefused = ({ type, response, category }: AppAction) =>
  type !== loadInfo.callLoadFulfilled.type &&
  category !== LOAD_FEEDBACK_CATEGORY.CALLED &&
  (response as BrokersMarked['response'] | undefined)?.success === false;

const spreadUpdate: Epic = action$ =>
  action$.pipe(
    mergeMap(action => {
      const update = isRefused(action) ? undefined : updateOf[action.type]?.(action as never);
      return update ? loadHolders.map(tell => tell(update)) : [];
    }),
  );

const searchedIn = (state: RootState) => searchedLists.filter(({ key }) => state[key].loadSearchState);

const searchAgainWhere = (state: RootState, isStale: (request: LoadSearchRequest) => boolean) =>
  searchedIn(state)
    .filter(({ key }) => isStale(state[key].listSearchRequest))
    .map(({ actions }) => actions.searchLoads());

const redrawPins = (state: RootState): AppAction[] =>
  [mainSearch, companyLoadSearch]
    .filter(({ map: { key } }) => state[key].pins.length > 0)
    .map(({ list, map: { actions } }) => actions.fetchGeoLoads(state[list.key].listSearchRequest));

/** Totals and pins count loads that the lists do not hold yet. */
const countAgain = (state: RootState): AppAction[] => [
  ...searchedIn(state).map(({ key, actions }) => actions.refreshLoadCount(state[key].listSearchRequest)),
  ...redrawPins(state),
];

const followMarks: Epic = (action$, state$) => {
  const taken$ = action$.pipe(filter(action => !isRefused(action)));
  return merge(
    taken$.pipe(
      ofType(brokersFavorited),
      filter(({ updated }) => updated.length > 0),
      mergeMap(() => searchAgainWhere(state$.value, ({ isFavoriteBroker }) => isFavoriteBroker === true)),
    ),
    taken$.pipe(
      ofType(brokersHidden),
      map(({ updated: [first] }) => first),
      mergeMap(first => {
        if (!first) return [];
        return first.value
          ? countAgain(state$.value)
          : [...searchAgainWhere(state$.value, () => true), ...redrawPins(state$.value)];
      }),
    ),
    taken$.pipe(
      ofType(loadInfo.hideLoadFulfilled),
      mergeMap(() => countAgain(state$.value)),
    ),
  );
};

/** A change to a load, or to its poster, reaches every place that shows it. */
export const loadUpdateEpics: readonly Epic[] = [spreadUpdate, followMarks];
