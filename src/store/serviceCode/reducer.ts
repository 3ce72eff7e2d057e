import type { ActionOf } from '@/store/core/actions';
import { createReducer } from '@/store/core/reducer';
import { ServiceCodeAction as Action, type serviceCodeRequestCompleted } from './actions';
import type { ServiceCodeState } from './types';

export const ServiceCodeReducer = createReducer<ServiceCodeState>(
  { serviceCode: '', isLoadingServiceCode: false },
  {
    [Action.Request]: state => {
      state.isLoadingServiceCode = true;
    },
    [Action.Dispose]: state => {
      state.serviceCode = '';
    },
    [Action.RequestCompleted]: (
      state,
      { serviceCode = '' }: ActionOf<typeof serviceCodeRequestCompleted>,
    ) => {
      state.serviceCode = serviceCode;
      state.isLoadingServiceCode = false;
    },
  },
);
