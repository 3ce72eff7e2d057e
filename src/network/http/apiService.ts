/*
 * Carries out the HTTP verbs over axios. Each verb goes through `issue$`, which notes the call for
 * the duplicate check, prepares its cancelling and lets the retrier, if there is one, run the
 * attempts. An attempt builds the address, sends the request and converts the outcome into a
 * result. All attempts of a call share one abort signal and one reason, so cancelling reaches
 * later attempts too.
 */
import type { AxiosInstance } from 'axios';
import { defer, from, type Observable, shareReplay } from 'rxjs';
import type { CancellableCall, HttpService, HttpVerb } from './apiFacade';
import { DuplicateRequestDetector } from './duplicateRequests';
import type { Log } from './networkLog';
import type { NetworkRetrier } from './networkRetrier';
import { buildUrl, isAbsoluteUrl } from './query';
import { withMergePatch } from './requestConfig';
import { readBody } from './responseBody';
import { convertApiResponse } from './responseConversion';
import { createTransport, send } from './transport';
import type { ApiResult, Headers, RequestConfig } from './types';

const DEFAULT_TIMEOUT_MS = 30_000;
const BACKSTOP_MS = 1_000;
const TIMEOUT_REASON = 'APP_TIMEOUT_ERROR_TVX';

/**
 * Counted across all services, so two calls to one path in the same millisecond still get
 * different ids.
 */
let issuedCalls = 0;

type Call = { method: string; path: string; query?: object; body?: unknown };

/** One HTTP call, one result. Nothing that goes wrong on the way escapes as a failure of the stream. */
export class ApiService implements HttpService {
  private readonly api: AxiosInstance;
  private readonly duplicates: DuplicateRequestDetector;

  constructor(
    private readonly root: string,
    private readonly defaultHeaders: Headers,
    private readonly retrier?: NetworkRetrier,
    private readonly logger?: Log,
  ) {
    this.api = createTransport();
    this.duplicates = new DuplicateRequestDetector(logger);
  }

  get$: HttpVerb = (path, query, config) =>
    this.issue$({ method: 'GET', path, query: asQuery(query) }, config);
  delete$: HttpVerb = (path, query, config) =>
    this.issue$({ method: 'DELETE', path, query: asQuery(query) }, config);
  post$: HttpVerb = (path, body, config) => this.issue$({ method: 'POST', path, body }, config);
  put$: HttpVerb = (path, body, config) => this.issue$({ method: 'PUT', path, body }, config);
  patch$: HttpVerb = (path, body, config) => this.issue$({ method: 'PATCH', path, body }, config);
  mergePatch$: HttpVerb = (path, body, config) => this.patch$(path, body, withMergePatch(config));

  private issue$<T>(call: Call, config: RequestConfig = {}): CancellableCall<T> {
    // Noted once per call to a verb; repeats by the retrier do not count.
    this.duplicates.note(call.path, call.query ?? call.body, config);
    const cancellation = new AbortController();
    let reason: string | undefined;
    const cancel = (why?: string) => {
      // The first reason given stays, whatever cancels later.
      reason ??= why;
      cancellation.abort();
    };
    // `defer` starts a new request at each subscription. Without it the request would go out as
    // soon as the observable was built.
    const attempt = (attemptConfig: RequestConfig): Observable<ApiResult<T>> =>
      defer(() => from(this.attempt<T>(call, attemptConfig, cancellation.signal, cancel, () => reason)));
    // Shared and kept: a call goes out once, however many listen and whoever leaves early.
    const result$ = (
      this.retrier && !config.isSentOnce ? this.retrier.execute$(attempt, 1, config) : attempt(config)
    ).pipe(shareReplay(1));
    issuedCalls += 1;
    // `cancel` sits on this very object: what `pipe` returns no longer has it.
    return Object.assign(result$, { cancelID: `${Date.now()}${call.path}#${issuedCalls}`, cancel });
  }

  private async attempt<T>(
    { method, path, query, body }: Call,
    config: RequestConfig,
    signal: AbortSignal,
    cancel: (reason: string) => void,
    cancelReason: () => string | undefined,
  ): Promise<ApiResult<T>> {
    const url = buildUrl(this.root, path, query);
    // Comes one second after the time-out: 18,000 ms gives 19,000. A time-out of 0 or none counts
    // as 30,000.
    const backstop = setTimeout(
      () => cancel(TIMEOUT_REASON),
      (config.timeout || DEFAULT_TIMEOUT_MS) + BACKSTOP_MS,
    );
    const outcome = await send(this.api, {
      ...config,
      method,
      url,
      headers: this.headersFor(path, config.headers),
      data: body,
      signal,
    });
    clearTimeout(backstop);
    const message = cancelReason();
    // Must come before the conversion, which sees only the outcome. After a cancel without a
    // reason, the transport's own message stays.
    if (outcome.failure && message) outcome.failure.message = message;
    const result = convertApiResponse<T>(readBody(outcome, this.logger));
    // The path as the caller gave it, without root or added query.
    result.url = path;
    return result;
  }

  /** Pictures may lie on other servers, which learn neither the token nor the device. */
  private headersFor(path: string, headers?: Headers): Headers {
    // Compares scheme, host and port. With a relative root, every absolute path counts as foreign.
    const isOurs =
      !isAbsoluteUrl(path) ||
      (isAbsoluteUrl(this.root) && new URL(path).origin === new URL(this.root).origin);
    // The caller's headers win over the defaults; a foreign server gets neither.
    return isOurs ? { ...this.defaultHeaders, ...headers } : {};
  }
}

/**
 * A string or a number has no names to send it under, so it is dropped.
 */
const asQuery = (data: unknown) => (typeof data === 'object' && data !== null ? data : undefined);
