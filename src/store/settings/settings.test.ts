/*
 * Runs the settings feature in a test store whose service gives prepared answers, and checks what
 * the slice still holds after failures. Each test dispatches public actions and then reads the
 * state or the recorded requests, so reducers and effects are covered together. The order of
 * dispatches matters, because answers are handed out by the position of the request.
 */
import { of } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import { resetAppState } from '@/store/core/reset';
import { createTestStore } from '@/store/testStore';
import { ToggleableSystem } from '@/util/domain/application';
import { settings } from '.';
import {
  fetchAlertSettings,
  fetchRoutesSettings,
  fetchTruckLocatorSettings,
  fetchUserSettings,
  getSystemStatus,
  updateRoutesSettings,
  updateTruckLocatorSettings,
} from './actions';

const setUp = (...answers: ApiResult[]) => {
  // The first request gets the first answer, and so on. A request beyond the list gets a 500, so a
  // test can leave out trailing failures.
  const { store, requests } = createTestStore([settings], (_, index) =>
    of(answers[index] ?? new ApiError(500)),
  );
  return { store, requests, state: () => store.getState().settings };
};
const answer = (body?: object) => new ApiResponseSuccess(200, body);

// The first fetch always succeeds with `hasCompany: true`, and each row supplies the second
// result. Both 403 rows drop the known settings and mark the e-mail unverified, while a lost
// connection leaves everything as it was.
test.each<[string, ApiResult, boolean | undefined, boolean | undefined]>([
  ['an answer', answer({ hasCompany: false }), true, false],
  ['an unverified e-mail', new ApiError(403, 4030004), false, undefined],
  ['a refused permission', new ApiError(403, 4030011), false, undefined],
  ['no connection', new ApiError(-1), true, true],
])('what is known of a user with a company after %s', (_, second, isEmailVerified, hasCompany) => {
  const { store, state } = setUp(answer({ hasCompany: true }), second);
  store.dispatch(fetchUserSettings());
  store.dispatch(fetchUserSettings());
  expect(state().isEmailVerified).toBe(isEmailVerified);
  expect(state().userSettings?.hasCompany).toBe(hasCompany);
});

test('failures keep the alert settings, the fuel economy and the switches', () => {
  const { BiddingDisabled } = ToggleableSystem;
  const { store, state } = setUp(
    answer({ isSearchAlertsActive: true }),
    answer({ mpg: 7 }),
    answer({ value: false }),
  );
  const fetchAll = () => {
    store.dispatch(fetchAlertSettings());
    store.dispatch(fetchRoutesSettings());
    store.dispatch(getSystemStatus(BiddingDisabled));
  };
  fetchAll();
  // The three answers are used up by the first round, so this round and the update below all end
  // in a 500.
  fetchAll();
  // The refused 8 must not show: `payload` keeps `mpg: 7` from the first round.
  store.dispatch(updateRoutesSettings({ mpg: 8 }));
  expect(state()).toMatchObject({
    alertSettings: { isSearchAlertsActive: true },
    routesSettings: { success: false, payload: { mpg: 7 } },
    routesSaved: { isRunning: false, isSuccess: false },
    systemStatus: { [BiddingDisabled]: false },
  });

  store.dispatch(resetAppState());
  // A reset forgets what belongs to the user but keeps the system switches.
  expect(state().alertSettings).toBeUndefined();
  expect(state().systemStatus[BiddingDisabled]).toBe(false);
});

test('truck-locator settings are written whole only when the service has none', () => {
  const { store, requests } = setUp(new ApiError(404), answer({ radius: 50 }), new ApiError(500), answer({}));
  store.dispatch(fetchTruckLocatorSettings());
  // Radius 50 meets the 404 and is sent by PUT, filled up with defaults such as `mapView`. From
  // then on a record exists, so 60 and 70 go out by PATCH with the changed field alone, even
  // though the PATCH for 60 fails.
  for (const radius of [50, 60, 70]) store.dispatch(updateTruckLocatorSettings({ radius }));
  expect(requests.map(({ verb }) => verb)).toEqual(['GET', 'PUT', 'PATCH', 'PATCH']);
  expect(requests[1]?.data).toMatchObject({ radius: 50, mapView: true });
  expect(requests[3]?.data).toEqual({ radius: 70 });
});
