/*
 * Sends one HTTP request and turns whatever comes back into a single `Outcome`. The client accepts
 * each status and leaves bodies unparsed, so `send` classifies in two places: by status number
 * when a response arrived, by error code when the call threw. Both paths share the same `config`
 * and start time. An outcome with a status therefore came from a response, and one without it from
 * a failure.
 */
import axios, { AxiosHeaders, type AxiosInstance } from 'axios';
import { AppErrorCode } from './errorCodes';
import type { Headers, SentRequest } from './types';

/** How a call ended when it brought no answer from 200 to 299; each has its `AppErrorCode` of the same name. */
export type ResponseProblem = Exclude<keyof typeof AppErrorCode, 'FATAL_ERROR'>;

type TransportFailure = {
  name: string;
  message: string;
  code?: string;
  stack?: string;
};

export type Outcome = {
  problem: ResponseProblem | null;
  status?: number;
  data?: unknown;
  headers?: Headers;
  config: SentRequest;
  duration: number;
  failure?: TransportFailure;
};

type TransportRequest = {
  method: string;
  url: string;
  data?: unknown;
  signal: AbortSignal;
} & SentRequest;

/**
 * Plain objects, arrays and objects without a prototype count as JSON. A Date, a form or another
 * class instance does not and goes on as it is.
 */
const isJsonBody = (data: unknown): data is object =>
  typeof data === 'object' &&
  data !== null &&
  (Array.isArray(data) || [Object.prototype, null].includes(Object.getPrototypeOf(data)));

/** Bodies are read and judged here, not by the library: it would quote text and swallow what it cannot read. */
export const createTransport = (): AxiosInstance =>
  axios.create({
    // Without this, axios would throw for a 404 and the answer's status, headers and body would
    // miss the response path in `send`.
    validateStatus: () => true,
    transformRequest: [
      (data: unknown, headers) => {
        if (!isJsonBody(data)) return data;
        // `false` keeps a content type that the caller has already set.
        headers.setContentType('application/json', false);
        return JSON.stringify(data);
      },
    ],
    transformResponse: [(data: unknown) => data],
  });

const unreachableCodes = new Set(['ENOTFOUND', 'ECONNREFUSED', 'ECONNRESET', 'EAI_AGAIN', 'EHOSTUNREACH']);
const timeoutCodes = new Set(['ECONNABORTED', 'ETIMEDOUT']);

/**
 * 204 gives null, 404 a client error and 503 a server error; what remains, such as 304, is
 * unknown.
 */
const problemOfStatus = (status: number): ResponseProblem | null => {
  if (status >= 200 && status < 300) return null;
  if (status >= 500) return 'SERVER_ERROR';
  return status >= 400 ? 'CLIENT_ERROR' : 'UNKNOWN_ERROR';
};

/**
 * The order matters: a cancelled call may carry other codes too, and a timeout also has a
 * `request`, so it would pass for a network error if the last line came first.
 */
const problemOfFailure = (error: unknown, signal: AbortSignal): ResponseProblem => {
  if (signal.aborted || axios.isCancel(error)) return 'CANCEL_ERROR';
  if (!axios.isAxiosError(error)) return 'UNKNOWN_ERROR';
  if (timeoutCodes.has(error.code ?? '')) return 'TIMEOUT_ERROR';
  if (unreachableCodes.has(error.code ?? '')) return 'CONNECTION_ERROR';
  return error.code === 'ERR_NETWORK' || error.request ? 'NETWORK_ERROR' : 'UNKNOWN_ERROR';
};

/** Results live on in actions and reports, so credentials stay behind here. */
const withoutSecrets = (headers: object): Headers =>
  Object.fromEntries(
    Object.entries(headers)
      .filter(([name]) => !['authorization', 'set-cookie'].includes(name.toLowerCase()))
      .map(([name, value]) => [name, String(value)]),
  );

const lowerCaseNames = (headers: Headers): Headers =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** One call. Never rejects: whatever happens is an outcome. */
export const send = async (client: AxiosInstance, request: TransportRequest): Promise<Outcome> => {
  const { method, url, headers = {}, timeout, responseType, keepsPlaces, data, signal } = request;
  // The real headers still go out below; only this copy for the outcome is stripped.
  const config: SentRequest = {
    method,
    url,
    headers: withoutSecrets(headers),
    timeout,
    responseType,
    keepsPlaces,
  };
  const start = Date.now();
  try {
    const response = await client.request({
      method,
      url,
      headers,
      timeout,
      data,
      signal,
      responseType: responseType ?? 'text',
    });
    const problem = problemOfStatus(response.status);
    return {
      problem,
      status: response.status,
      data: response.data,
      headers: lowerCaseNames(withoutSecrets(AxiosHeaders.from(response.headers as AxiosHeaders).toJSON())),
      config,
      duration: Date.now() - start,
      failure: problem
        ? { name: 'HttpError', message: `Request failed with status code ${response.status}` }
        : undefined,
    };
  } catch (error) {
    // Anything can be thrown, so a value that is no Error is wrapped to have a name and a message.
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    const code = axios.isAxiosError(error) ? error.code : undefined;
    return {
      problem: problemOfFailure(error, signal),
      config,
      duration: Date.now() - start,
      failure: { name, message, code, stack },
    };
  }
};
