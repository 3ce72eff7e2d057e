/*
 * Takes the origin already chosen in the search form, or else the current place, as the origin of
 * the searches, and marks the initial location as given. Once the store shows both that mark and a
 * complete origin in the last search request, it moves on to the post-login loader; a change of
 * the permission status or a call of finish leads to the dashboard instead. Both ways go through
 * one guard, so the first to come decides.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useCurrentReverseLocation } from '@/component/location/useCurrentLocation';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { initialLocationGiven } from '@/store/applicationSettings/actions';
import { updateOriginLocation } from '@/store/loadSearch/actions';
import { setPostLoginTasksAsComplete } from '@/store/status/actions';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { isOriginComplete } from './isOriginComplete';

type Target = NavigationRoutes.AppDashboard | NavigationRoutes.PostLoginLoader;

/** Lets the searches start from the first place that is known, and leaves the onboarding. */
export const useInitialLocation = () => {
  const dispatch = useDispatch();
  const [place, isFetching] = useCurrentReverseLocation();
  const chosenOrigin = useSelector(({ loadSearchForm }) => loadSearchForm.filters.location.origin);
  const origin = chosenOrigin ?? place;
  const permissionStatus = useSelector(({ location }) => location.permissionStatus);
  const isReady = useSelector(
    ({ applicationSettings, loadSearch }) =>
      applicationSettings.hasEnteredInitialLocation && isOriginComplete(loadSearch.lastSearchRequest.origin),
  );

  // The answer about the permission and the place may come together, and each leads away.
  const hasLeft = useRef(false);
  // The ref changes at once and without a render, so a second call from the same round of effects
  // already sees it and neither dispatches nor pushes.
  const leaveFor = useCallback(
    (target: Target) => {
      if (hasLeft.current) return;
      hasLeft.current = true;
      if (target === NavigationRoutes.AppDashboard) dispatch(setPostLoginTasksAsComplete());
      NavigateUtil.navigator.push(target);
    },
    [dispatch],
  );
  const finish = useCallback(() => leaveFor(NavigationRoutes.AppDashboard), [leaveFor]);

  useEffect(() => {
    if (!origin) return;
    dispatch(updateOriginLocation(origin));
    dispatch(initialLocationGiven());
  }, [dispatch, origin]);

  useEffect(() => {
    if (isReady) leaveFor(NavigationRoutes.PostLoginLoader);
  }, [isReady, leaveFor]);

  useDidUpdate(finish, [permissionStatus]);

  return { isFetching, finish };
};
