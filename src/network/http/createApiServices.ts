/*
 * Assembles both services around one retrier, one set of default headers and one token refresher.
 * The raw service comes first because the refresher is built on it, and the standard service in
 * turn needs the refresher to prepare requests, to run them and to look at responses. When the
 * session ends, running requests, the memory of outages and the unanswered calls of both services
 * are cleared together.
 */
import { Platform } from 'react-native';
import { buildNumber, Device } from '@/platform/device';
import { AppStateLogger } from '@/reporting/appStateLogger';
import { IDGenerator } from '@/util/misc/ids';
import { MimeType } from '@/util/misc/mimeType';
import { ApiFacade, type RequestTransform } from './apiFacade';
import { ApiService } from './apiService';
import type { AuthenticationStorage } from './authenticationStorage';
import { appVersion, networkLogger, userAgentEnvironment } from './networkLogger';
import { createRawNetworkManager, NetworkManager } from './networkManager';
import { NetworkRetrier } from './networkRetrier';
import type { RequestCancelationManager } from './requestCancelation';
import { CORRELATION_HEADER } from './requestConfig';
import { requestShell, type ResponseHandler } from './requestShell';
import { failureBookkeepingHandler, OutageWatch, responseLogHandler } from './responseHandlers';
import { MobileTokenRefresher } from './tokenRefresher';
import type { Headers } from './types';

const userAgent = () => {
  const system = `${Device.isiOS ? 'iOS' : 'Android'} ${Device.systemVersion}`;
  return `Trelvix/${appVersion}/${buildNumber} (${Device.model};${system};${userAgentEnvironment()})`;
};

/**
 * Platforms without an entry, such as web, send the device ID under plain `TVX`.
 */
const deviceIdHeaders: Partial<Record<typeof Platform.OS, string>> = { android: 'TVX-AID', ios: 'TVX-VID' };

/**
 * Evaluated once when the services are made, so only values that stay the same while the app runs
 * belong here; whatever changes per request is added by a transform.
 */
const defaultHeaders = (): Headers => ({
  'TVX-Api-Version': '1.3',
  Accept: MimeType.json,
  [deviceIdHeaders[Platform.OS] ?? 'TVX']: Device.deviceID,
  // A browser insists on its own.
  ...(Platform.OS === 'web' ? {} : { 'User-Agent': userAgent() }),
});

/** A repeat of a call without an answer brings its own. */
const addCorrelationId: RequestTransform = request => {
  request.headers[CORRELATION_HEADER] ??= IDGenerator.generateCorrelationId();
  return request;
};

const addBackgroundFlag: RequestTransform = request => {
  // Read anew for each request, since the app may have moved to the background since the last one.
  // Header values are text, hence `'true'` or `'false'`.
  request.headers['TVX-is-background'] = String(AppStateLogger.isInBackground);
  return request;
};

/** Asked late: the shell connects after the services are made. */
const pendingActionHandler: ResponseHandler = (result, options) =>
  requestShell.handlePendingActions(result, options);

/** The two ways to the service, around one holder of the user's token. */
export const createApiServices = (
  apiRoot: string,
  storage: AuthenticationStorage,
  cancelationManager: RequestCancelationManager,
) => {
  const retrier = new NetworkRetrier(networkLogger);
  const headers = defaultHeaders();
  const outages = new OutageWatch();

  const rawApiService = new ApiFacade(
    [addCorrelationId],
    createRawNetworkManager(failureBookkeepingHandler),
    new ApiService(apiRoot, { ...headers, 'TVX-Raw-Auth': 'true' }, retrier, networkLogger),
  );
  // `signOut` is wrapped for the same reason as the pending actions: it is looked up on the shell
  // at the time of the call.
  const tokenRefresher = new MobileTokenRefresher(rawApiService, storage, () => requestShell.signOut());

  // The response handlers run in the order listed until one returns a replacement. The log
  // therefore sees a result before the refresher can replace it, and the three behind the
  // refresher see only results that it lets through.
  const standardApiService = new ApiFacade(
    [addCorrelationId, tokenRefresher.requestTransform, addBackgroundFlag],
    new NetworkManager(
      tokenRefresher,
      [
        responseLogHandler,
        tokenRefresher.processResponse,
        failureBookkeepingHandler,
        outages.handler,
        pendingActionHandler,
      ],
      undefined,
      cancelationManager,
    ),
    new ApiService(apiRoot, headers, retrier, networkLogger),
  );
  tokenRefresher.sessionEnded$.subscribe(() => {
    // Requests marked `outlivesSession` were never registered with the manager, so they keep
    // running.
    cancelationManager.cancelAll();
    outages.forget();
    for (const api of [rawApiService, standardApiService]) api.forgetUnanswered();
  });
  return { rawApiService, standardApiService, tokenRefresher };
};
