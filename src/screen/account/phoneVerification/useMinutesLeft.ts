import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/** Whole minutes, but 0 only once the time is over; absent without an end. */
export const minutesUntil = (end: number | undefined, now: number): number | undefined => {
  if (end === undefined) return undefined;
  return end > now ? Math.max(Math.floor((end - now) / MINUTE), 1) : 0;
};

export const useMinutesLeft = (end: number | undefined): number | undefined => {
  const [now, setNow] = useState(Date.now);
  const minutes = minutesUntil(end, now);
  useEffect(() => {
    if (end === undefined || !minutes) return undefined;
    // To the moment when the figure changes; a phone that slept is late, and sees so then.
    const untilNext = end - (minutes > 1 ? minutes * MINUTE : 0) - Date.now();
    const timer = setTimeout(() => setNow(Date.now()), Math.max(untilNext, 0) + 1);
    return () => clearTimeout(timer);
  }, [end, minutes, now]);
  return minutes;
};
