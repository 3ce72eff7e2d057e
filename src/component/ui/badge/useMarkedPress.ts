/*
 * Wraps a press handler so that a press also clears the feature's mark in the store.
 */
import { useCallback } from 'react';
import { useDispatch } from '@/component/ui/hooks/store';
import type { PressHandler } from '@/component/ui/touchable/press';
import { removeUpdatedFeature } from '@/store/updatedFeatures/actions';

/** Whoever opens a marked feature has seen it. */
export const useMarkedPress = (markKey?: string, onPress?: PressHandler): PressHandler => {
  const dispatch = useDispatch();
  return useCallback(
    event => {
      // The mark goes first, so it is cleared even if the handler throws.
      if (markKey) dispatch(removeUpdatedFeature(markKey));
      onPress?.(event);
    },
    [dispatch, markKey, onPress],
  );
};
