import { T, t } from '@/i18n/t';
import { LocationType } from '@/util/domain/region';
import { type LoadSortBy, LoadSortCategory, LoadSortDirection } from '@/util/domain/searchRequest';
import type { LoadLocation } from '@/util/location/types';

/** A way to sort search results, as the user picks it. */
export type KeysSortByOption = {
  id: string;
  title: string;
  field: LoadSortCategory;
  /** Each option has its own to start with; the user may turn it round. */
  direction: LoadSortDirection;
};

const { Asc, Desc } = LoadSortDirection;

const option = (
  id: string,
  title: string,
  field: LoadSortCategory,
  direction: LoadSortDirection,
): KeysSortByOption => ({ id, title, field, direction });

const { sortByKeys, search } = T.common;

export const KeysSortByDeadhead = option('0', t(sortByKeys.deadheadMiles), LoadSortCategory.ORIGIN, Asc);
export const KeysSortByPickupDate = option('1', t(sortByKeys.pickupDate), LoadSortCategory.PICKUP_DATE, Asc);
export const KeysSortByAge = option('2', t(sortByKeys.postedAge), LoadSortCategory.AGE, Asc);

/** For searches by state, where a deadhead distance means nothing. */
export const StateKeysSortBy: readonly KeysSortByOption[] = [
  KeysSortByPickupDate,
  KeysSortByAge,
  option('3', t(search.pickUpLocation), LoadSortCategory.ORIGIN_STATE_CITY, Asc),
  option('4', t(search.dropOffLocation), LoadSortCategory.DESTINATION_STATE_CITY, Asc),
  option('5', t(sortByKeys.trip), LoadSortCategory.MILEAGE, Asc),
  option('6', t(sortByKeys.tripRate), LoadSortCategory.AMOUNT, Desc),
  option('7', t(sortByKeys.pricePerMile), LoadSortCategory.PRICE_PER_MILE, Desc),
  option('8', t(sortByKeys.equipment), LoadSortCategory.EQUIPMENT, Desc),
  option('9', t(sortByKeys.size), LoadSortCategory.SIZE, Desc),
  option('10', t(sortByKeys.weightLb), LoadSortCategory.WEIGHT, Desc),
  option('11', t(sortByKeys.lengthFt), LoadSortCategory.LENGTH, Desc),
  option('12', t(sortByKeys.company), LoadSortCategory.COMPANY, Asc),
];

export const KeysSortBy: readonly KeysSortByOption[] = [KeysSortByDeadhead, ...StateKeysSortBy];

/** What a request says about the sort. */
export const keySortByToLoadSearchSort = ({ field, direction }: KeysSortByOption): LoadSortBy => ({
  field,
  direction,
});

const optionBySort = new Map(
  KeysSortBy.flatMap(known =>
    [Asc, Desc].map(direction => [`${known.field} ${direction}`, { ...known, direction }] as const),
  ),
);

/** The same object for the same sort; nothing for a sort that the app does not offer. */
export const loadSortToKeysSortBy = ({ field, direction }: LoadSortBy): KeysSortByOption | undefined =>
  optionBySort.get(`${field} ${direction}`);

/** A search by states cannot go by deadhead: it starts with the pickup date instead. */
export const getSortByMatchingLoadSearchOrigin = (
  origin: LoadLocation | undefined,
  sortBy = keySortByToLoadSearchSort(KeysSortByDeadhead),
): LoadSortBy =>
  origin?.type === LocationType.STATE && sortBy.field === KeysSortByDeadhead.field
    ? keySortByToLoadSearchSort(KeysSortByPickupDate)
    : sortBy;

export const didSortByChange = (a: KeysSortByOption, b: KeysSortByOption): boolean =>
  a.id !== b.id || a.field !== b.field || a.direction !== b.direction || a.title !== b.title;

export const turnedRound = (option: KeysSortByOption): KeysSortByOption => ({
  ...option,
  direction: option.direction === Asc ? Desc : Asc,
});

export const RadioListSortByOptions = (options: readonly KeysSortByOption[]) =>
  options.map(value => ({ id: value.id, key: value.id, value, displayValue: value.title }));
