import { createReducer } from '@/store/core/reducer';
import { dismissDialog, showDialog } from './actions';
import type { DialogState } from './types';

const initialState: DialogState = {
  show: false,
  title: '',
  content: '',
  buttons: [],
  dismissable: false,
  hasCloseButton: false,
};

export const dialogReducer = createReducer<DialogState>(initialState, on => {
  on(showDialog, (state, { payload }) =>
    state.show ? undefined : { ...initialState, ...payload, show: true },
  );
  // The content stays, so that the dialog does not go blank while it fades out.
  on(dismissDialog, state => {
    state.show = false;
  });
});
