/*
 * Runs the loader against a store and a mocked navigator, feeding it the start data bit by bit. It
 * checks that a notification's target waits for the last piece and is then opened a single time.
 */
import { act } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { initialLocationGiven } from '@/store/applicationSettings/actions';
import { notificationRoutes } from '@/store/notifications/routing';
import { features } from '@/store/root';
import { userSettingsFetched } from '@/store/settings/actions';
import { setStartupNotification } from '@/store/status/actions';
import { trucksFetched } from '@/store/trucks/actions';
import type { Truck } from '@/util/domain/truck';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { PostLoginLoader } from './PostLoginLoader';

const settings = { success: true, payload: { hasCompany: true, hasTruck: true } } as const;

afterEach(() => jest.restoreAllMocks());

test('the target of a tapped notification opens however late the trucks come, and only once', async () => {
  const target = { type: 'navigate', routeName: NavigationRoutes.Inbox } as const;
  // The key "test" matches the tvx_action set below, which is how the notification finds this
  // route.
  notificationRoutes.test = { routeAfterAppStartup: () => [target], onResumeApp: jest.fn() };
  const dispatch = jest.fn(() => true);
  NavigateUtil.setNavigatorReference({ current: { dispatch } });

  const app = await renderInApp(
    <PostLoginLoader />,
    features.filter(({ slices }) => !slices?.applicationSettings),
  );
  // Dispatching inside an async act lets the effects that follow from the actions finish before
  // the next expectation.
  const tell = (...actions: Parameters<typeof app.store.dispatch>[0][]) =>
    act(async () => actions.forEach(action => void app.store.dispatch(action)));
  await tell(
    initialLocationGiven(),
    setStartupNotification({ tvx_action: 'test' }),
    userSettingsFetched(settings),
  );
  // Location and settings are known but the trucks are not, so the loader must still be waiting.
  expect(dispatch).not.toHaveBeenCalled();

  await tell(trucksFetched({ success: true, payload: [{ id: '1' } as Truck] }));
  // Comparing the whole list of calls also rules out a second opening and an extra push to the
  // dashboard.
  expect(dispatch.mock.calls).toEqual([[target]]);
  expect(app.store.getState().status.startupNotification).toBeUndefined();
});
