/*
 * Checks the rules for permissions as plain functions, and the location feature in a test store
 * with a manager that needs no device. The manager hands out prepared positions and the geocoding
 * service gives a prepared place, so a test can count what was taken and what was sent. Most
 * answers come synchronously; the tests about waiting use fake timers or subjects to hold one
 * back.
 */
import { NEVER, type Observable, of, Subject } from 'rxjs';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { type PermissionAnswer, PositionErrorCode, type PositionResult } from '@/platform/position.types';
import { createTestStore } from '@/store/testStore';
import { LocationPermissionStatus as Status } from '@/util/domain/region';
import { location } from '.';
import { fetchLocation, fetchReverseGeolocation, stopWatchLocation, watchLocation } from './actions';
import { locationEffects } from './effects';
import { areServicesDisabledAfter, permissionAfter, wayToShare } from './permission';
import { WatchStatus } from './types';

const dallas = { latitude: 32.78, longitude: -96.8 };
const found = (position = dallas): PositionResult => ({ success: true, position });
const failed = (code: PositionErrorCode): PositionResult => ({
  success: false,
  error: { code, message: '' },
});

/**
 * The defaults describe the smooth case: permission granted, one position, and a place in Dallas.
 * NEVER as the updates keeps a watch open without results.
 */
const setUp = ({
  answer = 'granted' as PermissionAnswer,
  fixes = [found()],
  updates$ = NEVER as Observable<PositionResult>,
  place = (): ReturnType<NonNullable<Parameters<typeof createTestStore>[1]>> =>
    of(new ApiResponseSuccess(200, { city: 'Dallas', stateShortName: 'TX' })),
}) => {
  // A copy that shrinks with each attempt, so its length afterwards tells how many positions were
  // not asked for.
  const left = [...fixes];
  const manager = {
    requestAuthorization$: () => of(answer),
    // Once the list is used up the attempts fail as Unavailable, a code that is not tried again.
    getCurrentPosition$: () => of(left.shift() ?? failed(PositionErrorCode.Unavailable)),
    watchPosition$: () => updates$,
  };
  const feature = {
    ...location,
    // Replaces the feature's effects by the same ones with the manager from above; the reducer
    // stays the real one.
    effects: (services: Parameters<typeof locationEffects>[0]) => locationEffects(services, manager),
  };
  const { store, requests } = createTestStore([feature], place);
  return { dispatch: store.dispatch, state: () => store.getState().location, requests, left };
};

/**
 * The status and the code are the same for each failure, so the rows below differ in the cause
 * alone.
 */
const failure = (cause: unknown) => ({ success: false as const, error: new ApiError(0, 1, '', '', cause) });
const success = { success: true as const, payload: dallas };
const ios = { isiOS: true, version: '17.2' };
/**
 * The number is the API level: 28 is Android 9 and 29 is Android 10.
 */
const android = (version: number) => ({ isiOS: false, version });

// From Android 10 on, background access is a permission of its own. A position therefore proves
// full access on level 28 but use in the app on 29, unless GRANTED was already known. Of the
// failures, the refusals on Android change the status; a time-out or an error without a cause says
// nothing about it.
test.each([
  ['A position on Android 9', success, Status.DENIED, android(28), Status.GRANTED],
  ['A position on Android 10', success, Status.DENIED, android(29), Status.ALLOWED_IN_APP],
  ['A position where the background was allowed', success, Status.GRANTED, android(34), Status.GRANTED],
  ['A position on iOS', success, Status.WAITING_FOR_USER, ios, Status.ALLOWED_IN_APP],
  [
    'A final refusal',
    failure('never_ask_again'),
    Status.WAITING_FOR_USER,
    android(34),
    Status.NEVER_ASK_AGAIN_ANDROID,
  ],
  ['A refusal', failure('denied'), Status.GRANTED, android(34), Status.DENIED],
  ['A time-out', failure({ code: PositionErrorCode.Timeout }), Status.GRANTED, android(34), Status.GRANTED],
  ['A failure of the service', failure(undefined), Status.ALLOWED_IN_APP, android(34), Status.ALLOWED_IN_APP],
  ['A refusal on iOS', failure('denied'), Status.WAITING_FOR_USER, ios, Status.WAITING_FOR_USER],
])('%s decides about the permission', (_name, response, status, phone, expected) => {
  expect(permissionAfter(response, status, phone)).toBe(expected);
});

test('Only Android reads from an attempt whether the services are off', () => {
  const off = failure({ code: PositionErrorCode.ServicesOff });
  // The flag before the attempt is the second argument. On Android the failure switches it on and
  // a position switches it off; on iOS it stays as it was.
  expect(areServicesDisabledAfter(off, false, { isiOS: false })).toBe(true);
  expect(areServicesDisabledAfter(success, true, { isiOS: false })).toBe(false);
  expect(areServicesDisabledAfter(off, false, { isiOS: true })).toBe(false);
});

test('A refused permission takes no position and forgets the old one', () => {
  const { dispatch, state, left } = setUp({ answer: 'never_ask_again' });
  dispatch(fetchLocation());
  expect(state()).toMatchObject({ isFetching: false, permissionStatus: Status.NEVER_ASK_AGAIN_ANDROID });
  expect(state().location).toBeUndefined();
  // The one prepared position is still there: the refusal came before any attempt.
  expect(left).toHaveLength(1);
});

test('A position that does not come in time is asked for once more', () => {
  jest.useFakeTimers();
  const timeout = failed(PositionErrorCode.Timeout);
  // The third position must stay unused; it would be gone if there were another attempt.
  const { dispatch, state, left } = setUp({ fixes: [timeout, found(), found()] });
  dispatch(fetchLocation());
  // One millisecond short of the pause of 1,500, so the request is still running.
  jest.advanceTimersByTime(1_499);
  expect(state().isFetching).toBe(true);
  jest.advanceTimersByTime(1);
  expect(state().location).toEqual(dallas);
  // Two of the three were taken: the time-out and the one after the pause.
  expect(left).toHaveLength(1);
  jest.useRealTimers();
});

test('Positions get their city, one request after the other', () => {
  // Open subjects stand for a slow service, so the test decides when each request ends.
  const answers = [new Subject<ApiResponseSuccess>(), new Subject<ApiResponseSuccess>()];
  const pending = [...answers];
  const { dispatch, state, requests } = setUp({
    fixes: [found(), found()],
    place: () => pending.shift() ?? NEVER,
  });
  dispatch(fetchReverseGeolocation());
  dispatch(fetchReverseGeolocation());
  // The second fetch waits, although its position is ready, because the first answer is still
  // open.
  expect(requests).toHaveLength(1);
  answers[0]?.next(new ApiResponseSuccess(200, { city: 'Dallas', stateShortName: 'TX' }));
  // The value alone is not enough: concatMap starts the next request when the one before
  // completes.
  answers[0]?.complete();
  expect(requests).toHaveLength(2);
  // The second answer is still open, so this place comes from the first.
  expect(state().reverseGeolocation.location).toEqual({
    type: 'Geolocation',
    ...dallas,
    city: 'Dallas',
    states: ['TX'],
  });
});

test('A service that stumbles costs the city, neither the position nor the permission', () => {
  // The geocoding fails with a 500, but the first fetch asks for no city and keeps its position.
  const { dispatch, state } = setUp({ fixes: [found(), found()], place: () => of(new ApiError(500)) });
  dispatch(fetchLocation());
  dispatch(fetchReverseGeolocation());
  expect(state()).toMatchObject({
    permissionStatus: Status.ALLOWED_IN_APP,
    location: dallas,
    reverseGeolocation: { shouldDisplayError: true },
  });
});

test('A position without a place on earth is not sent', () => {
  // The latitude of 0 makes the position unusable, so the lookup ends before the service is
  // called. That failure has no error, yet it must show up in the state.
  const { dispatch, state, requests } = setUp({ fixes: [found({ latitude: 0, longitude: -96 })] });
  dispatch(fetchReverseGeolocation());
  expect(requests).toHaveLength(0);
  expect(state().reverseGeolocation.shouldDisplayError).toBe(true);
});

test('A watch follows the position over failures until it is stopped', () => {
  const updates$ = new Subject<PositionResult>();
  const { dispatch, state } = setUp({ updates$ });
  dispatch(watchLocation());
  // A failed update is an ordinary value of the stream, not an error that ends it, so the next
  // position still comes through.
  updates$.next(failed(PositionErrorCode.Unavailable));
  updates$.next(found());
  expect(state()).toMatchObject({ watchStatus: WatchStatus.Watching, location: dallas });
  dispatch(stopWatchLocation());
  // Shows that the effect let go of the position stream itself, and that the state did not merely
  // change its status.
  expect(updates$.observed).toBe(false);
  expect(state().watchStatus).toBe(WatchStatus.Stopped);
});

// On iOS, services that are off go before the permission, and the user can be asked just while he
// has not decided. Android has no row that leads to 'services': there a plain refusal, or services
// that are off under a granted permission, leads to asking, while a final refusal leads to the
// settings either way.
test.each([
  ['Android', Status.WAITING_FOR_USER, false, 'ask'],
  ['Android', Status.DENIED, false, 'ask'],
  ['Android', Status.GRANTED, true, 'ask'],
  ['Android', Status.GRANTED, false, 'settings'],
  ['Android', Status.NEVER_ASK_AGAIN_ANDROID, true, 'settings'],
  ['iOS', Status.WAITING_FOR_USER, false, 'ask'],
  ['iOS', Status.WAITING_FOR_USER, true, 'services'],
  ['iOS', Status.DENIED, false, 'settings'],
  ['iOS', Status.GRANTED, true, 'services'],
])('%s, %s, services off: %s leads to %s', (system, permissionStatus, isLocationServicesDisabled, way) => {
  expect(wayToShare({ permissionStatus, isLocationServicesDisabled }, system === 'iOS')).toBe(way);
});
