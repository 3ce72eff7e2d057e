import { defer, map, of, type OperatorFunction, switchMap, tap } from 'rxjs';
import { IDGenerator } from '@/util/misc/ids';
import { retryHeader } from './networkRetrier';
import { CORRELATION_HEADER } from './requestConfig';
import { type ApiError, type ApiResult, type ApiResult$, type Headers, isServiceRefusal } from './types';

/** After a failure: the record, if the service has it all the same. */
export type FindRecord$<T> = (failure: ApiError) => ApiResult$<T | undefined>;

/** What is found after a failure counts as the answer. */
export const orFound = <T>(find$?: FindRecord$<T>): OperatorFunction<ApiResult<T>, ApiResult<T>> =>
  switchMap(result =>
    result.success || !find$
      ? of(result)
      : find$(result).pipe(
          map(found => (found.success && found.data !== undefined ? (found as ApiResult<T>) : result)),
        ),
  );

type Call = { id: string; isAnswered: boolean };

/**
 * Calls without an answer: the service may have carried them out. The same words sent again go out as a repeat of
 * the first call, under its correlation id, so that they leave one record.
 */
export class UnansweredCalls {
  private readonly calls = new Map<string, Call>();

  create$<T>(
    words: string,
    send$: (headers: Headers) => ApiResult$<T>,
    find$?: FindRecord$<T>,
  ): ApiResult$<T> {
    return defer(() => {
      const known = this.calls.get(words);
      const call = known ?? { id: IDGenerator.generateCorrelationId(), isAnswered: false };
      this.calls.set(words, call);
      return send$({ [CORRELATION_HEADER]: call.id, ...(known && retryHeader) }).pipe(
        orFound(find$),
        tap(result => {
          call.isAnswered ||= result.success || isServiceRefusal(result);
          // A deletion may have cleared it while it was on its way.
          if (!call.isAnswered) this.calls.set(words, call);
          else if (this.calls.get(words) === call) this.calls.delete(words);
        }),
      );
    });
  }

  /** From here on these words mean a new record; all that begin so, but for the call `kept`. */
  forget(beginning = '', kept?: string) {
    for (const words of this.calls.keys())
      if (words.startsWith(beginning) && words !== kept) this.calls.delete(words);
  }
}
