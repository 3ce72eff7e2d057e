import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import {
  RECEIVE_REGISTRATION_RESPONSE,
  type receiveRegistrationResponse,
  RegistrationAction as Action,
  type userEmailRetrieved,
} from './actions';
import type { RegistrationState } from './types';

export const registrationReducer = createReducer<RegistrationState>(
  { isLoading: false, userEmail: '' },
  {
    [Action.Send]: state => {
      state.isLoading = true;
    },
    [RECEIVE_REGISTRATION_RESPONSE]: (
      state,
      { registrationResponse }: ActionOf<typeof receiveRegistrationResponse>,
    ) => {
      state.isLoading = false;
      state.registrationResponse = registrationResponse;
    },
    [Action.ClearResponse]: state => {
      state.registrationResponse = undefined;
    },
    [Action.EmailRetrieved]: (state, { username }: ActionOf<typeof userEmailRetrieved>) => {
      if (username) state.userEmail = username;
    },
  },
);
