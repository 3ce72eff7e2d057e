/*
 * Returns a function for a press that asks for the user's position and sets a wait flag; effects
 * do the rest. The flight starts once the flag, a loaded page, a position and a radius have come
 * together, in whatever order they arrive. A fetch that ends with no position drops the wait and
 * shows a toast.
 */
import { type RefObject, useEffect, useState } from 'react';
import { showShareLocationScreen } from '@/component/location/showShareLocationScreen';
import type { PageHandle } from '@/component/map/pageFrame.types';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { fetchLocation } from '@/store/location/actions';
import { canAskForLocation, isLocationPermissionDenied } from '@/store/location/permission';
import { displayToast } from '@/store/toast/actions';

/** Marks the user on the map. Takes the map to him at once, or as soon as his position is known. */
export const useFlightToUser = (
  page: RefObject<PageHandle | null>,
  isLoaded: boolean,
  radius: number | undefined,
  onArea: (area: { lat: number; long: number; fillRadius: number }) => void,
) => {
  const dispatch = useDispatch();
  const [isWaiting, setIsWaiting] = useState(false);
  const { location, permissionStatus, isFetching } = useSelector(state => state.location);

  useEffect(() => {
    if (isLoaded && location) page.current?.call('setUserPosition', location.latitude, location.longitude);
  }, [page, isLoaded, location]);

  useEffect(() => {
    // A radius of 0 counts as not known yet, so the wait goes on.
    if (!isWaiting || !isLoaded || !location || !radius) return;
    const { latitude, longitude } = location;
    page.current?.call('flyTo', latitude, longitude, radius);
    // One press gives one flight: with the flag left on, the next change of position or radius
    // would move the map again.
    setIsWaiting(false);
    onArea({ lat: latitude, long: longitude, fillRadius: radius });
  }, [page, isWaiting, isLoaded, location, radius, onArea]);

  useDidUpdate(() => {
    // A position already in the store, even from an earlier fetch, keeps the toast away.
    if (isFetching || !isWaiting || location) return;
    setIsWaiting(false);
    dispatch(displayToast(t(T.locationPicker.error.currentLocation), Date.now()));
  }, [isFetching]);

  return () => {
    if (isLocationPermissionDenied(permissionStatus) || !canAskForLocation(permissionStatus)) {
      showShareLocationScreen();
      return;
    }
    dispatch(fetchLocation());
    setIsWaiting(true);
  };
};
