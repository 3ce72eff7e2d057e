/*
 * Describes routes and picks the one that answers a request. The verb helpers turn a path pattern
 * and a handler into a `Route`; `dispatch` narrows the routes by path, method and content type,
 * then parses the body in the way the chosen route declares and calls its handler. Each narrowing
 * step has its own refusal, in the order 404, 405, 401, 415. Handlers return plain values or a
 * `Reply`, and refuse by throwing.
 */
import type { User } from '../data/accounts';
import type { World } from '../world';
import { badRequest, notFound, ServiceError } from './errors';
import { type Fields, isRecord } from './fields';

export type Call<Who = User> = {
  world: World;
  user: Who;
  /** This service's own address. */
  origin: string;
  params: Record<string, string>;
  query: Fields;
  /** The members of a JSON body or form; the changes of a patch. */
  body: Fields;
  /**
   * The body as it was received; upload and bytes routes read this, because their `body` stays
   * empty.
   */
  bytes: Buffer;
  /** By their names in lower case. */
  headers: Record<string, string | undefined>;
};

/** An answer that is not simply JSON. */
export class Reply {
  constructor(
    readonly content: Buffer | string,
    readonly headers: Record<string, string>,
    readonly status = 200,
  ) {}
}

type BodyKind = 'none' | 'json' | 'jsonPatch' | 'mergePatch' | 'form' | 'upload' | 'bytes';

const contentTypes: Partial<Record<BodyKind, string>> = {
  json: 'application/json',
  jsonPatch: 'application/json',
  mergePatch: 'application/merge-patch+json',
  form: 'application/x-www-form-urlencoded',
  upload: 'multipart/form-data',
};

export type Route = {
  method: string;
  path: RegExp;
  /** How many parts of the path may be anything. */
  openness: number;
  kind: BodyKind;
  needsUser: boolean;
  answer: (call: Call<User | undefined>) => unknown;
};

/**
 * "/loads/:id" becomes a pattern with a named group `id` that stops at the next slash, and has
 * openness 1. A slash at the end of the address is allowed.
 */
const pathOf = (path: string) => ({
  path: new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`),
  openness: path.split(':').length - 1,
});

const verb =
  (method: string, kind: BodyKind) =>
  (path: string, answer: (call: Call) => unknown): Route => ({
    method,
    ...pathOf(path),
    kind,
    needsUser: true,
    // `dispatch` lets a request without a user through when an open route shares the path and
    // method, so the check is repeated here. It also narrows the type, which lets handlers rely on
    // `call.user`.
    answer: call => {
      if (!call.user) throw new ServiceError(401, 1, 'Sign in first.');
      return answer({ ...call, user: call.user });
    },
  });

const openVerb =
  (method: string, kind: BodyKind) =>
  (path: string, answer: Route['answer']): Route => ({
    method,
    ...pathOf(path),
    kind,
    needsUser: false,
    answer,
  });

/** For signed-in users only. An answer of nothing is a 204. */
export const get = verb('GET', 'none');
export const post = verb('POST', 'json');
export const put = verb('PUT', 'json');
export const remove = verb('DELETE', 'none');
export const jsonPatch = verb('PATCH', 'jsonPatch');
export const mergePatch = verb('PATCH', 'mergePatch');
export const putBytes = verb('PUT', 'bytes');
/** A form with files: `uploadedFile` finds them in the bytes. */
export const postUpload = verb('POST', 'upload');

/** For everybody. */
export const open = {
  get: openVerb('GET', 'none'),
  post: openVerb('POST', 'json'),
  postForm: openVerb('POST', 'form'),
  patch: openVerb('PATCH', 'json'),
  remove: openVerb('DELETE', 'none'),
};

const changesOf = (operations: unknown): Fields => {
  if (!Array.isArray(operations)) throw badRequest('A patch document is a list of operations.');
  return Object.fromEntries(
    operations.map(operation => {
      const isKnown = isRecord(operation) && ['replace', 'remove'].includes(String(operation.op));
      if (!isKnown || !/^\/\w+$/.test(String(operation.path))) {
        throw badRequest('Only "replace" and "remove" of one member are supported.');
      }
      // {op: 'replace', path: '/note', value: 'x'} gives {note: 'x'}. A removal stays in the
      // result as a member with the value `undefined`, so a handler can tell it from a member that
      // was not mentioned. Of two operations on one member, the later wins.
      return [String(operation.path).slice(1), operation.op === 'remove' ? undefined : operation.value];
    }),
  );
};

const parseBody = (kind: BodyKind, bytes: Buffer): Fields => {
  // An empty body reads as an empty record, so a POST without content reaches its handler, where
  // the field readers decide what is missing.
  if (kind === 'none' || kind === 'bytes' || kind === 'upload' || bytes.length === 0) return {};
  if (kind === 'form') return Object.fromEntries(new URLSearchParams(bytes.toString()));
  let value: unknown;
  try {
    value = JSON.parse(bytes.toString());
  } catch {
    throw badRequest('The body is not JSON.');
  }
  if (kind === 'jsonPatch') return changesOf(value);
  if (!isRecord(value)) throw badRequest('The body must be a record.');
  return value;
};

const accepts = (route: Route, contentType: string, hasBody: boolean) => {
  const wanted = contentTypes[route.kind];
  // Only the part before the semicolon counts, so "application/json; charset=utf-8" is JSON.
  // Without a body the content type does not matter.
  return !wanted || !hasBody || contentType.split(';')[0]?.trim().toLowerCase() === wanted;
};

export type Incoming = Pick<
  Call<User | undefined>,
  'world' | 'user' | 'origin' | 'query' | 'headers' | 'bytes'
> & {
  method: string;
  path: string;
};

export const dispatch = async (routes: readonly Route[], incoming: Incoming): Promise<unknown> => {
  const { method, path, bytes, headers } = incoming;
  // "/loads/list" before "/loads/:id".
  const onPath = routes.filter(route => route.path.test(path)).sort((a, b) => a.openness - b.openness);
  if (onPath.length === 0) throw notFound(`Nothing at ${path}`, 0);
  const ofMethod = onPath.filter(route => route.method === method);
  if (ofMethod.length === 0) throw new ServiceError(405, 0, `${method} is not offered at ${path}`);
  // Refused early only if no route left is open to everybody.
  if (!incoming.user && ofMethod.every(route => route.needsUser)) {
    throw new ServiceError(401, 1, 'The access token is missing or has expired.');
  }
  const contentType = headers['content-type'] ?? '';
  // Routes may share path and method and differ in content type alone, as a JSON patch and a merge
  // patch can.
  const route = ofMethod.find(candidate => accepts(candidate, contentType, bytes.length > 0));
  if (!route) throw new ServiceError(415, 0, `Content type "${contentType}" is not taken at ${path}`);

  // Decoded after the match, so that an encoded slash inside a parameter does not split the path.
  const params = Object.fromEntries(
    Object.entries(route.path.exec(path)?.groups ?? {}).map(([name, value]) => [
      name,
      decodeURIComponent(value),
    ]),
  );
  return route.answer({ ...incoming, params, body: parseBody(route.kind, bytes) });
};
