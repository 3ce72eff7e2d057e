/*
 * Keeps the statuses of the verification tasks, which of them are hidden, and how the last review
 * went. The statuses first come from a complete answer of the service; before that, updates from
 * the phone or a review have nothing to change.
 */
import type { VerificationTasksAnswer } from '@/network/clients/userClient';
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { VerificationPointsTask as Task } from '@/util/domain/verification';
import {
  fetchVerificationPointsTasksStatuses,
  updateVerificationPointsReviewStatus,
  updateVerificationPointsTaskStatuses,
  verificationPointsReviewStatusUpdated,
  verificationPointsTasksStatusesFetched,
} from './actions';
import type { TaskStatuses, VerificationPointsState } from './types';

const initialState: VerificationPointsState = { didLoadingFail: false, hiddenTasks: [] };

const tasks = Object.values(Task);

/** The service calls one task by two names. */
const hideFlagOf = (task: Task) =>
  `${task === Task.DOCUMENT_TOOL_REVIEW ? 'documentToolReview' : task}HideCompleted`;

/**
 * One task without a status spoils the whole answer: if only `mpg` is missing, the result is
 * undefined and not a record with a gap.
 */
const statusesIn = (answer: VerificationTasksAnswer): TaskStatuses | undefined =>
  tasks.every(task => answer[task]) ? Object.fromEntries(tasks.map(task => [task, answer[task]])) : undefined;

export const verificationPointsReducer = createReducer<VerificationPointsState>(initialState, on => {
  on(fetchVerificationPointsTasksStatuses, state => {
    state.didLoadingFail = false;
  });
  on(verificationPointsTasksStatusesFetched, (state, { response }) => {
    state.didLoadingFail = !response.success || !statusesIn(response.payload);
    if (!response.success) return;
    // Only a flag that is exactly true hides a task. The flags are taken even from an answer whose
    // statuses are incomplete.
    state.hiddenTasks = tasks.filter(task => response.payload[hideFlagOf(task)] === true);
    // An incomplete answer leaves the statuses known before.
    state.taskStatuses = statusesIn(response.payload) ?? state.taskStatuses;
  });
  on(updateVerificationPointsTaskStatuses, ({ taskStatuses }, { updatedTaskStatuses }) => {
    if (taskStatuses) Object.assign(taskStatuses, updatedTaskStatuses);
  });
  on(updateVerificationPointsReviewStatus, (state, { key }) => {
    state.reviewed = running(key);
  });
  on(verificationPointsReviewStatusUpdated, (state, { response, outcome }) => {
    // The answer to a review with another key leaves the newer one's progress alone, yet its
    // status still counts below.
    if (state.reviewed?.id === outcome.id) state.reviewed = outcome;
    const status = response.success ? response.payload?.companyType : undefined;
    if (status && state.taskStatuses) state.taskStatuses[Task.COMPANY_TYPE] = status;
  });
});
