/*
 * Puts a real facade on top of a transport that sends nothing. A verb only describes its request
 * as a plain object; the executor then builds that object, adds the options, appends it to the
 * shared list and returns what the test's answer gives.
 */
import { NEVER } from 'rxjs';
import { ApiFacade, type HttpService } from './http/apiFacade';
import type { ApiOptions, ApiResult$, RequestConfig } from './http/types';

export type RecordedRequest = RequestConfig & {
  verb: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  path: string;
  /** Query or body. */
  data?: unknown;
  options?: ApiOptions;
};

/**
 * The index counts from 0, so an answer can differ from call to call.
 */
export type TestAnswer = (request: RecordedRequest, index: number) => ApiResult$;

/** For tests: a facade that writes down what it would send and is answered by `answer`. */
export const createRecordingFacade = (answer: TestAnswer = () => NEVER) => {
  const requests: RecordedRequest[] = [];
  const verb = (name: RecordedRequest['verb']) => (path: string, data: unknown, config: RequestConfig) =>
    ({ verb: name, path, data, ...config }) satisfies RecordedRequest;
  const verbs = {
    get$: verb('GET'),
    post$: verb('POST'),
    put$: verb('PUT'),
    patch$: verb('PATCH'),
    delete$: verb('DELETE'),
  };
  const executeRequest$ = (createRequest: () => unknown, options: ApiOptions) => {
    const request = { ...(createRequest() as RecordedRequest), options };
    // The push runs before the answer does and returns the new length: the first request gets 1 -
    // 1 = 0.
    return answer(request, requests.push(request) - 1);
  };
  const facade = new ApiFacade(
    [],
    { executeRequest$: executeRequest$ as never },
    verbs as unknown as HttpService,
  );
  return { facade, requests };
};
