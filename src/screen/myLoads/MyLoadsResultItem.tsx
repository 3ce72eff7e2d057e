import { memo, useMemo } from 'react';
import { LoadSearchResultItem } from '@/component/loadSearch/results/card/LoadSearchResultItem';
import type { Load } from '@/util/domain/load';
import { throttledOnPress } from '@/util/misc/values';

const PRESS_PAUSE_MS = 2000;

type Props = { load: Load; onSelect: (loadID: string) => void };

/** A load that is gone from the board stays open to whoever has it on a list of his own. */
export const MyLoadsResultItem = memo(({ load, onSelect }: Props) => {
  const select = useMemo(() => throttledOnPress(onSelect, PRESS_PAUSE_MS), [onSelect]);
  return (
    <LoadSearchResultItem load={load} onSelected={select} shouldIgnoreLoadAvailability shouldNotDimIfViewed />
  );
});
MyLoadsResultItem.displayName = 'MyLoadsResultItem';
