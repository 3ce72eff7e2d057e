/*
 * Keeps the rate of the lane last asked for, and histories and feedback by id. An answer about the
 * rate or the number of loads counts only while its lane is still the awaited one; histories and
 * feedback are filed under their own id, so their answers may come in any order. Starting a new
 * request also clears old entries out of these records.
 */
import { createReducer } from '@/store/core/reducer';
import { MILLISECONDS_IN_ONE_DAY } from '@/util/date/duration';
import { serializeRequest } from '@/util/rateCheck/requests';
import * as actions from './actions';
import type { RateCheckFeedbackEntry, RateCheckState } from './types';

/**
 * `isSuccess` is missing while a history is still being fetched, which counts as not succeeded.
 */
type Kept = { isSuccess?: boolean; timeAdded: number };

/** What failed, is still under way or is a day old is asked anew. */
export const filterOldAndFailed = <Entry extends Kept>(entries: Record<string, Entry>, now: number) =>
  Object.fromEntries(
    Object.entries(entries).filter(
      ([, { isSuccess, timeAdded }]) => isSuccess === true && now - timeAdded < MILLISECONDS_IN_ONE_DAY,
    ),
  );

const initialState: RateCheckState = { isLoading: false, feedback: {}, history: {} };

/**
 * Gives the stored entry or a new one, without storing it; the callers write the result back.
 */
const feedbackOf = ({ feedback }: RateCheckState, id: string, timeAdded: number): RateCheckFeedbackEntry =>
  feedback[id] ?? { isLoading: false, isSubmitted: false, isSuccess: false, timeAdded };

export const rateCheckReducer = createReducer<RateCheckState>(initialState, on => {
  // False after clearing, when there is no request to compare with.
  const isAwaited = ({ request }: RateCheckState, id: string) =>
    !!request && serializeRequest(request) === id;

  // Built anew rather than changed, so the previous lane's rate, error and number of loads
  // disappear at once.
  on(actions.fetchRateCheck, ({ feedback, history }, { request, time }) => ({
    isLoading: true,
    request,
    feedback: filterOldAndFailed(feedback, time),
    history,
  }));
  on(actions.rateCheckFetched, (state, { response, id }) => {
    // Also keeps an overtaken answer from ending the loading state of the newer request.
    if (!isAwaited(state, id)) return;
    state.isLoading = false;
    state.rateCheck = response.success ? response.payload : undefined;
    state.rateCheckError = response.success ? undefined : response.error;
  });
  // Feedback and histories do not depend on the form, so they survive.
  on(actions.clearRateCheck, ({ feedback, history }) => ({ ...initialState, feedback, history }));

  on(actions.laneLoadsCounted, (state, { response, id }) => {
    // A failed count is ignored and leaves the number as it was.
    if (isAwaited(state, id) && response.success) state.loadCount = response.payload?.totalResultCount;
  });

  on(actions.dropOldFeedback, (state, { time }) => {
    state.feedback = filterOldAndFailed(state.feedback, time);
  });

  // Clears out before adding, as the new entry has not succeeded yet and would be removed too.
  // Other histories still on their way are dropped here as well.
  const startHistory = (state: RateCheckState, { id, time: timeAdded }: { id: string; time: number }) => {
    state.history = filterOldAndFailed(state.history, timeAdded);
    state.history[id] = { isLoading: true, timeAdded };
  };
  on(actions.fetchRateCheckHistory, startHistory);
  on(actions.fetchLoadRateCheckHistory, startHistory);
  on(actions.rateCheckHistoryFetched, (state, { id, data, time: timeAdded }) => {
    // Written whole, because the entry may have been dropped while the answer was on its way. The
    // age counts from the asking.
    state.history[id] = { isLoading: false, isSuccess: data !== undefined, data, timeAdded };
  });

  on(actions.updateRateCheckFeedback, (state, { newFeedback, rateCheckID, time }) => {
    // The new answers are laid over the earlier ones, so what was given before is kept unless it
    // is given again.
    state.feedback[rateCheckID] = { ...feedbackOf(state, rateCheckID, time), ...newFeedback };
  });
  on(
    [actions.sendRateCheckFeedback, actions.sendLoadRateCheckFeedback],
    (state, { rateCheckID, feedback, time }) => {
      const known = feedbackOf(state, rateCheckID, time);
      // The flags come last, so that no field of the feedback can override them.
      state.feedback[rateCheckID] = { ...known, ...feedback, isLoading: true, isSubmitted: true };
    },
  );
  on(actions.rateCheckFeedbackResponse, (state, { rateCheckID, isSuccess, time }) => {
    // If the entry has been removed meanwhile, a new one is started with the time of sending.
    const known = feedbackOf(state, rateCheckID, time);
    state.feedback[rateCheckID] = { ...known, isLoading: false, isSuccess };
  });
  on(actions.clearRateCheckFeedback, (state, { rateCheckID }) => {
    delete state.feedback[rateCheckID];
  });
});
