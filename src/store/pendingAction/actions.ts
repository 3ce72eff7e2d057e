import type { PendingAction } from '@/network/http/errorCodes';
import type { ActionResponse } from '@/store/core/actions';

export const PENDING_ACTION_DISPLAY = 'PENDING_ACTION_DISPLAY';
export const PENDING_ACTION_DISPLAY_FULFILLED = 'PENDING_ACTION_DISPLAY_FULFILLED';
export const PENDING_ACTION_API_CALL = 'PENDING_ACTION_API_CALL';
export const PENDING_ACTION_API_CALL_FULFILLED = 'PENDING_ACTION_API_CALL_FULFILLED';

export const pendingActionDisplay = (action: PendingAction) => ({ type: PENDING_ACTION_DISPLAY, action });

export const pendingActionDisplayFulfilled = () => ({ type: PENDING_ACTION_DISPLAY_FULFILLED });

export const pendingActionApiCall = (url: string) => ({ type: PENDING_ACTION_API_CALL, url });

export const pendingActionApiCallFulfilled = (response: ActionResponse) => ({
  type: PENDING_ACTION_API_CALL_FULFILLED,
  response,
});
