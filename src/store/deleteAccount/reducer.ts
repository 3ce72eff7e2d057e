/*
 * Follows a deletion request from running to its outcome. Each case returns a whole new state, so
 * asking again discards the earlier outcome.
 */
import { running } from '@/store/core/outcome';
import { createReducer } from '@/store/core/reducer';
import { deleteAccount, resetAccountDeletion } from './actions';
import type { DeleteAccountState } from './types';

export const deleteAccountReducer = createReducer<DeleteAccountState>({}, on => {
  on(deleteAccount, () => ({ requested: running() }));
  on(deleteAccount.done, (_, { outcome }) => ({ requested: outcome }));
  on(resetAccountDeletion, () => ({}));
});
