import { createSelector } from 'reselect';
import { locationListener } from '@/platform/locationListener';
import type { RootState } from '@/store/core/types';
import { LocationPermissionStatus } from '@/util/domain/region';
import { VerificationPointsTask as Task, VerificationPointsTaskStatus } from '@/util/domain/verification';

const { COMPLETED, NOT_STARTED } = VerificationPointsTaskStatus;

/** The phone knows best. While in use only is not enough, unless the build has no use for more and cannot ask for it. */
export const isLocationShared = ({ location: { permissionStatus } }: RootState) =>
  permissionStatus === LocationPermissionStatus.GRANTED ||
  (!locationListener && permissionStatus === LocationPermissionStatus.ALLOWED_IN_APP);

/** The tasks that the user is shown, with how far he is; absent until the service has told. */
export const selectVerificationTasks = createSelector(
  [
    ({ verificationPoints }: RootState) => verificationPoints.taskStatuses,
    ({ verificationPoints }: RootState) => verificationPoints.hiddenTasks,
    isLocationShared,
  ],
  (known, hiddenTasks, isShared) => {
    if (!known) return undefined;
    const taskStatuses = { ...known, [Task.LOCATION]: isShared ? COMPLETED : NOT_STARTED };
    const shownTasks = Object.values(Task).filter(task => !hiddenTasks.includes(task));
    return {
      taskStatuses,
      shownTasks,
      numberOfTasksCompleted: shownTasks.filter(task => taskStatuses[task] === COMPLETED).length,
      numberOfTasksDisplayed: shownTasks.length,
    };
  },
);

/** Absent while nobody knows. */
export const selectIsPhoneVerified = ({ verificationPoints: { taskStatuses } }: RootState) =>
  taskStatuses && taskStatuses[Task.PRIMARY_PHONE] === COMPLETED;
