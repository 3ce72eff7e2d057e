import { defer, map, type Observable, of } from 'rxjs';
import { formWithFile } from '@/platform/formWithFile';
import type { LocalFile } from '@/platform/localFile';
import { AppErrorCode } from './errorCodes';
import { withMergePatch } from './requestConfig';
import {
  ApiError,
  type ApiOptions,
  ApiResponseSuccess,
  type ApiResult,
  type ApiResult$,
  defaultApiOptions,
  type Headers,
  type RequestConfig,
} from './types';
import { type FindRecord$, UnansweredCalls } from './unansweredCalls';

const TIMEOUT_MS = 18_000;
const LONG_TIMEOUT_MS = 70_000;
/** Ten megabytes over a poor line. */
const UPLOAD_TIMEOUT_MS = 300_000;

/** One HTTP call on its way, which can be stopped. */
export type CancellableCall<T = unknown> = {
  cancelID: string;
  cancel: (reason?: string) => void;
} & Observable<ApiResult<T>>;

export type HttpVerb = <T>(path: string, data?: unknown, config?: RequestConfig) => CancellableCall<T>;

export type HttpService = {
  get$: HttpVerb;
  post$: HttpVerb;
  put$: HttpVerb;
  delete$: HttpVerb;
  patch$: HttpVerb;
};

/** Issues the call; asked a second time when the call is repeated with a new token. */
export type RequestFactory<T> = () => CancellableCall<T>;

export type RequestInformation = {
  url: string;
};

export type RequestExecutor = {
  executeRequest$: <T>(
    factory: RequestFactory<T>,
    options: ApiOptions,
    information: RequestInformation,
  ) => ApiResult$<T>;
};

type TransformableRequest = {
  url: string;
  headers: Headers;
};

export type RequestTransform = (request: TransformableRequest) => TransformableRequest;

/** Whoever waits for a record or a list could do nothing with it, and would wait for ever. */
const emptyAsFailure = <T>(result: ApiResult<T>): ApiResult<T> =>
  result.success && result.data === undefined
    ? new ApiError(result.httpStatus, AppErrorCode.EMPTY_ANSWER, '', 'No data')
    : result;

const withHeaders = (headers: Headers, config?: RequestConfig): RequestConfig => ({
  ...config,
  headers: { ...config?.headers, ...headers },
});

/** What every client calls the service with. */
export class ApiFacade {
  constructor(
    private readonly requestTransform: readonly RequestTransform[],
    private readonly middleware: RequestExecutor,
    private readonly api: HttpService,
    private readonly unanswered = new UnansweredCalls(),
    private readonly feature = '',
  ) {}

  /**
   * For the writes of one feature. Whoever changes or deletes one of its records knows what stands there: what was
   * created without an answer is forgotten, and the same words mean a new record.
   */
  of(feature: string) {
    return new ApiFacade(this.requestTransform, this.middleware, this.api, this.unanswered, feature);
  }

  get$<T = unknown>(path: string, query?: object, config?: RequestConfig, options?: ApiOptions) {
    return this.execute$<T>(this.api.get$, path, query, config, {
      needsBody: true,
      ...(options ?? defaultApiOptions),
    });
  }

  post$<T = unknown>(path: string, body?: unknown, config?: RequestConfig, options?: ApiOptions) {
    return this.execute$<T>(this.api.post$, path, body, config, options);
  }

  /**
   * A POST that leaves a record, a mail or a wish behind. The same once more is a repeat until an answer has come, and
   * leaves nothing new. `find$` looks for the record after a failure; where it does, other words take the place of those
   * before them: of prices for one thing the last counts, so $900, $950 and $900 again are three.
   */
  create$<T = unknown>(
    path: string,
    body?: unknown,
    config?: RequestConfig,
    options?: ApiOptions,
    find$?: FindRecord$<T>,
  ): ApiResult$<T> {
    const words = `${path} ${JSON.stringify(body)}`;
    return this.unanswered.create$(
      this.keyOf(find$ ? path : words),
      words,
      headers => this.post$<T>(path, body, withHeaders(headers, config), options),
      find$,
    );
  }

  /** A form with one part "file". A second try would leave a second document. */
  upload$<T = unknown>(path: string, file: LocalFile, fileName: string, options?: ApiOptions): ApiResult$<T> {
    const form = formWithFile(file, fileName);
    if (!form) return of(new ApiError(-1, AppErrorCode.UNKNOWN_ERROR, 'The file is not there any more'));
    const config = { timeout: UPLOAD_TIMEOUT_MS, isSentOnce: true };
    const words = `${path} ${fileName} ${file.uri}`;
    return this.unanswered.create$(this.keyOf(words), words, headers =>
      this.post$<T>(path, form, { ...config, headers }, options),
    );
  }

  put$<T = unknown>(path: string, body?: unknown, config?: RequestConfig, options?: ApiOptions) {
    return this.change$(this.execute$<T>(this.api.put$, path, body, config, options));
  }

  delete$<T = unknown>(path: string, query?: object, config?: RequestConfig, options?: ApiOptions) {
    return this.deletion$(this.execute$<T>(this.api.delete$, path, query, config, options));
  }

  /** A deletion that the service takes as a POST. */
  deleteByPost$<T = unknown>(path: string, body: unknown) {
    return this.deletion$(this.post$<T>(path, body));
  }

  /** A change that the service takes as a POST. */
  changeByPost$<T = unknown>(path: string, body: unknown, options?: ApiOptions) {
    return this.change$(this.post$<T>(path, body, undefined, options));
  }

  patch$<T = unknown>(path: string, body?: unknown, config?: RequestConfig, options?: ApiOptions) {
    return this.change$(this.execute$<T>(this.api.patch$, path, body, config, options));
  }

  mergePatch$<T = unknown>(path: string, body?: unknown, config?: RequestConfig, options?: ApiOptions) {
    return this.patch$<T>(path, body, withMergePatch(config), options);
  }

  /** From here on the same words mean a new record: in this feature, or in all when none is named. */
  forgetUnanswered() {
    this.unanswered.forget(this.feature && this.keyOf(''));
  }

  private keyOf(subject: string) {
    return `${this.feature}: ${subject}`;
  }

  private change$<T>(send$: ApiResult$<T>): ApiResult$<T> {
    return defer(() => {
      if (this.feature) this.forgetUnanswered();
      return send$;
    });
  }

  /** What is not there any more is gone, as asked: an earlier call may have done it, though its answer was lost. */
  private deletion$<T>(send$: ApiResult$<T>): ApiResult$<T> {
    return this.change$(send$).pipe(
      map(result => (result.httpStatus === 404 ? new ApiResponseSuccess<T>(204) : result)),
    );
  }

  private execute$<T>(
    verb: HttpVerb,
    path: string,
    data: unknown,
    config: RequestConfig = {},
    options: ApiOptions = defaultApiOptions,
  ): ApiResult$<T> {
    const factory = () => {
      const initial: TransformableRequest = { url: path, headers: { ...config.headers } };
      const { url, headers } = this.requestTransform.reduce(
        (request, transform) => transform(request),
        initial,
      );
      const timeout = config.timeout ?? (options.longTimeout ? LONG_TIMEOUT_MS : TIMEOUT_MS);
      return verb<T>(url, data, { ...config, timeout, headers });
    };
    const { needsBody, ...rest } = options;
    const result$ = this.middleware.executeRequest$(factory, rest, { url: path });
    return needsBody ? result$.pipe(map(emptyAsFailure)) : result$;
  }
}

/** Every client derives from this and calls the service through `api`. */
export class BaseClient {
  constructor(protected readonly api: ApiFacade) {}
}
