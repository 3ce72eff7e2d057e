import { BaseClient } from '@/network/http/apiFacade';
import { buildUrl } from '@/network/http/query';

/** Whether a call of the address stays with the service and may carry the user's token. */
export const isServiceAddress = (apiRoot: string, url: string): boolean => {
  try {
    const root = new URL(buildUrl(apiRoot, ''));
    const target = new URL(buildUrl(apiRoot, url));
    return target.origin === root.origin && target.pathname.startsWith(root.pathname);
  } catch {
    return false;
  }
};

export class PendingActionApiClient extends BaseClient {
  pendingActionApiCall$(url: string) {
    return this.api.get$(url);
  }
}
