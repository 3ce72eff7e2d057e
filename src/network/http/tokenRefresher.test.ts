/*
 * Checks how the app keeps, renews and loses a sign-in, mostly by running the real API services
 * against a local server. That server plays the service: `sessions` says which tokens work,
 * `accepted` which passwords do, and `tokenAnswers` puts trouble in front of the normal token
 * answers. `startApp` builds one run of the app; its `restart` builds another over the same
 * storage, so only what was stored survives. Tests change the service's state between calls and
 * then look at who the app says it is, which requests arrived and whether `signOut` was called.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { firstValueFrom, lastValueFrom, of, toArray } from 'rxjs';
import { AuthenticationClient, type TokenResponse } from '@/network/clients/authenticationClient';
import { createRecordingFacade } from '@/network/recordingFacade';
import { secrets } from '@/platform/testSecureStore';
import { AppStateLogger } from '@/reporting/appStateLogger';
import { BugReportUtils } from '@/reporting/bugReport';
import { recordedReports } from '@/reporting/crashReporter';
import { reportError } from '@/reporting/reportError';
import { StorageKey } from '@/util/domain/application';
import { UserAuthenticationStorage as storage } from './authenticationStorage';
import { createApiServices } from './createApiServices';
import { AppErrorCode } from './errorCodes';
import { RequestCancelationManager } from './requestCancelation';
import { connectRequestShell } from './requestShell';
import { type Answer, type ReceivedRequest, startTestServer, type TestServer } from './testServer';
import { MobileTokenRefresher } from './tokenRefresher';
import { ApiError } from './types';

// Puts the in-memory store in place of the secure one, so that `secrets` shows what the app code
// has stored and lets a test spoil it.
jest.mock('@/platform/secureStore', () => jest.requireActual('@/platform/testSecureStore'));
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => ({ isConnected: true }) }));

const PASSWORD = 'hunter2-secret';

let server: TestServer;
let signOut: jest.Mock;
/** What the service knows: each token belongs to a user and works until it is taken back. */
let sessions: Map<string, string>;
/**
 * Password by user name. Emptying it makes the service refuse stored credentials too.
 */
let accepted: Record<string, string>;
/**
 * Numbers the tokens: the first sign-in of a test brings `access-secret-1` and `refresh-secret-1`.
 */
let issued: number;
/** Takes the place of the next answers of the token endpoint. */
let tokenAnswers: Answer[];

const isTokenCall = ({ line }: ReceivedRequest) => line === 'POST /token';
const tokenCalls = () => server.received.filter(isTokenCall).map(({ body }) => body);

/**
 * Serves three kinds of sign-in by the fields of the form: a ticket, which here is simply the
 * user's name, a name with a password, or a refresh token.
 */
const answerToken = (body: string): Answer => {
  // Each call uses up one special answer. It returns before `sessions` is touched, so a refresh
  // token that met trouble still works afterwards.
  const special = tokenAnswers.shift();
  if (special) return special;
  const form = new URLSearchParams(body);
  const refreshToken = form.get('refresh_token') ?? '';
  const username = form.get('username') ?? '';
  const knows = form.get('password') !== null && accepted[username] === form.get('password');
  const user = form.get('ticket') ?? (knows ? username : sessions.get(refreshToken));
  if (!user) return { status: 401, body: { error_description: 'no', error_uri: '0' } };
  // A refresh token works once. A second refresh with the same one gets a 401, which is why
  // parallel calls have to share a refresh.
  sessions.delete(refreshToken);
  issued += 1;
  const tokens = { access_token: `access-secret-${issued}`, refresh_token: `refresh-secret-${issued}` };
  Object.values(tokens).forEach(token => sessions.set(token, user));
  return { body: { ...tokens, expires_in: 3600 } };
};

const answer = (request: ReceivedRequest): Answer => {
  if (isTokenCall(request)) return answerToken(request.body);
  const user = sessions.get(request.headers.authorization?.replace('Bearer ', '') ?? '');
  return user ? { body: { user } } : { status: 401, body: { message: 'who?' } };
};

const startApp = () => {
  const services = createApiServices(server.root, storage, new RequestCancelationManager());
  const client = new AuthenticationClient(services.rawApiService);
  // The same order as in the app: `setAuthToken` ends the old session and clears stored
  // credentials, so `signIn` may save the new ones only after this.
  const keep = async (tokens: TokenResponse) => {
    services.tokenRefresher.setAuthToken(tokens);
    await firstValueFrom(storage.saveToken$(tokens.refresh_token));
  };
  return {
    ...services,
    client,
    // Gives the user's name, or the HTTP status of a failure. `toArray` turns a stream that ends
    // without a value into an empty list, so a call cut off by a sign-out gives `undefined` and
    // does not throw.
    whoAmI: async () => {
      const results = await lastValueFrom(
        services.standardApiService.get$<{ user: string }>('/me').pipe(toArray()),
      );
      return results.map(result =>
        result.result(
          ({ user }) => user,
          error => error.httpStatus,
        ),
      )[0];
    },
    signIn: async (username: string, password = PASSWORD) => {
      const result = await firstValueFrom(client.login$(username, password));
      if (!result.success) return result;
      await keep(result.data);
      await firstValueFrom(storage.saveCredentials$(username, password));
      return result;
    },
    // Stores no credentials, so a refused refresh token has nothing to fall back on.
    signInSocially: async (user: string) => {
      const result = await firstValueFrom(client.externalGrantLogin$('GOOGLE' as never, user));
      if (result.success) await keep(result.data);
    },
    restart: async () => {
      const app = startApp();
      const stored = await firstValueFrom(storage.retrieveToken$());
      const token = stored.success ? stored.data : undefined;
      // Without a stored token the answer is false and no request is made.
      const isSignedIn = token
        ? (await firstValueFrom(app.tokenRefresher.authenticateUser$(token))).success
        : false;
      return { ...app, isSignedIn };
    },
  };
};

/**
 * Only the service forgets them. The app still counts its token as good, for 3600 s less a margin
 * of 60 s, and learns the truth from a 401.
 */
const expireAccessTokens = () =>
  [...sessions.keys()].filter(token => token.startsWith('access')).forEach(token => sessions.delete(token));

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

beforeEach(async () => {
  signOut = jest.fn();
  const nothing = () => undefined;
  connectRequestShell({
    signOut,
    showNoConnection: nothing,
    showServerUnavailable: nothing,
    handlePendingActions: nothing,
  });
  secrets.clear();
  await AsyncStorage.clear();
  sessions = new Map();
  accepted = { ann: PASSWORD, bob: PASSWORD };
  issued = 0;
  tokenAnswers = [];
  // Also empties the record of requests left by the test before.
  server.answerWith(answer);
});

test('three calls with a stale token share one refresh and all succeed', async () => {
  const app = startApp();
  await app.signIn('ann');
  expireAccessTokens();
  // Drops the sign-in from the record, so that the refresh is the only token call left to count.
  server.answerWith(answer);
  expect(await Promise.all([app.whoAmI(), app.whoAmI(), app.whoAmI()])).toEqual(['ann', 'ann', 'ann']);
  expect(tokenCalls()).toEqual(['grant_type=refresh_token&refresh_token=refresh-secret-1']);
});

// None of these says that the refresh token is bad, so the sign-in has to outlast them all.
describe.each<[string, Answer]>([
  ['an outage', { status: 503 }],
  ['too many requests', { status: 429 }],
  ['a lost connection', { drop: true }],
  ['the sign-in page of a hotel', { text: '<html>', type: 'text/html' }],
])('%s during a refresh', (_, trouble) => {
  test.each(['signIn', 'signInSocially'] as const)('signs nobody out (%s)', async way => {
    const app = startApp();
    await app[way]('ann');
    expireAccessTokens();
    // More than one, because a refresh repeats its request after a lost connection. What is left
    // over is removed before the service recovers.
    tokenAnswers = Array<Answer>(4).fill(trouble);
    const [first, second] = await Promise.all([app.whoAmI(), app.whoAmI()]);
    expect(first).toBe(second);
    expect(first).not.toBe('ann');
    tokenAnswers = [];
    expect(await app.whoAmI()).toBe('ann');

    // The same trouble right after a start: the app cannot confirm the sign-in, but must keep the
    // stored token for the next start.
    tokenAnswers = Array<Answer>(4).fill(trouble);
    expect((await app.restart()).isSignedIn).toBe(false);
    tokenAnswers = [];
    const later = await app.restart();
    expect([later.isSignedIn, await later.whoAmI()]).toEqual([true, 'ann']);
    expect(signOut).not.toHaveBeenCalled();
  });
});

test('a silent token endpoint is not waited for again after a time-out', async () => {
  // The refresher sends the stored token, not the one passed in. With nothing stored it would make
  // no request at all.
  await firstValueFrom(storage.saveToken$('refresh-secret'));
  const { facade, requests } = createRecordingFacade(() => of(new ApiError(-1, AppErrorCode.TIMEOUT_ERROR)));
  const refresher = new MobileTokenRefresher(facade, storage, signOut);
  await firstValueFrom(refresher.authenticateUser$('refresh-secret'));
  expect(requests).toHaveLength(1);
});

test('a wrong password is refused whatever is stored', async () => {
  const app = startApp();
  await app.signIn('ann');
  const result = await app.signIn('bob', 'typo');
  expect(result).toMatchObject({ success: false, httpStatus: 401, error_uri: '0' });
  // One call for each sign-in. A third would mean that the refusal had set off a refresh with what
  // ann left in the store.
  expect(tokenCalls()).toHaveLength(2);
});

test('stored credentials replace a refused refresh token, until they are refused too', async () => {
  const app = startApp();
  await app.signIn('ann');
  // Takes back the refresh token as well, so only the stored password can bring a new one.
  sessions.clear();
  expect(await app.whoAmI()).toBe('ann');
  sessions.clear();
  accepted = {};
  await Promise.all([app.whoAmI(), app.whoAmI()]);
  // No exact count: both calls wait for the same refresh, and each of them may ask for the
  // sign-out.
  expect(signOut).toHaveBeenCalled();
  expect(secrets.size).toBe(0);
});

test('credentials that cannot be read leave a user with the sign-in, not with an error for ever', async () => {
  const app = startApp();
  await app.signIn('ann');
  // JSON that breaks off. The refusal of the refresh token then has to stand as the final answer.
  secrets.set('Credentials', '{"username":');
  sessions.clear();
  await app.whoAmI();
  expect(signOut).toHaveBeenCalled();
});

test('a refused social sign-in never becomes the user who signed in before', async () => {
  const app = startApp();
  await app.signIn('ann');
  // Forgets ann's tokens but leaves her credentials in the store. `setAuthToken` removes them when
  // bob signs in; otherwise his refused token would lead to a login as ann.
  app.tokenRefresher.clearTokens();
  await app.signInSocially('bob');
  sessions.clear();
  expect(await app.whoAmI()).toBe(-1);
  expect(signOut).toHaveBeenCalledTimes(1);
});

describe('sign-out during a refresh', () => {
  // Stops at the moment when the refresh has reached the service but its answer is held back until
  // `arrive`.
  const refreshLate = async () => {
    const app = startApp();
    await app.signIn('ann');
    expireAccessTokens();
    let arrive = () => {};
    const wait = new Promise<void>(resolve => (arrive = resolve));
    const late = { access_token: 'late', refresh_token: 'late', expires_in: 3600 };
    // The late token is a working one, so an app that wrongly took it over would be ann again and
    // the test would notice.
    sessions.set('late', 'ann');
    tokenAnswers = [{ body: late, wait }];
    const waiting = app.whoAmI();
    // The sign-in was the first token call; the second is the refresh.
    while (tokenCalls().length < 2) await new Promise(resolve => setTimeout(resolve, 5));
    return {
      app,
      waiting,
      arrive: async () => {
        arrive();
        // Nobody waits for the late answer any more, so there is no promise to await, only time to
        // give it.
        await new Promise(resolve => setTimeout(resolve, 50));
      },
    };
  };

  test('stays signed out, also after a restart', async () => {
    const { app, waiting, arrive } = await refreshLate();
    app.tokenRefresher.clearTokens();
    // The end of the session completes the waiting call without a value.
    expect(await waiting).toBeUndefined();
    await arrive();
    server.answerWith(answer);
    expect(await app.whoAmI()).toBe(-1);
    const restarted = await app.restart();
    expect([restarted.isSignedIn, await restarted.whoAmI()]).toEqual([false, -1]);
    // Neither the signed-out app nor the restarted one has a token to send, so no request may
    // leave them.
    expect(server.lines()).toEqual([]);
  });

  // The answer to ann's refresh must replace bob's tokens neither in memory, which the first check
  // shows, nor in the store, which the restart shows.
  test('leaves the next user alone', async () => {
    const { app, arrive } = await refreshLate();
    app.tokenRefresher.clearTokens();
    await app.signIn('bob');
    await arrive();
    expect(await app.whoAmI()).toBe('bob');
    expect(await (await app.restart()).whoAmI()).toBe('bob');
  });
});

test('the service hears of a sign-out once, with the token that the app has forgotten', async () => {
  const app = startApp();
  await app.signIn('ann');
  expireAccessTokens();
  server.answerWith(answer);
  // Taken before the call, because the refresher no longer has the token afterwards. The service
  // answers it with a 401, and that must start neither a refresh nor another sign-out.
  const token = app.tokenRefresher.clearTokens() ?? '';
  await firstValueFrom(new AuthenticationClient(app.standardApiService).logout$(token));
  expect(server.received.map(({ line, headers }) => [line, headers.authorization])).toEqual([
    ['POST /logout', 'Bearer access-secret-1'],
  ]);
  expect(signOut).not.toHaveBeenCalled();
});

test('a 401 that a new token does not mend signs out, unless the request forbids it', async () => {
  const app = startApp();
  await app.signIn('ann');
  // Refreshes succeed, but each new token is refused as well, so the second 401 reaches
  // `processResponse`.
  server.answerWith(request => (isTokenCall(request) ? answerToken(request.body) : { status: 401 }));
  const silent = { shouldPreventLoginRedirect: true };
  await firstValueFrom(app.standardApiService.get$('/me', undefined, undefined, silent));
  expect(signOut).not.toHaveBeenCalled();
  expect(await app.whoAmI()).toBe(-1);
  expect(signOut).toHaveBeenCalledTimes(1);
});

test('a refresh token of an earlier version moves out of the plain store', async () => {
  sessions.set('old', 'ann');
  // Puts the token where only the fallback for older data can find it; the refresh then has to
  // leave the plain store empty.
  await AsyncStorage.setItem(StorageKey.RefreshToken, 'old');
  expect((await startApp().restart()).isSignedIn).toBe(true);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

// Passwords and issued tokens here contain `hunter2` or `-secret`, so one pattern at the end finds
// a leak of either.
test('no password or token is in any report, log or plain store', async () => {
  const app = startApp();
  await app.signIn('ann');
  await app.signIn('ann', `${PASSWORD}-typo`);
  // The second answer breaks off inside a token, which tests that a parsing failure is logged
  // without the body.
  tokenAnswers = [{ status: 429 }, { text: '{"access_token":"access-secret', status: 200 }, { drop: true }];
  for (let i = 0; i < 4; i++) {
    expireAccessTokens();
    await app.whoAmI();
  }
  const refused = await app.signIn('bob', `${PASSWORD}-typo`);
  AppStateLogger.logAction({ type: 'LOGIN_FULFILLED', auth: refused } as { type: string });
  // With no token and no password accepted, the next call ends in the final refusal and its
  // report.
  sessions.clear();
  accepted = {};
  await app.whoAmI();
  reportError(new Error('the end'), { refused });
  // The secure store is left out: it is the place where these values belong.
  const written = [
    JSON.stringify([recordedReports.reports, BugReportUtils, refused]),
    JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())),
  ].join();
  // Proves that reports were recorded at all; the check below would also pass on an empty list.
  expect(recordedReports.reports.map(({ name }) => name)).toContain('Logout - 401 - Refresh/Execute');
  expect(written).not.toMatch(/hunter2|-secret/);
});
