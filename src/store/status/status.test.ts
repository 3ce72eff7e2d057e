/*
 * Tests the status feature from action to state and from state to request. Prepared answers stand
 * for the service, handed out in the order of the requests. The tests cover the verdict on the
 * version, the daily offer, the reports on push and location, and what outlives a sign-out.
 */
import { of } from 'rxjs';
import { ApiErrorCode } from '@/network/http/errorCodes';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { resetAppState } from '@/store/core/reset';
import { createTestStore } from '@/store/testStore';
import { LocationPermissionStatus } from '@/util/domain/region';
import { status } from '.';
import {
  checkApplicationVersion,
  saveIdToken,
  sendLocationStatusToServer,
  sendNotificationStatusToServer,
  setServerStatusDown,
  setVerifiedLoginEmail,
} from './actions';

const setUp = (...answers: ApiResult[]) => {
  // A request without a prepared answer gets a 500.
  const { store, requests } = createTestStore([status], (_request, index) =>
    of(answers[index] ?? new ApiError(500)),
  );
  return { store, requests, state: () => store.getState().status };
};

const version = (checkStatus: string, updateLink?: string) =>
  new ApiResponseSuccess(200, { checkStatus, updateLink });

// Undoes the fake clock of the daily-offer test, even if that test fails.
afterEach(() => jest.useRealTimers());

// The rows from the unknown word down expect the version to stay supported, since none of them
// carries a usable verdict.
test.each([
  ['Ok', version('Ok'), { isCurrentVersionSupported: true, isNewVersionAvailable: false }],
  ['a warning', version('Warning', 'store'), { isNewVersionAvailable: true, updateLink: 'store' }],
  ['an update', version('ShouldUpdate', 'store'), { isCurrentVersionSupported: false, updateLink: 'store' }],
  ['no support', version('Unsupported'), { isCurrentVersionSupported: false }],
  ['an unknown word', version('Perhaps'), { isCurrentVersionSupported: true, isNewVersionAvailable: false }],
  ['an empty answer', new ApiResponseSuccess(204), { isCurrentVersionSupported: true }],
  ['an outage', new ApiError(503), { isCurrentVersionSupported: true, isServerDown: true }],
  ['no answer', new ApiError(-1), { isCurrentVersionSupported: true, isServerDown: false }],
])('the version check ends with %s', (_name, answer, expected) => {
  const { store, state } = setUp(answer);
  // Starts from a known outage, so the expected `isServerDown: false` has to come from the check
  // itself. The 503 row overrides that expectation through `expected`.
  store.dispatch(setServerStatusDown());
  store.dispatch(checkApplicationVersion());
  expect(state()).toMatchObject({ isServerDown: false, ...expected, isCheckingVersion: false });
});

test('an update that can wait is offered once a day', () => {
  // Months count from zero, so this is 6 May at 9:00.
  jest.useFakeTimers({ now: new Date(2024, 4, 6, 9) });
  const { store, state } = setUp(...Array<ApiResult>(3).fill(version('Warning')));
  const offeredAfter = (hours: number) => {
    // Hours beyond 23 roll over: 9 + 25 gives 10:00 on 7 May.
    jest.setSystemTime(new Date(2024, 4, 6, 9 + hours));
    store.dispatch(checkApplicationVersion());
    return state().isNewVersionAvailable;
  };
  // The three checks share one store, so their order matters. The one after 10 hours is refused
  // and does not move the date, which lets the one after 25 hours pass.
  expect([0, 10, 25].map(offeredAfter)).toEqual([true, false, true]);
});

const unknownDevice = new ApiError(404, ApiErrorCode.PUSH_NOTIFICATION_TOKEN_NOT_FOUND);
// Two of the rows are 404s, and the error code alone decides whether a POST follows.
test.each([
  ['a known device', new ApiResponseSuccess(200), ['PUT']],
  ['an unknown device', unknownDevice, ['PUT', 'POST']],
  ['another failure', new ApiError(404, ApiErrorCode.LOAD_NOT_FOUND), ['PUT']],
])('the address for push messages is sent for %s', (_name, answer, verbs) => {
  // The second answer is again the unknown device, which shows that a failed POST does not start
  // another round.
  const { store, requests } = setUp(answer, unknownDevice);
  store.dispatch(saveIdToken('push-token'));
  store.dispatch(sendNotificationStatusToServer());
  expect(requests.map(({ verb }) => verb)).toEqual(verbs);
  // PUT and POST must carry the same data.
  for (const { data } of requests)
    expect(data).toMatchObject({
      token: 'push-token',
      os: 'android',
      enabled: false,
      authorizationStatus: 2,
    });
});

// With location services off, even a granted permission is reported as denied, as the second row
// shows.
test.each([
  [LocationPermissionStatus.GRANTED, false, 'AuthorizedAlways'],
  [LocationPermissionStatus.GRANTED, true, 'Denied'],
  [LocationPermissionStatus.ALLOWED_IN_APP, false, 'AuthorizedWhenInUse'],
  [LocationPermissionStatus.NEVER_ASK_AGAIN_ANDROID, false, 'Denied'],
  [LocationPermissionStatus.WAITING_FOR_USER, false, 'NotDetermined'],
])('the service learns of the location permission %s, services off %s', (permission, isOff, value) => {
  const location = { permissionStatus: permission, isLocationServicesDisabled: isOff };
  // A bare slice stands in for the location feature, because the effect reads nothing from it but
  // these two fields.
  const { store, requests } = createTestStore([status, { slices: { location: () => location as never } }]);
  store.dispatch(sendLocationStatusToServer());
  expect(requests[0]?.data).toEqual([{ op: 'replace', path: '/status', value }]);
});

test('a sign-out keeps the e-mail of the link that asked for it, and the device without its token', () => {
  const { store, state } = setUp();
  // Taken before the token is saved, so it is the device as it should be after the sign-out.
  const { device } = state();
  store.dispatch(saveIdToken('push-token'));
  store.dispatch(setVerifiedLoginEmail('rosa@example.com'));
  store.dispatch(resetAppState());
  expect(state()).toMatchObject({ verifiedLoginEmail: 'rosa@example.com', device });
  // Needed besides the match above, because `toMatchObject` ignores extra fields and would accept
  // a leftover token.
  expect(state().device.token).toBeUndefined();
});
