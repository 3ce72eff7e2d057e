import type { ApiFacade } from './http/apiFacade';
import type { AuthenticationStorage } from './http/authenticationStorage';
import type { TokenRefresher } from './http/tokenRefresher';

/** Everything an effect may call; handed to each feature's `effects` once at start. */
export interface Services {
  /** Calls in the name of the signed-in user. */
  standardApiService: ApiFacade;
  /** Calls without a bearer token. */
  rawApiService: ApiFacade;
  tokenRefresher: TokenRefresher;
  authenticationStorage: AuthenticationStorage;
  isLiveOrBeta: boolean;
}
