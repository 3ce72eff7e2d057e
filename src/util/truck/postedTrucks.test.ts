/*
 * Checks how truck posts are sorted into scheduled, real-time and expired ones, and how active
 * ones are counted. Posts are built with days relative to the current date, so the expectations
 * hold whenever the tests run, and the results are compared as a line of ids.
 */
import { EquipmentType } from '@/util/domain/equipment';
import { type TruckAvailability, TruckAvailabilityStatus, TruckAvailabilityType } from '@/util/domain/truck';
import {
  countActiveTruckPosts,
  getExpiredPostedTrucks,
  getRealtimePostedTrucks,
  getScheduledPostedTrucks,
} from './postedTrucks';

const { Active, Inactive, Deleted, Expired } = TruckAvailabilityStatus;

/**
 * Takes the local calendar day and writes it as midnight UTC, so the text names that day in
 * whatever time zone the test runs.
 */
const inDays = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate())).toUTCString();
};

/**
 * Leaving out the days makes a real-time post without dates.
 */
const post = (id: string, days: number[] | undefined, status = Active): TruckAvailability => ({
  id,
  status,
  type: days ? TruckAvailabilityType.Static : TruckAvailabilityType.Dynamic,
  dates: (days ?? []).map(inDays),
  truckId: '',
  equipmentType: EquipmentType.Van,
  destinationLocations: [],
});

const ids = (posts: TruckAvailability[]) => posts.map(({ id }) => id).join(' ');

test('scheduled posts come in the order of their next days, whatever order they were given in', () => {
  // Here "a" and "b" share days 1 and 2 once the past day is dropped, so their ids decide;
  // "oneThree" follows because 3 is after 2.
  const posts = [
    post('later', [2]),
    post('oneThree', [3, 1]),
    post('b', [1, 2]),
    post('a', [2, 1, -4]),
    post('today', [0], Inactive),
    post('past', [-1]),
    post('gone', [1], Deleted),
    post('live', undefined),
  ];
  expect(ids(getScheduledPostedTrucks(posts))).toBe('today a b oneThree later');
  expect(ids(getScheduledPostedTrucks([...posts].reverse()))).toBe('today a b oneThree later');
});

test('a scheduled post is over with its last day, a real-time post never', () => {
  const posts = [post('past', [-1]), post('ended', [3], Expired), post('next', [0]), post('live', undefined)];
  expect(ids(getExpiredPostedTrucks(posts))).toBe('past ended');
  expect(ids(getRealtimePostedTrucks(posts))).toBe('live');
  // The two are "next" and "live": "past" is still marked Active, but its days are over.
  expect(countActiveTruckPosts(posts)).toBe(2);
});
