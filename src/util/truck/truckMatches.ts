/*
 * Sorts a load's truck matches into named, anonymous, non-matching and filtered-out lists, and
 * orders such lists by a chosen category. splitTrucks makes the first division and passes it to
 * filterTruckMatches, which can be called again on its own result when the filters change. No
 * match is lost in that step, only moved between lists. Ordering is separate and treats each list
 * by itself.
 */
import { FMCSAAuthorityStatus } from '@/util/domain/truck';
import { Sort, type SortValue } from '@/util/misc/sort';

export enum TruckSortCategories {
  COMPANY = 'companyName',
  DEADHEAD = 'deadhead',
  EQUIPMENT = 'equipmentTypes',
  SIZE = 'size',
  AVAILABLE_CAPACITY = 'availableCapacity',
  AVAILABILITY = 'availableDates',
  ALERT_SENT = 'alertSent',
  AMOUNT = 'amount',
}

/** A carrier's posted truck, and how it fits a load. */
export type TruckMatch = {
  id?: string;
  isAvailable?: boolean;
  anonymous?: boolean;
  matchResult: { overallMatch: boolean; withinRadius: boolean };
  isFavoriteCarrier?: boolean;
  onboarded?: boolean;
  truckAvailabilityTypeId?: number;
  commonAuthorityStatus?: FMCSAAuthorityStatus;
  contractAuthorityStatus?: FMCSAAuthorityStatus;
  /**
   * Keyed by sort category, so that the sorter can look up a value by the category itself.
   */
  truck?: Partial<Record<TruckSortCategories, SortValue | readonly string[]>>;
};

export type TruckMatchFilters = {
  favorite?: boolean;
  onboarded?: boolean;
  gpsVerified?: boolean;
  activeAuthority?: boolean;
};

type SplitTrucks = Record<'truckList' | 'anonymousList' | 'nonList' | 'filteredList', TruckMatch[]>;

const GPS_VERIFIED = 2;
const { Active } = FMCSAAuthorityStatus;

/**
 * A filter that is off lets everything through, but the radius is checked regardless. A flag that
 * is undefined fails its filter, and one active authority of the two is enough.
 */
const passes = (match: TruckMatch, filters: TruckMatchFilters): boolean =>
  match.matchResult.withinRadius &&
  (!filters.favorite || match.isFavoriteCarrier === true) &&
  (!filters.onboarded || match.onboarded === true) &&
  (!filters.gpsVerified || match.truckAvailabilityTypeId === GPS_VERIFIED) &&
  (!filters.activeAuthority ||
    match.commonAuthorityStatus === Active ||
    match.contractAuthorityStatus === Active);

/** Other filters bring back what earlier ones took away. Trucks that do not match are left alone. */
export const filterTruckMatches = (lists: SplitTrucks, filters: TruckMatchFilters): SplitTrucks => {
  // Trucks filtered out earlier are pooled with the others and tested afresh; leaving them out
  // here would make each filter change final.
  const all = [...lists.truckList, ...lists.anonymousList, ...lists.filteredList];
  // A match without the anonymous flag counts as named. The four combinations of the two arguments
  // cover the pool, so each match lands in exactly one list.
  const pick = (isPassing: boolean, isAnonymous: boolean) =>
    all.filter(match => passes(match, filters) === isPassing && Boolean(match.anonymous) === isAnonymous);
  return {
    truckList: pick(true, false),
    anonymousList: pick(true, true),
    nonList: lists.nonList,
    filteredList: [...pick(false, false), ...pick(false, true)],
  };
};

export const splitTrucks = (matches: readonly TruckMatch[], filters: TruckMatchFilters): SplitTrucks => {
  // Only an explicit false makes a truck unavailable; an undefined flag keeps it. Matches without
  // an id are dropped and appear in none of the lists.
  const available = matches.filter(({ id, isAvailable }) => id !== undefined && isAvailable !== false);
  const exact = available.filter(({ matchResult }) => matchResult.overallMatch);
  const lists = {
    truckList: exact.filter(({ anonymous }) => !anonymous),
    anonymousList: exact.filter(({ anonymous }) => anonymous),
    nonList: available.filter(({ matchResult }) => !matchResult.overallMatch),
    filteredList: [],
  };
  // The filtered list starts empty, and the filters fill it here.
  return filterTruckMatches(lists, filters);
};

const { AVAILABILITY, DEADHEAD, ALERT_SENT, AMOUNT } = TruckSortCategories;

class TruckMatchSorter extends Sort<TruckMatch, TruckSortCategories> {
  protected readonly baseSortCategories = [AVAILABILITY, DEADHEAD, ALERT_SENT];

  protected valueForCategory(category: TruckSortCategories, { truck }: TruckMatch): SortValue {
    const value = truck?.[category];
    // Availability holds a list of dates, and the first one stands for the truck, as milliseconds.
    // That is why categoryIsNumber names this category among the numeric ones.
    if (category === AVAILABILITY) return Array.isArray(value) ? Date.parse(String(value[0])) : undefined;
    // Other lists, such as equipment types, are compared as one joined text. The optional call is
    // there because typeof null is "object" as well.
    return typeof value === 'object' ? value?.join(', ') : value;
  }

  protected categoryIsNumber(category: TruckSortCategories) {
    return [AVAILABILITY, DEADHEAD, ALERT_SENT, AMOUNT].includes(category);
  }
}

export const TruckMatchSort = new TruckMatchSorter();

type MatchLists = Record<
  'exactMatches' | 'anonymousMatches' | 'nonMatches' | 'filteredOutMatches',
  TruckMatch[]
>;

export const sortTruckMatches = (
  lists: MatchLists,
  ascending: boolean,
  category: TruckSortCategories,
): MatchLists => {
  // One sort per list keeps the groups apart: a non-match never moves among the exact matches.
  const sort = (matches: TruckMatch[]) => TruckMatchSort.sort(matches, ascending, category);
  return {
    exactMatches: sort(lists.exactMatches),
    anonymousMatches: sort(lists.anonymousMatches),
    nonMatches: sort(lists.nonMatches),
    filteredOutMatches: sort(lists.filteredOutMatches),
  };
};
