import { useEffect } from 'react';
import { liveScreenLeft, liveScreenShown } from '@/store/hub/actions';
import { useDidUpdate } from './rendering';
import { useIsFocused } from './screenFocus';
import { useDispatch, useSelector } from './store';

/**
 * For a screen whose data the hub keeps fresh: while it is in front, a lost connection is brought back; after each
 * new connection `refetch` reads what was missed.
 */
export const useSocketMonitoring = (refetch?: () => void) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    dispatch(liveScreenShown());
    return () => void dispatch(liveScreenLeft());
  }, [dispatch, isFocused]);

  const connections = useSelector(({ hub }) => hub.connections);
  useDidUpdate(() => {
    // None any more: the user has signed out.
    if (connections > 0) refetch?.();
  }, [connections]);
};
