/*
 * Checks the verification tasks in a store that joins location, verification points and avatar,
 * because the tasks depend on all three. Requests are answered at once with a body that the test
 * sets, so the selector can be read right after a dispatch.
 */
import { of } from 'rxjs';
import { ApiResponseSuccess } from '@/network/http/types';
import { avatar } from '@/store/avatar';
import { deleteAvatar, uploadAvatar } from '@/store/avatar/actions';
import { location } from '@/store/location';
import { updateLocationPermissionStatus } from '@/store/location/actions';
import { createTestStore } from '@/store/testStore';
import { LocationPermissionStatus } from '@/util/domain/region';
import { verificationPoints } from '.';
import { fetchVerificationPointsTasksStatuses, updateVerificationPointsReviewStatus } from './actions';
import { selectVerificationTasks } from './selectors';

// A build that follows the truck also while the app is closed.
jest.mock('@/platform/locationListener', () => ({ locationListener: {} }));

/**
 * Eight tasks, each with a status, so the answer is complete. Four are completed, the location
 * among them.
 */
const statuses = {
  primaryPhone: 'Completed',
  profile: 'Completed',
  avatar: 'NotStarted',
  location: 'Completed',
  truck: 'None',
  companyType: 'NotStarted',
  documentToolReviewed: 'Completed',
  mpg: 'NotCompleted',
};

const setUp = () => {
  // The callback reads `body` at each request, so replacing it changes the next answer.
  const answer: { body: object } = { body: {} };
  const { store } = createTestStore([location, verificationPoints, avatar], () =>
    of(new ApiResponseSuccess(200, answer.body)),
  );
  return {
    store,
    load: (body: object) => {
      answer.body = body;
      store.dispatch(fetchVerificationPointsTasksStatuses());
    },
    answer,
    tasks: () => selectVerificationTasks(store.getState()),
  };
};

test('what is done counts among the shown tasks only; the phone itself knows about the location', () => {
  const { store, load, tasks } = setUp();
  // Without `mpg` the answer is incomplete, and no earlier statuses exist to fall back on.
  load({ ...statuses, mpg: undefined });
  expect(tasks()).toBeUndefined();

  load({ ...statuses, profileHideCompleted: true, documentToolReviewHideCompleted: true });
  // Two of eight tasks are hidden, which leaves six. Of the completed ones, profile and document
  // review are hidden and the location waits for the phone's own permission, so only the phone
  // number counts.
  expect(tasks()).toMatchObject({ numberOfTasksCompleted: 1, numberOfTasksDisplayed: 6 });
  store.dispatch(updateLocationPermissionStatus(LocationPermissionStatus.GRANTED, false));
  expect(tasks()?.numberOfTasksCompleted).toBe(2);
  store.dispatch(updateLocationPermissionStatus(LocationPermissionStatus.ALLOWED_IN_APP, false));
  // The mocked listener exists, so permission while in use is not enough.
  expect(tasks()?.taskStatuses.location).toBe('NotStarted');

  load({ ...statuses, mpg: '' });
  // This answer has no hide flags, so all eight tasks show again, but its statuses are incomplete
  // and those of the previous load stay.
  expect(tasks()).toMatchObject({ numberOfTasksDisplayed: 8, taskStatuses: { mpg: 'NotCompleted' } });
});

test('a review and a picture move their tasks once the service has taken them', () => {
  const { store, load, answer, tasks } = setUp();
  load(statuses);
  answer.body = { companyType: 'Completed' };
  store.dispatch(updateVerificationPointsReviewStatus({ companyType: 'owner' }));
  store.dispatch(uploadAvatar({ file: new Uint8Array(1), mimeType: 'image/jpeg' }));
  expect(tasks()?.taskStatuses).toMatchObject({ companyType: 'Completed', avatar: 'Completed' });
  store.dispatch(deleteAvatar());
  expect(tasks()?.taskStatuses.avatar).toBe('NotStarted');
});
