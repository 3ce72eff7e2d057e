/*
 * Keeps the loads near the user fresh while the dashboard is active and focused. The effect runs
 * when view, position or truck changes, asks isDue whether the stored answer is too old or too far
 * away, and dispatches a new request; the answer reaches the caller through the store. There is no
 * timer, so age is noticed only at such a change.
 */
import { useEffect, useRef } from 'react';
import { useWatchLocation } from '@/component/location/useWatchLocation';
import { useIsActiveAndFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { getNearbyLoads } from '@/store/loadSearch/actions';
import type { NearbyLoads } from '@/store/loadSearch/types';
import type { Geolocation } from '@/util/domain/region';
import { milesBetween } from '@/util/location/distance';

const FAR = 10;
const OLD = 5 * 60_000;
const PAUSE_AFTER_FAILURE = 60_000;

const isDue = ({ searchRequest, answeredAt }: NearbyLoads, position: Geolocation, now: number): boolean => {
  if (!answeredAt || now - answeredAt > OLD) return true;
  const { latitude, longitude } = searchRequest?.origin ?? {};
  // An answer without an origin gives no distance to measure, so only its age can make it due.
  if (latitude === undefined || longitude === undefined) return false;
  return milesBetween({ latitude, longitude }, position) > FAR;
};

/** Looks around anew while the dashboard is in view: after some miles or minutes. */
export const useNearbyLoads = (): NearbyLoads => {
  const dispatch = useDispatch();
  const isInView = useIsActiveAndFocused();
  const position = useWatchLocation(isInView);
  const nearby = useSelector(({ loadSearch }) => loadSearch.nearbyLoads);
  const truckId = useSelector(({ userTrucks }) => userTrucks.trucks[0]?.id);
  const askedAt = useRef(-Infinity);

  useEffect(() => {
    const now = Date.now();
    // True while no answer has come in since the last request. At first askedAt is -Infinity, so
    // the pause below cannot hold back the first request.
    const isUnanswered = askedAt.current > (nearby.answeredAt ?? 0);
    if (!isInView || !position || !truckId || !isDue(nearby, position, now)) return;
    if (isUnanswered && now - askedAt.current < PAUSE_AFTER_FAILURE) return;
    askedAt.current = now;
    dispatch(getNearbyLoads({ truckId, geolocation: position }));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- an answer is no reason to ask again
  }, [dispatch, isInView, position, truckId]);

  return nearby;
};
