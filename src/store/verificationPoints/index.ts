/*
 * Connects the two requests about verification tasks with the client calls that serve them and the
 * actions that carry their answers.
 */
import { switchMap } from 'rxjs';
import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import {
  fetchVerificationPointsTasksStatuses,
  updateVerificationPointsReviewStatus,
  verificationPointsReviewStatusUpdated,
  verificationPointsTasksStatusesFetched,
} from './actions';
import { verificationPointsReducer } from './reducer';

export const verificationPoints: Feature = {
  slices: { verificationPoints: verificationPointsReducer },
  // With `switchMap` a newer fetch drops the one still running, so older statuses cannot arrive
  // last. The review names no operator and takes the default of `answer`.
  effects: ({ clients: { user } }) => [
    answer(
      fetchVerificationPointsTasksStatuses,
      () => user.fetchVerificationPointsTasksStatuses$(),
      verificationPointsTasksStatusesFetched,
      switchMap,
    ),
    answer(
      updateVerificationPointsReviewStatus,
      ({ updatedReviewData }) => user.updateVerificationPointsReviewStatuses$(updatedReviewData),
      verificationPointsReviewStatusUpdated,
    ),
  ],
};
