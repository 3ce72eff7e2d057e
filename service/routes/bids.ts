import type { User } from '../data/accounts';
import { get, type Route } from '../http/router';
import { dataOf } from '../world';

export const bidsOf = dataOf((_: User): { bidId: string; isViewed: boolean }[] => []);

export const bids: Route[] = [
  get('/bids/summary', ({ user }) => ({
    offerUpdatesCount: bidsOf(user).filter(({ isViewed }) => !isViewed).length,
  })),
];
