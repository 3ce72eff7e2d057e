import type { LoadSearchAnswer } from '@/network/clients/loadAnswers';
import type { Load } from '@/util/domain/load';
import { type LoadSortBy, LoadSortDirection } from '@/util/domain/searchRequest';
import { LoadSort } from '@/util/load/loadSort';
import { addFetchedTime } from '@/util/load/match';
import { isLoadAvailable } from '@/util/load/status';
import { SortOrder } from '@/util/misc/sort';

type Compare = (a: Load, b: Load) => number;

const comparatorFor = (sortOrder: readonly LoadSortBy[]): Compare => {
  const criteria = sortOrder.map(({ field, direction }) => ({
    category: field,
    order: direction === LoadSortDirection.Asc ? SortOrder.ASC : SortOrder.DESC,
  }));
  return (a, b) => LoadSort.compare(criteria, a, b);
};

/** Of equals, those of the first list go first. */
export const mergeSortedArrays = <Item>(
  first: readonly Item[],
  second: readonly Item[],
  compare: (a: Item, b: Item) => number,
): Item[] => {
  const merged: Item[] = [];
  let taken = 0;
  for (const item of second) {
    for (let next = first[taken]; next !== undefined && compare(next, item) <= 0; next = first[++taken])
      merged.push(next);
    merged.push(item);
  }
  return merged.concat(first.slice(taken));
};

/** A load that is gone stays where it is, marked as gone: the user may be reading it. */
const renewed = (load: Load, record: Load): Load => {
  if (!isLoadAvailable(record)) return { ...load, status: record.status };
  return load.isFromAutorefresh ? { ...record, isFromAutorefresh: true } : record;
};

/**
 * Loads already listed keep their place. Those of a new page go to the end, those that a refresh brought where the
 * service would have put them.
 */
export const mergeLoadLists = (
  current: readonly Load[],
  refreshed: readonly Load[],
  page: readonly Load[],
  sortOrder: readonly LoadSortBy[],
): Load[] => {
  const records = new Map([...page, ...refreshed].map(load => [load.id, load]));
  const takeRecord = ({ id }: Load): Load | undefined => {
    const record = records.get(id);
    records.delete(id);
    return record;
  };

  const kept = current.map(load => {
    const record = takeRecord(load);
    return record ? renewed(load, record) : load;
  });
  const added = refreshed
    .flatMap(load => takeRecord(load) ?? [])
    .filter(isLoadAvailable)
    .map(load => ({ ...load, isFromAutorefresh: true }));
  const appended = page.flatMap(load => takeRecord(load) ?? []);

  const compare = comparatorFor(sortOrder);
  return mergeSortedArrays(kept.concat(appended), added.sort(compare), compare);
};

/** The very same list when the answer brings nothing. */
export const getMergedLoads = (
  { loads: page = [], refreshedLoads: refreshed = [], metadata }: LoadSearchAnswer,
  loads: Load[],
): Load[] =>
  page.length + refreshed.length === 0
    ? loads
    : mergeLoadLists(loads, addFetchedTime(refreshed), addFetchedTime(page), metadata?.sortOrder ?? []);

/** By how much a refresh changes the number of loads that the search finds. */
export const countChange = (loads: readonly Load[], refreshed: readonly Load[] = []): number => {
  const listed = new Map(loads.map(load => [load.id, isLoadAvailable(load)]));
  return refreshed.reduce((change, load) => {
    const isAvailable = isLoadAvailable(load);
    const wasAvailable = listed.get(load.id) ?? !isAvailable;
    return change + Number(isAvailable) - Number(wasAvailable);
  }, 0);
};
