import type { RootState } from '@/store/core/types';

type Count = (state: RootState) => number;
type Condition = (state: RootState) => boolean;

/** What waits for the user behind the tabs. Each feature adds its own line. */
const unreadMessages: readonly Count[] = [];
const unreadBids: readonly Count[] = [];
const truckWarnings: readonly Condition[] = [];

const sum = (counts: readonly Count[]) => (state: RootState) =>
  counts.reduce((total, count) => total + count(state), 0);

export const countUnreadMessages = sum(unreadMessages);
export const countUnreadBids = sum(unreadBids);
export const hasTruckWarning: Condition = state => truckWarnings.some(applies => applies(state));
