import {
  catchError,
  defer,
  map,
  mergeMap,
  type Observable,
  of,
  shareReplay,
  Subject,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { AuthenticationClient, type TokenResponse } from '@/network/clients/authenticationClient';
import { BugReportUtils } from '@/reporting/bugReport';
import { maskText } from '@/reporting/mask';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';
import { ApplicationError } from '@/util/domain/application';
import type { ApiFacade, RequestInformation, RequestTransform } from './apiFacade';
import { asApiError } from './asApiError';
import type { AuthenticationStorage } from './authenticationStorage';
import type { ResponseHandler } from './requestShell';
import {
  ApiError,
  type ApiOptions,
  ApiResponseSuccess,
  type ApiResult,
  type ApiResult$,
  is401,
  isNetworkError,
  isRefreshTokenPendingAction,
  isServiceRefusal,
  isTimeout,
} from './types';

const LONGEST_MARGIN_MS = 60_000;
const NO_CREDENTIALS = -1;

/** Nothing is left that could bring a new token: the user has to sign in again. */
const isFinal = (error: ApiError) =>
  isServiceRefusal(error) || (error.httpStatus === -1 && error.code === NO_CREDENTIALS);

/**
 * - `unknown`: just started; what an earlier run stored may still be good.
 * - `signedIn`: tokens were handed over in this run.
 * - `signedOut`: nothing brings a new token but a sign-in.
 */
type Session = 'unknown' | 'signedIn' | 'signedOut';

/** Holds the access token, brings a new one when it is needed, and belongs to one user at a time. */
export class MobileTokenRefresher {
  private session: Session = 'unknown';
  private accessToken?: string;
  private refreshDueMs = -1;
  /** The refresh under way; everybody who needs a token waits for this one. */
  private refresher$?: ApiResult$<TokenResponse>;
  private readonly client: AuthenticationClient;
  private readonly sessionEnd$ = new Subject<void>();

  /** Whatever was asked for before this moment belongs to somebody who is gone. */
  readonly sessionEnded$: Observable<void> = this.sessionEnd$;

  constructor(
    requestService: ApiFacade,
    private readonly storage: AuthenticationStorage,
    private readonly signOut: () => void,
  ) {
    this.client = new AuthenticationClient(requestService);
  }

  /** A user has signed in. Comes before his credentials are stored: the ones that lie there are not his. */
  setAuthToken = (tokens: TokenResponse) => {
    this.endSession('signedIn');
    this.holdToken(tokens);
    this.storage.clearCredentials$().subscribe({ error: reportError });
  };

  /** The user signs out. Gives back the token that it forgot, for the call that tells the service. */
  clearTokens = (): string | undefined => {
    const forgotten = this.accessToken;
    this.endSession('signedOut');
    this.storage.clearToken$().subscribe();
    return forgotten;
  };

  requestTransform: RequestTransform = request => {
    if (request.headers.Authorization) return request;
    if (this.accessToken) {
      request.headers.Authorization = `Bearer ${this.accessToken}`;
      return request;
    }
    const metadata = {
      requestData: request,
      tokenRefresher: { isRefreshing: this.refresher$ !== undefined, refreshDueMs: this.refreshDueMs },
    };
    reportError(named('Missing token'), metadata, ErrorReportSeverity.Error);
    return request;
  };

  ensureFreshAccessTokenAndExecuteRequest$ = <T>(
    factory: () => Observable<ApiResult<T>>,
    options: ApiOptions,
    information: RequestInformation,
  ): Observable<ApiResult<T>> => {
    if (options.outlivesSession) return factory();
    const withNewToken = () => this.refreshTokenAndExecuteApiRequest(factory, options, information.url);
    if (this.refresher$ || this.isTokenInvalid() || options.forceRefreshToken) return withNewToken();

    const usedToken = this.accessToken;
    return factory().pipe(
      mergeMap(result => {
        if (!is401(result) && !isRefreshTokenPendingAction(result)) return of(result);
        const hasNewToken = this.accessToken !== usedToken && !this.refresher$ && !this.isTokenInvalid();
        return hasNewToken ? factory() : withNewToken();
      }),
    );
  };

  /** A 401 that a new token did not mend. */
  processResponse: ResponseHandler = (result, options) => {
    if (!is401(result)) return undefined;
    if (!options.shouldPreventLoginRedirect) this.giveUp('Logout - 401 - Processing', result);
    const text = 'Authentication failure even after successful Token refresh';
    return throwError(() => new ApplicationError(text, 0, false));
  };

  /** Is the stored sign-in still good? A failure other than 401 leaves that open: ask again later. */
  authenticateUser$ = (refreshToken: string): ApiResult$<{ refreshToken: string }> => {
    const confirm = () => of(new ApiResponseSuccess(200, { refreshToken }));
    return defer(() =>
      this.refreshTokenAndExecuteApiRequest(confirm, { shouldPreventLoginRedirect: true }),
    ).pipe(
      catchError((error: unknown) => of(error instanceof ApiError ? error : new ApiError(401, -1))),
      takeUntil(this.sessionEnded$),
    );
  };

  private isTokenInvalid() {
    return !this.accessToken || Date.now() > this.refreshDueMs;
  }

  private holdToken({ access_token, expires_in }: TokenResponse) {
    const lifeMs = Number(expires_in) * 1000;
    this.accessToken = access_token;
    this.refreshDueMs = Date.now() + lifeMs - Math.min(LONGEST_MARGIN_MS, lifeMs / 2);
  }

  private endSession(next: Session) {
    this.session = next;
    this.accessToken = undefined;
    this.refreshDueMs = -1;
    this.refresher$ = undefined;
    this.sessionEnd$.next();
  }

  private giveUp(reason: string, errorResponse: ApiResult) {
    if (this.session !== 'signedIn') return;
    reportError(named(reason), { errorResponse }, ErrorReportSeverity.Info);
    this.signOut();
  }

  private refreshTokenAndExecuteApiRequest<T>(
    factory: () => Observable<ApiResult<T>>,
    options: ApiOptions,
    path?: string,
  ): Observable<ApiResult<T>> {
    return this.sharedRefresh$(path).pipe(
      mergeMap(result => {
        if (result.success && !this.isTokenInvalid()) return factory();
        if (!result.success) {
          if (!isFinal(result)) return throwError(() => result);
          if (!options.shouldPreventLoginRedirect) this.giveUp('Logout - 401 - Refresh/Execute', result);
        }
        return throwError(() => new ApplicationError('Error: refresh token had no effect', 0, false));
      }),
    );
  }

  private sharedRefresh$(path?: string): ApiResult$<TokenResponse> {
    if (this.refresher$) return this.refresher$;
    const refresh$ = this.refreshToken$(path).pipe(
      takeUntil(this.sessionEnded$),
      tap(() => {
        this.refresher$ = undefined;
      }),
      // Goes on when whoever started it leaves: the old token may be used up already.
      shareReplay(1),
    );
    this.refresher$ = refresh$;
    return refresh$;
  }

  private refreshToken$(path?: string): ApiResult$<TokenResponse> {
    if (this.session === 'signedOut') return of(noCredentials(false, path));
    return this.storage.retrieveToken$().pipe(
      mergeMap(stored => {
        if (!stored.success) {
          BugReportUtils.addError(maskText(`token error: ${String(stored.error)}`));
          return of(asApiError(stored.error));
        }
        if (stored.data) return this.refreshWithToken$(stored.data, path);
        BugReportUtils.addError('No local token data.');
        // Right after a start, credentials alone sign nobody in: they may be left from a sign-out.
        return this.session === 'signedIn'
          ? this.loginWithCredentials$(path)
          : of(noCredentials(false, path));
      }),
      mergeMap(result => (result.success ? this.keepTokens$(result) : of(result))),
      catchError((error: unknown) => of(asApiError(error))),
    );
  }

  private refreshWithToken$(token: string, path?: string): ApiResult$<TokenResponse> {
    return this.client.refreshToken$(token, path).pipe(
      // Whoever waits has waited through a repeat of a request that timed out already.
      mergeMap(result =>
        isNetworkError(result) && !isTimeout(result) ? this.client.refreshToken$(token, path) : of(result),
      ),
      mergeMap(result =>
        !result.success && isServiceRefusal(result) ? this.loginWithCredentials$(path, result) : of(result),
      ),
    );
  }

  /** The refused refresh token stays until the credentials have been judged too: it is the sign of a sign-in. */
  private loginWithCredentials$(path?: string, refusal?: ApiError): ApiResult$<TokenResponse> {
    return this.storage.retrieveCredentials$().pipe(
      mergeMap(stored => {
        if (!stored.success) return of(refusal ?? noCredentials(refusal !== undefined, path));
        return this.client.login$(stored.username, stored.password, path);
      }),
      mergeMap(result => {
        if (result.success || !isFinal(result)) return of(result);
        return this.storage.clearToken$().pipe(
          mergeMap(() => this.storage.clearCredentials$()),
          map(() => result),
        );
      }),
    );
  }

  /** Stored before anybody uses the new access token: the old refresh token works no more. */
  private keepTokens$(result: ApiResponseSuccess<TokenResponse>): ApiResult$<TokenResponse> {
    const { refresh_token } = result.data;
    const saved$ = refresh_token ? this.storage.saveToken$(refresh_token) : of(true);
    return saved$.pipe(
      map(() => {
        this.session = 'signedIn';
        this.holdToken(result.data);
        return result;
      }),
    );
  }
}

const named = (name: string) => Object.assign(new Error(name), { name });

const noCredentials = (hadToken: boolean, path = '') =>
  new ApiError(
    -1,
    NO_CREDENTIALS,
    `No credentials - MobileTokenRefresher - ${hadToken ? 'had' : 'no'} token - ${path}`,
  );

/** What features may do with it. */
export type TokenRefresher = Pick<
  MobileTokenRefresher,
  'setAuthToken' | 'clearTokens' | 'authenticateUser$' | 'sessionEnded$'
>;
