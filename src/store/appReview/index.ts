/*
 * Keeps the state of the user's app review and sends new or changed reviews to the service. A
 * create or update action marks the sending as running, the effect calls the client, and the done
 * action brings the outcome into the state and has the profile fetched again, after a failure too.
 */
import { answer, follow } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { fetchUser } from '@/store/user/actions';
import { createAppReview, updateAppReview } from './actions';
import type { AppReviewState } from './types';

const appReviewReducer = createReducer<AppReviewState>({}, on => {
  on([createAppReview, updateAppReview], state => {
    state.sent = running();
    state.shouldPromptForFeedback = false;
  });
  on([createAppReview.done, updateAppReview.done], (state, { response, outcome }) => {
    state.sent = outcome;
    if (!response.success) return;
    // An update may answer without a payload; the known id is then kept.
    state.reviewId = response.payload?.review?.id ?? state.reviewId;
    state.shouldPromptForFeedback = response.payload?.shouldPromptForFeedback === true;
  });
});

export const appReview: Feature = {
  slices: { appReview: appReviewReducer },
  effects: ({ clients: { appReview: client } }) => [
    answer(createAppReview, ({ data }) => client.createAppReview$(data), createAppReview.done),
    answer(updateAppReview, ({ data }) => client.patchAppReview$(data), updateAppReview.done),
    // The profile says whether the user is to be asked again.
    follow([createAppReview.done, updateAppReview.done], () => fetchUser(false, true)),
  ],
};
