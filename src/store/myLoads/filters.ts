/*
 * Ties each list of loads to the key of its total, its title and the part of a request that
 * selects it. All of this stands in one table, and the functions at the end look it up there. The
 * table is a `Record` over `Filter`, so a new filter without an entry does not compile.
 */
import { T, t, type TextKey } from '@/i18n/t';
import { createDefaultMyLoadsRequest, type MyLoadsRequest } from '@/util/domain/lists';
import { LoadProgress } from '@/util/domain/load';

/** The user's own lists of loads. */
export enum Filter {
  Viewed = 'viewed',
  Saved = 'saved',
  Called = 'called',
  Booked = 'booked',
  ScheduledForPickup = 'scheduled_for_pickup',
  PickupComplete = 'pickup_complete',
  LoadEnRoute = 'load_en_route',
  Delivered = 'delivered',
  Contacted = 'contacted',
  Hidden = 'hidden',
}

/** Those that the user sees a number for. */
export const MYLOADS_FILTERS_LIST: readonly Filter[] = [
  Filter.Saved,
  Filter.Contacted,
  Filter.Booked,
  Filter.PickupComplete,
  Filter.Delivered,
  Filter.Hidden,
];

/**
 * Spelled unlike some filter values, as in `scheduledForPickup` for `scheduled_for_pickup`, so a
 * filter must go through `filterToPropertyKey` to reach its total.
 */
type TotalKey =
  | 'viewed'
  | 'saved'
  | 'called'
  | 'contacted'
  | 'booked'
  | 'scheduledForPickup'
  | 'pickupComplete'
  | 'loadEnRoute'
  | 'delivered'
  | 'hidden';

/** How many loads there are in each list, as far as known. */
export type TotalCount = Partial<Record<TotalKey, number>>;

const { headerTitles, loadEnRoute } = T.common.myLoads;
const { Booked, ScheduledForPickup, PickupComplete, LoadEnRoute, Delivered } = LoadProgress;

type FilterFacts = { totalKey: TotalKey; title: TextKey; query: Partial<MyLoadsRequest> };

/**
 * Some lists overlap: a load that is en route counts under both `PickupComplete` and
 * `LoadEnRoute`, so the totals must not be added up.
 */
const facts: Record<Filter, FilterFacts> = {
  [Filter.Viewed]: { totalKey: 'viewed', title: headerTitles.viewedLoads, query: { isViewed: true } },
  [Filter.Saved]: { totalKey: 'saved', title: headerTitles.savedLoads, query: { isSaved: true } },
  [Filter.Called]: { totalKey: 'called', title: headerTitles.calledLoads, query: { isCalled: true } },
  [Filter.Booked]: {
    totalKey: 'booked',
    title: headerTitles.bookedLoads,
    query: { progressList: [Booked, ScheduledForPickup] },
  },
  [Filter.ScheduledForPickup]: {
    totalKey: 'scheduledForPickup',
    title: headerTitles.scheduledLoads,
    query: { progress: ScheduledForPickup },
  },
  [Filter.PickupComplete]: {
    totalKey: 'pickupComplete',
    title: headerTitles.pickupLoads,
    query: { progressList: [PickupComplete, LoadEnRoute] },
  },
  [Filter.LoadEnRoute]: { totalKey: 'loadEnRoute', title: loadEnRoute, query: { progress: LoadEnRoute } },
  [Filter.Delivered]: {
    totalKey: 'delivered',
    title: headerTitles.deliveredLoads,
    query: { progress: Delivered },
  },
  [Filter.Contacted]: {
    totalKey: 'contacted',
    title: headerTitles.contactedLoads,
    query: { isContacted: true },
  },
  [Filter.Hidden]: { totalKey: 'hidden', title: headerTitles.hiddenLoads, query: { isHidden: true } },
};

/**
 * The query is spread last, so it wins over the defaults. Each call returns a new object, and
 * `clearMyLoads` compares by identity: whoever opens a list must keep the object to clear just
 * that list later.
 */
export const myLoadsRequestFromFilter = (filter: Filter): MyLoadsRequest => ({
  ...createDefaultMyLoadsRequest(),
  ...facts[filter].query,
});

export const filterToPropertyKey = (filter: Filter): TotalKey => facts[filter].totalKey;

/**
 * `undefined` means that the number is not known, which differs from a count of 0.
 */
export const totalCountForFilter = (filter: Filter, totalCount: TotalCount): number | undefined =>
  totalCount[filterToPropertyKey(filter)];

export const headerNameFromFilter = (filter: Filter): string => t(facts[filter].title);
