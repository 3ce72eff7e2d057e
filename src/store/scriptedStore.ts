/*
 * Builds a test store in which every service call gets a subject of its own, filed under the
 * number of the call. The test then answers a call by that number.
 */
import { Subject, take } from 'rxjs';
import { ApiError, ApiResponseSuccess, type ApiResult } from '@/network/http/types';
import type { Feature } from './core/feature';
import { createTestStore } from './testStore';

/** For tests: the store over a service that answers when told to, in whatever order. */
export const createScriptedStore = (features: readonly Feature[]) => {
  const answers: Subject<ApiResult>[] = [];
  const test = createTestStore(features, (_, index) => {
    answers[index] = new Subject<ApiResult>();
    // One answer completes the call, as a real request would.
    return answers[index].pipe(take(1));
  });
  return {
    ...test,
    // A number that has not been called yet is ignored.
    reply: (index: number, payload: unknown, flowID = `flow ${index}`) =>
      answers[index]?.next(new ApiResponseSuccess(200, payload, { 'TVX-FD': flowID })),
    fail: (index: number, code?: number, httpStatus = 500) =>
      answers[index]?.next(new ApiError(httpStatus, code)),
  };
};
