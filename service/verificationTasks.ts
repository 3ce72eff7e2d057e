/*
 * Holds a status per verification task for each user, created on first request: users with a
 * history start with three tasks completed, others with none.
 */
import { VerificationPointsTask, VerificationPointsTaskStatus } from '../src/util/domain/verification';
import type { User } from './data/accounts';
import { dataOf } from './world';

const { COMPLETED, NOT_STARTED } = VerificationPointsTaskStatus;

/** How far a user is with what makes his profile complete. */
export const tasksOf = dataOf((user: User) => {
  const done: VerificationPointsTask[] = user.hasHistory
    ? [VerificationPointsTask.PROFILE, VerificationPointsTask.TRUCK, VerificationPointsTask.LOCATION]
    : [];
  // Built from the enum's values, so a newly added task shows up by itself, as not started.
  return new Map<string, VerificationPointsTaskStatus>(
    Object.values(VerificationPointsTask).map(task => [task, done.includes(task) ? COMPLETED : NOT_STARTED]),
  );
});

export const setTaskDone = (user: User, task: VerificationPointsTask, isDone = true) =>
  tasksOf(user).set(task, isDone ? COMPLETED : NOT_STARTED);
