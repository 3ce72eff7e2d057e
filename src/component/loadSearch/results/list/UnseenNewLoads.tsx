/*
 * Shows a button when new loads lie outside the view, and passes on the index to jump to when it
 * is pressed. The visible IDs are subscribed to here, so a change in them redraws this small
 * component and not its parent.
 */
import { useSyncExternalStore } from 'react';
import type { Load } from '@/util/domain/load';
import { NewLoadsButton } from './furniture';
import { useNewLoadTopAndBottomIndices, type VisibleLoads } from './newLoads';

type Props = {
  loads: readonly Load[];
  newLoadIds: readonly string[];
  isLoading: boolean;
  visibleLoads: VisibleLoads;
  onPress: (index: number) => void;
};

/** The way to loads that came in by themselves above or below what the user sees. */
export const UnseenNewLoads = ({ loads, newLoadIds, isLoading, visibleLoads, onPress }: Props) => {
  const visibleIDs = useSyncExternalStore(visibleLoads.subscribe, visibleLoads.getIDs);
  const { topIndex, bottomIndex } = useNewLoadTopAndBottomIndices(loads, newLoadIds, visibleIDs, isLoading);
  // Loads above win: with topIndex 2 and bottomIndex 11 the press gives 2; 11 is used once
  // topIndex is -1.
  const index = topIndex >= 0 ? topIndex : bottomIndex;
  return index < 0 ? null : <NewLoadsButton isUp={topIndex >= 0} onPress={() => onPress(index)} />;
};
