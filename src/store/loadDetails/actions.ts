import type { ActionResponse } from '@/store/core/actions';

export const REMOVE_LOAD = 'REMOVE_LOAD';
export const SAVE_LOAD_FULFILLED = 'SAVE_LOAD_FULFILLED';
export const ADD_NOTE_FULFILLED = 'ADD_NOTE_FULFILLED';
export const CALL_LOAD_FULFILLED = 'CALL_LOAD_FULFILLED';
export const SEND_EMAIL_TO_BROKER_FULFILLED = 'SEND_EMAIL_TO_BROKER_FULFILLED';
export const HIDE_LOAD_FULFILLED = 'HIDE_LOAD_FULFILLED';

/** Takes a load that is gone off every list. */
export const removeLoad = (loadID: string) => ({ type: REMOVE_LOAD, loadID });

type Response = ActionResponse<unknown>;

export const saveLoadFulfilled = (response: Response, loadID: string, didSave: boolean) => ({
  type: SAVE_LOAD_FULFILLED,
  response,
  loadID,
  didSave,
});

export const addNoteFulfilled = (response: Response, loadID: string, note: string) => ({
  type: ADD_NOTE_FULFILLED,
  response,
  loadID,
  note,
});

export const callLoadFulfilled = (response: Response, loadID: string, isCalled: boolean) => ({
  type: CALL_LOAD_FULFILLED,
  response,
  loadID,
  isCalled,
});

export const sendEmailToBrokerFulfilled = (response: Response, loadID: string) => ({
  type: SEND_EMAIL_TO_BROKER_FULFILLED,
  response,
  loadID,
});

export const hideLoadFulfilled = (response: Response, loadID: string) => ({
  type: HIDE_LOAD_FULFILLED,
  response,
  loadID,
  didHide: response.success,
});
