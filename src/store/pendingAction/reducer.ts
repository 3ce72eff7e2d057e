/*
 * Holds one message at a time: a newer one replaces it, and `pendingActionDisplayFulfilled`
 * removes it.
 */
import { createReducer } from '@/store/core/reducer';
import { pendingActionDisplay, pendingActionDisplayFulfilled } from './actions';
import type { PendingActionState } from './types';

export const pendingActionReducer = createReducer<PendingActionState>({}, on => {
  on(pendingActionDisplay, (state, { action }) => {
    state.displayPendingAction = action;
  });
  on(pendingActionDisplayFulfilled, state => {
    delete state.displayPendingAction;
  });
});
