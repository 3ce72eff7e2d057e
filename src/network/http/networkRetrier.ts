import { mergeMap, type Observable, of } from 'rxjs';
import { AppErrorCode } from './errorCodes';
import type { Log } from './networkLog';
import type { ApiResult, RequestConfig } from './types';

/** Tells the service that it may have seen this request already. */
export const retryHeader = { 'TVX-Is-Request-Retry': 'true' };

type Attempt<T> = (config: RequestConfig) => Observable<ApiResult<T>>;

const mayPassByItself = ({ success, httpStatus }: ApiResult, code?: number) =>
  !success && (httpStatus <= 0 || httpStatus >= 500) && code !== AppErrorCode.CANCEL_ERROR;

/** Repeats a call at once when it ended without an answer or the service stumbled. */
export class NetworkRetrier {
  constructor(private readonly logger?: Log) {}

  execute$<T>(
    attempt: Attempt<T>,
    repeatsLeft: number,
    config: RequestConfig = {},
  ): Observable<ApiResult<T>> {
    return attempt(config).pipe(
      mergeMap(result => {
        if (result.success || !mayPassByItself(result, result.code)) return of(result);
        const { httpStatus, url, code } = result;
        this.logger?.({ autoReport: false, httpStatus, url, code, info: [], config });
        if (repeatsLeft <= 0) return of(result);
        const headers = { ...config.headers, ...retryHeader };
        return this.execute$(attempt, repeatsLeft - 1, { ...config, headers });
      }),
    );
  }
}
