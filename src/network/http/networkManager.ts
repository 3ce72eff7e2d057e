/*
 * Runs a request and delivers its outcome as a result, turning errors raised on the way into an
 * ApiError value. For the signed-in user the call goes through the token refresher, is registered
 * for cancelling and then passes the response handlers; the raw variant has one handler and knows
 * neither token nor session.
 */
import { catchError, defer, mergeMap, type Observable, of, takeUntil } from 'rxjs';
import type { RequestExecutor, RequestFactory, RequestInformation } from './apiFacade';
import { asApiError } from './asApiError';
import type { RequestCancelationManager } from './requestCancelation';
import type { ResponseHandler } from './requestShell';
import type { ApiOptions, ApiResult, ApiResult$ } from './types';

export const processResponseHandlers$ = <T>(
  handlers: readonly ResponseHandler[],
  result: ApiResult<T>,
  options: ApiOptions,
): Observable<ApiResult<T>> => {
  for (const handler of handlers) {
    // The first replacement wins: later handlers see neither the original result nor the
    // replacement.
    const replacement = handler(result, options);
    if (replacement) return replacement;
  }
  return of(result);
};

/** The part of the token refresher that every signed-in request passes. */
type RequestAuthorizer = {
  readonly sessionEnded$: Observable<void>;
  ensureFreshAccessTokenAndExecuteRequest$: <T>(
    factory: RequestFactory<T>,
    options: ApiOptions,
    information: RequestInformation,
  ) => Observable<ApiResult<T>>;
};

/** Runs requests in the name of the signed-in user. */
export class NetworkManager implements RequestExecutor {
  constructor(
    private readonly tokenRefresher: RequestAuthorizer,
    private readonly responseHandlers: readonly ResponseHandler[],
    private readonly catchErrorHandler?: (error: unknown, options: ApiOptions) => unknown,
    private readonly cancelationManager?: RequestCancelationManager,
  ) {}

  executeRequest$<T>(
    factory: RequestFactory<T>,
    options: ApiOptions,
    information: RequestInformation,
  ): ApiResult$<T> {
    // Each use makes and registers a new call, so the refresher decides when, and how often, the
    // request goes out.
    const issue = () => this.registered(factory(), options);
    // Nothing starts before someone subscribes, and an exception thrown while starting ends up in
    // `catchError` like any other.
    const result$ = defer(() =>
      this.tokenRefresher.ensureFreshAccessTokenAndExecuteRequest$(issue, options, information),
    ).pipe(
      mergeMap(result => processResponseHandlers$(this.responseHandlers, result, options)),
      catchError((error: unknown) => of(asApiError(this.catchErrorHandler?.(error, options) ?? error))),
    );
    // At the end of the session the stream completes, possibly without a value; `firstValueFrom`
    // then rejects with an EmptyError.
    return options.outlivesSession ? result$ : result$.pipe(takeUntil(this.tokenRefresher.sessionEnded$));
  }

  private registered<T>(call$: ReturnType<RequestFactory<T>>, options: ApiOptions) {
    const manager = this.cancelationManager;
    // Leaving these calls out of the manager keeps them beyond the reach of `cancelAll`, which
    // runs when the session ends.
    if (manager && !options.outlivesSession) {
      // Registered before subscribing: a call that answers at once would otherwise be removed
      // before it was added, and its entry would stay behind.
      manager.addRequest(call$.cancelID, call$.cancel, options.cancelGroup);
      // Listens for itself: the call goes on, and can be stopped, after its caller has left.
      call$.subscribe(() => manager.removeRequest(call$.cancelID));
    }
    return call$;
  }
}

/** Runs requests that belong to no user: what the service answers is the answer. */
export const createRawNetworkManager = (responseHandler: ResponseHandler): RequestExecutor => ({
  executeRequest$: (factory, options) =>
    defer(factory).pipe(
      mergeMap(result => processResponseHandlers$([responseHandler], result, options)),
      catchError((error: unknown) => of(asApiError(error))),
    ),
});
