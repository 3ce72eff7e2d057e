import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import {
  PENDING_ACTION_DISPLAY,
  PENDING_ACTION_DISPLAY_FULFILLED,
  type pendingActionDisplay,
} from './actions';
import type { PendingActionState } from './types';

export const pendingActionReducer = createReducer<PendingActionState>(
  {},
  {
    [PENDING_ACTION_DISPLAY]: (state, { action }: ActionOf<typeof pendingActionDisplay>) => {
      state.displayPendingAction = action;
    },
    [PENDING_ACTION_DISPLAY_FULFILLED]: state => {
      delete state.displayPendingAction;
    },
  },
);
