import { action } from './actions';

/** Signs the user out of the store: state, held actions and running effects all begin anew. */
export const resetAppState = action('RESET_APP_STATE');
