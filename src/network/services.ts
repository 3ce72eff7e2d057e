import { type Clients, createClients } from './clients/createClients';
import type { ApiFacade } from './http/apiFacade';
import type { AuthenticationStorage } from './http/authenticationStorage';
import type { TokenRefresher } from './http/tokenRefresher';

/** The ways out of the app. */
export interface Connections {
  /** Calls in the name of the signed-in user. */
  standardApiService: ApiFacade;
  /** Calls without a bearer token. */
  rawApiService: ApiFacade;
  tokenRefresher: TokenRefresher;
  authenticationStorage: AuthenticationStorage;
  isLiveOrBeta: boolean;
}

/** Everything an effect may call; handed to each feature's `effects` once at start. */
export interface Services extends Connections {
  /** The resources of the service, in the name of the signed-in user: `clients.trucks.fetchTrucks$()`. */
  clients: Clients;
  /** The same without a user. */
  openClients: Clients;
}

export const createServices = (connections: Connections): Services => ({
  ...connections,
  clients: createClients(connections.standardApiService, connections.isLiveOrBeta),
  openClients: createClients(connections.rawApiService, connections.isLiveOrBeta),
});
