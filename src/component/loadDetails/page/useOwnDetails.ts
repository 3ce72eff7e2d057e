import { type RefObject, useMemo } from 'react';
import { useStore } from 'react-redux';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import type { AppAction, RootState } from '@/store/core/types';
import type { loadDetailsSlices } from '@/store/loadDetails/shownLoad';
import type { LoadDetailsState } from '@/store/loadDetails/types';

export type DetailsSlice = (typeof loadDetailsSlices)[number];

const createOwnDetails = (key: DetailsSlice['key'], loadID?: string) => {
  let own: LoadDetailsState | undefined;
  return (state: RootState) => {
    const current = state[key];
    if (loadID && current.shownID === loadID) own = current;
    return own;
  };
};

/**
 * What is known of the load that this screen shows. Another screen over it may show its own load at the same place of
 * the store: this one keeps what it had, and puts it back when it comes into view again. `wanted` may be ahead of
 * `loadID` while the screen has not been drawn with it.
 */
export const useOwnDetails = (
  { key, actions }: DetailsSlice,
  loadID: string | undefined,
  wanted?: RefObject<string>,
): LoadDetailsState | undefined => {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState, AppAction>();
  const isFocused = useIsFocused();
  const own = useSelector(useMemo(() => createOwnDetails(key, loadID), [key, loadID]));
  const isTaken = useSelector(state => state[key].shownID !== loadID);
  const load = own?.currentLoad;
  useDidUpdate(() => {
    if (!isFocused || !load || getState()[key].shownID === (wanted?.current ?? loadID)) return;
    dispatch(actions.willShowLoadDetails(load, own?.archivingFlowID));
    dispatch(actions.refreshLoadDetails(load.id));
  }, [isFocused, isTaken]);
  return own;
};
