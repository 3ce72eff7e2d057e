/*
 * Sends the user's requests to the feedback client and keeps how each one stands. A request first
 * sets its entry to running; the effect then calls the client, and the `done` action carries the
 * outcome back into the same entry.
 */
import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import {
  requestBrokerFeature,
  requestCSVUpload,
  requestFeedback,
  requestFTPAccess,
  requestURLScrape,
} from './actions';
import type { FeedbackState } from './types';

/** Loads that the service had not seen before. */
const NEW_UPLOAD = 2_020_002;

/**
 * Pairs each state key with its action; `as const` keeps the keys literal, so `state[kind]` stays
 * typed in the loop below.
 */
const messages = [
  ['feedback', requestFeedback],
  ['ftpAccess', requestFTPAccess],
  ['urlScrape', requestURLScrape],
  ['brokerFeature', requestBrokerFeature],
] as const;

const feedbackReducer = createReducer<FeedbackState>({}, on => {
  for (const [kind, request] of messages) {
    on(request, state => {
      state[kind] = running();
    });
    on(request.done, (state, { outcome }) => {
      state[kind] = outcome;
    });
  }
  // The upload stands apart from the loop because it keeps a second field, which must not carry
  // over from the previous file.
  on(requestCSVUpload, state => {
    state.csvUpload = running();
    state.isNewUpload = false;
  });
  on(requestCSVUpload.done, (state, { response, outcome }) => {
    state.csvUpload = outcome;
    // True or false only after a success; a failed upload leaves it undefined, as nothing is known
    // of its loads.
    state.isNewUpload = response.success ? response.payload?.code === NEW_UPLOAD : undefined;
  });
});

export const feedback: Feature = {
  slices: { feedbackState: feedbackReducer },
  effects: ({ clients: { feedback: client } }) => [
    answer(requestFeedback, ({ data }) => client.requestFeedback$(data), requestFeedback.done),
    answer(requestFTPAccess, () => client.requestFTPIntegration$(), requestFTPAccess.done),
    answer(requestURLScrape, ({ data }) => client.requestURLScrape$(data), requestURLScrape.done),
    answer(requestCSVUpload, ({ data }) => client.requestCSVUpload$(data), requestCSVUpload.done),
    answer(requestBrokerFeature, ({ data }) => client.requestBrokerFeature$(data), requestBrokerFeature.done),
  ],
};
