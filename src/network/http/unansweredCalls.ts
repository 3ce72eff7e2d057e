import { defer, map, of, switchMap, tap } from 'rxjs';
import { IDGenerator } from '@/util/misc/ids';
import { retryHeader } from './networkRetrier';
import { CORRELATION_HEADER } from './requestConfig';
import {
  type ApiError,
  ApiResponseSuccess,
  type ApiResult,
  type ApiResult$,
  type Headers,
  isServiceRefusal,
} from './types';

type Send$<T> = (headers: Headers) => ApiResult$<T>;

/** After a failure: the record, if the service has it all the same. */
export type FindRecord$<T> = (failure: ApiError) => ApiResult$<T | undefined>;

const isRepeated = ({ config }: ApiResult) =>
  Object.entries(retryHeader).every(([name, value]) => config?.headers?.[name] === value);

/**
 * Calls without an answer: the service may have carried them out. The same words sent again go out as a repeat of
 * the first call, under its correlation id, so that they leave one record.
 */
export class UnansweredCalls {
  /** Correlation ids by what was sent. */
  private readonly creations = new Map<string, string>();
  private readonly deletions = new Map<string, string>();

  create$<T>(words: string, send$: Send$<T>, find$?: FindRecord$<T>): ApiResult$<T> {
    const sendOrFind$: Send$<T> = headers =>
      send$(headers).pipe(
        switchMap(result =>
          result.success || !find$
            ? of(result)
            : find$(result).pipe(
                map(found =>
                  found.success && found.data !== undefined ? (found as ApiResponseSuccess<T>) : result,
                ),
              ),
        ),
      );
    return this.send$(this.creations, words, sendOrFind$);
  }

  /** Whatever a repeat does not find any more is gone, as asked. */
  delete$<T>(words: string, send$: Send$<T>): ApiResult$<T> {
    return defer(() => {
      // It may be the very record that a call without an answer has left.
      this.creations.clear();
      const isRepeat = this.deletions.has(words);
      return this.send$(this.deletions, words, send$).pipe(
        map(result =>
          result.httpStatus === 404 && (isRepeat || isRepeated(result))
            ? new ApiResponseSuccess<T>(204)
            : result,
        ),
      );
    });
  }

  forget() {
    this.creations.clear();
    this.deletions.clear();
  }

  private send$<T>(calls: Map<string, string>, words: string, send$: Send$<T>): ApiResult$<T> {
    return defer(() => {
      const known = calls.get(words);
      const id = known ?? IDGenerator.generateCorrelationId();
      calls.set(words, id);
      return send$({ [CORRELATION_HEADER]: id, ...(known && retryHeader) }).pipe(
        tap(result => {
          if (result.success || isServiceRefusal(result)) calls.delete(words);
          else calls.set(words, id);
        }),
      );
    });
  }
}
