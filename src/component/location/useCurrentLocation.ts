/*
 * Gives components the current location, plain or with its city, along with its loading state and
 * a way to request it. Both variants share useLocationOf, which reads the permission from the
 * store, dispatches the given fetch action and lets the result come back through the selectors.
 * The variant with the city also turns a failed lookup into a toast.
 */
import isEqual from 'fast-deep-equal';
import { useCallback, useEffect } from 'react';
import { useLatest, usePrevious } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { fetchLocation, fetchReverseGeolocation } from '@/store/location/actions';
import { canAskForLocation, isLocationAccessible } from '@/store/location/permission';
import { displayToast } from '@/store/toast/actions';
import { LocationPermissionStatus } from '@/util/domain/region';
import { EMPTY_ORIGIN_LOCATION } from '@/util/location/types';
import { showShareLocationScreen } from './showShareLocationScreen';

export const useIsLocationServicesDisabled = () =>
  useSelector(({ location }) => location.isLocationServicesDisabled);

export const useIsLocationAccessible = () =>
  useSelector(({ location }) =>
    isLocationAccessible(location.permissionStatus, location.isLocationServicesDisabled),
  );

/**
 * isUsable is stricter than having a place: a place from an earlier fetch stays in the tuple while
 * a new one runs or after access is lost, but is not usable then.
 */
type Current<Place> = [place: Place | undefined, isFetching: boolean, request: () => void, isUsable: boolean];

/** Fetches whenever the location becomes accessible. `request` asks the user, or says why nothing can be asked. */
const useLocationOf = <Place>(
  place: Place | undefined,
  isFetching: boolean,
  fetchAction: typeof fetchLocation | typeof fetchReverseGeolocation,
): Current<Place> => {
  const dispatch = useDispatch();
  const isAccessible = useIsLocationAccessible();
  const status = useSelector(({ location }) => location.permissionStatus);

  // A fetch under way is not doubled, whether it was started by the effect or by a request.
  const fetch = useCallback(() => {
    if (!isFetching) dispatch(fetchAction());
  }, [dispatch, fetchAction, isFetching]);
  const request = useCallback(() => {
    if (canAskForLocation(status)) fetch();
    else showShareLocationScreen(isAccessible);
  }, [fetch, isAccessible, status]);

  // The effect must not depend on fetch itself: fetch changes whenever isFetching does, so each
  // finished fetch would start the next one without end.
  const fetchNow = useLatest(fetch);
  useEffect(() => {
    if (isAccessible) fetchNow();
  }, [fetchNow, isAccessible]);

  const previousStatus = usePrevious(status);
  useEffect(() => {
    // Only the step from undecided to refused for good opens the screen. A status that was already
    // refused when the component mounted leaves the user alone until a request.
    const wasAsked = previousStatus === LocationPermissionStatus.WAITING_FOR_USER;
    if (wasAsked && status === LocationPermissionStatus.NEVER_ASK_AGAIN_ANDROID) showShareLocationScreen();
  }, [previousStatus, status]);

  return [place, isFetching, request, place !== undefined && !isFetching && isAccessible];
};

export const useCurrentLocation = () =>
  useLocationOf(
    useSelector(({ location }) => location.location),
    useSelector(({ location }) => location.isFetching),
    fetchLocation,
  );

/** The current location with its city. Says so when it cannot be found. */
export const useCurrentReverseLocation = () => {
  const dispatch = useDispatch();
  const { location, isFetching, shouldDisplayError } = useSelector(
    state => state.location.reverseGeolocation,
  );
  const areServicesDisabled = useIsLocationServicesDisabled();
  const isAccessible = useIsLocationAccessible();

  // Without the permission, but with the services on, there is no toast.
  const tellWhy = useLatest(() => {
    const { locationService, currentLocation } = T.locationPicker.error;
    if (isAccessible || areServicesDisabled)
      dispatch(displayToast(t(areServicesDisabled ? locationService : currentLocation), Date.now()));
  });
  useEffect(() => {
    if (shouldDisplayError) tellWhy();
  }, [shouldDisplayError, tellWhy]);

  // The store holds an empty location until one is found; it is compared by value and passed on as
  // undefined, so that isUsable stays false.
  const known = isEqual(location, EMPTY_ORIGIN_LOCATION) ? undefined : location;
  return useLocationOf(known, isFetching, fetchReverseGeolocation);
};
