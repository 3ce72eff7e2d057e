/*
 * Supplies the truck posts of a user and the changes made to them. `postsOf` gives the list, empty
 * for a user without history; `removePosts` and `addOldPosts` alter that very array, so they count
 * on getting the same one at each call. Expiry is not stored: `asNow` works it out when a post is
 * read.
 */
import { EquipmentType } from '../../src/util/domain/equipment';
import { LoadSize } from '../../src/util/domain/load';
import { LocationType } from '../../src/util/domain/region';
import {
  type TruckAvailability,
  TruckAvailabilityStatus as Status,
  TruckAvailabilityType as Type,
} from '../../src/util/domain/truck';
import { dataOf } from '../world';
import type { User } from './accounts';
import { dayFromToday, isoDay, serverDate } from './dates';

export type TruckPost = TruckAvailability & { id: string };

const inCity = (city: string, state: string) => ({
  type: LocationType.CITY,
  radius: 150,
  address: { city, state },
});

/**
 * `days` are offsets from today: 1 is tomorrow, -2 the day before yesterday. `more` is spread last
 * and so wins over every default.
 */
const samplePost = (id: string, days: readonly number[], more: Partial<TruckPost> = {}): TruckPost => ({
  id,
  truckId: '801',
  equipmentType: EquipmentType.Van,
  displayName: 'Blue Van',
  originLocation: inCity('Dallas', 'TX'),
  destinationLocations: [{ type: LocationType.ANY }],
  dates: days.map(day => serverDate(dayFromToday(day))),
  length: 53,
  weight: 44_000,
  size: LoadSize.TL,
  type: Type.Static,
  status: Status.Active,
  anonymous: false,
  minRate: null,
  ...more,
});

export const postsOf = dataOf((user: User): TruckPost[] =>
  user.hasHistory
    ? [
        samplePost('9001', [1, 2], { minRate: 2.75 }),
        samplePost('9002', [4], {
          originLocation: inCity('Memphis', 'TN'),
          destinationLocations: [
            { type: LocationType.STATE, radius: 150, states: { usStates: 'GA, NC, SC' } },
          ],
        }),
        samplePost('8997', [-2], { destinationLocations: [inCity('Chicago', 'IL')] }),
        samplePost('8994', [-6, -5], { originLocation: inCity('Oklahoma City', 'OK'), anonymous: true }),
        samplePost('8990', [-12], { originLocation: inCity('Houston', 'TX'), size: LoadSize.LTL }),
      ]
    : [],
);

/** A post for given days is over with the last of them. */
export const asNow = (posted: TruckPost): TruckPost => {
  const today = isoDay(serverDate(dayFromToday(0)));
  // One date of today or later keeps the post alive, and only static posts can run out. A static
  // post with no dates counts as over, since `every` holds for an empty list.
  const isOver = posted.type === Type.Static && posted.dates.every(date => isoDay(date) < today);
  return isOver ? { ...posted, status: Status.Expired } : posted;
};

export const removePosts = (user: User, ids: readonly string[]) => {
  const kept = postsOf(user).filter(({ id }) => !ids.includes(id));
  // Refills the same array instead of replacing it, so that whoever holds the list sees the
  // removal.
  postsOf(user).splice(0, Infinity, ...kept);
};

/** For tests: posts that were over `daysAgo`. */
export const addOldPosts = (user: User, times: number, daysAgo: number) => {
  for (let index = 0; index < times; index++)
    postsOf(user).push(samplePost(`old-${daysAgo}-${index}`, [-daysAgo]));
};
