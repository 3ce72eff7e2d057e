/*
 * Runs `ApiService` with a real retrier against a local HTTP server, and checks both the results
 * and what reached the server. Each test sets the answer first, then makes its calls. One server
 * serves the whole file, while the service and the log are new for each test. Many checks count
 * requests, so they hold only if those of earlier tests are gone by then.
 */
import { firstValueFrom } from 'rxjs';
import { ApiService } from './apiService';
import { AppErrorCode } from './errorCodes';
import type { NetworkLogRecord } from './networkLog';
import { NetworkRetrier } from './networkRetrier';
import { type Answer, startTestServer, type TestServer } from './testServer';

let server: TestServer;
let service: ApiService;
/**
 * Filled by the service and its retrier alike, so a test sees the records of both.
 */
let logged: NetworkLogRecord[];

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.stop());

beforeEach(() => {
  logged = [];
  const log = (record: NetworkLogRecord) => logged.push(record);
  // A new service builds its own duplicate detector.
  service = new ApiService(`${server.root}/api/`, { 'TVX-AID': 'phone' }, new NetworkRetrier(log), log);
});

const unreadable = 'Oops! something went wrong.';

// The match is partial: only the fields named in a row are checked. The three bytes of "GIF" come
// back as base64, "R0lG". In the last row `error_description` wins over `message`, and an empty
// list of actions becomes undefined.
test.each<[string, Answer, object]>([
  ['an empty 204 with a JSON type', { status: 204 }, { success: true, httpStatus: 204, data: undefined }],
  ['an empty 200', { text: '' }, { success: true, httpStatus: 200, data: undefined }],
  ['a picture', { text: 'GIF', type: 'image/gif' }, { success: true, data: 'R0lG' }],
  ['a picture without a byte', { text: '', type: 'image/gif' }, { success: true, data: undefined }],
  ['a table', { text: 'a,b', type: 'text/csv' }, { success: true, data: 'a,b' }],
  ['an unreadable 401', { status: 401, text: '<html>' }, { httpStatus: 401, title: unreadable }],
  ['a 404 without body', { status: 404 }, { httpStatus: 404, code: -1, title: 'No data' }],
  [
    'a refusal with reasons',
    { status: 400, body: { code: 4000007, message: 'm', error_description: 'taken', actions: [] } },
    { httpStatus: 400, code: 4000007, message: 'taken', actions: undefined },
  ],
])('one PATCH answered with %s is sent once', async (_, answer, expected) => {
  server.answerWith(() => answer);
  expect(await firstValueFrom(service.patch$('/loads/7', [{ op: 'replace' }]))).toMatchObject(expected);
  // One line means no repeat, neither after a success nor after a 400, 401 or 404.
  expect(server.lines()).toEqual(['PATCH /api/loads/7']);
});

test.each<[string, Answer, object]>([
  ['503', { status: 503 }, { httpStatus: 503 }],
  ['a hang-up', { drop: true }, { httpStatus: -1, code: AppErrorCode.CONNECTION_ERROR }],
  ['half a body', { text: '{"access_token":"se' }, { httpStatus: 600, code: AppErrorCode.FATAL_ERROR }],
])('%s is tried once more, marked as a repeat', async (_, answer, expected) => {
  server.answerWith(() => answer);
  expect(await firstValueFrom(service.get$('loads'))).toMatchObject(expected);
  // Two requests in all: the first without the header, the second with it.
  expect(server.received.map(({ headers }) => headers['tvx-is-request-retry'])).toEqual([undefined, 'true']);
  // The broken body holds the start of a token, which must stay out of the log. Turning the log
  // into JSON would escape the quote, but the text searched for would still be found.
  expect(JSON.stringify(logged)).not.toContain('"se');
});

// The null truck is dropped from the list by default and keeps its place with `keepsPlaces`. Null
// fields go in both cases, and `tags: [null]` becomes an empty list in both.
test.each([
  ['', false, [{ id: 1 }]],
  [', unless lists go together by position', true, [null, { id: 1 }]],
])('what has no value is absent%s', async (_, keepsPlaces, trucks) => {
  server.answerWith(() => ({ body: { total: null, trucks: [null, { name: null, id: 1, tags: [null] }] } }));
  expect(await firstValueFrom(service.get$('loads', undefined, { keepsPlaces }))).toHaveProperty('data', {
    trucks: trucks.map(truck => truck && { ...truck, tags: [] }),
  });
});

test('queries survive what people type, and lists stay readable for the service', async () => {
  server.answerWith(() => ({}));
  // Values are percent-encoded, but commas, braces and the brackets of keys stay. The undefined
  // entry is left out, and the query joins the one already in the path with "&".
  const query = {
    name: 'A & B #1',
    fields: 'id,mq{hash}',
    ids: [1, 2],
    at: { city: 'León' },
    none: undefined,
  };
  await firstValueFrom(service.get$('/companies?limit=5', query));
  const line = server.lines()[0] ?? '';
  expect(line).toBe(
    'GET /api/companies?limit=5&name=A%20%26%20B%20%231&fields=id,mq{hash}&ids[]=1&ids[]=2&at[city]=Le%C3%B3n',
  );
});

test('text goes out as it is, and another server learns nothing of the phone', async () => {
  const elsewhere = await startTestServer();
  server.answerWith(() => ({}));
  await firstValueFrom(
    service.post$('/token', 'a=1', { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } }),
  );
  // Even a header that the caller passes in is withheld from the other server.
  await firstValueFrom(
    service.get$(`${elsewhere.root}/logo.png`, undefined, { headers: { Authorization: 'Bearer secret' } }),
  );
  expect(server.received[0]).toMatchObject({ body: 'a=1', headers: { 'tvx-aid': 'phone' } });
  const seen = elsewhere.received[0]?.headers;
  await elsewhere.stop();
  // Without this check the next one would also pass if no request had arrived, since `seen?.` then
  // gives undefined as well.
  expect(seen).toBeDefined();
  expect([seen?.authorization, seen?.['tvx-aid']]).toEqual([undefined, undefined]);
});

test('a call that nobody answers ends by its time-out, and a cancelled one is not repeated', async () => {
  server.answerWith(() => ({ wait: new Promise(() => undefined) }));
  const late = await firstValueFrom(service.get$('/slow', undefined, { timeout: 300 }));
  expect(late).toMatchObject({ httpStatus: -1, code: AppErrorCode.TIMEOUT_ERROR });
  // The time-out is repeated once, which makes two requests.
  expect(server.received).toHaveLength(2);

  const call$ = service.get$('/slow');
  const result = firstValueFrom(call$);
  // Waits until the third request has arrived, so that the cancelling hits a call already under
  // way.
  while (server.received.length < 3) await new Promise(resolve => setTimeout(resolve, 5));
  call$.cancel();
  expect(await result).toMatchObject({ httpStatus: -1, code: AppErrorCode.CANCEL_ERROR });
  expect(server.received).toHaveLength(3);
});

test('a loop of equal requests is reported at the 10th and 20th repeat', async () => {
  server.answerWith(() => ({}));
  // The first of 21 is no repeat, so the 10th and 20th repeats are requests 11 and 21. The call
  // with `a: 2` differs in its query and adds no record.
  await Promise.all(Array.from({ length: 21 }, () => firstValueFrom(service.get$('/info', { a: 1 }))));
  await firstValueFrom(service.get$('/info', { a: 2 }));
  expect(logged.map(({ logName, code }) => [logName, code])).toEqual(
    Array(2).fill(['Duplicate request (10s less)', -7875]),
  );
});
