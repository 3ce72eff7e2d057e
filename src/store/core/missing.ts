import { defer, tap } from 'rxjs';
import { type ApiResult$, isServiceRefusal } from '@/network/http/types';
import type { AppAction } from './types';

/** What is asked again when it fails, by type, and the questions among them whose last answer was a failure: which. */
const repeatable = new Set<string>();
const missing = new Map<string, number>();

/** Asked at another time, or in another flow, it is the same question. */
const wordsOf = (asked: AppAction) =>
  JSON.stringify({ ...asked, askedAt: undefined, time: undefined, archivingFlowID: undefined });

export const keepAsking = ({ type }: AppAction) => void repeatable.add(type);

export const isMissing = (asked: AppAction): boolean => missing.has(wordsOf(asked));

/** An outage covers the whole app, and may be that of one part only: it is met again only where the user wants it. */
export const isMissingByOutage = (asked: AppAction): boolean => missing.get(wordsOf(asked)) === 503;

/** Remembers whether a call left its question open. What the service refuses it would refuse again. */
export const noting = <T>(asked: AppAction, call$: ApiResult$<T>): ApiResult$<T> =>
  defer(() => {
    if (!repeatable.has(asked.type)) return call$;
    const words = wordsOf(asked);
    missing.delete(words);
    return call$.pipe(
      tap(result => {
        if (!result.success && !isServiceRefusal(result)) missing.set(words, result.httpStatus);
      }),
    );
  });
