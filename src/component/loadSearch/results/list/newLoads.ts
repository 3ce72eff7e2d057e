/*
 * Works out where unseen new loads lie relative to the rows in view. Visible rows are reported to
 * a small store made by useVisibleLoads; a subscriber reads the IDs and passes them to
 * useNewLoadTopAndBottomIndices, which compares the range in view with the range of unseen new
 * loads. Indices refer to the loads array, and -1 stands for none throughout.
 */
import { useEffect, useMemo, useState } from 'react';
import type { Load } from '@/util/domain/load';
import { isLoadNew } from '@/util/load/age';
import { type ListRow, RowKind } from './listRows';

export type VisibleLoads = {
  getIDs: () => readonly string[];
  subscribe: (onChange: () => void) => () => void;
  onVisibleRowsChange: (rows: readonly ListRow[]) => void;
};

/** The found loads in view; similar loads do not count. Only who subscribes is drawn again while the list scrolls. */
const trackVisibleLoads = (): VisibleLoads => {
  let ids: readonly string[] = [];
  const listeners = new Set<() => void>();
  return {
    // Must return the same array until the rows change, as useSyncExternalStore compares snapshots
    // by identity; ids is therefore replaced, not altered.
    getIDs: () => ids,
    subscribe: onChange => {
      listeners.add(onChange);
      return () => listeners.delete(onChange);
    },
    onVisibleRowsChange: rows => {
      ids = rows.flatMap(row => (row.kind === RowKind.Load && 'id' in row.item ? row.item.id : []));
      listeners.forEach(tell => tell());
    },
  };
};

/**
 * useState keeps the store made on mounting, so it lasts as long as the component.
 */
export const useVisibleLoads = (): VisibleLoads => useState(trackVisibleLoads)[0];

const NONE = -1;

export const useLowestAndHighestVisibleLoadIndices = (
  loads: readonly Load[],
  visibleLoadIDs: readonly string[],
): { lowest: number; highest: number } =>
  useMemo(() => {
    const visible = new Set(visibleLoadIDs);
    return {
      lowest: loads.findIndex(({ id }) => visible.has(id)),
      highest: loads.findLastIndex(({ id }) => visible.has(id)),
    };
  }, [loads, visibleLoadIDs]);

/** The first and the last load that came in by itself and was not in view yet. */
export const useNewLoadIndices = (
  loads: readonly Load[],
  newLoadIds: readonly string[],
  visibleLoadIDs: readonly string[],
): { firstIndex: number; lastIndex: number } => {
  const [seen, setSeen] = useState<readonly string[]>([]);

  useEffect(() => {
    // Seen IDs add up, but those no longer in newLoadIds drop out. Returning known when nothing
    // changed avoids another draw. Comparing lengths alone would not do: known [a] and next [b]
    // are equally long.
    setSeen(known => {
      const all = new Set([...known, ...visibleLoadIDs]);
      const next = newLoadIds.filter(id => all.has(id));
      return next.length === known.length && next.every(id => known.includes(id)) ? known : next;
    });
  }, [newLoadIds, visibleLoadIDs]);

  return useMemo(() => {
    // The effect updates seen after drawing, so the loads in view now are left out here as well.
    const unseen = new Set(newLoadIds.filter(id => !seen.includes(id) && !visibleLoadIDs.includes(id)));
    if (unseen.size === 0) return { firstIndex: NONE, lastIndex: NONE };
    const now = Date.now();
    const isUnseen = (load: Load) => unseen.has(load.id) && isLoadNew(load, now);
    return { firstIndex: loads.findIndex(isUnseen), lastIndex: loads.findLastIndex(isUnseen) };
  }, [loads, newLoadIds, seen, visibleLoadIDs]);
};

/** Where the nearest unseen new loads are; above the window they go before those below it. */
export const useNewLoadTopAndBottomIndices = (
  loads: readonly Load[],
  newLoadIds: readonly string[],
  visibleLoadIDs: readonly string[],
  isLoading: boolean,
): { topIndex: number; bottomIndex: number } => {
  const { firstIndex, lastIndex } = useNewLoadIndices(loads, newLoadIds, visibleLoadIDs);
  const { lowest, highest } = useLowestAndHighestVisibleLoadIndices(loads, visibleLoadIDs);
  if (lowest === NONE || isLoading) return { topIndex: NONE, bottomIndex: NONE };
  // With 5 to 8 in view and unseen loads at 2 and 11, this gives 2 and 11; with 2 alone it gives 2
  // and -1, as 8 is already past it.
  return {
    topIndex: lowest >= firstIndex ? firstIndex : NONE,
    bottomIndex: highest <= lastIndex ? lastIndex : NONE,
  };
};
