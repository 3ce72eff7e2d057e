import type { EquipmentType } from '@/util/domain/equipment';
import type { Load, LoadFields } from '@/util/domain/load';

export type NonMatching = { fields: LoadFields[]; equipments: EquipmentType[] };

/** A load that is like the search, and in what it differs. */
export type LoadMatch = { load: Load; nonMatching: NonMatching };

export type SimilarLoadsAnswer = {
  loads?: (Load | null)[];
  /** For the load at the same place. */
  nonMatchingFields?: (Partial<NonMatching> | null)[];
};

/** The service's `age` counts from posting until now. */
export const addLoadFetchedTime =
  (now: number) =>
  (load: Load): Load => ({ ...load, fetchedAt: Math.floor(now / 1000) });

/** Nobody could open a load without an id, or tell it from others: it is left out. */
export const addFetchedTime = (loads: readonly Load[]): Load[] =>
  loads.filter(({ id }) => id).map(addLoadFetchedTime(Date.now()));

const nonMatchingFrom = (given?: Partial<NonMatching> | null): NonMatching => ({
  fields: given?.fields ?? [],
  equipments: given?.equipments ?? [],
});

/** So that lists draw plain and similar loads alike. */
export const getLoadMatchFrom = (value?: Load | LoadMatch): LoadMatch | undefined => {
  if (!value) return undefined;
  if ('id' in value) return { load: value, nonMatching: nonMatchingFrom() };
  return 'load' in value ? value : undefined;
};

export const similarLoadsFrom = ({ loads = [], nonMatchingFields }: SimilarLoadsAnswer): LoadMatch[] => {
  const fetched = addLoadFetchedTime(Date.now());
  return loads.flatMap((load, index) =>
    load?.id ? { load: fetched(load), nonMatching: nonMatchingFrom(nonMatchingFields?.[index]) } : [],
  );
};
