/*
 * Runs the store's features and API services against a service started for these tests, and
 * follows sign-ins, restarts, sign-outs and registration through the state. Secure storage,
 * network information, configuration and the answer of a social provider are replaced. The service
 * and the map of secrets outlive each app that startApp creates, so a second startApp within a
 * test acts as a restart. Both are reset before each test.
 */
import { UserAuthenticationStorage as storage } from '@/network/http/authenticationStorage';
import { createApiServices } from '@/network/http/createApiServices';
import { RequestCancelationManager } from '@/network/http/requestCancelation';
import type { TrialAnswer } from '@/platform/socialSignIn/trialAnswer.types';
import { SocialSignInCause } from '@/platform/socialSignIn/types';
import { secrets } from '@/platform/testSecureStore';
import { userLogout } from '@/store/appActions/signOut';
import { resetAppState } from '@/store/core/reset';
import { sendRegistrationRequest } from '@/store/registration/actions';
import { features } from '@/store/root';
import { createTestStore } from '@/store/testStore';
import { ExternalGrantProvider } from '@/util/domain/application';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
import { createService, type Service } from '../../../service/createService';
import { colleagueAccount, demoAccount, newcomerAccount } from '../../../service/data/accounts';
import { checkLogin, externalLogin, loginUser } from './actions';

// Jest lifts these mocks above the imports, so the modules imported above already get the
// replacements. The map of secrets imported here is therefore the one that the app writes to.
jest.mock('@/platform/secureStore', () => jest.requireActual('@/platform/testSecureStore'));
// Reports a connection whatever the machine running the tests has.
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => ({ isConnected: true }) }));
// Keeps the actual configuration except for the environment and the client secret.
jest.mock('@/platform/config', () => {
  const actual = jest.requireActual('@/platform/config');
  const ClientSecret = btoa('trelvix-local:local');
  return { ...actual, AppEnvironment: 'LOCAL', AppConfig: { ...actual.AppConfig, ClientSecret } };
});
/**
 * The prefix "mock" is what lets a lifted mock factory refer to a variable of this file. It is
 * read only when askForTrialAnswer is called, so each test can set it first.
 */
let mockTrialAnswer: TrialAnswer;
jest.mock('@/platform/socialSignIn/trialAnswer', () => ({ askForTrialAnswer: async () => mockTrialAnswer }));

let service: Service;
beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.close());
beforeEach(async () => {
  secrets.clear();
  // control is a const declared further down, which works because the hook runs only after the
  // whole module has been evaluated.
  await control('reset', {});
});

/**
 * Steers the service from outside the app. "answers" changes the replies of one path, by a status
 * or a delay, for the given number of times.
 */
const control = (what: string, body: object) =>
  fetch(`${service.url}/_control/${what}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

/**
 * Does nothing until an app has started, so startApp and afterEach can call it without a check.
 */
let closeApp = () => {};
afterEach(() => closeApp());

/** The app as it is right after a start; what is stored outlives it. */
const startApp = () => {
  // Only one app is open at a time: the old one has to be closed before ReduxRegistry is connected
  // to the new store.
  closeApp();
  const cancelation = new RequestCancelationManager();
  const services = createApiServices(service.url, storage, cancelation);
  const { store } = createTestStore(features, undefined, { ...services, authenticationStorage: storage });
  ReduxRegistry.connect(store);
  // Resets the store and cancels the requests of this app, but leaves the secrets alone, as the
  // next start has to find them.
  closeApp = () => {
    store.dispatch(resetAppState());
    cancelation.cancelAll();
  };
  type State = ReturnType<typeof store.getState>;
  // Looks at the state every 5 ms for up to 20 seconds and returns the state that met the
  // condition. A condition that already holds returns at once, so callers must wait for something
  // that their own action brings. The error prints the source of the condition, which tells which
  // wait ran out.
  const until = async (isThere: (state: State) => unknown) => {
    const deadline = Date.now() + 20_000;
    while (!isThere(store.getState())) {
      if (Date.now() > deadline) throw new Error(`Never came: ${isThere}`);
      await new Promise(resolve => setTimeout(resolve, 5));
    }
    return store.getState();
  };
  // The reducer replaces signedIn with running() during the dispatch, so the time of an earlier
  // sign-in cannot end this wait.
  const signIn = ({ email, password }: { email: string; password: string }) => {
    store.dispatch(loginUser(email, password));
    return until(({ authentication }) => authentication.signedIn?.time);
  };
  // isLoading turns true during the dispatch, so the wait ends only when the check has succeeded
  // or failed.
  const check = () => {
    store.dispatch(checkLogin());
    return until(({ authentication }) => !authentication.isLoading).then(
      ({ authentication }) => authentication,
    );
  };
  return { store, until, signIn, check };
};

const emailOf = ({ user }: { user: { profile?: { payload?: { email?: string } } } }) =>
  user.profile?.payload?.email;

test('a sign-in brings the data of the user and lasts over a restart', async () => {
  const app = startApp();
  await app.signIn(demoAccount);
  // The parts arrive by separate requests, so all of them are awaited. An empty list of trucks
  // counts as not there yet.
  const state = await app.until(
    ({ settings, user, userTrucks }) =>
      settings.userSettings &&
      settings.alertSettings &&
      user.userAlerts &&
      userTrucks.trucks.length &&
      user.roles,
  );
  expect(emailOf(state)).toBe(demoAccount.email);
  expect(state.settings).toMatchObject({ isEmailVerified: true, userSettings: { hasCompany: true } });
  // The token belongs in secure storage and must not turn up anywhere in the serialised state.
  expect(JSON.stringify(state)).not.toContain(secrets.get('RefreshToken'));

  // The new store starts empty, so only the stored secrets can sign the user in here.
  expect(await startApp().check()).toMatchObject({ isLoggedIn: true, isLoginChecked: true });
});

test("a wrong password signs nobody in, least of all by another user's stored one", async () => {
  await startApp().signIn(demoAccount);
  // The secrets of the first user are still stored when the second one fails to sign in.
  const app = startApp();
  const { authentication } = await app.signIn({ ...colleagueAccount, password: 'wrong' });
  expect(authentication).toMatchObject({ isLoggedIn: false, userAuth: { error: { httpStatus: 400 } } });
  expect([...secrets.values()].join()).not.toContain('wrong');
});

test('a service that does not answer at start leaves the sign-in to be checked again', async () => {
  await startApp().signIn(demoAccount);
  // Asked twice each time.
  await control('answers', { path: '/token', status: 503, times: 2 });
  const app = startApp();
  expect(await app.check()).toMatchObject({ isLoginChecked: false, didLoginCheckFail: true });
  // The first check used up both 503 answers, so this one gets through with the same stored
  // sign-in.
  expect(await app.check()).toMatchObject({ isLoggedIn: true, didLoginCheckFail: false });
});

test('after a sign-out nothing of the old user comes back, and the next one sees only his own', async () => {
  // Holds back the first profile and the first logout answer, so that both can still be under way
  // when the next user signs in.
  await control('answers', { path: '/profile', delay: 150, times: 1 });
  await control('answers', { path: '/logout', delay: 150, times: 1 });
  const app = startApp();
  await app.signIn(demoAccount);
  // Waits for the settings and not for the profile, whose delayed answer should still be open at
  // the sign-out.
  await app.until(({ settings }) => settings.userSettings);
  userLogout();
  // Read without waiting: the state has to be cleared at once, not when the delayed logout answer
  // comes.
  expect(app.store.getState()).toMatchObject({
    authentication: { isLoggedIn: false, isLoginChecked: true },
    settings: { isLoadingUserSettings: false },
    user: { isLoading: false },
  });

  await app.signIn(colleagueAccount);
  expect(emailOf(await app.until(emailOf))).toBe(colleagueAccount.email);
  // 200 ms outlast the delay of 150 ms, so a late answer for the old user would have shown itself
  // by now.
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(emailOf(app.store.getState())).toBe(colleagueAccount.email);
  expect(app.store.getState().authentication.isLoggedIn).toBe(true);

  userLogout();
  await new Promise(resolve => setTimeout(resolve, 20));
  expect([...secrets.keys()]).toEqual([]);
  // Without a stored token the check still completes, and is not taken for one that got no answer.
  expect(await startApp().check()).toMatchObject({ isLoggedIn: false, isLoginChecked: true });
});

test.each<[string, ExternalGrantProvider, TrialAnswer, object]>([
  [
    'a ticket',
    ExternalGrantProvider.APPLE,
    { email: demoAccount.email },
    { isLoggedIn: true, appleSignIn: { promptMessage: expect.any(String) } },
  ],
  [
    'an account that hides its e-mail',
    ExternalGrantProvider.FACEBOOK,
    { email: '' },
    { isLoggedIn: false, userAuth: { error: { httpStatus: 400, error_uri: '20' } } },
  ],
  [
    'a cancel',
    ExternalGrantProvider.GOOGLE,
    'cancel',
    { isLoggedIn: false, userAuth: { error: { httpStatus: -1, cause: SocialSignInCause.Cancelled } } },
  ],
])('a social sign-in ends with %s', async (_, provider, answer, outcome) => {
  // Has to be set before the dispatch, which leads to the question being asked.
  mockTrialAnswer = answer;
  const app = startApp();
  app.store.dispatch(externalLogin(provider));
  const { authentication } = await app.until(state => state.authentication.signedIn?.time);
  // The provider stays in the state after a failure too, as loginFulfilled does not clear it.
  expect(authentication).toMatchObject({ ...outcome, externalGrantProvider: provider });
});

test('a new account signs in by itself and has its e-mail still to verify; a taken address is told', async () => {
  const account = { ...newcomerAccount, email: 'ann@trelvix.example', firstName: 'Ann', lastName: 'Lee' };
  const app = startApp();
  app.store.dispatch(sendRegistrationRequest({ ...account, phone: '9725550199' }));
  // Compares with undefined because the awaited value is false, which a plain truth test would
  // never let through.
  const { settings } = await app.until(state => state.settings.isEmailVerified !== undefined);
  expect(settings).toMatchObject({ isEmailVerified: false, userSettings: undefined });

  userLogout();
  // The same account a second time, now that the first registration has taken its address.
  app.store.dispatch(sendRegistrationRequest({ ...account, phone: '9725550199' }));
  const { registration } = await app.until(state => state.registration.registrationResponse);
  expect(registration.registrationResponse).toMatchObject({ error: { code: 4000007 } });
  expect(app.store.getState().authentication.isLoggedIn).toBe(false);
});

test('settings that do not come say nothing about the company or the e-mail of the user', async () => {
  await control('answers', { path: '/settings', status: 500, times: 9 });
  const app = startApp();
  await app.signIn(demoAccount);
  const { settings } = await app.until(state => state.settings.userSettingsError);
  // Undefined means not known, unlike the false that a new account gets for its e-mail.
  expect([settings.userSettings, settings.isEmailVerified]).toEqual([undefined, undefined]);
});
