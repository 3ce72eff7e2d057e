/*
 * Keeps the current service code and whether one is being fetched.
 */
import { createReducer } from '@/store/core/reducer';
import { serviceCodeRequestCompleted, shouldDisposeServiceCode, shouldRequestServiceCode } from './actions';
import type { ServiceCodeState } from './types';

const initialState: ServiceCodeState = { serviceCode: '', isLoadingServiceCode: false };

export const serviceCodeReducer = createReducer<ServiceCodeState>(initialState, on => {
  on(shouldRequestServiceCode, state => {
    state.isLoadingServiceCode = true;
  });
  on(shouldDisposeServiceCode, state => {
    state.serviceCode = '';
  });
  // The default covers a failure as well as an answer without a code: both leave an empty string
  // in place of an earlier code.
  on(serviceCodeRequestCompleted, (_, { serviceCode = '' }) => ({
    serviceCode,
    isLoadingServiceCode: false,
  }));
});
