/*
 * Waits for a usable location after select and then passes it to onSelect. A location that is
 * usable already is handed over by the effect after the next render, without a new request.
 */
import { useEffect, useRef, useState } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import type { LoadLocation } from '@/util/location/types';
import { useCurrentReverseLocation } from './useCurrentLocation';

/** Hands over the current location once it is found, the first time only. */
export const useSelectCurrentReverseLocation = (
  onSelect: (location: LoadLocation) => void,
): [select: () => void, isWaiting: boolean, cancel: () => void] => {
  const [location, isFetching, request, isUsable] = useCurrentReverseLocation();
  const [isWaiting, setIsWaiting] = useState(false);
  // Never reset, so a later select on the same mounted component hands over nothing.
  const isHandedOver = useRef(false);

  const handOver = useLatest((found: LoadLocation) => {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    onSelect(found);
  });
  useEffect(() => {
    if (isWaiting && isUsable && location) handOver(location);
  }, [handOver, isUsable, isWaiting, location]);

  const select = () => {
    setIsWaiting(true);
    if (!isUsable) request();
  };
  // Cancelling only stops the waiting; a running fetch goes on.
  return [select, isWaiting && isFetching, () => setIsWaiting(false)];
};
