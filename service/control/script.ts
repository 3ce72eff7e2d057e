/*
 * Keeps a list of prepared scenes and a log of requests, so that calls can be answered differently
 * from usual and looked up afterwards. The caller logs a request with record, then asks take for
 * the first scene that fits, which uses up one of its turns. The scene is only handed over here:
 * delays, silence and broken connections are carried out by whoever called take.
 */
import { badRequest } from '../http/errors';
import { type Fields, flag, isRecord, number, optionalNumber, optionalText, text } from '../http/fields';
import { type Incoming, Reply } from '../http/router';

export type LoggedRequest = {
  at: number;
  method: string;
  path: string;
  query: Fields;
  headers: Incoming['headers'];
  body: unknown;
  /** Absent while, or when, no answer is given. */
  status?: number;
};

/** What happens to a call instead of, or before, the usual. */
type Scene = {
  method?: string;
  path: RegExp;
  times: number;
  delay?: number;
  reply?: Reply;
  isSilent?: boolean;
  /** The connection breaks before the request is carried out, or after. */
  lost?: 'request' | 'answer';
};

const KEPT_REQUESTS = 2000;

/**
 * Never throws, so a malformed body still gets logged: broken JSON is kept as its raw text. An
 * empty body gives undefined, and a type that is neither form nor JSON leaves just its size.
 */
const readBody = ({ bytes, headers }: Incoming): unknown => {
  const type = headers['content-type'] ?? '';
  if (bytes.length === 0) return undefined;
  if (type.includes('form-urlencoded')) return Object.fromEntries(new URLSearchParams(bytes.toString()));
  if (!type.includes('json')) return `${bytes.length} bytes`;
  try {
    return JSON.parse(bytes.toString()) as unknown;
  } catch {
    return bytes.toString();
  }
};

/**
 * Returns undefined if neither status nor body is given, so a scene may just delay a call and
 * leave the usual answer.
 */
const replyOfScene = (fields: Fields): Reply | undefined => {
  const status = optionalNumber(fields, 'status') ?? ('body' in fields ? 200 : undefined);
  if (status === undefined) return undefined;
  const headers = isRecord(fields.headers) ? (fields.headers as Record<string, string>) : {};
  const { code = status * 10_000, message = 'Refused by the test.', title = 'Refused' } = fields;
  const failure =
    status >= 400 ? { code, message, title, ...(fields.actions ? { actions: fields.actions } : {}) } : {};
  const body = 'body' in fields ? fields.body : failure;
  return new Reply(
    typeof body === 'string' ? body : JSON.stringify(body),
    { 'Content-Type': 'application/json; charset=utf-8', ...headers },
    status,
  );
};

export const pathPattern = (path: string) =>
  new RegExp(`^${path.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replace(/\*/g, '.*')}$`);

export class Script {
  private scenes: Scene[] = [];
  requests: LoggedRequest[] = [];

  add(fields: Fields) {
    const lost = optionalText(fields, 'lost');
    if (lost !== undefined && lost !== 'request' && lost !== 'answer') {
      throw badRequest('"lost" is "request" or "answer".');
    }
    this.scenes.push({
      method: optionalText(fields, 'method'),
      path: pathPattern(text(fields, 'path')),
      times: fields.times === undefined ? 1 : number(fields, 'times'),
      delay: optionalNumber(fields, 'delay'),
      reply: replyOfScene(fields),
      isSilent: flag(fields, 'silent'),
      lost,
    });
  }

  take({ method, path }: Incoming): Scene | undefined {
    const scene = this.scenes.find(
      candidate => (!candidate.method || candidate.method === method) && candidate.path.test(path),
    );
    // Counts down after the match: times 3 serves three calls, and 0 still serves one before the
    // scene goes.
    if (scene && --scene.times <= 0) this.scenes = this.scenes.filter(other => other !== scene);
    return scene;
  }

  record(incoming: Incoming): LoggedRequest {
    const { method, path, query, headers } = incoming;
    const entry: LoggedRequest = { at: Date.now(), method, path, query, headers, body: readBody(incoming) };
    // slice(-1999) plus the new entry makes 2000 at most. The entry is the same object that is
    // returned, so a status set later shows in the log.
    this.requests = [...this.requests.slice(1 - KEPT_REQUESTS), entry];
    return entry;
  }

  clear() {
    this.scenes = [];
    this.requests = [];
  }
}
