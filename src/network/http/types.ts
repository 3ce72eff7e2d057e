import type { Observable } from 'rxjs';
import { AppErrorCode, type PendingAction, PendingActionType } from './errorCodes';

export type Headers = Record<string, string>;

/** What a caller may say about one call. */
export type RequestConfig = {
  headers?: Headers;
  /** Milliseconds. Most calls through a facade leave it to `ApiOptions`. */
  timeout?: number;
  /** Delivers a file as Base64 text. */
  responseType?: 'arraybuffer';
  /** The lists of the answer go together by position: they keep their empty entries. */
  keepsPlaces?: boolean;
  /** Sent once, whatever becomes of it. */
  isSentOnce?: boolean;
};

/** The request as sent, without its body and bearer token: results end up in actions and reports. */
export type SentRequest = {
  method?: string;
  url?: string;
} & RequestConfig;

export type ApiOptions = {
  allowUnauthenticated?: boolean;
  /** A lost authorisation fails this request only; nobody is signed out by it. */
  shouldPreventLoginRedirect?: boolean;
  forceRefreshToken?: boolean;
  /** No toast when the phone is offline. */
  silentNetworkFailure?: boolean;
  silentApiFailure?: boolean;
  /** Cancelled together by `cancelRequestsFor`. */
  cancelGroup?: string;
  /** Whether a success without a body is a failure. So it is for GET, unless this says otherwise. */
  needsBody?: boolean;
  /** 70 seconds instead of 18. */
  longTimeout?: boolean;
  /** Goes out with the token the caller gives, outlives the session and never refreshes: the sign-out itself. */
  outlivesSession?: boolean;
};

export const defaultApiOptions: ApiOptions = {
  shouldPreventLoginRedirect: false,
  allowUnauthenticated: false,
};

export const authenticationToApiOptions = (needsAuthentication: boolean): ApiOptions => ({
  allowUnauthenticated: !needsAuthentication,
  shouldPreventLoginRedirect: !needsAuthentication,
});

/** How an answer travels inside an action. */
type DataResponse<T> = { success: true; payload: T } | { success: false; error: ApiError };

type DataResponseAction<Type extends string, T> = {
  type: Type;
  response: DataResponse<T>;
};

export class ApiResponseSuccess<T = unknown> {
  readonly success = true;
  /** The path that the caller gave. */
  url?: string;
  readonly data: T;

  /** A call whose answer may be empty says so in `T`. */
  constructor(
    readonly httpStatus: number,
    data?: T,
    readonly headers?: Headers,
    readonly config?: SentRequest,
    readonly duration?: number,
  ) {
    this.data = data as T;
  }

  result<S, F>(onSuccess: (data: T) => S, _onError: (error: ApiError) => F): S | F {
    return onSuccess(this.data);
  }

  resultWithoutData<S, F>(onSuccess: () => S, _onError: (error: ApiError) => F): S | F {
    return onSuccess();
  }

  resultDataResponse<Type extends string>(type: Type): DataResponseAction<Type, T> {
    return { type, response: { success: true, payload: this.data } };
  }
}

export class ApiError {
  readonly success = false;
  /** The path that the caller gave. */
  url?: string;
  actions?: PendingAction[];

  constructor(
    /** -1 when no answer came. */
    readonly httpStatus: number,
    /** An `ApiErrorCode` of the service or an `AppErrorCode` of the app. */
    readonly code?: number,
    readonly message?: string,
    readonly title?: string,
    readonly cause?: unknown,
    readonly headers?: Headers,
    readonly config?: SentRequest,
    readonly duration?: number,
    readonly error_uri?: string,
    readonly fieldErrors?: unknown,
  ) {}

  result<S, F>(_onSuccess: (data: never) => S, onError: (error: ApiError) => F): S | F {
    return onError(this);
  }

  resultWithoutData<S, F>(_onSuccess: () => S, onError: (error: ApiError) => F): S | F {
    return onError(this);
  }

  resultDataResponse<Type extends string>(type: Type): DataResponseAction<Type, never> {
    return { type, response: { success: false, error: this } };
  }
}

export type ApiResult<T = unknown> = ApiResponseSuccess<T> | ApiError;

/**
 * One result, then the end; never fails. After a sign-out it ends without a result: the answer
 * belongs to somebody who is gone.
 */
export type ApiResult$<T = unknown> = Observable<ApiResult<T>>;

const codesWithoutAnswer: readonly (number | undefined)[] = [
  AppErrorCode.TIMEOUT_ERROR,
  AppErrorCode.CONNECTION_ERROR,
  AppErrorCode.NETWORK_ERROR,
  AppErrorCode.CANCEL_ERROR,
];

export const is401 = (result: ApiResult) => result.httpStatus === 401;

/** The call ended without an answer, so it says nothing about what the service thinks. */
export const isNetworkError = (result: ApiResult): result is ApiError =>
  !result.success && result.httpStatus <= 0 && codesWithoutAnswer.includes(result.code);

/** Nothing came in time. Such a call is stopped, sometimes by the app's own clock. */
export const isTimeout = ({ code }: ApiError) =>
  code === AppErrorCode.TIMEOUT_ERROR || code === AppErrorCode.CANCEL_ERROR;

/** The service has decided. An outage or too many requests decide nothing: the same call may succeed later. */
export const isServiceRefusal = ({ httpStatus }: Pick<ApiResult, 'httpStatus'>) =>
  httpStatus >= 400 && httpStatus < 500 && httpStatus !== 408 && httpStatus !== 429;

export const isRefreshTokenPendingAction = (result: ApiResult): result is ApiError =>
  !result.success && (result.actions?.some(({ name }) => name === PendingActionType.refreshToken) ?? false);
