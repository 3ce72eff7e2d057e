import type { ApiError } from '@/network/http/types';

/** How the last save, deletion or request ended, and whose it was. */
export type Outcome = {
  /** The record, or the key that the asking screen made up for a record without an id. */
  id?: string;
  isRunning: boolean;
  /** Given by the service to a new record. */
  createdId?: string;
  isSuccess?: boolean;
  error?: { httpStatus: number; code?: number; message?: string };
  /** No two outcomes have the same. */
  time?: number;
};

export type FinishedOutcome = Outcome & { time: number };

let lastTime = 0;
/** Milliseconds since 1970, and never the same twice. */
export const nextTime = () => (lastTime = Math.max(Date.now(), lastTime + 1));

export const running = (id?: string): Outcome => ({ id, isRunning: true });

/** Made by the action that tells the outcome, so that reducers read no clock. */
export const outcomeOf = (
  response: { success: true } | { success: false; error: ApiError },
  id?: string,
): FinishedOutcome => ({
  id,
  isRunning: false,
  isSuccess: response.success,
  ...(!response.success && {
    error: {
      httpStatus: response.error.httpStatus,
      code: response.error.code,
      message: response.error.message,
    },
  }),
  time: nextTime(),
});
