import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { stopWatchLocation, watchLocation } from '@/store/location/actions';
import { useIsLocationAccessible } from './useCurrentLocation';

/** Follows the position as long as the component is there and the user allows it. */
export const useWatchLocation = (enabled = true) => {
  const dispatch = useDispatch();
  const isAccessible = useIsLocationAccessible();
  const isNeeded = enabled && isAccessible;

  useEffect(() => {
    if (!isNeeded) return undefined;
    dispatch(watchLocation());
    return () => void dispatch(stopWatchLocation());
  }, [dispatch, isNeeded]);

  return useSelector(({ location }) => location.location);
};
