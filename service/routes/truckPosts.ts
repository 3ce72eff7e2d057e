import { TruckAvailabilityStatus, TruckAvailabilityType } from '../../src/util/domain/truck';
import type { User } from '../data/accounts';
import { get, type Route } from '../http/router';
import { dataOf } from '../world';

export type TruckPost = { id: string; truckId: string; type: string; status: string };

export const postsOf = dataOf((_: User): TruckPost[] => []);

export const truckPosts: Route[] = [
  get('/truckavailability/counts', ({ user }) => {
    const live = postsOf(user).filter(({ status }) => status !== TruckAvailabilityStatus.Expired);
    const realTime = live.filter(({ type }) => type === TruckAvailabilityType.Dynamic);
    return {
      realTimeCount: realTime.length,
      scheduledCount: live.length - realTime.length,
      expiredCount: postsOf(user).length - live.length,
    };
  }),
];
