/*
 * Posts a tag with its data to the service and asks that network failures stay silent.
 */
import { BaseClient } from '@/network/http/apiFacade';

/** Usage events for the service. */
export class TrackingClient extends BaseClient {
  trackData$({ tag, data }: { tag: string; data: unknown }) {
    return this.api.post$('/tracking', { tag, data }, undefined, { silentNetworkFailure: true });
  }
}
