/** Signs the user out of the store: state, held actions and running effects all begin anew. */
export const RESET_APP_STATE = 'RESET_APP_STATE';

export const resetAppState = () => ({ type: RESET_APP_STATE });
