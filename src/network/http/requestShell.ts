import type { Observable } from 'rxjs';
import type { ApiOptions, ApiResult } from './types';

/** Looks at a result. A stream it returns takes the result's place and ends the round. */
export type ResponseHandler = <T>(
  result: ApiResult<T>,
  options: ApiOptions,
) => Observable<ApiResult<T>> | void;

/** What the request stack asks of the app around it. */
type RequestShell = {
  /** The service no longer knows this user. May come several times; does nothing when nobody is signed in. */
  signOut: () => void;
  showNoConnection: () => void;
  showServerUnavailable: () => void;
  /** Carries out what a 403 tells the app to do. */
  handlePendingActions: ResponseHandler;
};

const nothing = () => undefined;

export const requestShell: RequestShell = {
  signOut: nothing,
  showNoConnection: nothing,
  showServerUnavailable: nothing,
  handlePendingActions: nothing,
};

/** Called once at start, before the first request. */
export const connectRequestShell = (shell: RequestShell) => {
  Object.assign(requestShell, shell);
};
