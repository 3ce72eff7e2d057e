import { useEffect, useState } from 'react';

/** Whether this many milliseconds went by since the counting began. */
export const useHasPassed = (duration: number, isCounting = true): boolean => {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    if (!isCounting) return undefined;
    const timer = setTimeout(() => setHasPassed(true), duration);
    return () => {
      clearTimeout(timer);
      setHasPassed(false);
    };
  }, [duration, isCounting]);
  return hasPassed;
};
