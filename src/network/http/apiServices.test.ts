import { firstValueFrom } from 'rxjs';
import { keepBlob } from '@/platform/browserFiles';
import { UserAuthenticationStorage as storage } from './authenticationStorage';
import { createApiServices } from './createApiServices';
import { AppErrorCode } from './errorCodes';
import { RequestCancelationManager } from './requestCancelation';
import { connectRequestShell } from './requestShell';
import { type Answer, startTestServer, type TestServer } from './testServer';
import type { ApiOptions } from './types';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only when
 * their names start with `mock`. The object is read when `fetch` is called, so a test changes the
 * field in place.
 */
const mockNetwork = { isConnected: true };
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => mockNetwork }));

const shell = {
  signOut: jest.fn(),
  showNoConnection: jest.fn(),
  showServerUnavailable: jest.fn(),
  handlePendingActions: jest.fn(),
};

let server: TestServer;
let app: ReturnType<typeof createApiServices>;
const cancelation = new RequestCancelationManager();

beforeAll(async () => {
  server = await startTestServer();
  connectRequestShell(shell);
  app = createApiServices(server.root, storage, cancelation);
  // Set by hand, without a sign-in; the header test below expects this very token as `Bearer a`.
  app.tokenRefresher.setAuthToken({ access_token: 'a', refresh_token: 'r', expires_in: 20 });
});
afterAll(() => server.stop());
beforeEach(() => {
  // Wipes the recorded calls, without which the call counts expected below would add up across
  // tests.
  jest.clearAllMocks();
  mockNetwork.isConnected = true;
});

test.each<[string, Answer, ApiOptions, (keyof typeof shell)[]]>([
  ['503', { status: 503 }, {}, ['showServerUnavailable']],
  ['403', { status: 403, body: { code: 4030003 } }, {}, ['handlePendingActions']],
  ['no answer', { drop: true }, {}, ['showNoConnection']],
  ['no answer to a silent call', { drop: true }, { silentNetworkFailure: true }, []],
])('%s reaches the caller, and the app around it does its part', async (_, answer, options, told) => {
  // A dropped answer goes together with a phone that is offline; in the other rows `drop` is
  // undefined and the phone counts as connected.
  mockNetwork.isConnected = !answer.drop;
  server.answerWith(() => answer);
  const result = await firstValueFrom(app.standardApiService.get$('/x', undefined, undefined, options));
  // The shell may be told from a promise callback that runs after the result has arrived; one turn
  // of the event loop lets those already queued finish before the spies are read.
  await new Promise(resolve => setImmediate(resolve));
  expect(result).toMatchObject({ success: false, httpStatus: answer.status ?? -1, url: '/x' });
  // Lists the names of all spies that were called, so a row also proves that the rest of the shell
  // was left alone.
  expect(Object.entries(shell).flatMap(([name, spy]) => (spy.mock.calls.length > 0 ? [name] : []))).toEqual(
    told,
  );
});

test('a part of the service that stays down covers the app once, and again after it has answered', async () => {
  const call = async (path: string, status: number) => {
    server.answerWith(() => ({ status }));
    await firstValueFrom(app.standardApiService.get$(path));
  };
  // Three different trips, yet one cover: the paths differ only in their id and count as the same
  // part of the service.
  for (const id of [1, 2, 3]) await call(`/trips/${id}/status`, 503);
  expect(shell.showServerUnavailable).toHaveBeenCalledTimes(1);
  // The answer for trip 1 ends the outage for trip 2 as well, so the next 503 brings the count
  // from 1 to 2.
  await call('/trips/1/status', 200);
  await call('/trips/2/status', 503);
  expect(shell.showServerUnavailable).toHaveBeenCalledTimes(2);
});

test('an empty answer to a question is a failure, to a change it is not', async () => {
  server.answerWith(() => ({ text: '' }));
  const { standardApiService: api } = app;
  expect(await firstValueFrom(api.get$('/x'))).toMatchObject({ code: AppErrorCode.EMPTY_ANSWER });
  expect(await firstValueFrom(api.post$('/x'))).toMatchObject({ success: true });
});

test('signed-in and raw requests say who they are', async () => {
  server.answerWith(() => ({}));
  await firstValueFrom(app.standardApiService.mergePatch$('/x', { a: 1 }, { headers: { 'TVX-FD': 'f' } }));
  await firstValueFrom(app.rawApiService.post$('/x', { a: 1 }, { headers: { 'TVX-FD': 'f' } }));
  // The requests were awaited one after the other, so they arrive in the order in which they were
  // sent.
  const [signedIn, raw] = server.received.map(({ headers }) => headers);
  expect(signedIn).toMatchObject({
    authorization: 'Bearer a',
    'content-type': 'application/merge-patch+json',
    'tvx-api-version': '1.3',
    'tvx-is-background': 'false',
    'tvx-correlation-id': expect.stringMatching(/^C/),
  });
  expect(raw).toMatchObject({ 'tvx-raw-auth': 'true', 'content-type': 'application/json', 'tvx-fd': 'f' });
  // `toMatchObject` ignores surplus properties, so the absence of the token needs a check of its
  // own.
  expect(raw).not.toHaveProperty('authorization');
});

test('a group is cancelled as a whole, other requests go on', async () => {
  // Replaced at once by the resolver of `wait`, because a promise runs its executor synchronously.
  let arrive = () => {};
  const wait = new Promise<void>(resolve => (arrive = resolve));
  server.answerWith(() => ({ wait }));
  const post = (cancelGroup?: string) =>
    firstValueFrom(app.standardApiService.post$('/documents', {}, undefined, { cancelGroup }));
  const results = Promise.all([post('uploads'), post('uploads'), post()]);
  // Cancelling earlier could miss a request that has not yet reached the server.
  while (server.received.length < 3) await new Promise(resolve => setTimeout(resolve, 5));
  // The first call finds both uploads and removes them, so the second finds nothing and returns
  // false.
  expect([cancelation.cancelRequestsFor('uploads'), cancelation.cancelRequestsFor('uploads')]).toEqual([
    true,
    false,
  ]);
  // Lets the request without a group finish; awaiting the results before this would hang.
  arrive();
  const { CANCEL_ERROR } = AppErrorCode;
  expect(await results).toMatchObject([{ code: CANCEL_ERROR }, { code: CANCEL_ERROR }, { success: true }]);
});

test('a file goes out as a form, once, even when the service stumbles', async () => {
  const { standardApiService } = app;
  const uri = keepBlob(new Blob(['%PDF'], { type: 'application/pdf' }));
  server.answerWith(() => ({ status: 500 }));
  const file = { uri, type: 'application/pdf' };
  const result = await firstValueFrom(standardApiService.upload$('/documents', file, 'rate con.pdf'));
  expect(result).toMatchObject({ success: false, httpStatus: 500 });
  // A single line despite the 500 shows that the upload was not repeated.
  expect(server.lines()).toEqual(['POST /documents']);
  const [{ headers, body } = { headers: {}, body: '' }] = server.received;
  expect(headers['content-type']).toMatch(/^multipart\/form-data; ?boundary=/);
  expect(body).toContain('name="file"; filename="rate con.pdf"');
  expect(body).toContain('%PDF');

  // Nothing was kept under this address, so the upload fails before anything is sent and the
  // server still counts one request.
  const lost = { ...file, uri: 'blob:from-before-the-reload' };
  expect(await firstValueFrom(standardApiService.upload$('/documents', lost, 'a.pdf'))).toMatchObject({
    success: false,
  });
  expect(server.received).toHaveLength(1);
});
