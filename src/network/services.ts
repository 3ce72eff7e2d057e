import { Device } from '@/platform/device';
import { type Clients, createClients } from './clients/createClients';
import type { ApiFacade } from './http/apiFacade';
import type { AuthenticationStorage } from './http/authenticationStorage';
import type { TokenRefresher } from './http/tokenRefresher';
import { CommunicationService } from './hub/communicationService';
import { ClientType } from './hub/topics';

/** The ways out of the app. */
export type Connections = {
  /** Calls in the name of the signed-in user. */
  standardApiService: ApiFacade;
  /** Calls without a bearer token. */
  rawApiService: ApiFacade;
  tokenRefresher: TokenRefresher;
  authenticationStorage: AuthenticationStorage;
  isLiveOrBeta: boolean;
};

/** Everything an effect may call; handed to each feature's `effects` once at start. */
export type Services = {
  /** The resources of the service, in the name of the signed-in user: `clients.trucks.fetchTrucks$()`. */
  clients: Clients;
  /** The same without a user. */
  openClients: Clients;
  /** The events that the service pushes. */
  hub: CommunicationService;
} & Connections;

export const createServices = (connections: Connections): Services => {
  const clients = createClients(connections.standardApiService, connections.isLiveOrBeta);
  return {
    clients,
    openClients: createClients(connections.rawApiService, connections.isLiveOrBeta),
    hub: new CommunicationService(clients.communication, Device.isiOS ? ClientType.iOS : ClientType.Android),
    // A test may bring a hub of its own.
    ...connections,
  };
};
