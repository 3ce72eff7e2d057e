import { useState } from 'react';

type Timer = {
  start: () => void;
  clear: () => void;
  /** True when it was started more than this many seconds ago. */
  isExpired: (seconds: number) => boolean;
};

const createTimer = (now: () => number = Date.now): Timer => {
  let startedAt = 0;
  return {
    start: () => {
      startedAt = now();
    },
    clear: () => {
      startedAt = 0;
    },
    isExpired: seconds => startedAt !== 0 && now() - startedAt > seconds * 1000,
  };
};

/** A stopwatch that lives as long as the component. */
export const useTimer = (): Timer => useState(() => createTimer())[0];
