/*
 * Walks one store through sign-in, settings, the initial location and a reset, and watches which
 * calls reach a mocked native listener. The steps share that store and the mock, so their order
 * matters.
 */
import { act } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { applicationSettingsLoadedSuccess, initialLocationGiven } from '@/store/applicationSettings/actions';
import { startupLoginFulfilled } from '@/store/authentication/actions';
import { resetAppState } from '@/store/core/reset';
import { features } from '@/store/root';
import { fetchUserFulfilled } from '@/store/user/actions';
import type { UserProfile } from '@/util/domain/application';
import { LocationTracker } from './LocationTracker';

/**
 * Jest lifts the mock above the imports; the getter puts off reading this constant until it has a
 * value.
 */
const mockListener = { startTracking: jest.fn(), stopTracking: jest.fn(), pushCurrentLocation: jest.fn() };
jest.mock('@/platform/locationListener', () => ({
  get locationListener() {
    return mockListener;
  },
}));

test('the truck is followed while its user is signed in, and never after', async () => {
  const { store } = await renderInApp(
    <LocationTracker />,
    features.filter(({ slices }) => !slices?.applicationSettings),
  );
  const tell = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    act(async () => actions.forEach(action => void store.dispatch(action)));
  const profile = fetchUserFulfilled({ success: true, payload: { email: 'a@b.c' } as UserProfile });
  const settings = applicationSettingsLoadedSuccess({ mq: { truckTracking: { hash: '1' } } });

  await tell(startupLoginFulfilled(true), settings, profile);
  expect(mockListener.startTracking).not.toHaveBeenCalled();
  await tell(initialLocationGiven());
  // The first argument, the device's ID, is left out of the comparison.
  expect(mockListener.startTracking.mock.lastCall?.slice(1)).toEqual([
    { truckTracking: { hash: '1' } },
    'a@b.c',
  ]);

  // Forgets the earlier start, so that the last expectation counts only calls made after the
  // reset.
  mockListener.startTracking.mockClear();
  await tell(resetAppState());
  expect(mockListener.stopTracking).toHaveBeenCalledTimes(1);
  // Profile and settings that arrive late, after the sign-out, must not start tracking again.
  await tell(profile, settings);
  expect(mockListener.startTracking).not.toHaveBeenCalled();
});
