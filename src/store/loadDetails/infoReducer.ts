/*
 * Keeps an entry of info for each load by its id, so answers for several loads can arrive in any
 * order without mixing. A request raises a loading flag in the entry and usually drops the old
 * value; the answer lowers the flag and stores the result. Saving, hiding and notes also write
 * `loadUpdate`, a single field for the whole slice that holds just the latest such change.
 */
import { createReducer } from '@/store/core/reducer';
import * as actions from './actions';
import { defaultLoadInfo } from './selectors';
import { LoadActionType, type LoadInfoEntry, type LoadInfoState } from './types';

/** The service has nobody's rating of the poster. */
const NO_CREDIT_RATINGS = 4040010;

const initialState: LoadInfoState = { loadInfoMap: {}, isBackhaul: false };

const change = (state: LoadInfoState, loadID: string, changes: Partial<LoadInfoEntry>) => {
  // The first change to a load starts from the defaults. The spread builds a new entry each time,
  // so the shared default object is not written to. An empty id is ignored, or it would create an
  // entry that belongs to no load.
  if (loadID) state.loadInfoMap[loadID] = { ...(state.loadInfoMap[loadID] ?? defaultLoadInfo), ...changes };
};

export const loadInfoReducer = createReducer<LoadInfoState>(initialState, on => {
  on(actions.setLoadInfoType, (state, { isBackhaul }) => {
    state.isBackhaul = isBackhaul;
  });

  on(actions.fetchLoadFuelPrice, (state, { loadID }) => {
    // The old price goes at once, so it cannot pass for the new one while the request runs.
    change(state, loadID, { isLoadingFuelPrice: true, fuelPrice: undefined });
  });
  on(actions.fuelPriceFetched, (state, { loadID, response }) => {
    // The whole response is stored, a failure included, so a reader has to check its success
    // before using the payload. Backhauls and rate check are kept the same way.
    change(state, loadID, { isLoadingFuelPrice: false, fuelPrice: response });
  });
  on(actions.fetchLoadBackhauls, (state, { loadID }) => {
    change(state, loadID, { isLoadingBackhauls: true, backhauls: undefined });
  });
  on(actions.loadBackhaulsFetched, (state, { loadID, response }) => {
    change(state, loadID, { isLoadingBackhauls: false, backhauls: response });
  });
  on(actions.fetchRouteInfo, (state, { loadID }) => {
    change(state, loadID, { isLoadingRouteInfo: true, routeInfo: undefined });
  });
  on(actions.loadRouteInfoFetched, (state, { loadID, response }) => {
    // Here only the payload is kept, so a failure looks the same as a route that was not asked
    // for.
    const routeInfo = response.success ? response.payload : undefined;
    change(state, loadID, { isLoadingRouteInfo: false, routeInfo });
  });
  on(actions.fetchCreditRatings, (state, { loadID }) => {
    change(state, loadID, { isLoadingCreditRating: true, creditRatings: undefined });
  });
  on(actions.loadCreditRatingsFetched, (state, { loadID, response }) => {
    // Having no ratings is an answer too. Number() makes a code given as text comparable:
    // '4040010' matches as well.
    const hasAnswer = response.success || Number(response.error.code) === NO_CREDIT_RATINGS;
    // Both a failure and a success without creditors end up as an empty list; hasAnswer then
    // decides whether that list is stored. Code 4040010 gives [], code 5000001 gives undefined.
    const creditors = (response.success && response.payload?.creditors) || [];
    change(state, loadID, {
      isLoadingCreditRating: false,
      creditRatings: hasAnswer ? creditors : undefined,
    });
  });
  on(actions.fetchRateCheck, (state, { loadID }) => {
    change(state, loadID, { isLoadingRateCheck: true, rateCheck: undefined });
  });
  on(actions.loadRateCheckFetched, (state, { loadID, response }) => {
    change(state, loadID, { isLoadingRateCheck: false, rateCheck: response });
  });
  on(actions.fetchSharedLoad, (state, { loadID }) => {
    change(state, loadID, { isLoadingShareLoadUrl: true, sharedLoadMessage: undefined });
  });
  on(actions.sharedLoadUrlFetched, (state, { loadID, response }) => {
    change(state, loadID, {
      isLoadingShareLoadUrl: false,
      sharedLoadMessage: response.success ? response.payload : undefined,
      loadSharingError: response.success ? undefined : response.error,
    });
  });

  on(actions.saveLoad, (state, { loadID }) => {
    change(state, loadID, { isSavingLoad: true });
  });
  on(actions.saveLoadFulfilled, (state, { loadID, didSave, outcome }) => {
    change(state, loadID, { isSavingLoad: false });
    // The type names the change that was tried; whether it worked is in the outcome.
    state.loadUpdate = { ...outcome, updateType: didSave ? LoadActionType.Save : LoadActionType.Unsave };
  });
  on(actions.hideLoad, (state, { loadID }) => {
    change(state, loadID, { isLoadingHideLoad: true });
  });
  on(actions.hideLoadFulfilled, (state, { loadID, didHide, outcome }) => {
    change(state, loadID, { isLoadingHideLoad: false });
    state.loadUpdate = { ...outcome, updateType: didHide ? LoadActionType.Hidden : LoadActionType.Unhidden };
  });
  on(actions.addNote, (state, { loadID, note }) => {
    // The text is kept before the service has answered, so a failure cannot lose it.
    change(state, loadID, { isLoadingNote: true, unsavedNote: note });
  });
  on(actions.addNoteFulfilled, (state, { loadID, response, note, outcome }) => {
    change(state, loadID, { isLoadingNote: false });
    // Read only after change(), which puts a new entry in the map; one fetched earlier would be
    // the replaced object, and writing to it would have no effect.
    const info = state.loadInfoMap[loadID];
    // If 'A' and then 'B' were sent, the answer to 'A' must not discard 'B', which is still
    // waiting. A failure keeps the text in any case.
    if (info && response.success && info.unsavedNote === note) info.unsavedNote = undefined;
    state.loadUpdate = { ...outcome, updateType: LoadActionType.Note };
  });
  on(actions.discardNote, (state, { loadID }) => {
    change(state, loadID, { unsavedNote: undefined });
  });
  on(actions.setProgress, (state, { loadID }) => {
    change(state, loadID, { isProgressUpdating: true });
  });
  on(actions.setProgressFulfilled, (state, { loadID, outcome }) => {
    // The time changes with each answer, so two equal results in a row can still be told apart.
    change(state, loadID, {
      isProgressUpdating: false,
      isUpdatingSuccess: outcome.isSuccess,
      progressUpdateTime: outcome.time,
    });
  });
  on([actions.sendEmailToBroker, actions.clearEmailSendingState], (state, { loadID }) => {
    // A new email starts as clean as after an explicit clear, so the result of the last one does
    // not linger.
    change(state, loadID, { isEmailSentSuccessfully: undefined, emailSendingError: undefined });
  });
  on(actions.sendEmailToBrokerFulfilled, (state, { loadID, response }) => {
    change(state, loadID, {
      isEmailSentSuccessfully: response.success,
      emailSendingError: response.success ? undefined : response.error,
    });
  });
  on(actions.bidOnParadeLoad, (state, { loadID }) => {
    // An earlier success is taken back here, or it would seem to be about the new bid.
    change(state, loadID, { isParadeBidSentSuccessfully: false, isSendingParadeBid: true });
  });
  on(actions.bidPlacedOnParadeLoad, (state, { loadID, response }) => {
    change(state, loadID, { isParadeBidSentSuccessfully: response.success, isSendingParadeBid: false });
  });
});
