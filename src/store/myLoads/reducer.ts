/*
 * Keeps the open list, the totals and the state of clearing a list. `pages` lets the paginated
 * list handle fetches and answers and adds who opened the list, its total and the shift of its
 * offset. `cases` handles changes to rows and counts. Both share the offset arithmetic: a load
 * that leaves the service's list moves the following ones forward, so the next page has to begin
 * earlier or it would skip some.
 */
import type { ActionOf } from '@/store/core/actions';
import { type Outcome, running } from '@/store/core/outcome';
import { createFieldsReducer, createReducer } from '@/store/core/reducer';
import type { AppAction } from '@/store/core/types';
import type { MyLoadsRequest } from '@/util/domain/lists';
import type { Load } from '@/util/domain/load';
import { updateLoadsList } from '@/util/load/update';
import {
  clearMyLoads,
  fetchMyLoads,
  fetchMyLoadsTotalCount,
  fetchSavedLoadsCountResponse,
  myLoadsFetched,
  myLoadsList,
  myLoadsTotalCountsFetched,
  unhideMyLoad,
  unhideMyLoads,
  unsaveMyLoads,
  updateMyLoads,
} from './actions';
import { Filter, filterToPropertyKey, type TotalCount } from './filters';
import type { MyLoadsState } from './types';

/**
 * Merged over a state, so the fields are set to `undefined` by name: a key left out would keep its
 * old value.
 */
const noList = {
  ...myLoadsList.initialState,
  openedWith: undefined,
  listTotal: undefined,
  movedWhileLoading: 0,
};

export const initialState: MyLoadsState = {
  ...noList,
  savedLoadsCount: 0,
  totalCount: {},
  isLoadingTotalCount: false,
};

/**
 * Hidden is not among them: an unhidden load is taken off by its id further down.
 */
const marks = ['isSaved', 'isCalled', 'isContacted'] as const;

/** False once the user has taken away what the list is about; the service may leave out what goes without saying. */
const isAskedFor = (
  { progress, progressList = progress && [progress], ...request }: MyLoadsRequest,
  { metadata }: Load,
): boolean => {
  // On the saved list `isSaved: false` rules a load out, a missing mark does not. A single
  // `progress` is read as a list of one.
  const userdata = metadata?.userdata;
  return (
    marks.every(mark => !request[mark] || userdata?.[mark] !== false) &&
    (!progressList || !userdata?.progress || progressList.includes(userdata.progress))
  );
};

/** The rows that are left. The next page begins earlier by as many loads as have left the list. */
const withEntries = (state: MyLoadsState, entries: readonly Load[]): Partial<MyLoadsState> => {
  const { entries: before = [], arrivedRequest: arrived, fetchRequest, listTotal } = state;
  if (entries === before) return {};
  const count = (loads: readonly Load[]) => loads.filter(load => isAskedFor(fetchRequest, load)).length;
  // Counts loads that still belong, not rows. Unsaving one of 20 rows leaves 20 rows but gives -1,
  // so an arrived offset of 0 becomes -1; removing the row later gives 0 and shifts nothing twice.
  const moved = count(entries) - count(before);
  return {
    entries,
    listTotal: listTotal && listTotal + entries.length - before.length,
    arrivedRequest: arrived && { ...arrived, offset: arrived.offset + moved },
    movedWhileLoading: state.movedWhileLoading + moved,
  };
};

const withOnly = (state: MyLoadsState, stays: (load: Load) => boolean) => {
  // `filter` makes a new array even if all stay, so the lengths are compared to leave the state
  // alone.
  const left = state.entries?.filter(stays);
  return left && left.length !== state.entries?.length ? withEntries(state, left) : {};
};

const savedCount = (
  response: ActionOf<typeof fetchSavedLoadsCountResponse>['response'],
): Partial<MyLoadsState> => {
  // A failure or a missing total keeps the known count; 0 is taken over.
  const count = response.success ? response.payload?.metadata?.totalResultCount : undefined;
  return count === undefined ? {} : { savedLoadsCount: count };
};

/** Nothing is left on the list: the totals that are asked for next only confirm it. */
const emptied = (
  state: MyLoadsState,
  filter: Filter.Saved | Filter.Hidden,
  outcome: Outcome,
): Partial<MyLoadsState> => {
  const cleared = { ...outcome, id: filter };
  if (!outcome.isSuccess) return { cleared };
  const isSaved = filter === Filter.Saved;
  // The total drops to 0 whichever list is open, but rows go only from the list that was cleared.
  // `openedWith` stays, so that its opener can still clear it.
  return {
    cleared,
    totalCount: { ...state.totalCount, [filterToPropertyKey(filter)]: 0 },
    ...(isSaved && { savedLoadsCount: 0 }),
    ...(state.fetchRequest[isSaved ? 'isSaved' : 'isHidden'] && {
      ...noList,
      // A page under way was read before: it answers another request than this copy.
      fetchRequest: { ...state.fetchRequest },
      openedWith: state.openedWith,
      entries: [],
      listTotal: 0,
      isLastResult: true,
    }),
  };
};

const cases = createFieldsReducer<MyLoadsState>(on => {
  on(updateMyLoads, (state, { update }) =>
    state.entries ? withEntries(state, updateLoadsList(state.entries as Load[], update)) : undefined,
  );
  // Compares by identity: an equal copy of the request clears nothing.
  on(clearMyLoads, ({ openedWith }, asked) =>
    !asked.openedWith || asked.openedWith === openedWith ? noList : undefined,
  );

  on(fetchSavedLoadsCountResponse, (_, { response }) => savedCount(response));
  // No filters bring no answer, so a raised flag would stay up.
  on(fetchMyLoadsTotalCount, (_, { filters }) => ({ isLoadingTotalCount: filters.length > 0 }));
  on(myLoadsTotalCountsFetched, (state, { responses, filters }) => {
    const { totalCount, savedLoadsCount, fetchRequest } = state;
    const totals: TotalCount = { ...totalCount };
    for (const [place, response] of responses.entries()) {
      // One failure drops the totals gathered so far and also keeps the cards that were due to go.
      if (!response.success) return { isLoadingTotalCount: false };
      totals[filterToPropertyKey(filters[place])] = response.payload?.metadata?.totalResultCount;
    }
    return {
      isLoadingTotalCount: false,
      totalCount: totals,
      savedLoadsCount: (filters.includes(Filter.Saved) ? totals.saved : undefined) ?? savedLoadsCount,
      // A card that the user took off the list under his finger stays until here.
      ...withOnly(state, load => isAskedFor(fetchRequest, load)),
    };
  });

  on(unsaveMyLoads, () => ({ cleared: running(Filter.Saved) }));
  on(unsaveMyLoads.done, (state, { outcome }) => emptied(state, Filter.Saved, outcome));
  on(unhideMyLoads, () => ({ cleared: running(Filter.Hidden) }));
  on(unhideMyLoads.done, (state, { outcome }) => emptied(state, Filter.Hidden, outcome));
  on(unhideMyLoad.done, (state, { response, fetchData: loadID }) =>
    response.success && state.fetchRequest.isHidden ? withOnly(state, ({ id }) => id !== loadID) : undefined,
  );
});

/** The open list, page by page. */
const pages = (state: MyLoadsState, sent: AppAction): MyLoadsState => {
  const next = myLoadsList.reducer(state, sent) as MyLoadsState;
  if (next === state) return state;
  if (sent.type === fetchMyLoads.type) {
    const { request: openedWith = state.openedWith } = sent as ActionOf<typeof fetchMyLoads>;
    return { ...next, openedWith, movedWhileLoading: 0 };
  }
  // Shifts from before this request are already in `arrivedRequest`, so the tally starts again.
  if (sent.type !== myLoadsFetched.type) return { ...next, movedWhileLoading: 0 };

  const { response, fetchData } = sent as ActionOf<typeof myLoadsFetched>;
  // A failed answer, or one that the list did not accept as its latest page, adds nothing.
  if (!response.success || next.arrivedRequest !== fetchData) return next;
  // A page asked for at 19 while one load left is noted as 18, so the next one, ten further on,
  // begins at 28. A gain is ignored, since beginning later could leave a gap.
  return {
    ...next,
    arrivedRequest: { ...fetchData, offset: fetchData.offset + Math.min(state.movedWhileLoading, 0) },
    listTotal: response.payload?.metadata?.totalResultCount,
    ...(fetchData.isSaved && savedCount(response)),
  };
};

export const myLoadsReducer = createReducer<MyLoadsState>(initialState, () => undefined, cases, pages);
