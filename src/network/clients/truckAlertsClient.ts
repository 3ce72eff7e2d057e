/*
 * Reads the alerts about trucks and changes the state of single ones. The lists and the unread
 * count share one endpoint and one filter of types, so they cover the same kinds of message.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { PageRequest } from '@/util/domain/lists';
import type { TruckAlertMessage } from '@/util/domain/message';
import { path } from './path';
import { replace } from './replace';

export type TruckAlertsPage = {
  messages?: TruckAlertMessage[];
  resultCount?: number;
  unreadMessagesCount?: number;
};

const messageTypes = 'LoadAlertEnRoute,AutomaticLoadMatch,LoadAlert';

/** Alerts about loads that suit a posted truck. */
export class TruckAlertsClient extends BaseClient {
  fetchTruckAlerts$({ limit, offset }: PageRequest) {
    return this.api.get$<TruckAlertsPage | undefined>('/messages', { limit, offset, messageTypes });
  }

  /** `since` in milliseconds. */
  fetchUnreadTruckAlerts$({ limit, offset }: PageRequest, since?: number) {
    // Only a missing `since` drops the filter: 0 is a real moment and becomes
    // 1970-01-01T00:00:00.000Z. NaN throws here, before any call is made.
    const startDate = since === undefined ? undefined : new Date(since).toISOString();
    const query = { limit, offset, messageTypes, read: false, startDate };
    return this.api.get$<TruckAlertsPage | undefined>('/messages', query);
  }

  fetchTruckAlertsCount$() {
    const query = { fields: 'unreadMessagesCount', messageTypes };
    return this.api.get$<Pick<TruckAlertsPage, 'unreadMessagesCount'> | undefined>('/messages', query);
  }

  /**
   * Not narrowed by `messageTypes`, unlike the lists from `/messages`.
   */
  fetchLoadInfoAlerts$(loadId: string) {
    return this.api.get$<TruckAlertsPage | undefined>(path`/loads/${loadId}/messages`);
  }

  readAlert$(id: string, isRead: boolean) {
    return this.api.patch$(path`/messages/${id}`, replace({ read: isRead }));
  }

  /**
   * Deletes by setting a flag with a PATCH; no DELETE goes out.
   */
  deleteAlert$(id: string) {
    return this.api.patch$(path`/messages/${id}`, replace({ deleted: true }));
  }
}
