import { action, apiAction } from '@/store/core/actions';

/** Asks the service to delete the account; the user stays signed in. */
export const deleteAccount = apiAction('DELETE_ACCOUNT');
export const resetAccountDeletion = action('DELETE_ACCOUNT_RESET');
