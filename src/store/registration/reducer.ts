/*
 * Keeps the progress and the last answer of a sign-up, and the e-mail for the sign-in screen. The
 * answer stays, whether success or failure, until it is cleared.
 */
import { createReducer } from '@/store/core/reducer';
import {
  clearRegistrationResponse,
  receiveRegistrationResponse,
  sendRegistrationRequest,
  userEmailRetrieved,
} from './actions';
import type { RegistrationState } from './types';

const initialState: RegistrationState = { isLoading: false, userEmail: '' };

export const registrationReducer = createReducer<RegistrationState>(initialState, on => {
  on(sendRegistrationRequest, state => {
    state.isLoading = true;
  });
  on(receiveRegistrationResponse, (state, { registrationResponse }) => {
    state.isLoading = false;
    state.registrationResponse = registrationResponse;
  });
  on(clearRegistrationResponse, state => {
    state.registrationResponse = undefined;
  });
  on(userEmailRetrieved, (state, { username }) => {
    // An empty name means that none was found, so the e-mail already held stays.
    if (username) state.userEmail = username;
  });
});
