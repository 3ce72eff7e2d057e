/*
 * Starts an HTTP server on the local machine that answers from a world held in memory. Each
 * request, apart from a preflight, is read in full and then goes one of two ways: control paths
 * steer the service and skip the script, all others are logged, matched with a scene and then
 * dispatched to the routes. The world, the script, the hub and the replies to earlier posts are
 * shared by all requests, and a reset replaces or empties them together.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { controlRoutes } from './control/routes';
import { Script } from './control/script';
import { ServiceError } from './http/errors';
import { parseQuery } from './http/query';
import { answerPreflight, readBytes, replyOf, replyOfFailure, send, setCommonHeaders } from './http/respond';
import { dispatch, type Incoming } from './http/router';
import { Hub } from './hub';
import { forgetPlans } from './later';
import { routes } from './routes';
import { MAINTENANCE_PAGE } from './routes/shell';
import { createWorld, type SeedName } from './world';

export type Service = { url: string; close: () => Promise<void> };

type ServiceOptions = {
  /** 0, the default, takes a free one. */
  port?: number;
  seed?: SeedName;
  /** Other people are at work too. A test wants to be alone. */
  isLively?: boolean;
};

/** "localhost" may lead elsewhere first. */
export const LOCAL_HOST = '127.0.0.1';
const REMEMBERED_POSTS = 100;

const noPage = () => replyOfFailure(new ServiceError(403, 0, 'No web page may steer the service.'));
const unavailable = () => replyOfFailure(new ServiceError(503, 0, 'The service is being maintained.'));

export const createService = async ({
  port = 0,
  seed = 'demo',
  isLively = false,
}: ServiceOptions = {}): Promise<Service> => {
  const hub = new Hub();
  const script = new Script();
  let world = createWorld(seed, hub, isLively);

  /** What came of each new record, by the request's own id: one that is sent again makes no second record. */
  const repliesToPosts = new Map<string, ReturnType<typeof replyOf>>();

  const control = controlRoutes({
    script,
    // Plans are dropped while world still names the old one; after the assignment it could no
    // longer be reached here. Without an argument the seed of the start is used again.
    reset: (newSeed = seed) => {
      hub.drop();
      hub.statuses = [];
      script.clear();
      repliesToPosts.clear();
      forgetPlans(world);
      world = createWorld(newSeed, hub, isLively);
    },
  });

  const incomingOf = (request: IncomingMessage, bytes: Buffer): Incoming => {
    const { pathname, search } = new URL(request.url ?? '/', 'http://service');
    const headers = Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, value?.toString()]),
    );
    const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
    return {
      world,
      method: request.method ?? 'GET',
      path: pathname,
      origin: `http://${headers.host}`,
      query: parseQuery(search),
      headers,
      bytes,
      user: token ? world.tokens.userOf(token) : undefined,
    };
  };

  const answer = async (request: IncomingMessage, response: ServerResponse) => {
    setCommonHeaders(request, response);
    if (request.method === 'OPTIONS') return answerPreflight(request, response);

    const incoming = incomingOf(request, await readBytes(request));
    const isControl = incoming.path.startsWith('/_control');
    const id = incoming.method === 'POST' ? incoming.headers['tvx-correlation-id'] : undefined;
    // Answers a repeated id with the stored reply, without dispatching. Errors from dispatch
    // become replies here, so they pass through the same path as a success.
    const act = async () => {
      const known = id && repliesToPosts.get(id);
      if (known) return known;
      const reply = await dispatch(isControl ? control : routes, incoming)
        .then(result => replyOf(result, isControl))
        .catch(replyOfFailure);
      // Failures are not remembered, so a request sent again with the same id is carried out anew.
      if (id && reply.status < 400) repliesToPosts.set(id, reply);
      // A Map lists its keys in order of insertion, so the first is the oldest. The 101st reply
      // pushes out one, which keeps 100.
      const [oldest] = repliesToPosts.keys();
      if (oldest && repliesToPosts.size > REMEMBERED_POSTS) repliesToPosts.delete(oldest);
      return reply;
    };
    // A browser names the page that asks: any website could.
    if (isControl) return send(response, incoming.headers.origin ? noPage() : await act());

    // Logged before the scene is taken, so calls that stay silent or get lost are in the log too,
    // without a status.
    const entry = script.record(incoming);
    const scene = script.take(incoming);
    if (scene?.delay) await wait(scene.delay);
    // The response is left open: the caller waits until it gives up or the service closes.
    if (scene?.isSilent) return undefined;
    if (scene?.lost === 'request') return response.destroy();
    const isClosed = world.switches.unavailable && incoming.path !== MAINTENANCE_PAGE;
    // A scripted reply wins over the maintenance answer, and act runs only if neither applies.
    const reply = scene?.reply ?? (isClosed ? unavailable() : await act());
    // Comes after act, so a post has taken effect although its caller hears nothing. If it
    // succeeded and had an id, sending it again returns the stored reply.
    if (scene?.lost === 'answer') return response.destroy();
    entry.status = reply.status;
    return send(response, reply);
  };

  const server = createServer((request, response) => {
    answer(request, response).catch(error => {
      // The caller went away in the middle.
      if (!request.destroyed) console.error(error);
      response.destroy();
    });
  });
  hub.listen(server);

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    // For this computer alone.
    server.listen(port, LOCAL_HOST, resolve);
  });

  return {
    url: `http://${LOCAL_HOST}:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise(resolve => {
        forgetPlans(world);
        hub.drop();
        server.close(() => resolve());
        // server.close waits for open connections to end, so without this a silent call would keep
        // the promise pending.
        server.closeAllConnections();
      }),
  };
};
