import { createAction, createApiAction } from '@/store/core/actions';

export const deleteAccountAction = createApiAction('DELETE_ACCOUNT');
export const deleteAccountResetAction = createAction('DELETE_ACCOUNT_RESET');

/** Asks the service to delete the account; the user stays signed in. */
export const deleteAccount = () => deleteAccountAction.fetchAction();
export const resetAccountDeletion = () => deleteAccountResetAction.action();
