/*
 * Keeps the load in front of the user, in three slices built by one factory. Showing or fetching a
 * load sets `shownID`; the effects ask the loads client, and an answer reaches the view only while
 * its ID still equals `shownID`. The record is then merged into the load on display, its dates are
 * tidied and it is stamped with the time of arrival. Two flags tell whether the load was changed
 * while a fetch or a refresh was out: a fetched record then keeps the user's marks, a refreshed
 * one is dropped.
 */
import { original } from 'immer';
import { switchMap } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { getFlowIDFrom } from '@/network/http/requestConfig';
import type { ApiError, ApiResult } from '@/network/http/types';
import type { Services } from '@/network/services';
import { action, type ActionResponse } from '@/store/core/actions';
import { answer } from '@/store/core/effects';
import { createReducer } from '@/store/core/reducer';
import type { Epic } from '@/store/core/types';
import { uniqDates } from '@/util/date/fromNow';
import type { Load } from '@/util/domain/load';
import { removeLoadDatesTimesIfMidnight, withoutTimeShift } from '@/util/load/dates';
import { addLoadFetchedTime } from '@/util/load/match';
import { type LoadUpdate, updateLoad } from '@/util/load/update';
import { isRecord } from '@/util/misc/values';
import { getLoadDetailsArchivingFlowID } from './selectors';
import { type LoadDetailsKey, type LoadDetailsState, LoadDetailsStatus } from './types';

const initialState: LoadDetailsState = {
  loadingIDs: [],
  responseState: { status: LoadDetailsStatus.Unknown },
  showRetry: false,
  isChangedSinceFetch: false,
  isChangedSinceRefresh: false,
};

/** Values of the second win; what only the first has stays. */
const merged = <Value>(current: Value, fetched: Value): Value => {
  // A fetched null or undefined does not erase a known value, but 0, false and an empty string do
  // replace it. Merging `{a: 1, b: 2}` with `{b: null, c: 3}` gives `{a: 1, b: 2, c: 3}`.
  if (!isRecord(current) || !isRecord(fetched)) return fetched ?? current;
  const result: Record<string, unknown> = { ...current };
  for (const [name, value] of Object.entries(fetched)) result[name] = merged(current[name], value);
  return result as Value;
};

/** Missing in the whole record means taken back by the poster. */
const takenBackWhenMissing = [
  'notes',
  'privateLoadNote',
  'deliveryDateTime',
  'length',
  'weight',
  'postReference',
  'rate',
  'dispatchEmail',
  'dispatchPhone',
];

/** The whole record completes the one that the list had. */
export const mergeFetchedLoad = (current: Load | undefined, fetched: Load): Load => {
  // Records of different loads are not mixed: with no current load, or one with another ID, the
  // fetched record is taken as it is.
  if (current?.id !== fetched.id) return fetched;
  const kept = Object.entries(current).filter(([name]) => !takenBackWhenMissing.includes(name));
  // At this level a key that is present in the fetched record wins even with null or undefined,
  // unlike inside `merged`. A listed `rate` of 900 disappears if the fetched record has no `rate`,
  // while a field outside the list above survives.
  return {
    ...Object.fromEntries(kept),
    ...fetched,
    poster: merged(current.poster, fetched.poster),
    metadata: merged(current.metadata, fetched.metadata),
  };
};

const completed = (current: Load | undefined, fetched: Load, now: number): Load => {
  // Merging comes first, so that the date steps also reach dates which only the list's record had.
  const load = removeLoadDatesTimesIfMidnight(withoutTimeShift(mergeFetchedLoad(current, fetched)));
  return addLoadFetchedTime(now)({ ...load, pickupDateTimes: uniqDates(load.pickupDateTimes ?? []) });
};

/** What the user has marked while the record was on its way wins over it. */
const withMarksOf = (current: Load | undefined, load: Load): Load => ({
  ...load,
  poster: load.poster && { ...load.poster, metaData: current?.poster?.metaData ?? load.poster.metaData },
  metadata: { ...load.metadata, userdata: current?.metadata?.userdata ?? load.metadata?.userdata },
});

const createActions = (key: LoadDetailsKey) => {
  // Both kinds of answer share this payload. The clock is read here and handed on as `receivedAt`,
  // which keeps it out of the reducer.
  const answered = (name: string) =>
    action(
      `${key}__${name}`,
      (response: ActionResponse<Load>, { loadID }: { loadID: string }, result: ApiResult<Load>) => ({
        response,
        loadID,
        httpStatus: result.httpStatus,
        archivingFlowID: getFlowIDFrom(result),
        receivedAt: Date.now(),
      }),
    );
  // Each type starts with the slice's key, as in `loadDetails__FETCH_LOAD_DETAILS`, so slices in
  // one store do not react to each other's actions.
  return {
    /** Shows the load, with whatever is already known of it. */
    fetchLoadDetails: action(`${key}__FETCH_LOAD_DETAILS`, (loadID: string, fields?: string) => ({
      loadID,
      fields,
    })),
    loadDetailsFetched: answered('LOAD_DETAILS_FETCHED'),
    refreshLoadDetails: action(`${key}__REFRESH_LOAD_DETAILS`, (loadID: string) => ({ loadID })),
    loadDetailsRefreshed: answered('LOAD_DETAILS_REFRESHED'),
    willShowLoadDetails: action(
      `${key}__WILL_SHOW_DETAILS`,
      (load: Load, flowID?: string, overrideArchivingID: boolean = true) => ({
        load,
        flowID,
        overrideArchivingID,
      }),
    ),
    /** The load is known by its id only. */
    willShowLoadWithoutLoad: action(`${key}__WILL_SHOW_DETAILS_WITHOUT_LOAD`),
    updateLoadDetails: action(`${key}__UPDATE_LOAD_DETAILS`, (update: LoadUpdate) => ({ update })),
    /** Only if this load is still the one that is shown; without an id, any. */
    clearCurrentLoad: action(`${key}__CLEAR_CURRENT_LOAD`, (loadID?: string) => ({ loadID })),
    setPreviousSelectedLoadID: action(`${key}__SET_PREVIOUS_SELECTED_LOAD_ID`, (loadID?: string) => ({
      loadID,
    })),
  };
};

/**
 * Gives the plain object from before the current action instead of Immer's draft. Changes made
 * earlier in the same case do not show in it, so read it before assigning `currentLoad`.
 */
const loadBefore = (state: LoadDetailsState): Load | undefined =>
  state.currentLoad && original(state.currentLoad);

/** Another load comes into view: nothing that is known of the last one is true of it. */
const turnTo = (state: LoadDetailsState, loadID: string | undefined) => {
  // With the same ID the load stays, so the user keeps seeing what the list knew while the details
  // are fetched.
  if (state.currentLoad?.id !== loadID) state.currentLoad = undefined;
  // `loadingIDs` is left alone because requests for the last load are still out, and the flow ID
  // is left to the callers.
  state.shownID = loadID;
  state.responseState = { status: LoadDetailsStatus.Unknown };
  state.showRetry = false;
  state.isChangedSinceFetch = false;
  state.isChangedSinceRefresh = false;
};

/** Whether the error says something about the load, and not about the way to it. */
const takeRefusal = (state: LoadDetailsState, { code }: ApiError): boolean => {
  if (code === ApiErrorCode.LOAD_NOT_FOUND) {
    state.currentLoad = undefined;
    state.responseState = { status: LoadDetailsStatus.Unavailable };
    return true;
  }
  // A refusal for lack of permission keeps the load on display, unlike one for a missing load.
  // False leaves any other error to the caller.
  if (code !== ApiErrorCode.PERMISSION_DENIED) return false;
  state.responseState = { status: LoadDetailsStatus.PermissionDenied };
  return true;
};

/**
 * The load in front of the user, opened from one kind of list. Screens may lie on top of each other over one slice:
 * each says again what it shows when it comes back into view.
 */
export const createLoadDetailsSlice = (key: LoadDetailsKey, isBackhaul: boolean) => {
  const actions = createActions(key);

  const reducer = createReducer<LoadDetailsState>(initialState, on => {
    on(actions.willShowLoadDetails, (state, { load, flowID, overrideArchivingID }) => {
      turnTo(state, load.id);
      state.currentLoad = load;
      // Passing false keeps the flow ID already held; the default replaces it, with undefined if
      // none is given.
      if (overrideArchivingID) state.archivingFlowID = flowID;
    });
    on(actions.willShowLoadWithoutLoad, state => {
      turnTo(state, undefined);
      state.archivingFlowID = undefined;
    });
    on(actions.fetchLoadDetails, (state, { loadID }) => {
      // A fetch for a load that was not announced turns the view to it here, or its answer would
      // be dropped later. For the load already shown, `showRetry` and the refresh flag keep their
      // values.
      if (state.shownID !== loadID) turnTo(state, loadID);
      state.loadingIDs.push(loadID);
      state.responseState = { status: LoadDetailsStatus.Loading };
      state.isChangedSinceFetch = false;
    });
    on(actions.loadDetailsFetched, (state, { response, loadID, httpStatus, archivingFlowID, receivedAt }) => {
      // Comes before the check of `shownID`, so that a late answer for another load still ends its
      // loading entry.
      state.loadingIDs = state.loadingIDs.filter(id => id !== loadID);
      if (state.shownID !== loadID) return;
      state.showRetry = httpStatus <= 0;
      // Taken from failed answers too.
      state.archivingFlowID = archivingFlowID;
      if (response.success) {
        state.responseState = { status: LoadDetailsStatus.Loaded };
        // A success without a record counts as loaded and leaves the current load in place.
        if (!response.payload) return;
        const current = loadBefore(state);
        const load = completed(current, response.payload, receivedAt);
        // If an update changed the load while the request was out, `poster.metaData` and
        // `metadata.userdata` stay as the user has them, and the other fields come from the merged
        // record.
        state.currentLoad = state.isChangedSinceFetch ? withMarksOf(current, load) : load;
      } else if (!takeRefusal(state, response.error)) {
        // The current load is not cleared, so an error can stand beside what the list had.
        state.responseState = { status: LoadDetailsStatus.Error, message: response.error.message };
      }
    });
    on(actions.refreshLoadDetails, state => {
      // Clears only its own flag: a fetch that is still out must go on knowing about earlier
      // changes. The status does not turn to loading either.
      state.isChangedSinceRefresh = false;
    });
    // What the user reads goes away only when the service says that it is gone.
    on(actions.loadDetailsRefreshed, (state, { response, loadID, receivedAt }) => {
      if (state.shownID !== loadID || state.isChangedSinceRefresh) return;
      if (!response.success) {
        // The result is ignored on purpose of the rule above: an error that is no refusal leaves
        // the state as it was.
        takeRefusal(state, response.error);
      } else if (response.payload) {
        state.currentLoad = completed(loadBefore(state), response.payload, receivedAt);
        state.showRetry = false;
        // The details themselves may still be on their way.
        if (!state.loadingIDs.includes(loadID)) state.responseState = { status: LoadDetailsStatus.Loaded };
      }
    });
    on(actions.updateLoadDetails, (state, { update }) => {
      const current = loadBefore(state);
      const load = updateLoad(current, update);
      // The comparison is by identity, which works because `loadBefore` returns the original and
      // not a draft. An update that yields the same object leaves the flags down, so a refresh on
      // its way is still taken.
      if (load === current) return;
      state.currentLoad = load;
      // A fetch and a refresh can be out together, and each lowers its own flag when it starts, so
      // a change has to raise both.
      state.isChangedSinceFetch = true;
      state.isChangedSinceRefresh = true;
    });
    on(actions.clearCurrentLoad, (state, { loadID }) => {
      // Once `shownID` is undefined, answers still on their way no longer match and cannot bring
      // the load back.
      if (loadID === undefined || loadID === state.shownID) turnTo(state, undefined);
    });
    on(actions.setPreviousSelectedLoadID, (state, { loadID }) => {
      state.previousSelectedLoadID = loadID;
    });
  });

  // Both requests take the flow ID from the state. Only the refresh passes `switchMap`, the RxJS
  // operator that lets go of the earlier inner stream when a new one starts.
  const effects = ({ clients: { loads } }: Services): readonly Epic[] => [
    answer(
      actions.fetchLoadDetails,
      ({ loadID, fields }, state) =>
        loads.fetchLoadDetails$(loadID, getLoadDetailsArchivingFlowID(state, isBackhaul), fields),
      actions.loadDetailsFetched,
    ),
    answer(
      actions.refreshLoadDetails,
      ({ loadID }, state) =>
        loads.fetchLoadDetails$(loadID, getLoadDetailsArchivingFlowID(state, isBackhaul)),
      actions.loadDetailsRefreshed,
      switchMap,
    ),
  ];

  return { key, actions, reducer, effects };
};

export const loadDetailsSlice = createLoadDetailsSlice('loadDetails', false);
export const loadDetailsBackhaulsSlice = createLoadDetailsSlice('loadDetailsBackhauls', true);
/**
 * With `isBackhaul` false its requests read the flow ID from `state.loadDetails`, not from its own
 * slice.
 */
export const loadDetailsCompanySearchSlice = createLoadDetailsSlice('loadDetailsCompanySearch', false);

export const loadDetailsSlices = [
  loadDetailsSlice,
  loadDetailsBackhaulsSlice,
  loadDetailsCompanySearchSlice,
] as const;

export const loadDetailsActions = loadDetailsSlice.actions;
export const loadDetailsBackhaulsActions = loadDetailsBackhaulsSlice.actions;
export const loadDetailsCompanySearchActions = loadDetailsCompanySearchSlice.actions;
