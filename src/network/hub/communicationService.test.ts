/*
 * Runs the real hub client against a local service, started afresh for each test, and checks what
 * listeners hear while connections come, break and are replaced. The control routes of that
 * service push events, cut lines and report who is connected. `connected` counts the connections
 * that came up and `heard` collects the truck alerts, so the tests wait for these to change before
 * they go on.
 */
import { delay, of, Subject } from 'rxjs';
import { CommunicationClient } from '@/network/clients/communicationClient';
import type { ApiFacade } from '@/network/http/apiFacade';
import { ApiService } from '@/network/http/apiService';
import { ApiError } from '@/network/http/types';
import { createService, type Service } from '../../../service/createService';
import { demoAccount } from '../../../service/data/accounts';
import { signIn } from '../../../service/signIn';
import { CommunicationService } from './communicationService';
import { ClientType, CommunicationTopic } from './topics';

let service: Service;
let client: CommunicationClient;
let hub: CommunicationService;
let connected: number;
let heard: unknown[];

const control = async (method: string, path: string, body?: object) => {
  const response = await fetch(`${service.url}/_control${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  // An empty answer would make `JSON.parse` throw, so it becomes undefined.
  return text ? (JSON.parse(text) as unknown) : undefined;
};

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
/**
 * Gives up after some 400 pauses of 10 ms, about four seconds plus the time the checks take.
 */
const until = async (isSo: () => boolean | Promise<boolean>) => {
  for (let tries = 0; !(await isSo()); tries++) {
    if (tries > 400) throw new Error('This never happened.');
    await pause(10);
  }
};
const listeners = () => control('GET', '/hub/listeners') as Promise<string[]>;
const push = (id: number) =>
  control('POST', '/hub/events', { target: 'TruckAlert', argument: { id }, email: demoAccount.email });

beforeEach(async () => {
  service = await createService();
  const { access_token } = await signIn(service.url, demoAccount);
  client = new CommunicationClient(
    new ApiService(service.url, { Authorization: `Bearer ${access_token}` }) as unknown as ApiFacade,
  );
  hub = new CommunicationService(client, ClientType.Android);
  connected = 0;
  heard = [];
  // Both subscriptions come before the first start, since the subjects behind them do not replay
  // what was missed.
  hub.connected$.subscribe(() => (connected += 1));
  hub.on$(CommunicationTopic.TruckAlert).subscribe(event => heard.push(event));
});
afterEach(async () => {
  hub.stopListening();
  await service.close();
});

test('a topic is heard once over every connection: the first, one after a loss and one after the end', async () => {
  hub.startListening();
  await until(() => connected === 1);
  await push(1);
  await control('POST', '/hub/drop');
  await until(() => connected === 2);
  await push(2);
  await control('POST', '/hub/close');
  await until(() => hub.isPermanentlyDisconnected());
  // Nobody is connected at this point, so event 3 is lost and must be absent from the expected
  // list.
  await push(3);
  hub.startListening();
  // A start clears the recorded cause at once, before the new connection is up.
  expect(hub.isPermanentlyDisconnected()).toBe(false);
  await until(() => connected === 3);
  await push(4);
  await until(() => heard.length === 3);
  expect(heard).toEqual([{ id: 1 }, { id: 2 }, { id: 4 }]);
});

// The different pauses let the stop fall into different stages of connecting, from before the
// negotiation has ended to a line that may already be up.
test.each([0, 1, 5, 10, 15, 20, 30, 50])(
  'a stop %i ms after the start leaves nobody connected',
  async milliseconds => {
    hub.startListening();
    await pause(milliseconds);
    const wasConnected = connected;
    hub.stopListening();
    await pause(150);
    expect(await listeners()).toEqual([]);
    // A connection that finishes after the stop belongs to an older turn and must not be
    // announced.
    expect(connected).toBe(wasConnected);
    expect(hub.isPermanentlyDisconnected()).toBe(false);
  },
);

test('a second start takes the place of the first, whose end is no loss', async () => {
  hub.startListening();
  await until(() => connected === 1);
  hub.startListening();
  hub.startListening();
  // Two and not three: the middle start is overtaken at once, so it gives up after its negotiation
  // without building a connection.
  await until(() => connected === 2);
  await pause(100);
  expect(await listeners()).toEqual(['5001']);
  expect(hub.isPermanentlyDisconnected()).toBe(false);
  await push(1);
  await until(() => heard.length > 0);
  expect(heard).toEqual([{ id: 1 }]);
});

test('the service hears who leaves', async () => {
  hub.startListening();
  await until(() => connected === 1);
  await hub.updateClientStatus('foreground');
  hub.stopListening();
  // `stopListening` returns nothing to wait for, so the test polls until the good-bye has arrived.
  await until(async () => ((await control('GET', '/hub')) as unknown[]).length === 2);
  expect(await control('GET', '/hub')).toMatchObject([
    { status: { type: 'android', status: 'foreground' } },
    { status: { type: 'android', status: 'offline' } },
  ]);
});

test('a refused start counts as lost and is tried again; a late refusal of an older one does not', async () => {
  // One answer for each start, in order: an immediate refusal, a refusal 60 ms late, and a real
  // negotiation. A further start would wait on a subject that never emits.
  const answers = [
    of(new ApiError(500, 1, 'Try later', 'Busy')),
    of(new ApiError(500)).pipe(delay(60)),
    client.negotiate$(),
  ];
  hub = new CommunicationService(
    { negotiate$: () => answers.shift() ?? new Subject() } as never,
    ClientType.iOS,
  );
  hub.connected$.subscribe(() => (connected += 1));
  hub.startListening();
  await until(() => hub.isPermanentlyDisconnected());
  expect(hub.recentCauseOfConnectionPermanentlyClosed).toContain('Busy: Try later');
  // This start also clears the timer that the refusal set, so no retry takes an answer from the
  // list.
  hub.startListening();
  hub.startListening();
  await until(() => connected === 1);
  // Outlasts the 60 ms, so the late refusal has arrived by the time the state is checked.
  await pause(80);
  expect(hub.isPermanentlyDisconnected()).toBe(false);
});
