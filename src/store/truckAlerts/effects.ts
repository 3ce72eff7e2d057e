/*
 * Links truck alerts to the service and to the hub. A push, or catching up, becomes newTruckAlert:
 * with a list in place it fetches the unread alerts since the newest one and then the count,
 * without a list just the count. Reading and deleting are sent on after the reducer has already
 * shown the change, and a refusal brings a toast.
 */
import { EMPTY, switchMap } from 'rxjs';
import { T, t } from '@/i18n/t';
import { CommunicationTopic } from '@/network/hub/topics';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import { catchUp, hear } from '@/store/hub/live';
import { displayToast } from '@/store/toast/actions';
import { createDefaultMessagesRequest, MESSAGES_REQUEST_LIMIT_APPENDING } from '@/util/domain/lists';
import {
  deleteMessage,
  fetchLoadInfoMessages,
  fetchMessages,
  fetchMoreMessages,
  fetchUnreadMessagesCount,
  loadInfoMessagesFetched,
  messageDeleted,
  messageRead,
  messagesFetched,
  newMessagesFetched,
  newTruckAlert,
  readMessage,
  unreadMessagesCountFetched,
} from './actions';
import type { TruckAlertsState } from './types';

/** By the service's clock: the phone's may be wrong. */
const newestTime = ({ messages = [] }: TruckAlertsState) => {
  // A missing or unreadable time parses to NaN and is dropped, as a single NaN would spoil the
  // maximum.
  const times = messages.map(({ time }) => Date.parse(time ?? '')).filter(Number.isFinite);
  // Math.max of nothing is -Infinity, so a list without times yields undefined instead.
  return times.length > 0 ? Math.max(...times) : undefined;
};

/**
 * With switchMap a newer request drops the answer to an older one, so a refresh replaces a page
 * still under way and an outdated count cannot arrive last.
 */
export const truckAlertEffects = ({ clients: { truckAlerts }, hub }: Services) => [
  answer(fetchMessages, ({ request }) => truckAlerts.fetchTruckAlerts$(request), messagesFetched, switchMap),
  follow(fetchMoreMessages, (_, { truckAlerts: list }) => {
    // fetchMessages raises one of these flags at once, so a second call during loading sends no
    // second request.
    const isBusy = list.isLoadingMessages || list.isLoadingMore;
    // Without a first page there is nothing to continue, and after the last one nothing to fetch.
    if (!list.messages || isBusy || list.isLastResult) return undefined;
    // What came in or was deleted meanwhile has moved the rest.
    return fetchMessages({ offset: list.messages.length, limit: MESSAGES_REQUEST_LIMIT_APPENDING });
  }),
  answer(
    newTruckAlert,
    (_, { truckAlerts: list }) =>
      list.messages
        ? truckAlerts.fetchUnreadTruckAlerts$(createDefaultMessagesRequest(), newestTime(list))
        : EMPTY,
    newMessagesFetched,
  ),
  follow(newTruckAlert, (_, { truckAlerts: list }) => !list.messages && fetchUnreadMessagesCount()),
  follow(newMessagesFetched, () => fetchUnreadMessagesCount()),
  answer(
    fetchUnreadMessagesCount,
    () => truckAlerts.fetchTruckAlertsCount$(),
    unreadMessagesCountFetched,
    switchMap,
  ),
  answer(
    fetchLoadInfoMessages,
    ({ loadID }) => truckAlerts.fetchLoadInfoAlerts$(loadID),
    loadInfoMessagesFetched,
  ),
  answer(readMessage, ({ messageID, isRead }) => truckAlerts.readAlert$(messageID, isRead), messageRead),
  answer(deleteMessage, ({ messageID }) => truckAlerts.deleteAlert$(messageID), messageDeleted),
  follow(
    [messageRead, messageDeleted],
    ({ outcome: { isSuccess, time } }) => !isSuccess && displayToast(t(T.alerts.actions.failure), time),
  ),

  // One that was read on its load, before the list was there.
  follow(
    messageRead,
    ({ outcome: { id, isSuccess } }, { truckAlerts: { messages } }) =>
      isSuccess && !messages?.some(alert => alert.id === id) && fetchUnreadMessagesCount(),
  ),

  hear(hub, CommunicationTopic.TruckAlert, () => newTruckAlert()),
  catchUp(() => newTruckAlert()),
];
