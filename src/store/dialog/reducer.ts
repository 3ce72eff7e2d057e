import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { DISMISS_DIALOG, SHOW_DIALOG, type showDialog } from './actions';
import type { DialogState } from './types';

const initialState: DialogState = {
  show: false,
  title: '',
  content: '',
  buttons: [],
  dismissable: false,
  hasCloseButton: false,
};

export const DialogReducer = createReducer<DialogState>(initialState, {
  [SHOW_DIALOG]: (state, { payload }: ActionOf<typeof showDialog>) =>
    state.show ? undefined : { ...initialState, ...payload, show: true },
  // The content stays, so that the dialog does not go blank while it fades out.
  [DISMISS_DIALOG]: state => {
    state.show = false;
  },
});
