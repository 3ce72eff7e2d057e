/*
 * Defines the actions about the user's verification tasks: a request and its answer for the
 * statuses, the same pair for a review, and one update that stays on the phone. The reducer and
 * the effects of this slice both build on them.
 */
import type { VerificationTasksAnswer } from '@/network/clients/userClient';
import { action, type ActionResponse } from '@/store/core/actions';
import { outcomeOf } from '@/store/core/outcome';
import type { TaskStatuses } from './types';

export const fetchVerificationPointsTasksStatuses = action('FETCH_VP_TASKS_STATUSES');
export const verificationPointsTasksStatusesFetched = action(
  'FETCHED_VP_TASKS_STATUSES',
  (response: ActionResponse<VerificationTasksAnswer>) => ({ response }),
);

/** What has just happened on the phone; nothing is sent. */
export const updateVerificationPointsTaskStatuses = action(
  'UPDATE_VP_TASK_STATUS',
  (updatedTaskStatuses: TaskStatuses) => ({ updatedTaskStatuses }),
);

/** `key` names the screen that sends. */
export const updateVerificationPointsReviewStatus = action(
  'UPDATE_VP_REVIEW_STATUS',
  (updatedReviewData: { companyType: string }, key?: string) => ({ updatedReviewData, key }),
);
/**
 * Needs the `key` of the request, because the reducer compares the outcome's id with that of the
 * review it holds.
 */
export const verificationPointsReviewStatusUpdated = action(
  'UPDATED_VP_REVIEW_STATUS',
  (response: ActionResponse<VerificationTasksAnswer | undefined>, { key }: { key?: string }) => ({
    response,
    outcome: outcomeOf(response, key),
  }),
);
