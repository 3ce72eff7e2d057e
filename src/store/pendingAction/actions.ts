/*
 * Defines two pairs of actions for what the service asks of the app: one shows a message and
 * clears it, the other calls a URL and carries the response.
 */
import type { PendingAction } from '@/network/http/errorCodes';
import { action, type ActionResponse } from '@/store/core/actions';

export const pendingActionDisplay = action('PENDING_ACTION_DISPLAY', (asked: PendingAction) => ({
  action: asked,
}));
export const pendingActionDisplayFulfilled = action('PENDING_ACTION_DISPLAY_FULFILLED');

export const pendingActionApiCall = action('PENDING_ACTION_API_CALL', (url: string) => ({ url }));
export const pendingActionApiCallFulfilled = action(
  'PENDING_ACTION_API_CALL_FULFILLED',
  (response: ActionResponse) => ({ response }),
);
