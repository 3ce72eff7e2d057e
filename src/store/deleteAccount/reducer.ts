import { createMergedReducer } from '@/store/core/reducer';
import { deleteAccountAction, deleteAccountResetAction } from './actions';
import type { DeleteAccountState } from './types';

const initialState: DeleteAccountState = { isLoading: false, isDeleteAccountRequestSent: false };

export const deleteAccountReducer = createMergedReducer<DeleteAccountState>(initialState, [
  deleteAccountAction.initiateCase((): DeleteAccountState => ({ ...initialState, isLoading: true })),
  deleteAccountAction.completeCase((_, { response }) => ({
    isLoading: false,
    isDeleteAccountRequestSent: response.success,
    error: response.success ? undefined : response.error,
  })),
  deleteAccountResetAction.addCase(() => initialState),
]);
