/*
 * Holds the latest toast: a new one replaces message and key together, so nothing queues up.
 */
import { createReducer } from '@/store/core/reducer';
import { displayToast } from './actions';
import type { ToastState } from './types';

export const toastReducer = createReducer<ToastState>({ messageToDisplay: '', key: -1 }, on => {
  on(displayToast, (_, { message, uniqueIdentifier }) => ({
    messageToDisplay: message,
    key: uniqueIdentifier,
  }));
});
