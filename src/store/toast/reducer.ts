import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { DISPLAY_TOAST, type displayToast } from './actions';
import type { ToastState } from './types';

export const toastReducer = createReducer<ToastState>(
  { messageToDisplay: '', key: -1 },
  {
    [DISPLAY_TOAST]: (state, { message, uniqueIdentifier }: ActionOf<typeof displayToast>) => {
      state.messageToDisplay = message;
      state.key = uniqueIdentifier;
    },
  },
);
