/*
 * Splits truck posts into scheduled, real-time and expired ones and counts those still active. The
 * type decides first: static posts live by their dates, the others have no end here. Scheduled
 * posts are paired with their upcoming days once, then filtered and sorted on them, so dates are
 * not parsed again in each comparison.
 */
import { now } from '@/util/date/dateTime';
import { parseAPIDateWithoutTime } from '@/util/date/serverDates';
import { type TruckAvailability, TruckAvailabilityStatus, TruckAvailabilityType } from '@/util/domain/truck';

type Posts = readonly TruckAvailability[];

const isShown = ({ status }: TruckAvailability) =>
  status === TruckAvailabilityStatus.Active || status === TruckAvailabilityStatus.Inactive;

const isStatic = ({ type }: TruckAvailability) => type === TruckAvailabilityType.Static;

/** From today on, ascending. */
const upcomingDays = ({ dates }: TruckAvailability): number[] => {
  // Cutting to the start of the day keeps a post that is dated today.
  const today = now().startOf('day').valueOf();
  return dates
    .map(date => parseAPIDateWithoutTime(date).getTime())
    .filter(day => day >= today)
    .sort((a, b) => a - b);
};

/**
 * A static post without dates counts as expired too.
 */
const isExpired = (post: TruckAvailability) =>
  isStatic(post) && (post.status === TruckAvailabilityStatus.Expired || !upcomingDays(post).length);

type DatedPost = { post: TruckAvailability; days: number[] };

/**
 * Compares day by day up to the first difference: [1, 3] comes after [1, 2]. When one list is the
 * start of the other, the shorter comes first, so [1] precedes [1, 2]; equal lists give 0.
 */
const compareDays = (a: number[], b: number[]): number => {
  const index = a.findIndex((day, position) => day !== b[position]);
  const [first, second] = index < 0 ? [] : [a[index], b[index]];
  return first === undefined || second === undefined ? a.length - b.length : first - second;
};

/**
 * A missing id gives 0, which leaves the two posts in the order they were given in, as the sort is
 * stable.
 */
const compareIds = (a = '', b = '') => {
  if (!a || !b || a === b) return 0;
  return a < b ? -1 : 1;
};

const compareDated = (a: DatedPost, b: DatedPost) =>
  compareDays(a.days, b.days) || compareIds(a.post.id, b.post.id);

/** The soonest first. */
export const getScheduledPostedTrucks = (posts: Posts): TruckAvailability[] =>
  posts
    .filter(post => isStatic(post) && isShown(post))
    .map(post => ({ post, days: upcomingDays(post) }))
    .filter(({ days }) => days.length)
    .sort(compareDated)
    .map(({ post }) => post);

export const getRealtimePostedTrucks = (posts: Posts): TruckAvailability[] =>
  posts.filter(post => !isStatic(post) && isShown(post));

export const getExpiredPostedTrucks = (posts: Posts): TruckAvailability[] => posts.filter(isExpired);

export const countActiveTruckPosts = (posts: Posts): number =>
  posts.filter(post => post.status === TruckAvailabilityStatus.Active && !isExpired(post)).length;
