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

type Call = { words: string; id: string; isAnswered: boolean; sentAt: number };

/** After this the same words are sent on purpose. */
export const REPEAT_MS = 3_600_000;

/**
 * Calls without an answer: the service may have carried them out. The same words sent again go out as a repeat of
 * the first call, under its correlation id, so that they leave one record.
 */
export class UnansweredCalls {
  private readonly calls = new Map<string, Call>();

  /** Of the calls with one key only the last counts. */
  create$<T>(
    key: string,
    words: string,
    send$: (headers: Headers) => ApiResult$<T>,
    find$?: FindRecord$<T>,
  ): ApiResult$<T> {
    return defer(() => {
      const last = this.calls.get(key);
      const sentAt = Date.now();
      const known = last?.words === words && sentAt - last.sentAt < REPEAT_MS ? last : undefined;
      const call = known ?? { words, id: IDGenerator.generateCorrelationId(), isAnswered: false, sentAt };
      call.sentAt = sentAt;
      this.calls.set(key, call);
      return send$({ [CORRELATION_HEADER]: call.id, ...(known && retryHeader) }).pipe(
        orFound(find$),
        tap(result => {
          call.isAnswered ||= result.success || isServiceRefusal(result);
          // A change may have cleared it while it was on its way.
          if (!this.calls.has(key) && !call.isAnswered) this.calls.set(key, call);
          if (this.calls.get(key) === call && call.isAnswered) this.calls.delete(key);
        }),
      );
    });
  }

  /** From here on the same words mean a new record: of all calls whose key begins so. */
  forget(beginning = '') {
    for (const key of this.calls.keys()) if (key.startsWith(beginning)) this.calls.delete(key);
  }
}
