import type { User } from '../data/accounts';
import { get, type Route } from '../http/router';
import { dataOf } from '../world';

/** Messages of the service to the user. */
export const inboxOf = dataOf((_: User): { guid: string; read: boolean }[] => []);

/** Alerts about loads. */
export const alertsOf = dataOf((_: User): { id: string; type: string; read: boolean }[] => []);

export const messages: Route[] = [
  get('/messages', ({ user }) => ({
    messages: alertsOf(user),
    resultCount: alertsOf(user).length,
    unreadMessagesCount: alertsOf(user).filter(({ read }) => !read).length,
  })),
];
