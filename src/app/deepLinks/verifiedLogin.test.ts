/*
 * Runs the verified-login link against a real test store, with only the sign-out and the
 * navigation replaced. The cases cover a signed-in user whose link changes nothing, one whose link
 * names another address, and a signed-out user.
 */
import { startupLoginFulfilled } from '@/store/authentication/actions';
import { features } from '@/store/root';
import { createTestStore } from '@/store/testStore';
import { fetchUserFulfilled } from '@/store/user/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { NavigationRoutes } from '@/wiring/routes';
import { VerifiedLoginRoute } from './verifiedLogin';

/**
 * Jest lifts the mock call above the imports and lets its factory refer to outer variables only if
 * their names start with "mock". The arrow function inside delays the lookup until the sign-out is
 * called, when the variable is set.
 */
const mockUserLogout = jest.fn();
jest.mock('@/store/appActions/signOut', () => ({ userLogout: () => mockUserLogout() }));

const setUp = (isLoggedIn: boolean) => {
  const { store, actions } = createTestStore(features);
  ReduxRegistry.connect(store);
  store.dispatch(startupLoginFulfilled(isLoggedIn));
  if (isLoggedIn)
    store.dispatch(
      fetchUserFulfilled({ success: true, payload: { id: '1', email: 'Ann+tx@trelvix.example' } }),
    );
  // Drops the actions recorded during the set-up, so that a test sees only what the link causes.
  // Emptying the array in place keeps the reference the store writes to.
  actions.length = 0;
  return { store, actions };
};
beforeEach(() => jest.clearAllMocks());

// The last row differs from the stored address by a leading space and by case, and its plus sign
// must survive decoding; read as a space, it would name somebody else.
test.each([
  ['no address', ''],
  ['an address that is none', 'email_address=bob'],
  ['his own address, written otherwise', 'email_address=%20ann+TX@trelvix.example'],
])('a link with %s leaves the user alone', (_, query) => {
  const { actions } = setUp(true);
  VerifiedLoginRoute.onResumeApp(query);
  expect(actions).toEqual([]);
});

test('a link for somebody else signs out only when the user agrees', () => {
  const { store } = setUp(true);
  VerifiedLoginRoute.onResumeApp('email_address=bob%40trelvix.example&from_app=true');
  const { show, content, buttons } = store.getState().dialog;
  expect([show, content]).toEqual([true, expect.stringContaining('bob@trelvix.example')]);
  // The first button declines: the dialog closes and nobody is signed out. The second, taken from
  // the same captured state, signs out and leaves the link's address in the store.
  buttons[0]?.action();
  expect(store.getState().dialog.show).toBe(false);
  expect(mockUserLogout).not.toHaveBeenCalled();

  buttons[1]?.action();
  expect(mockUserLogout).toHaveBeenCalledTimes(1);
  expect(store.getState().status.verifiedLoginEmail).toBe('bob@trelvix.example');
});

test('a signed-out user finds the sign-in with the address of the link', () => {
  // The stub keeps the call from reaching a real navigator, which this test does not mount.
  const push = jest.spyOn(NavigateUtil.navigator, 'push').mockReturnValue(undefined);
  const { store } = setUp(false);
  VerifiedLoginRoute.onResumeApp('email_address=bob%40trelvix.example');
  expect(push).toHaveBeenCalledWith(NavigationRoutes.Login);
  expect(store.getState().status.verifiedLoginEmail).toBe('bob@trelvix.example');
});
