import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { ServiceError } from './errors';
import { isRecord } from './fields';
import { Reply } from './router';

const allowedHeader =
  /^(accept|authorization|content-type|x-requested-with|x-signalr-user-agent|tvx[\w-]*)$/i;

/** What every answer carries, a refusal too: a browser hides an answer without them from the app. */
export const setCommonHeaders = (request: IncomingMessage, response: ServerResponse) => {
  const { origin } = request.headers;
  if (origin) {
    response.setHeader('Access-Control-Allow-Origin', origin);
    response.setHeader('Access-Control-Allow-Credentials', 'true');
    response.setHeader('Access-Control-Expose-Headers', 'TVX-FD, TVX-Correlation-Id');
    response.setHeader('Vary', 'Origin');
  }
  response.setHeader('TVX-Correlation-Id', request.headers['tvx-correlation-id'] ?? randomUUID());
  const flowId = request.headers['tvx-fd'];
  if (flowId !== undefined) response.setHeader('TVX-FD', flowId || randomUUID());
};

export const answerPreflight = (request: IncomingMessage, response: ServerResponse) => {
  const asked = (request.headers['access-control-request-headers'] ?? '').split(',').map(name => name.trim());
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader(
    'Access-Control-Allow-Headers',
    asked.filter(name => allowedHeader.test(name)).join(', '),
  );
  response.setHeader('Access-Control-Max-Age', '600');
  response.writeHead(204).end();
};

export const readBytes = async (request: IncomingMessage): Promise<Buffer> => {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  return Buffer.concat(parts);
};

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && !(value instanceof Date);

/**
 * Some records name a member that others of their list have, without a value; the rest leave it out. Some lists end
 * with an entry that is none. Which ones depends on nothing but their place, so that a fault which this brings up comes
 * up again.
 */
const withNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const names = new Set(value.filter(isPlainRecord).flatMap(Object.keys));
    const isLoose = names.size > 0 && value.length % 3 === 2;
    return [...value, ...(isLoose ? [null] : [])].map((entry, place) => {
      if (!isPlainRecord(entry)) return entry;
      const empty = [...names].filter(name => entry[name] === undefined && (place + name.length) % 2 === 0);
      return {
        ...(withNulls(entry) as object),
        ...Object.fromEntries(empty.map(name => [name, null])),
      };
    });
  }
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      member === undefined && name.length % 2 === 0 ? null : withNulls(member),
    ]),
  );
};

const json = (status: number, value: unknown) =>
  new Reply(JSON.stringify(value), { 'Content-Type': 'application/json; charset=utf-8' }, status);

/** `isPlain` for those who steer the service: they get what they asked for, and no riddles. */
export const replyOf = (answer: unknown, isPlain = false): Reply => {
  if (answer instanceof Reply) return answer;
  return answer === undefined ? new Reply('', {}, 204) : json(200, isPlain ? answer : withNulls(answer));
};

export const replyOfFailure = (error: unknown): Reply => {
  if (error instanceof ServiceError) return json(error.status, error.body);
  console.error(error);
  return json(500, new ServiceError(500, 0, 'The service failed.').body);
};

export const send = (response: ServerResponse, reply: Reply) => {
  response.writeHead(reply.status, reply.headers).end(reply.content);
};
