import type { ApiError } from '@/network/http/types';

export type DeleteAccountState = {
  isLoading: boolean;
  isDeleteAccountRequestSent: boolean;
  error?: ApiError;
};

declare module '@/store/core/types' {
  interface RootState {
    deleteAccount: DeleteAccountState;
  }
}
