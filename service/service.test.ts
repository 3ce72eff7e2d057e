/*
 * Drives a running service from outside: over HTTP in nearly every test, and over a SignalR
 * connection in the last one. One service instance is started for the whole run and closed at the
 * end. Before each test its state is reset and the demo account signs in, which puts a new token
 * in the shared variable that the request helper reads. The tests set a scene through the
 * /_control addresses and then check what the ordinary addresses answer, so a test depends on the
 * calls inside it being made in order.
 */
import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';
import { withoutNulls } from '../src/util/misc/values';
import { createService, type Service } from './createService';
import { clientCredentials, demoAccount } from './data/accounts';

let service: Service;
/**
 * Read anew at each request, so assigning it changes who all later calls speak for. A test that
 * refreshes its tokens has to store the new one here itself.
 */
let accessToken: string;

type Body = Record<string, unknown>;

/**
 * An error status does not throw; it comes back beside the body for the test to check. The promise
 * rejects when the connection breaks or the body is not JSON. Extra headers are spread last, so a
 * caller can replace the content type.
 */
const call = async (method: string, path: string, body?: unknown, headers: Record<string, string> = {}) => {
  const response = await fetch(service.url + path, {
    method,
    headers: { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json', ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  // Read as text first, because response.json() would reject on an empty body. An empty answer
  // becomes undefined instead.
  const text = await response.text();
  return { status: response.status, body: withoutNulls(text ? JSON.parse(text) : undefined) as Body };
};

/**
 * Authenticates the client with Basic instead of the user's bearer token. Given URLSearchParams,
 * fetch sets the form content type by itself.
 */
const token = async (form: Record<string, string>) => {
  const response = await fetch(`${service.url}/token`, {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(clientCredentials)}` },
    body: new URLSearchParams(form),
  });
  return { status: response.status, body: (await response.json()) as Record<string, string> };
};

/**
 * A refused sign-in does not throw here: the token becomes an empty string and the next protected
 * call shows the failure.
 */
const signIn = async () => {
  const { email, password } = demoAccount;
  const { body } = await token({ grant_type: 'password', username: email, password });
  accessToken = body.access_token ?? '';
  return body;
};

beforeAll(async () => {
  service = await createService();
});
beforeEach(async () => {
  // Comes before the sign-in, so that the token is issued by the state the test will run on. The
  // first time round no token exists yet and the header reads "Bearer undefined".
  await call('POST', '/_control/reset', {});
  await signIn();
});
afterAll(() => service.close());

/**
 * The given metadata is spread last and wins over the defaults. A limit of undefined thus removes
 * the 20, since JSON.stringify leaves such keys out.
 */
const fromDallas = (metadata: Body = {}) => ({
  origin: { type: 'City', city: 'Dallas', states: ['TX'], radius: 150 },
  destination: { type: 'Anywhere' },
  pickupDates: [],
  metadata: { type: 'Regular', limit: 20, fields: 'all', ...metadata },
});

type List = { loads: { id: string }[]; refreshedLoads: { id: string; status: string }[]; metadata: Body };

const search = async (metadata?: Body) =>
  (await call('POST', '/loads/search', fromDallas(metadata))).body as unknown as List;

const idsOf = (loads: { id: string }[]) => loads.map(({ id }) => id);

test('an expired access token is refused until it is refreshed, a used refresh token for good', async () => {
  const first = await signIn();
  await call('PATCH', '/_control/tokens', { expireAccess: true });
  expect((await call('GET', '/profile')).status).toBe(401);

  // This uses up the first refresh token, which is why the same request below must end in 400.
  const refreshed = await token({ grant_type: 'refresh_token', refresh_token: first.refresh_token ?? '' });
  accessToken = refreshed.body.access_token ?? '';
  expect((await call('GET', '/profile')).status).toBe(200);
  expect(
    (await token({ grant_type: 'refresh_token', refresh_token: first.refresh_token ?? '' })).status,
  ).toBe(400);

  // Logging out must also end a refresh token that has not been used yet.
  await call('POST', '/logout', {});
  const { refresh_token = '' } = refreshed.body;
  expect((await token({ grant_type: 'refresh_token', refresh_token })).status).toBe(400);
});

test('pages bring each load once, also while others are posted and a page is asked for twice', async () => {
  const first = await search();
  // Matches the search, so it lands on the board between two pages. The pages still to come must
  // neither shift nor contain it.
  await call('POST', '/_control/loads', { from: 'Dallas, TX', to: 'Tulsa, OK' });
  const second = await search({ limit: 10, nextToken: first.metadata.nextToken });
  // The same nextToken a second time, as after a lost answer. Its ids are compared but not
  // collected, or they would count as duplicates below.
  const again = await search({ limit: 10, nextToken: first.metadata.nextToken });
  expect(idsOf(again.loads)).toEqual(idsOf(second.loads));

  const ids = idsOf([...first.loads, ...second.loads]);
  let page = second;
  while (!page.metadata.isLastResult) {
    page = await search({ limit: 10, nextToken: page.metadata.nextToken });
    ids.push(...idsOf(page.loads));
  }
  // The set finds a load that came twice. The length check after it finds one left out or slipped
  // in, because the total was taken before the new load was posted.
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids).toHaveLength(Number(first.metadata.totalResultCount));
});

test('a refresh tells once what was posted and deleted since', async () => {
  const list = await search();
  const [gone = ''] = idsOf(list.loads);
  const posted = await call('POST', '/_control/loads', { from: 'Fort Worth, TX', to: 'Tulsa, OK' });
  // Outside the radius around Dallas, so it must be missing from the changes below.
  await call('POST', '/_control/loads', { from: 'Seattle, WA', to: 'Boise, ID' });
  await call('PATCH', `/_control/loads/${gone}`, { status: 'Deleted' });

  // Continues from a token like a next page does, but with type Refresh and without a limit.
  const refresh = (nextToken: unknown) => search({ type: 'Refresh', limit: undefined, nextToken });
  const changes = await refresh(list.metadata.nextToken);
  expect(changes.loads).toEqual([]);
  expect(changes.refreshedLoads.map(({ id, status }) => [id, status])).toEqual([
    [posted.body.id, 'Online'],
    [gone, 'Deleted'],
  ]);
  // The refresh hands out a token of its own. Asking from there brings nothing, which shows that a
  // change is told once.
  expect((await refresh(changes.metadata.nextToken)).refreshedLoads).toEqual([]);
});

test('whoever hauls a load still gets it once it has left the board', async () => {
  const [id = ''] = idsOf((await search()).loads);
  // Asked twice with the same address, so the difference between 404 and 200 comes from the
  // booking alone.
  const status = async () => (await call('GET', `/loads/${id}?onlineOnly=true`)).status;
  await call('PATCH', `/_control/loads/${id}`, { status: 'Deleted' });
  expect(await status()).toBe(404);
  await call('PATCH', `/loads/${id}/userdata`, [{ op: 'replace', path: '/progress', value: 'Booked' }]);
  expect(await status()).toBe(200);
});

test('a saved load is saved in every list, a hidden one gone from all but its own', async () => {
  // Two different loads from one list, so that saving and hiding do not mix.
  const [saved = '', hidden = ''] = idsOf((await search()).loads);
  const change = (id: string, path: string) =>
    call('PATCH', `/loads/${id}/userdata`, [{ op: 'replace', path, value: true }]);
  await change(saved, '/isSaved');
  await change(hidden, '/isHidden');
  const mine = async (filter: string) =>
    idsOf((await call('GET', `/loads/search/userdata?${filter}=true`)).body.loads as { id: string }[]);

  expect(idsOf((await search()).loads)).not.toContain(hidden);
  expect(await mine('isSaved')).toContain(saved);
  expect(await mine('isHidden')).toContain(hidden);
  expect((await search()).loads).toContainEqual(
    expect.objectContaining({
      id: saved,
      metadata: expect.objectContaining({ userdata: expect.objectContaining({ isSaved: true }) }),
    }),
  );
});

test('the control address makes a call fail as often as it was told, and keeps a record', async () => {
  // Two failures are ordered and three calls made, which gives 429, 429 and then the ordinary 200.
  await call('POST', '/_control/answers', { path: '/trucks', status: 429, code: 4290001, times: 2 });
  await call('POST', '/_control/answers', { path: '/loads/*/userdata', lost: 'answer' });
  const statuses = [];
  for (let count = 0; count < 3; count++) statuses.push((await call('GET', '/trucks')).status);
  expect(statuses).toEqual([429, 429, 200]);

  const [id = ''] = idsOf((await search()).loads);
  const note = [{ op: 'replace', path: '/note', value: 'Call at noon' }];
  // With the answer lost, the client sees a broken call although the service has made the change.
  // The next request proves that the note was stored.
  await expect(call('PATCH', `/loads/${id}/userdata`, note)).rejects.toThrow();
  expect((await call('GET', `/loads/${id}`)).body).toMatchObject({
    metadata: { userdata: { note: 'Call at noon' } },
  });

  // Filtered by path, so reading the load just above does not show up and the one PATCH remains.
  const requests = (await call('GET', `/_control/requests?path=/loads/${id}/userdata`)).body;
  expect(requests).toEqual([expect.objectContaining({ method: 'PATCH', body: note })]);

  // Turned on last, because the calls above need real answers.
  await call('PATCH', '/_control/switches', { unavailable: true });
  expect((await call('GET', '/profile')).status).toBe(503);
});

test('a body of the wrong content type is refused', async () => {
  // The theme wants a merge patch. The helper's default of application/json gets 415, and the same
  // body under this type gets 200.
  const merge = { 'Content-Type': 'application/merge-patch+json' };
  expect((await call('PATCH', '/settings/theme', { mainTheme: 'dark' })).status).toBe(415);
  expect((await call('PATCH', '/settings/theme', { mainTheme: 'dark' }, merge)).status).toBe(200);
});

test('the hub speaks to the real client', async () => {
  // The hub has its own address and token, separate from the token used for HTTP calls.
  const { url, accessToken: hubToken } = (await call('POST', '/conversations/negotiate', {})).body as Record<
    string,
    string
  >;
  const connection = new HubConnectionBuilder()
    .withUrl(url ?? '', { accessTokenFactory: () => hubToken ?? '' })
    .configureLogging(LogLevel.None)
    .build();
  // Both handlers are registered before the start, so that nothing sent right after connecting is
  // missed.
  const alerted = new Promise(resolve => connection.on('TruckAlert', resolve));
  // Answers the hub when it asks for the client's status. The last check expects exactly this
  // status in the hub's own list.
  connection.on('UpdateClientStatus', () => connection.send('UpdateClientStatus', { status: 'foreground' }));
  await connection.start();
  await call('POST', '/_control/hub/events', {
    target: 'TruckAlert',
    argument: { id: 7 },
    email: demoAccount.email,
  });
  expect(await alerted).toEqual({ id: 7 });
  expect((await call('GET', '/_control/hub')).body).toEqual([
    { userId: '5001', status: { status: 'foreground' } },
  ]);
  await connection.stop();
});
