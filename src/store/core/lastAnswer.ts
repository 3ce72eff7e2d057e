import type { ApiError } from '@/network/http/types';
import type { ActionResponse } from './actions';

/** How a call ended last. A failure keeps what was known before beside the error. */
export type LastAnswer<T> = { success: true; payload: T } | { success: false; error: ApiError; payload?: T };

export const keepLastAnswer = <T>(
  response: ActionResponse<T>,
  previous: { payload?: T } | undefined,
): LastAnswer<T> =>
  response.success
    ? { success: true, payload: response.payload }
    : { success: false, error: response.error, payload: previous?.payload };
